/*
 * Builds the app's settings for this slot game from the servers it is given. Shared settings for
 * launching, jackpots, wins and the HUD are spread in beside the game's own pictures, sounds and
 * countdowns. Bets, lines and line counts come from the modules that the server's rules use, so
 * both sides work with the same values.
 */
import type { ConfigPart } from '../../config/ConfigPart.ts';
import { artFiles, launchedGame, soundFiles } from '../../config/launchedGame.ts';
import { pageFont } from '../../config/pageFont.ts';
import { slotHud } from '../../config/slotHud.ts';
import { slotJackpots } from '../../config/slotJackpots.ts';
import { slotWins } from '../../config/slotWins.ts';
import * as art from './art/index.ts';
import { lines } from './lines.ts';
import { bets, gameId, lineCounts } from './rules.ts';

/**
 * White space, line breaks included, parts the names; soundFiles gets them with the prefix
 * 'ThanTaiSlot_'.
 */
const sounds = `
  BackgroundBonus Bet Scroll_End CoinWin EffectCollectMiniGame Free Open_Doors EndFreeGame Bonus ShowThanTai
  Coin_Pick ShowEndBonus Win_Bonus MiniWin BigWin BigBigWin Bangup_End
`;

/**
 * Where two spreads share a key the later one wins, so slotHud, being last, overrides everything
 * before it.
 */
export const thanTaiConfig: ConfigPart = (servers) => ({
  thanTaiConfig: {
    ...launchedGame(gameId, 'thantai', servers),
    ResourceGameApp: {
      ...artFiles('thantai', art, 'AtlasCompoExplosive', 'AtlasCoinEffect'),
      Sounds: [
        ...soundFiles('music_', 'bg_ThanTai_loop ThanTaiSlot_event_loop'),
        ...soundFiles('ThanTaiSlot_', sounds),
      ],
    },
    FontResource: {
      fontKimberley: pageFont,
      fontAzuki: pageFont,
      fontSAF: pageFont,
      LuckyDragonsNumberLine: pageFont,
      LuckyDragonsNumberJackpot: pageFont,
    },

    ListBetCoinThanTai: bets,
    Line: lines,
    CompoListNumRowBet: { isShow: true, listNumber: lineCounts, DefaultTotalLineChoice: 30 },
    IsShowListBetCoin: true,
    ...slotJackpots,
    ...slotWins,

    CountDownTimeShowWin: 5,
    CompoFreeSpin: { DelayStartSpin: 3, TimeTweenCoinWin: 2 },

    BonusGame: { visible: true },
    CountDownTimeAutoPlayMiniGame: 5,
    ListTextWaitingRoom: { timeTween: 0.8, timeAutoChange: 10 },
    ...slotHud,
  },
});
