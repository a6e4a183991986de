/*
 * Builds the settings that the page needs to run this game, once the servers are known. Shared
 * helpers supply the launch data, art, sounds and fonts, and the game's own values are written
 * between them. The bets and column choices come from the modules that the server's rules use, so
 * the page offers just what `isBet` accepts.
 */
import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { ConfigPart } from '../../config/ConfigPart.ts';
import { artFiles, launchedGame, soundFiles } from '../../config/launchedGame.ts';
import { jackpotFont, pageFonts } from '../../config/pageFont.ts';
import { slotHud } from '../../config/slotHud.ts';
import { slotJackpots } from '../../config/slotJackpots.ts';
import { slotWins } from '../../config/slotWins.ts';
import * as art from './art/index.ts';
import { choices } from './pays.ts';
import { bets } from './rules.ts';

/**
 * Names are separated by spaces or line breaks, and `soundFiles` gets them with the game's prefix.
 */
const sounds = `
  bg event_loop BackgroundBonus BtnSpinClick Bet Scroll_End CoinWin PlusOne EffectCollectMiniGame CounterCoin Free
  Open_Doors EndFreeGame Coin_Pick BigWin BigBigWin MiniWin Bangup_End
`;

const fonts = ['fontHelvetins', 'fontHanzel', 'fontKimberley', 'LuckyDragonsNumberLine', 'fontSwiss', 'fontAzuki'];

/**
 * Order matters in this object: the shared slot settings are spread last, so they would replace a
 * key of the same name written above them.
 */
export const indianConfig: ConfigPart = (servers) => ({
  indianConfig: {
    ...launchedGame(GameId.INDIAN, 'indian', servers),
    ResourceGameApp: {
      ...artFiles('indian', art, 'AtlasCompoExplosive', 'AtlasCoinEffect', 'AtlasSlotStars'),
      Sounds: soundFiles('IndianSlot_', sounds),
    },
    FontResource: {
      ...pageFonts(...fonts),
      LuckyDragonsNumberJackpot: jackpotFont,
    },

    ListBetCoinIndian: bets,
    IsShowListBetCoin: true,
    CompoListNumRowBet: { isShow: true, listNumber: choices, DefaultTotalLineChoice: 5 },
    TextTooltip: { Style: { fontFamily: 'Arial', fontSize: 16, fill: '#ffffff' } },
    ButtonBack: { visible: true },

    CountDownTimeShowWin: 8,
    CompoFreeSpin: { DelayStartSpin: 3, TimeTweenCoinWin: 2 },

    EnableBonusGame: true,
    BonusGame: { timeShowEffectParticle: 1 },
    ListConfigItemBonus: [99, 4],
    TimeAutoPlayMiniGame: 5,
    TimeShowEffectEndBonus: 5,
    ...slotJackpots,
    ...slotWins,
    ...slotHud,
  },
});
