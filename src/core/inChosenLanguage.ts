import { AppInfo } from './AppInfo.ts';

/** Picks from a text that the app brings itself: the player's language, or English where there is none. */
export const inChosenLanguage = (text: { en: string } & Record<string, string>): string =>
  text[AppInfo.gameSetting.language?.key ?? 'en'] ?? text.en;
