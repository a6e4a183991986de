import { PreLoaderConfig } from '../core/PreLoaderConfig.ts';
import { platform } from '../platform/Platform.ts';
import { page } from './page.ts';

declare module '../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The folder of the page's own files, with a slash at its end; the page's own folder without it. */
    PathToWebRoot?: string;
  }
}

const files: Record<string, string> = { en: 'En', th: 'Th' };
let asked = '';

/** Reads the texts of the dialogs in another language; on a failure the present ones stay. */
export async function loadPageTexts(language: string): Promise<void> {
  asked = language;
  try {
    const file = `${files[language] ?? 'Km'}.json`;
    const response = await fetch(
      `${PreLoaderConfig.PathToWebRoot ?? platform.app.folder}Content/scripts/languages/${file}`,
    );
    const texts: unknown = response.ok ? await response.json() : null;
    // Ignores a late response for the previous language.
    if (typeof texts === 'object' && texts !== null && asked === language)
      page.Language = texts as Record<string, string>;
  } catch (error) {
    console.info('the page texts could not be read:', error);
  }
}
