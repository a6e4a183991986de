import { languages } from '../lang/Texts.ts';
import type { Language } from '../lang/Texts.ts';

/** The portal's own texts come in every language, those of players in the one they wrote. */
export type Localized = string | Record<Language, string>;

export const inLanguage = (text: Localized, language: Language): string =>
  typeof text === 'string' ? text : text[language];

export const toLanguage = (key: unknown): Language => languages.find((known) => known === key) ?? 'km';
