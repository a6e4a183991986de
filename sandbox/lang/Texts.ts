export const languages = ['km', 'en', 'th'] as const;
export type Language = (typeof languages)[number];

/** Texts by key, each in every language of the portal. Some keys hold a list. */
export type Texts = Record<string, Record<Language, string | readonly string[]>>;

export function textsIn(language: Language, tables: readonly Texts[]): Record<string, string | readonly string[]> {
  const chosen: Record<string, string | readonly string[]> = {};
  for (const table of tables) for (const [key, text] of Object.entries(table)) chosen[key] = text[language];
  return chosen;
}

type TextTree = Record<string, unknown>;

/** The texts as they are served: the key "Lobby.title" becomes `title` in the table `Lobby`. */
export function nestedTextsIn(language: Language, tables: readonly Texts[]): TextTree {
  const root: TextTree = {};
  for (const [path, text] of Object.entries(textsIn(language, tables))) {
    const keys = path.split('.');
    const last = keys.pop()!;
    const table = keys.reduce<TextTree>((part, key) => (part[key] ??= {}) as TextTree, root);
    table[last] = text;
  }
  return root;
}
