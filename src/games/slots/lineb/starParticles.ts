import type { EmitterConfig } from '../../../ui/particles/EmitterConfig.ts';

/** Stars all over the stage, behind a win popup. Each game adds how they move. */
export const stageStars = {
  alpha: { start: 1, end: 0 },
  color: { start: '#e4f9ff', end: '#ffffff' },
  startRotation: { min: 90, max: 90 },
  frequency: 0.001,
  emitterLifetime: -1,
  spawnType: 'rect',
  spawnRect: { x: 0, y: 0, w: 1280, h: 720 },
} satisfies Partial<EmitterConfig>;
