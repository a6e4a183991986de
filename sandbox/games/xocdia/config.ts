import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { Door, winRate } from '../../../src/rules/betting/xocdia.ts';
import { bettingResources, bettingRoom, menuEntries } from '../../config/bettingRoom.ts';
import type { ConfigPart } from '../../config/ConfigPart.ts';
import { artFiles, launchedGame } from '../../config/launchedGame.ts';
import { pageFont } from '../../config/pageFont.ts';
import * as art from './art/index.ts';
import { payRate } from './rules.ts';

const sounds = ['ClickButton', 'HuyCuoc', 'thang', 'XocDiaThua', 'hetgio', 'XocDia', 'CuocItPhinh', 'CuocNhieuPhinh'];
/** What is left of a win when the house has taken its share. */
const odds = (door: number): string => `1 : ${Number((winRate(door) * payRate).toFixed(2))}`;

export const xocDiaConfig: ConfigPart = (servers) => ({
  xocDiaVipConfig: {
    ...bettingRoom,
    ...launchedGame(GameId.XOC_DIA, 'xocdia', servers),
    ResourceGameApp: {
      ...artFiles('xocdia', art, 'AtlasNumber', ...bettingResources.atlases),
      BitmapFont: bettingResources.BitmapFont,
      Sounds: sounds.map((name) => `${name}.mp3`),
    },
    FontResource: { fontAlterGothic: pageFont },

    MAX_USER_SEAT: 8,
    PayBetMoney: payRate,
    RateBetBoard: {
      fullRed: odds(Door.BON_DO),
      fullWhite: odds(Door.BON_TRANG),
      oneWhite: odds(Door.BA_DO_MOT_TRANG),
      oneRed: odds(Door.BA_TRANG_MOT_DO),
      even: odds(Door.CHAN),
      odd: odds(Door.LE),
    },
    ListIconMenuVisible: menuEntries('amthanh', 'lichsucuoc', 'zoom', 'doiavatar', 'quit'),
  },
});
