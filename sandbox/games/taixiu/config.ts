/*
 * Builds the client settings of this game for a given set of servers. Shared betting-room and
 * launch settings come first, then the art files, sounds and fonts, and last the values of this
 * game.
 */
import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { bettingResources, bettingRoom, menuEntries } from '../../config/bettingRoom.ts';
import type { ConfigPart } from '../../config/ConfigPart.ts';
import { artFiles, launchedGame } from '../../config/launchedGame.ts';
import { pageFont } from '../../config/pageFont.ts';
import * as art from './art/index.ts';

/**
 * Serves as the link in the settings and as the route key in the pages, so both change together.
 */
export const DIGEST_GUIDE = '/TaiXiu/Md5Guide';

/**
 * Gives six names, CuocIt1, CuocNhieu1, CuocIt2 and so on; the first becomes TaiXiu_CuocIt1.mp3
 * below.
 */
const chipSounds = [1, 2, 3].flatMap((turn) => [`CuocIt${turn}`, `CuocNhieu${turn}`]);
const sounds = ['Thang', 'Thua', 'HetGio', 'LacXiNgau', ...chipSounds];

/**
 * Keys written after the spreads win over shared ones of the same name, so the order matters.
 */
export const taiXiuConfig: ConfigPart = (servers) => ({
  taiXiuConfig: {
    ...bettingRoom,
    ...launchedGame(GameId.TAI_XIU, 'taixiu', servers),
    ResourceGameApp: {
      ...artFiles('taixiu', art, 'AtlasMD5', ...bettingResources.atlases),
      BitmapFont: bettingResources.BitmapFont,
      Sounds: sounds.map((name) => `TaiXiu_${name}.mp3`),
    },
    FontResource: { fontAlterGothic: pageFont, UTMHELVETINS: pageFont },

    DistancePointToTween: 80,
    TimeMovePhinh: 0.5,
    ScalePhinhMove: 0.85,
    PositionOfHostX: 640,
    PositionOfHostY: -50,
    IsTaiXiuVip: true,
    linkHuongDanEncrypt: DIGEST_GUIDE,
    ListIconMenuVisible: menuEntries('amthanh', 'lichsucuoc', 'thongke', 'zoom', 'doiavatar', 'quit'),
  },
});
