/** What the configuration says of every mini game. `name` is its alias and its folder. */
export const gameEntry = (GameID: number, name: string, ServerAndPort: string) => ({
  GameID,
  GameAlias: name,
  PathLanguage: `${name}/`,
  ServerAndPort,
});

/** The resource lists of a game that has atlases only. */
export const atlasLists = (folder: string, ...atlases: string[]) => ({
  Atlas: atlases.map((atlas) => `${folder}/${atlas}.json`),
  Fonts: [],
  Textures: [],
  BitmapFonts: [],
});
