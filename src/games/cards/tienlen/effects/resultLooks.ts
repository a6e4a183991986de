import type { EmitterConfig } from '../../../../ui/particles/EmitterConfig.ts';
import { EFFECT_BOOM, EFFECT_EAGLE, EFFECT_INSTANT, EFFECT_LOSE, EFFECT_WIN, EFFECT_WING } from '../atlases.ts';

export interface AnimationLook {
  atlas: string;
  speed: number;
  y: number;
  /** It belongs to the text plate and moves with it. */
  isOnPlate?: boolean;
}

/** How one of the five banners is put together. Positions are seen from the banner's centre. */
export interface ResultLook {
  main?: AnimationLook;
  /** Two side animations at this distance from the middle, of which one is mirrored. */
  wings?: AnimationLook & { x: number; mirrored: 'left' | 'right' };
  isLoss?: boolean;
  plate: { frame: 'bgWin' | 'bgLose'; scale: number; y: number };
  text: { y: number; widest: number };
  circle?: { tint: number; y: number };
  /** The shake that follows the zoom. */
  shake?: 'slightVibration' | 'strongVibration';
}

const ORANGE = 0xff7a1a;
const DARK_PLATE = { frame: 'bgLose', scale: 1, y: 0 } as const;

export const RESULT_LOOKS = {
  win: {
    main: { atlas: EFFECT_WIN, speed: 0.3, y: 0 },
    plate: { frame: 'bgWin', scale: 1, y: 27 },
    text: { y: -10, widest: Infinity },
    shake: 'slightVibration',
  },
  instantWin: {
    main: { atlas: EFFECT_INSTANT, speed: 0.3, y: -70, isOnPlate: true },
    wings: { atlas: EFFECT_WING, speed: 0.3, x: 170, y: -25, mirrored: 'left' },
    plate: { frame: 'bgWin', scale: 1.2, y: 22 },
    text: { y: -5, widest: 300 },
    shake: 'strongVibration',
  },
  threeSpades: {
    main: { atlas: EFFECT_EAGLE, speed: 0.4, y: 0 },
    plate: DARK_PLATE,
    text: { y: 0, widest: 320 },
    circle: { tint: ORANGE, y: 0 },
    shake: 'strongVibration',
  },
  bomb: {
    main: { atlas: EFFECT_BOOM, speed: 0.8, y: -40 },
    plate: DARK_PLATE,
    text: { y: 0, widest: 320 },
    circle: { tint: ORANGE, y: -20 },
  },
  lose: {
    wings: { atlas: EFFECT_LOSE, speed: 0.5, x: 120, y: 10, mirrored: 'right', isOnPlate: true },
    isLoss: true,
    plate: DARK_PLATE,
    text: { y: 0, widest: 200 },
  },
} satisfies Record<string, ResultLook>;

export const STAR_SPRAY: EmitterConfig = {
  alpha: { start: 0.8, end: 0 },
  scale: { start: 0.3, end: 1 },
  speed: { start: 300, end: 50 },
  startRotation: { min: 0, max: 360 },
  rotationSpeed: { min: 0, max: 200 },
  lifetime: { min: 1, max: 1 },
  frequency: 0.005,
  maxParticles: 20,
  spawnType: 'rect',
  spawnRect: { x: 0, y: 0, w: 100, h: 0 },
};
