/*
 * Builds the settings that the client gets for this slot, as a function of the server addresses.
 * Shared defaults come first, then the launch data under the game id of the rules, then the game's
 * own pictures, sounds, fonts, timings and particles. The bet levels, credits, free spins and win
 * limits are taken from the rules rather than repeated, so a change there reaches both sides.
 */
import type { ConfigPart } from '../../config/ConfigPart.ts';
import { artFiles, launchedGame, soundFiles } from '../../config/launchedGame.ts';
import { coinFountain, lineBConfig, turningCoin } from '../../config/lineB.ts';
import { pageFonts } from '../../config/pageFont.ts';
import * as art from './art/index.ts';
import { CREDITS, FREE_SPINS, LEVELS, rules, WIN_LIMITS } from './rules.ts';

const fonts = ['fontHanzel', 'fontColossalis', 'fontHelvetins', 'UTMAURORA'];

const sounds = `
  Banner_loop Bet BtnSpinClick Scroll_End Phuc Phuc_Quay Generic_Win1 Generic_Win2 Generic_Win3 Win_Dragon
  Win_Phoenix Win_Monkey Bell pop8Free_start Dragon_Fireball Dragon_Banner BigWin
`;

/**
 * The two spreads come first, so a key written out below them replaces a spread key of the same
 * name.
 */
export const goldenFangConfig: ConfigPart = (servers) => ({
  goldenFangConfig: {
    ...lineBConfig,
    ...launchedGame(rules.gameId, 'goldenfang', servers),
    ResourceGameApp: {
      ...artFiles('goldenfang', art, 'AtlasCompoExplosive', 'AtlasCoinEffect'),
      BitmapFont: ['NumberFree', 'NumberDragon', 'BigCoin'].map((name) => `GoldenFang${name}.fnt`),
      Sounds: soundFiles('GoldenFang_', sounds),
    },
    FontResource: pageFonts(...fonts),

    ListBetCoinGoldenFang: LEVELS,
    BetRateCompo: CREDITS,
    NumberFree: FREE_SPINS,
    LimitMediumWin: WIN_LIMITS.medium,
    LimitBigWin: WIN_LIMITS.big,

    NumberRepeatScroll: 10,
    NumberRepeatWhenTwoPhuc: 12,
    // Long enough for the last dragon to land.
    NumberRepeatSpinDragon: 48,
    CountDownTimeBigWin: 8,

    // It starts below the stage.
    ParticleCoinWin: { ...coinFountain(950, 9), emitterLifetime: 1.2, lifetime: { min: 1.6, max: 3 }, frequency: 0.03 },
    ParticleBigWin: coinFountain(700, 55),
    ParticleAnimationBigCoinWin: turningCoin('CoinBigWin'),
  },
});
