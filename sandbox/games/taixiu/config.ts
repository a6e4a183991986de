import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { bettingResources, bettingRoom, menuEntries } from '../../config/bettingRoom.ts';
import type { ConfigPart } from '../../config/ConfigPart.ts';
import { pageFont } from '../../config/pageFont.ts';

export const DIGEST_GUIDE = '/TaiXiu/Md5Guide';

const chipSounds = [1, 2, 3].flatMap((turn) => [`CuocIt${turn}`, `CuocNhieu${turn}`]);
const sounds = ['Thang', 'Thua', 'HetGio', 'LacXiNgau', ...chipSounds];
const ownAtlases = [
  'AtlasBackGround',
  'AtlasCompoBetGroup',
  'AtlasCompoBetMoreGroup',
  'Dices',
  'AtlasBoxDice',
  'AtlasTimeBet',
  'AtlasButtonTaiXiu',
  'AtlasInfoUser',
  'AtlasTaiXiuPopup',
];

export const taiXiuConfig: ConfigPart = (servers) => ({
  taiXiuConfig: {
    ...bettingRoom,
    GameID: GameId.TAI_XIU,
    GameAlias: 'taixiu',
    PathLanguage: 'taixiu/',
    ServerAndPort: servers.games,
    ResourceGeneral: { Atlas: [], Spines: [], Sounds: [] },
    ResourceGameApp: {
      Atlas: [...ownAtlases.map((name) => `taixiu/${name}.json`), 'AtlasMD5.json', ...bettingResources.Atlas],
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
