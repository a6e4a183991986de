import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { bettingResources, menuEntries } from '../../config/bettingRoom.ts';
import type { ConfigPart } from '../../config/ConfigPart.ts';
import { pageFont } from '../../config/pageFont.ts';
import { RATIOS } from './rules.ts';

const sounds = `ClickButton HuyCuoc thang hetgio CuocItPhinh CuocNhieuPhinh XocDiaThua XocDia ketqua demgio timezero
  BGMusic modia updia demgiobg demgiodo`.split(/\s+/);
const ownAtlases = ['Background', 'Button', 'ButtonText', 'StartGame', 'Number', 'PopupChoiceRate'];

export const bauCuaConfig: ConfigPart = (servers) => ({
  bauCuaConfig: {
    GameID: GameId.BAU_CUA,
    GameAlias: 'baucua',
    PathLanguage: 'baucua/',
    ServerAndPort: servers.games,
    ResourceGeneral: { Atlas: [], Spines: [], Sounds: [] },
    ResourceGameApp: {
      Atlas: [
        ...ownAtlases.map((name) => `baucua/AtlasBauCua${name}.json`),
        'baucua/AtlasPopup.json',
        'AtlasConsecutiveWin.json',
        ...bettingResources.Atlas,
      ],
      Spines: ['baucua/AtlasBauCuaEffectOpenBones.json'],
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
