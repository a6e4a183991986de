import { lines } from './lines.ts';
import { bets, gameId, lineCounts } from './rules.ts';
import type { ConfigPart } from '../../config/ConfigPart.ts';
import { pageFont } from '../../config/pageFont.ts';

const sounds = [
  'music_bg_ThanTai_loop',
  'music_ThanTaiSlot_event_loop',
  'ThanTaiSlot_Bet',
  'ThanTaiSlot_Scroll_End',
  'ThanTaiSlot_EffectCollectMiniGame',
  'ThanTaiSlot_MiniWin',
  'ThanTaiSlot_BigWin',
  'ThanTaiSlot_BigBigWin',
  'ThanTaiSlot_Bangup_End',
];

export const thanTaiConfig: ConfigPart = (servers) => ({
  thanTaiConfig: {
    GameID: gameId,
    GameAlias: 'thantai',
    PathLanguage: '',
    ServerAndPort: servers.games,
    ResourceGeneral: { Atlas: [], Spines: [], Sounds: [] },
    ResourceGameApp: {
      Atlas: [
        'thantai/AtlasThanTaiBg.json',
        'thantai/AtlasThanTaiButton.json',
        'thantai/AtlasThanTaiSlotItem.json',
        'thantai/AtlasThanTaiSlotEffect.json',
      ],
      Sounds: sounds.map((name) => `${name}.mp3`),
    },
    FontResource: { fontKimberley: pageFont, LuckyDragonsNumberLine: pageFont },

    ListBetCoinThanTai: bets,
    Line: lines,
    CompoListNumRowBet: { isShow: true, listNumber: lineCounts, DefaultTotalLineChoice: 30 },
    IsShowListBetCoin: true,

    DelayStartAutoSpin: 0.8,
    DurationWinNormal: 1.2,
    DurationBigWin1: 3,
    DurationBigWin2: 5,
    LimitMediumWin: 5,
    LimitBigWin: 15,
    CountDownTimeShowWin: 5,
    TimePlayEffectItem: { TimeShowItemLineWin: [1.5, 1.2, 1], TimeShowAllLineWin: 1.5 },

    BonusGame: { visible: false, timeShowEffectParticle: 1.5 },
    CompoChat: { visible: true },
    CompoNotify: { visible: true },
  },
});
