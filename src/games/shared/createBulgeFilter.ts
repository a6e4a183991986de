import { BulgePinchFilter } from 'pixi-filters/bulge-pinch';
import { isWebGLSupported } from 'pixi.js';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Draws reels curved, like a drum. */
    CurvedShader?: { visible?: boolean };
  }
}

export interface Bulge {
  /** Pixels around the middle of the filtered area. */
  radius: number;
  /** From 0 (flat) to 1. */
  strength: number;
  padding: number;
}

/** None when the configuration or the device rules it out. One filter can serve several reels; its owner destroys it. */
export function createBulgeFilter({ radius, strength, padding }: Bulge): BulgePinchFilter | undefined {
  if (!PreLoaderConfig.CurvedShader?.visible || !isWebGLSupported()) return undefined;
  const filter = new BulgePinchFilter({ center: { x: 0.5, y: 0.5 }, radius, strength });
  filter.padding = padding;
  // A filter draws at resolution 1 by default, which would blur the reels on sharp screens.
  filter.resolution = 'inherit';
  return filter;
}
