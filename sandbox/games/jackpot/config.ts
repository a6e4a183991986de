import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { tierNames } from '../../../src/net/protocol/jackpot.ts';
import type { ConfigPart } from '../../config/ConfigPart.ts';
import { artFiles, launchedGame } from '../../config/launchedGame.ts';
import { pageFont } from '../../config/pageFont.ts';
import { slotJackpots } from '../../config/slotJackpots.ts';
import * as art from './art/index.ts';
import { tiers } from './rules.ts';

const cues = ['CoinPick0', 'CoinPick1', 'CoinPick2', 'ClickJackpot', 'JackpotHit', 'Lose', 'CongTienThang', 'CoinWin'];

/** `IdMini` with `ListIdMini`, and so on. */
const tierKeys = tiers.flatMap(({ id }, i) => [
  [`Id${tierNames[i]}`, id],
  [`ListId${tierNames[i]}`, [id]],
]);

export const jackpotConfig: ConfigPart = (servers) => ({
  jackpotWsConfig: {
    ...launchedGame(GameId.JACKPOT, 'jackpot', servers),
    ResourceGameApp: {
      ...artFiles('jackpot', art),
      Textures: ['jackpot/BGJackpot.jpg'],
      BitmapFont: ['JackpotWsUserLose', ...tierNames.map((name) => `Hanzel${name}`)].map((name) => `${name}.fnt`),
      Sounds: [...cues, ...tierNames.map((name) => `${name}Jackpot`)].map((name) => `${name}.mp3`),
    },
    FontResource: { fontColossalis: pageFont, fontHelvetins: pageFont, fontHanzel: pageFont, OpenSansBold: pageFont },

    EnableMD5: true,
    isUseGameServer: true,
    isUseWS: false,
    ...Object.fromEntries(tierKeys),
    ...slotJackpots,
    TimeGetCoinJackpot: 10,
    TimingCongTien: 3,

    isShowHowToPlay: true,
    IsBtnTopUserVisible: true,
    BtnGetJackpot: { visible: true },
    ButtonBack: { visible: true },
    CompoHowToWinJackpot: { visible: true },
  },
});
