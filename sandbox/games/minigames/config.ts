import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { ConfigRecord } from '../../config/ConfigPart.ts';
import { atlasLists } from '../../gameServer/mini/miniConfig.ts';

const SKINS = { OmbrelSkin: { ID: 1 }, DefaultSkin: { ID: 2 } };

/** The general part of the mini games' configuration. Each game adds itself to `EnabledGames`. */
export const generalConfig: ConfigRecord = {
  GeneralConfig: {
    EnabledGames: [],
    EnabledOverlayGames: [],
    IsShowGameSameTime: false,
    isShowPercentLoadGame: true,
    LanguageDefault: 'km',
    PathToResource: '/content/mini/',
    PathLanguage: 'lang/',
    Skin: { UseSkinId: SKINS.OmbrelSkin.ID, ...SKINS },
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
  GeneralResources: {
    ...atlasLists('minigames', 'AtlasGeneralMini'),
    Extension: { Atlas: ['minigames/AtlasGeneralMiniAnimation.json'] },
  },
  UrlVersion: { resourceArgs: '' },
};

/** The default skin places things differently, so poker and slot need pictures of other sizes. */
export const defaultSkin: ConfigRecord = {
  GeneralConfig: { Skin: { UseSkinId: SKINS.DefaultSkin.ID } },
  MiniPokerResources: atlasLists('minipoker', 'AtlasMiniPoker-default', 'AtlasMiniPokerCard'),
  MiniSlotResources: atlasLists('minislot', 'AtlasMiniSlot-default'),
};
