/*
 * Builds the part of the configuration that the Bau Cua app reads: where it is launched, its
 * pictures, sounds and fonts, and the choices for betting.
 */
import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { bettingResources, menuEntries } from '../../config/bettingRoom.ts';
import type { ConfigPart } from '../../config/ConfigPart.ts';
import { artFiles, launchedGame } from '../../config/launchedGame.ts';
import { pageFont } from '../../config/pageFont.ts';
import * as art from './art/index.ts';
import { RATIOS } from './rules.ts';
import { words } from '../../words.ts';

/**
 * Names without their ending; `.mp3` is added below.
 */
const sounds =
  words(`ClickButton HuyCuoc thang hetgio CuocItPhinh CuocNhieuPhinh XocDiaThua XocDia ketqua demgio timezero
  BGMusic modia updia demgiobg demgiodo`);

/**
 * The ratios come from the rules by which the table pays, so what the app shows can't differ from
 * what a bet wins.
 */
export const bauCuaConfig: ConfigPart = (servers) => ({
  bauCuaConfig: {
    ...launchedGame(GameId.BAU_CUA, 'baucua', servers),
    ResourceGameApp: {
      ...artFiles('baucua', art, 'AtlasConsecutiveWin', ...bettingResources.atlases),
      Sounds: sounds.map((name) => `${name}.mp3`),
    },
    FontResource: { fontAlterGothic: pageFont, fontUTMHelve: pageFont, fontAzuki: pageFont },

    ListBet: [1, 5, 10, 50, 100],
    DefaultBet: 1,
    ListRatioBet: RATIOS,
    EnableMD5: true,
    ListIconMenuVisible: menuEntries('amthanh', 'lichsucuoc', 'report', 'zoom'),
  },
});
