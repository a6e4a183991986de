import type { EmitterConfig } from '../../../../ui/particles/EmitterConfig.ts';
import { sparks } from '../../parts/effects/EffectFireWork.ts';
import type { Rocket } from '../../parts/effects/EffectFireWork.ts';

const art = (...colors: string[]): string[] => colors.map((color) => `${color}FW.png`);
const size = (start: number, end: number, minimumScaleMultiplier: number) => ({ start, end, minimumScaleMultiplier });

const brief: EmitterConfig = { ...sparks, lifetime: { min: 0.1, max: 1 } };
const pale: EmitterConfig = { ...sparks, color: { start: '#ffffff', end: '#fafafa' } };
/** A speed cap of 0 is none. */
const drifting: EmitterConfig = { ...pale, maxSpeed: 0 };

/** The five kinds of fireworks. A frame that is listed twice comes up twice as often. */
export const rockets: Rocket[] = [
  [art('ShortGreen', 'White', 'Orange', 'LongGreen', 'White'), { ...brief, scale: size(0.4, 0.7, 2) }],
  [art('White', 'Orange', 'Tim', 'Xanh', 'ShortGreen', 'White'), pale],
  [art('White', 'Red', 'White', 'RedLong', 'ShortGreen', 'White'), { ...brief, scale: size(0.3, 0.5, 2) }],
  [
    art('White', 'LongGreen', 'Xanh', 'LongBlue', 'ShortGreen', 'White'),
    {
      ...drifting,
      scale: size(0.4, 0.7, 1.5),
      speed: { start: 150, end: 50, minimumSpeedMultiplier: 1.5 },
      acceleration: { x: 0, y: 150 },
      lifetime: { min: 0.7, max: 1 },
      maxParticles: 2000,
    },
  ],
  [
    art('White', 'LongPurple', 'ShortGreen', 'ShortGreen', 'Tim', 'White'),
    {
      ...drifting,
      alpha: { start: 0.5, end: 1 },
      scale: size(0.3, 1, 1.5),
      speed: { start: 80, end: 30, minimumSpeedMultiplier: 1.7 },
      acceleration: { x: 0, y: 30 },
      lifetime: { min: 0.9, max: 2 },
      maxParticles: 1000,
    },
  ],
];
