import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { EmitterConfig } from '../../../src/ui/particles/EmitterConfig.ts';
import type { ConfigPart, ConfigRecord } from '../../config/ConfigPart.ts';
import { artFiles, launchedGame, soundFiles } from '../../config/launchedGame.ts';
import { jackpotFont, pageFonts } from '../../config/pageFont.ts';
import { slotHud } from '../../config/slotHud.ts';
import { slotJackpots } from '../../config/slotJackpots.ts';
import { slotWins } from '../../config/slotWins.ts';
import * as art from './art/index.ts';
import { levels, REELS, ROWS, STAKE_FACTOR } from './tuning.ts';
import { words } from '../../words.ts';

const sounds = `
  BGGameLoop BGFreeGameLoop BGBonusLoop Spin_Button Bet UpDownBet Scroll_End MiniWin BigBigWin SoundTweenCoinWin
  Bangup_End Free StartFree EndFreeSpin SoundStartBonus SoundShowHeart EndBonus
`;

const fonts = words(`
  fontNovecentosans fontAdobeGurmukhi fontHelvetins fontNeutra fontFester fontColossalis
  SuperV88SlotTextNumber SuperV88SlotNumberJackpot
`);

const starTrail: EmitterConfig = {
  alpha: { start: 1, end: 0 },
  scale: { start: 0.8, end: 0.2 },
  speed: { start: 80, end: 10 },
  startRotation: { min: 0, max: 360 },
  lifetime: { min: 0.4, max: 0.8 },
  frequency: 0.01,
  emitterLifetime: -1,
  maxParticles: 120,
  spawnType: 'circle',
  spawnCircle: { x: 0, y: 0, r: 12 },
};

const on = { Enable: true };

export const diamondConfig: ConfigPart = (servers) => ({
  diamondConfig: {
    ...launchedGame(GameId.DIAMOND, 'diamond', servers),
    ResourceGameApp: {
      ...artFiles('diamond', art, 'AtlasCompoExplosive', 'AtlasCoinEffect', 'AtlasSlotStars'),
      BitmapFont: ['FontDiamond.fnt', 'JackpotCoinLow.fnt'],
      Sounds: soundFiles('Diamond_', sounds),
    },
    FontResource: {
      ...pageFonts(...fonts),
      // The bar's amounts are nearly as high as their plates.
      fontNovecentosansNormal: jackpotFont,
    },

    ListBetCoin: levels,
    LineTotalBet: STAKE_FACTOR,
    IsShowListBetCoin: true,
    ConfigGroupScrollLine: { maxLineConfig: REELS.length, maxItemConfig: REELS.map(() => ROWS.length) },
    AutoSpinConfig: { Enable: false, MinValue: 10, MaxValue: 50 },

    NumberRepeatScroll: 2,
    DelayStartAutoSpin: 0.8,
    DurationWinNormal: 1.2,
    DelayStartAfterFreeSpin: 4,
    CompoFreeSpin: { DelaySpin: 1, DelayStartSpin: 3 },
    BonusGame: { visible: true, timeShowEffectParticle: 1.5 },
    ParticleAnimationNumberPlusScatter: [{ framerate: 1, loop: true, textures: ['Star.png'] }],
    ConfigParticleNumberPlusScatter: starTrail,

    ...slotJackpots,
    ...slotWins,
    ...slotHud,
    CompoNotify: { ...(slotHud['CompoNotify'] as ConfigRecord), MessageWinWhenHideNotify: '+{0} {1}' },
    CompoTop: { BtnBuy: { enable: true } },
    ConfigButtonTop: { BtnMail: on, BtnOtherGame: { Enable: false }, BtnEvent: on, BtnFb: on, BtnLevel: on },
  },
});
