import type { ConfigPart } from '../../config/ConfigPart.ts';
import { artFiles, launchedGame, soundFiles } from '../../config/launchedGame.ts';
import { pageFont } from '../../config/pageFont.ts';
import { slotHud } from '../../config/slotHud.ts';
import { slotJackpots } from '../../config/slotJackpots.ts';
import { slotWins } from '../../config/slotWins.ts';
import { art } from './art/index.ts';
import { BASE_BETS, ITEM_RATES, rules } from './rules.ts';

const sounds = `
  Gong_Trig_1 Scroll_End_1 Gong_Trig_2 Scroll_End_2 Gong_Trig_3 Scroll_End_3 Gong_Trig_4 Scroll_End_4 Gong_Trig_5
  Scroll_End_5 EEFBasegameRe_96_48085 EEF_Bonus_loop_96_42761 Bonus_Loop Nen Quay Bet Scroll_End Bat_Flying MiniWin
  BigWin1 BigWin2 Bangup_End EEF_BonusTriggered jackpot_hit Coin_Bowl_Shake Open_Doors Coin_Pick Coin_burst
  Win_Bonus EEF_Bonus_End
`;

export const v88Config: ConfigPart = (servers) => ({
  v88Config: {
    ...launchedGame(rules.gameId, 'v88', servers),
    ResourceGameApp: {
      ...artFiles('v88', art, 'AtlasCompoExplosive', 'AtlasCoinEffect'),
      Sounds: soundFiles('Vovarodu88_', sounds),
    },
    FontResource: { fontHanzel: pageFont, fontHelvetins: pageFont },
    ...slotJackpots,
    ...slotWins,
    ListBtnShareVisible: slotHud['ListBtnShareVisible'],
    ButtonBack: { visible: true },

    ListBet: BASE_BETS,
    ListItemBet: ITEM_RATES,
    NumberRepeatScroll: 5,
    EnableTurboBoot: true,
    CountDownTimeTurnOffFreeSpin: 4,

    EnableMiniGame: true,
    IsShowTutorialInMini: true,
    TimeAutoPlayMiniGame: 4,

    MinUserPlay: 20,
    MaxUserPlay: 200,
    isShowBtnGuide: true,
    ArraySpriteGuide: ['ways.webp', 'freeSpins.webp'],
    ArraySpriteGuideMini: ['bonusGame.webp'],
  },
});
