/** A font that comes with the page, so that there is nothing to load. */
export const pageFont = { name: 'Be Vietnam Pro', src: '', type: 1 };

/** The page's font under the names by which a game asks for its own. */
export const pageFonts = (...names: string[]) => Object.fromEntries(names.map((name) => [name, pageFont]));

/** For the jackpots' names and amounts. It comes with the app. */
export const jackpotFont = { name: 'JackpotLetters', src: 'JackpotLetters.woff', type: 0 };

/** For titles and amounts that are drawn in a font's only weight. */
export const heavyFont = { name: 'HeavyLetters', src: 'HeavyLetters.woff', type: 0 };
