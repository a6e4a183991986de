import { AppInfo } from '../../../core/AppInfo.ts';
import { languageText } from '../../../core/texts.ts';

/** Whether the player's language is the one that this key of the language table names. */
export const speaks = (key: string): boolean => AppInfo.checkLanguageToCurrentLanguage(languageText(key));
