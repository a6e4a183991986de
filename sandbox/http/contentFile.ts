import { artFile } from '../art/index.ts';
import type { ArtFile } from '../art/index.ts';
import { configOf } from '../config/configOf.ts';
import { theme } from '../config/theme.ts';
import { versionList } from '../config/versions.ts';
import { languageFolders } from '../lang/index.ts';
import { languages, nestedTextsIn } from '../lang/Texts.ts';
import { uploadedPicture } from '../pages/avatar.ts';
import type { Portal } from '../Portal.ts';

/** The content server's files: configuration, texts, version lists; everything else is art. */
export async function contentFile(portal: Portal, path: string): Promise<ArtFile | undefined> {
  if (path === 'content/config/PreLoaderConfig.json') return json(configOf(portal, 'app'));
  if (path === 'content/config/mini/GeneralConfig.json') return json(configOf(portal, 'mini'));
  if (/^content\/version\/\w+Config\.json$/.test(path))
    return json(versionList({ ...configOf(portal, 'app'), mini: configOf(portal, 'mini') }));
  if (path === 'content/themes/assets/theme.json') return json(theme);
  // The app asks every portal for the styles of its buy-coin popup; this one has no such popup.
  if (/^Content\/buy-coin\/[\w-]+\.css$/.test(path)) return { body: new Uint8Array(), type: 'text/css' };
  return languageFile(path) ?? uploadedPicture(portal, path) ?? (await artFile(path));
}

function languageFile(path: string): ArtFile | undefined {
  const cut = path.lastIndexOf('/') + 1;
  const folder = path.slice(0, cut);
  const language = languages.find((known) => `${known}.json` === path.slice(cut).toLowerCase());
  if (!language || !Object.hasOwn(languageFolders, folder)) return undefined;
  return json(nestedTextsIn(language, languageFolders[folder] ?? []));
}

function json(value: unknown): ArtFile {
  return { body: new TextEncoder().encode(JSON.stringify(value)), type: 'application/json; charset=utf-8' };
}
