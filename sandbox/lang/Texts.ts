export const languages = ['km', 'en', 'th'] as const;
export type Language = (typeof languages)[number];

/** Texts by key, each in every language of the portal. Some keys hold a list. */
export type Texts = Record<string, Record<Language, string | readonly string[]>>;

export function textsIn(language: Language, tables: readonly Texts[]): Record<string, string | readonly string[]> {
  const chosen: Record<string, string | readonly string[]> = {};
  for (const table of tables) for (const [key, text] of Object.entries(table)) chosen[key] = text[language];
  return chosen;
}
