import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { ConfigPart } from '../../config/ConfigPart.ts';
import { artFiles } from '../../config/launchedGame.ts';
import { pageFont } from '../../config/pageFont.ts';
import { siteEvents } from '../../site/events.ts';
import * as art from './art/index.ts';
import { packs } from './rules.ts';

const bubbles = (frequency: number, scale: number) => ({
  alpha: { start: 0.9, end: 0 },
  scale: { start: scale / 2, end: scale, minimumScaleMultiplier: 0.4 },
  speed: { start: 90, end: 60, minimumSpeedMultiplier: 0.5 },
  startRotation: { min: 260, max: 280 },
  noRotation: true,
  lifetime: { min: 3, max: 6 },
  frequency,
  emitterLifetime: -1,
  maxParticles: 12,
  spawnType: 'rect',
  spawnRect: { x: -110, y: 0, w: 220, h: 40 },
});

const confetti = {
  alpha: { start: 1, end: 0.6 },
  color: { start: '#fff04a', end: '#ff3aa8' },
  scale: { start: 1, end: 0.8, minimumScaleMultiplier: 0.5 },
  speed: { start: 750, end: 750, minimumSpeedMultiplier: 0.4 },
  acceleration: { x: 0, y: 600 },
  startRotation: { min: 200, max: 340 },
  rotationSpeed: { min: 120, max: 540 },
  lifetime: { min: 1.6, max: 2.6 },
  frequency: 0.02,
  emitterLifetime: -1,
  maxParticles: 120,
  spawnType: 'circle',
  spawnCircle: { x: 0, y: 0, r: 60 },
};

export const luckySpinConfig: ConfigPart = {
  luckySpinConfig: {
    GameID: GameId.LUCKY_SPIN,
    PathLanguage: 'luckyspin/',
    ResourceGameApp: {
      ...artFiles('luckyspin', art),
      Sounds: ['VongQuay.mp3', 'CachCach.mp3', 'TrungThuong.mp3'],
    },
    FontResource: { fontColossalis: pageFont, fontHelvetins: pageFont },

    isUseWS: false,
    isEnableBetting: false,
    /** Shorter than the 7 seconds after which a gift code's page opens. */
    TimeSpinRotationSpin: 6,
    AdditionRotationSpin: 10 * Math.PI,
    DeltaRotation: 0.25,
    DelayPlayVongQuay: 0.2,
    DelayShowEffectWin: 0.3,
    TimeToShowEffectLose: 2,
    CountDownStartNewMatch: 3,
    ListButtonBuyTurn: packs.map((pack) => ({ ...pack, name: `btnBuy${pack.turn}` })),

    EnableMD5: true,
    IsDisplayCompoBuyTurn: 1,
    IsShowDepositInfo: true,
    IsShowBtnHistory: true,
    IsShowBtnRank: true,
    ButtonBack: { visible: true },
    eventDetail: { web: { isShow: false, idEventDetail: siteEvents[0]!.id } },

    ParticleConfetti: confetti,
    ConfigParticleBubblesInLobbyGreen: bubbles(0.5, 1),
    ConfigParticleBubbles1InLobbyGreen: bubbles(0.7, 0.7),
  },
};
