/*
 * Builds the configuration that the page loads for this game, from shared slot settings, the art
 * and sound lists and the values in `tuning.ts`. The bet levels, the pays and the reel sizes come
 * from the same tuning module that the rules use, so the page and the server agree on them.
 */
import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { ConfigPart } from '../../config/ConfigPart.ts';
import { artFiles, launchedGame, soundFiles } from '../../config/launchedGame.ts';
import { heavyFont, pageFonts } from '../../config/pageFont.ts';
import { slotHud } from '../../config/slotHud.ts';
import { slotJackpots } from '../../config/slotJackpots.ts';
import { slotWins } from '../../config/slotWins.ts';
import * as art from './art/index.ts';
import { BASE_STAKE, levels, pays, REELS, rowCounts, ROWS } from './tuning.ts';
import { words } from '../../words.ts';

/**
 * Names separated by white space; `soundFiles` receives the whole text.
 */
const sounds = `
  BGGameLoop BGGameLoop1 BGGameLoop2 BGFreeGameLoop BgSoundBonus SF_Bet SoundClickNormal SoundMaxBet SF_Spin_Button
  SF_ChooseFreeSpin SF_Scroll_End SF_BigWin SF_MiniWin SF_Bangup_End SF_WinJackpot SF_EndFreeSpin
  SF_EffectCollectMiniGame SoundCloseCurtains SoundOpenCurtains
`;

/**
 * Split into single names here, because `pageFonts` takes each one as its own argument.
 */
const fonts = words(`
  fontHelvetins RozivovoSlotNumberFreeExtra RozivovoBonusNumber
`);

/**
 * A function, since the launch settings depend on `servers`. The order of the spreads matters: a
 * key in `slotJackpots`, `slotWins` or `slotHud` replaces the same key set above it.
 * `maxItemConfig` needs one entry for each reel, so it repeats the row count `REELS.length` times.
 */
export const monoConfig: ConfigPart = (servers) => ({
  monoConfig: {
    ...launchedGame(GameId.MONO, 'mono', servers),
    ResourceGameApp: {
      ...artFiles('mono', art, 'AtlasCompoExplosive', 'AtlasCoinEffect'),
      Sounds: soundFiles('', sounds),
    },
    FontResource: {
      ...pageFonts(...fonts),
      fontHanzel: heavyFont,
      RozivovoSlotFree: heavyFont,
      RozivovoSlotNumberJackpot: heavyFont,
    },

    ListBetCoin: levels,
    IsShowListBetCoin: true,
    CompoListBetRow: { isShow: true, listNumber: rowCounts, DefaultIndex: 0 },
    ConfigGroupScrollLine: { maxLineConfig: REELS.length, maxItemConfig: REELS.map(() => ROWS.length) },
    GuidePays: { stake: BASE_STAKE, pays },
    CurvedShader: { visible: true },
    ButtonBack: { visible: true },

    NumberRepeatScroll: 2,
    DelayStartAutoSpin: 0.8,
    DurationWinNormal: 1.2,
    DelayStartAfterFreeSpin: 4,
    DelayChooseHand: 1.5,
    CompoFreeSpin: { DelaySpin: 1, DelayStartSpin: 3 },
    BonusGame: { visible: true, timeShowEffectParticle: 1 },
    ParticleAnimationNumberPlusScatter: [{ framerate: 1, loop: true, textures: ['Banknote.png'] }],
    ConfigParticleNumberPlusScatter: {
      scale: { start: 1, end: 0.4 },
      alpha: { start: 1, end: 0.2 },
      speed: { start: 140, end: 20 },
      startRotation: { min: 0, max: 360 },
      lifetime: { min: 0.3, max: 0.6 },
      frequency: 0.02,
      emitterLifetime: -1,
      maxParticles: 40,
      spawnType: 'point',
    },

    ...slotJackpots,
    ...slotWins,
    ...slotHud,
  },
});
