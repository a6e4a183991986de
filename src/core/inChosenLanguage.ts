import { AppInfo } from './AppInfo.ts';

/** A text that the app brings itself. Portals may offer languages that it lacks. */
export type ByLanguage = { en: string } & Partial<Record<string, string>>;

/** The player's language, or English where there is none. */
export const inChosenLanguage = (text: ByLanguage): string =>
  text[AppInfo.gameSetting.language?.key ?? 'en'] ?? text.en;
