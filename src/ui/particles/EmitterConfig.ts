import type { Texture } from 'pixi.js';

interface Range {
  min: number;
  max: number;
}

/** The settings of an emitter. Such records also come with the configuration, so their form is fixed. */
export interface EmitterConfig {
  alpha?: { start: number; end: number };
  color?: { start: string; end: string };
  /** Each particle takes its own factor between the multiplier and 1. */
  scale?: { start: number; end: number; minimumScaleMultiplier?: number };
  /** Pixels a second; a negative speed leads inwards. */
  speed?: { start: number; end: number; minimumSpeedMultiplier?: number };
  /** With an acceleration only the first speed counts. */
  acceleration?: { x: number; y: number };
  /** The particle's sideways offset in pixels after flying `x` along its path. It replaces an acceleration. */
  path?: (x: number) => number;
  /** 0 for no limit. */
  maxSpeed?: number;
  /** Degrees: where a particle flies, and how it lies unless `noRotation` is set. */
  startRotation?: Range;
  rotationSpeed?: Range;
  noRotation?: boolean;
  /** Seconds. */
  lifetime: Range;
  /** Curves, one after another, that lead from the start to the end values. */
  ease?: { s: number; cp: number; e: number }[];
  blendMode?: 'normal' | 'screen' | 'add';
  /** Seconds from one wave to the next. */
  frequency: number;
  /** Seconds; -1 without an end. */
  emitterLifetime?: number;
  maxParticles?: number;
  pos?: { x: number; y: number };
  addAtBack?: boolean;
  spawnType: 'point' | 'circle' | 'ring' | 'rect' | 'rectRing' | 'burst';
  spawnCircle?: { x: number; y: number; r: number; minR?: number };
  /** `widthPixel` is how thick the frame of a "rectRing" is. */
  spawnRect?: { x: number; y: number; w: number; h: number; widthPixel?: number };
  particlesPerWave?: number;
  /** Degrees between the particles of a "burst"; 0 for any. */
  particleSpacing?: number;
  angleStart?: number;
}

export interface AnimatedArt {
  framerate: number;
  loop: boolean;
  textures: (string | Texture)[];
}

/** Pictures of which each particle takes one, or animations of which each takes one. */
export type EmitterArt = Texture | (string | Texture)[] | AnimatedArt[];
