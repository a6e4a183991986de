import type { ConfigPart } from './ConfigPart.ts';

const noResources = { Atlas: [], Fonts: [], Textures: [], BitmapFonts: [] };

const miniGame = (GameID: number, GameAlias: string, ServerAndPort: string) => ({
  GameID,
  GameAlias,
  PathLanguage: `${GameAlias}/`,
  ServerAndPort,
});

/** The mini games' own configuration file. */
export const miniConfig: ConfigPart = (servers) => ({
  GeneralConfig: {
    EnabledGames: [],
    EnabledOverlayGames: [],
    IsShowGameSameTime: false,
    LanguageDefault: 'km',
    PathToResource: '/content/mini/',
    PathLanguage: 'lang/',
    PrefixWs: 'ws://',
    Skin: { UseSkinId: 1, OmbrelSkin: { ID: 1 } },
  },
  ResourceConfig: {
    GAME: { GENERAL: 0, TAI_XIU: 901, MINI_SLOT: 902, MINI_POKER: 903 },
    EnumType: {
      ATLAS_TYPE: 'atlas',
      TEXTURE_TYPE: 'texture',
      BITMAP_FONT_TYPE: 'bitmapFont',
      FONT_TYPE: 'font',
      LANGUAGE_TYPE: 'language',
    },
  },
  TaiXiuConfig: miniGame(901, 'taixiu', servers.mini),
  MiniSlotConfig: miniGame(902, 'minislot', servers.mini),
  MiniPokerConfig: miniGame(903, 'minipoker', servers.mini),
  GeneralResources: { ...noResources, Extension: { Atlas: [] } },
  TaiXiuResources: noResources,
  MiniSlotResources: noResources,
  MiniPokerResources: noResources,
  UrlVersion: { resourceArgs: '' },
});
