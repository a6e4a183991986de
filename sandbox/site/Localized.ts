import { inLanguage, languages } from '../lang/Texts.ts';
import type { ByLanguage, Language } from '../lang/Texts.ts';
import type { Player } from '../Players.ts';

/** The portal's own texts come in every language, those of players in the one they wrote. */
export type Localized = string | ByLanguage;

export const toLanguage = (key: unknown): Language => languages.find((known) => known === key) ?? 'km';

/** In the language of the player's last request. */
export const inPlayersLanguage = (text: Localized, { notes }: Player): string =>
  inLanguage(text, toLanguage(notes['language']));
