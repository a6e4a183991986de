import type { PointData, Texture } from 'pixi.js';

export interface DragonArt {
  banner: Texture;
  bannerFire: Texture[];
  /** Whether the banner's shade catches taps. */
  blocksTaps: boolean;
  /** The trail takes the first ten frames, and a burst plays them all. */
  fire: Texture[];
  /** What a trail leaves on its cell. */
  dragon: Texture;
}

/** Where the trails begin and end. Its origin is its centre, and its place counts on the stage. */
export interface Lantern extends PointData {
  width: number;
  height: number;
  /** A trail has reached it. */
  flare?(): void;
  /** Shows how many dragons it holds. */
  setValueNumber?(count: number): void;
}
