import type { ConfigPart } from '../../config/ConfigPart.ts';
import { artFiles, launchedGame } from '../../config/launchedGame.ts';
import { pageFont } from '../../config/pageFont.ts';
import { slotHud } from '../../config/slotHud.ts';
import { slotJackpots } from '../../config/slotJackpots.ts';
import { art } from './art/index.ts';
import { BASE_BETS, ITEM_RATES, rules, WIN_LIMITS } from './rules.ts';

const sounds = [
  ...[1, 2, 3, 4, 5].flatMap((reel) => [`Gong_Trig_${reel}`, `Scroll_End_${reel}`]),
  'EEFBasegameRe_96_48085',
  'EEF_Bonus_loop_96_42761',
  'Bonus_Loop',
  'Nen',
  'Quay',
  'Bet',
  'Scroll_End',
  'Bat_Flying',
  'MiniWin',
  'BigWin1',
  'BigWin2',
  'Bangup_End',
  'EEF_BonusTriggered',
  'jackpot_hit',
  'Coin_Bowl_Shake',
  'Open_Doors',
  'Coin_Pick',
  'Coin_burst',
  'Win_Bonus',
  'EEF_Bonus_End',
];

export const v88Config: ConfigPart = (servers) => ({
  v88Config: {
    ...launchedGame(rules.gameId, 'v88', servers),
    ResourceGameApp: {
      ...artFiles('v88', art, 'AtlasCompoExplosive', 'AtlasCoinEffect'),
      Sounds: sounds.map((name) => `Vovarodu88_${name}.mp3`),
    },
    FontResource: { fontHanzel: pageFont, fontHelvetins: pageFont },
    ...slotJackpots,
    ListBtnShareVisible: slotHud['ListBtnShareVisible'],
    ButtonBack: { visible: true },
    EffectCoinDebit: { timePlay: 0.4, tintColor: 0xffd95c },

    ListBet: BASE_BETS,
    ListItemBet: ITEM_RATES,
    LimitMediumWin: WIN_LIMITS.medium,
    LimitBigWin: WIN_LIMITS.big,
    DurationBigWin1: 3,
    DurationBigWin2: 5,
    NumberRepeatScroll: 5,
    EnableTurboBoot: true,
    CountDownTimeTurnOffFreeSpin: 4,

    EnableMiniGame: true,
    EnableMD5: true,
    IsShowTutorialInMini: true,
    TimeAutoPlayMiniGame: 4,

    MinUserPlay: 20,
    MaxUserPlay: 200,
    isShowBtnGuide: true,
    ArraySpriteGuide: ['ways.webp', 'freeSpins.webp'],
    ArraySpriteGuideMini: ['bonusGame.webp'],
  },
});
