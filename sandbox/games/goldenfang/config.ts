import { bets, credits, gameId } from './rules.ts';
import type { ConfigPart } from '../../config/ConfigPart.ts';
import { pageFont } from '../../config/pageFont.ts';

const sounds = [
  'Banner_loop',
  'Bet',
  'Scroll_End',
  'Dragon_Fireball',
  'Generic_Win1',
  'Generic_Win2',
  'Generic_Win3',
  'Win_Dragon',
  'Win_Phoenix',
  'Win_Monkey',
  'Phuc',
  'Phuc_Quay',
];

export const goldenFangConfig: ConfigPart = (servers) => ({
  goldenFangConfig: {
    GameID: gameId,
    GameAlias: 'goldenfang',
    PathLanguage: '',
    ServerAndPort: servers.games,
    ResourceGeneral: { Atlas: [], Spines: [], Sounds: [] },
    ResourceGameApp: {
      Atlas: [
        'goldenfang/AtlasBackGround.json',
        'goldenfang/AtlasItemSpin.json',
        'goldenfang/AtlasGoldenFangButton.json',
        'goldenfang/AtlasGoldenFangEffect.json',
      ],
      Sounds: sounds.map((name) => `GoldenFang_${name}.mp3`),
    },
    FontResource: { fontHanzel: pageFont },

    ListBetCoinGoldenFang: bets,
    BetRateCompo: credits,

    NumberRepeatScroll: 10,
    NumberRepeatWhenTwoPhuc: 5,
    NumberRepeatSpinDragon: 20,
    DelayStartAutoSpin: 0.5,
    /** Coins, whatever was bet. */
    LimitMediumWin: 10_000,
    LimitBigWin: 50_000,
    BonusGame: { visible: false, timeShowEffectParticle: 1 },
    CompoListNumRowBet: { isShow: false, listNumber: [] },
    IsShowListBetCoin: false,
  },
});
