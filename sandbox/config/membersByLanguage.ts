import { languages } from '../lang/Texts.ts';
import type { Language } from '../lang/Texts.ts';
import type { ConfigRecord } from './ConfigPart.ts';

/** Members that the configuration states in English, and once for each language, which the app lays over them. */
export const membersByLanguage = (membersIn: (language: Language) => ConfigRecord): ConfigRecord => ({
  ...membersIn('en'),
  linkRequireConfigGame: Object.fromEntries(languages.map((language) => [language, membersIn(language)])),
});
