import { AppInfo } from '../../core/AppInfo.ts';
import type { LanguageOption } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { ResourceManager } from '../../net/resources/ResourceManager.ts';
import { CompoLanguage } from './CompoLanguage.ts';

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The pictures of the question for the language, needed before all others. */
    ResourceLanguageDefine?: { Atlas: string[] };
  }
}

/** The question's pictures. They can be asked for before there is anything to draw on. */
export function loadCompoLanguage(): Promise<void> {
  const atlases = PreLoaderConfig.ResourceLanguageDefine?.Atlas ?? [];
  return ResourceManager.loadAtlas(atlases.filter((entry) => entry.endsWith('.json')));
}

/** Asks the player at the very first start, before anything else is shown. */
export async function initCompoLanguage(): Promise<LanguageOption> {
  await loadCompoLanguage();
  const chooser = AppInfo.preLoader.layerScreen.addChild(new CompoLanguage());
  chooser.init();
  let chosen: LanguageOption | undefined;
  void ResourceManager.loadGeneralAhead(() => !chosen);
  chosen = await new Promise<LanguageOption>((resolve) => (chooser.callBackClick = resolve));
  chooser.destroy({ children: true });
  return chosen;
}
