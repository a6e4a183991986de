import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { BOARD_SIZE } from '../../../src/rules/slots/candy/CandyConstants.ts';
import type { ConfigPart, ConfigRecord } from '../../config/ConfigPart.ts';
import { artFiles, launchedGame, soundFiles } from '../../config/launchedGame.ts';
import { pageFonts } from '../../config/pageFont.ts';
import { slotHud } from '../../config/slotHud.ts';
import { slotJackpots } from '../../config/slotJackpots.ts';
import { art } from './art/index.ts';
import { levels, STAKE_FACTOR, winLimits } from './tuning.ts';

const sounds = `
  BGGameLoop BGFreeGameLoop Bet UpDownBet Free EndFreeSpin StartFree SoundTweenCoinWin BigBigWin ScrollEnd BangUpEnd
  MiniWin EffectCollectMiniGame SpinButton CreationColor CreationStripes Land Line ColorWrap Line2 ColorBomb
`;

const fonts = ['fontPony', 'fontCookies', 'fontFester', 'fontNovecentosans', 'UTMHELVETINS'];
const on = { Enable: true };

export const candyConfig: ConfigPart = (servers) => ({
  candyConfig: {
    ...launchedGame(GameId.CANDY, 'candy', servers),
    ResourceGameApp: {
      ...artFiles('candy', art, 'AtlasCompoExplosive', 'AtlasCoinEffect'),
      Sounds: soundFiles('Candy', sounds),
    },
    FontResource: pageFonts(...fonts),

    ListBetCoin: levels,
    JumpBet: STAKE_FACTOR,
    LineTotalBet: STAKE_FACTOR,
    IsShowListBetCoin: true,
    ConfigGroupScrollLine: { maxLineConfig: BOARD_SIZE, maxItemConfig: Array<number>(BOARD_SIZE).fill(BOARD_SIZE) },

    NumberRepeatScroll: 2,
    DelayStartAutoSpin: 0.8,
    DurationBigWin1: 3,
    DurationBigWin2: 5,
    LimitMediumWin: winLimits.medium,
    LimitBigWin: winLimits.big,
    DelayStartAfterFreeSpin: 4,
    CompoFreeSpin: { DelaySpin: 1, DelayStartSpin: 3 },

    ...slotJackpots,
    ...slotHud,
    CompoNotify: { ...(slotHud['CompoNotify'] as ConfigRecord), MessageWinWhenHideNotify: '+{0} {1}' },
    EnableCoinJackpot: true,
    EnableCompoTopUser: true,
    EnableLevel: true,
    CompoTop: { BtnBuy: { enable: true } },
    ConfigButtonTop: {
      BtnMail: on,
      BtnOtherGame: { Enable: false },
      BtnGuide: on,
      BtnFB: on,
      BtnGift: on,
      BtnEvent: on,
    },
  },
});
