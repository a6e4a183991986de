import type { SpritesheetData } from 'pixi.js';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { getCookie } from '../../core/utilities/cookies.ts';
import { paths } from '../../net/resources/paths.ts';
import { RemoteFolder } from '../../net/resources/ResourceFolder.ts';

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The pictures of the question for the language, needed before all others. */
    ResourceLanguageDefine?: { Atlas: string[] };
  }
}

export const questionAtlases = (): string[] =>
  (PreLoaderConfig.ResourceLanguageDefine?.Atlas ?? []).filter((entry) => entry.endsWith('.json'));

/** At the very first start, unless the portal has chosen for its players. */
export function isLanguageAsked(): boolean {
  const { enableCompoLanguage = false, DefaultLanguage } = PreLoaderConfig;
  return enableCompoLanguage && !DefaultLanguage.enable && !getCookie('lang');
}

/** The question's pictures come beside the app's own script, not after it. Who shows them asks again for what failed. */
export async function askForQuestion(): Promise<void> {
  if (!isLanguageAsked()) return;
  const folder = new RemoteFolder(paths.contentAtlases(), [globalThis.resourceUrlArgs]);
  for (const entry of questionAtlases()) {
    const { meta } = JSON.parse(await (await folder.read(entry, true)).text()) as SpritesheetData;
    await folder.read(entry.replace(/[^/]*$/, meta.image!), true);
  }
}
