/** What the portal offers. "Adding a language" in docs/architecture.md tells what else a new one takes. */
export const languages: readonly string[] = ['km', 'en', 'th'];
export type Language = string;

/** Languages that have joined later may lack a text, and show the English one. Read it with `inLanguage`. */
export type ByLanguage<T = string> = Record<'km' | 'en' | 'th', T> & Partial<Record<Language, T>>;

/** Texts by key. Some keys hold a list. */
export type Texts = Record<string, ByLanguage<string | readonly string[]>>;

/** What a player wrote comes as it is, a text of the portal in that language. */
export function inLanguage(text: string | ByLanguage, language: Language): string;
export function inLanguage<T>(text: ByLanguage<T>, language: Language): T;
export function inLanguage<T>(text: string | ByLanguage<T>, language: Language): string | T {
  return typeof text === 'string' ? text : (text[language] ?? text.en);
}

export function textsIn(language: Language, tables: readonly Texts[]): Record<string, string | readonly string[]> {
  const chosen: Record<string, string | readonly string[]> = {};
  for (const table of tables) {
    for (const [key, text] of Object.entries(table)) chosen[key] = inLanguage(text, language);
  }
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
