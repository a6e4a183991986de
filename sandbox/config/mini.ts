import { GameId } from '../../src/net/protocol/gameIds.ts';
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
    GAME: { GENERAL: 0, TAI_XIU: GameId.MINI_TAI_XIU, MINI_SLOT: GameId.MINI_SLOT, MINI_POKER: GameId.MINI_POKER },
    EnumType: {
      ATLAS_TYPE: 'atlas',
      TEXTURE_TYPE: 'texture',
      BITMAP_FONT_TYPE: 'bitmapFont',
      FONT_TYPE: 'font',
      LANGUAGE_TYPE: 'language',
    },
  },
  TaiXiuConfig: miniGame(GameId.MINI_TAI_XIU, 'taixiu', servers.mini),
  MiniSlotConfig: miniGame(GameId.MINI_SLOT, 'minislot', servers.mini),
  MiniPokerConfig: miniGame(GameId.MINI_POKER, 'minipoker', servers.mini),
  GeneralResources: { ...noResources, Extension: { Atlas: [] } },
  TaiXiuResources: noResources,
  MiniSlotResources: noResources,
  MiniPokerResources: noResources,
  UrlVersion: { resourceArgs: '' },
});
