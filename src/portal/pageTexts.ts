import { PreLoaderConfig } from '../core/PreLoaderConfig.ts';
import { fetchFile, readJsonFile } from '../platform/fetchFile.ts';
import { askTwice } from '../core/utilities/whenOnline.ts';
import { platform } from '../platform/Platform.ts';
import { page } from './page.ts';

declare module '../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The folder of the page's own files, with a slash at its end; the page's own folder without it. */
    PathToWebRoot?: string;
  }
}

const files: Record<string, string> = { en: 'En', th: 'Th' };
/** The tables that have been read, by file. */
const tables = new Map<string, Record<string, string>>();
let asked = '';
let areLost = false;

/** Shows the texts of the dialogs in another language; on a failure the present ones stay until the next dialog. */
export async function loadPageTexts(language: string): Promise<void> {
  asked = language;
  areLost = false;
  const file = `${files[language] ?? 'Km'}.json`;
  try {
    const texts = tables.get(file) ?? (await askTwice(() => readTable(file)));
    // Ignores a late response for the previous language.
    if (asked === language) page.Language = texts;
  } catch (error) {
    console.info('the page texts could not be read:', error);
    if (asked === language) areLost = true;
  }
}

/** Asks again for texts that a bad line has kept away. */
export function askForLostPageTexts(): void {
  if (areLost) void loadPageTexts(asked);
}

async function readTable(file: string): Promise<Record<string, string>> {
  const folder = PreLoaderConfig.PathToWebRoot ?? platform.app.folder;
  const response = await fetchFile(`${folder}Content/scripts/languages/${file}`);
  const texts = response.ok ? await readJsonFile(response, file) : null;
  if (typeof texts !== 'object' || texts === null) throw new Error(`${file}: ${response.status}`);
  tables.set(file, texts as Record<string, string>);
  return texts as Record<string, string>;
}
