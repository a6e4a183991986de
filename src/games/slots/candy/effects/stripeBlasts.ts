import type { Texture } from 'pixi.js';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import type { EmitterConfig } from '../../../../ui/particles/EmitterConfig.ts';
import { atlas } from '../atlases.ts';
import { ConfigParticleStarHorizontal, ConfigParticleStarVerticle } from './explosionParticles.ts';

/** The top or left half, then the other one. */
type Halves = (color: number) => (Texture | undefined)[];

/** A candy's two halves open, then fly apart along a coloured band. Scales count along the axis unless said. */
export interface StripeBlast {
  axis: 'x' | 'y';
  stars: EmitterConfig;
  open: { halves: Halves; seconds: number; distance: number; scale: number; ease: string };
  fly: {
    halves: Halves;
    /** From the middle of the cell. */
    start: number;
    /** Added to the cell's place on the stage. */
    targets: [number, number];
    scale: number;
  };
  band: { seconds: number; scale: number; across: [from: number, to: number] };
}

const cutHalves =
  (...names: string[]): Halves =>
  (color) =>
    names.map((name) => texture(atlas.candyEffect, `item${color}${name}`));

const wideHalves =
  (list: string, ...indexes: number[]): Halves =>
  (color) =>
    indexes.map((index) => textures(atlas.item, `item${color}${list}`)[index]);

const alongRow = { axis: 'x', stars: ConfigParticleStarHorizontal } as const;
const alongColumn = { axis: 'y', stars: ConfigParticleStarVerticle } as const;
const thinBand: StripeBlast['band'] = { seconds: 0.3, scale: 10, across: [0, 1] };
const wideBand: StripeBlast['band'] = { seconds: 0.5, scale: 15, across: [2, 2] };

export const stripeBlasts = {
  row: {
    ...alongRow,
    open: { halves: cutHalves('Left', 'Right'), seconds: 0.1, distance: 80, scale: 1, ease: 'power1.out' },
    fly: { halves: cutHalves('Left', 'Right'), start: 0, targets: [-2000, 1280], scale: 4 },
    band: thinBand,
  },
  column: {
    ...alongColumn,
    open: { halves: cutHalves('Top', 'Bot'), seconds: 0.1, distance: 40, scale: 1, ease: 'power1.out' },
    fly: { halves: cutHalves('Top', 'Bot'), start: 0, targets: [-720, 720], scale: 4 },
    band: thinBand,
  },
  wideRow: {
    ...alongRow,
    open: { halves: wideHalves('NgangType', 0, 1), seconds: 0.2, distance: 150, scale: 3, ease: 'none' },
    fly: { halves: wideHalves('NgangType', 2, 3), start: 150, targets: [-1000, 1000], scale: 3 },
    band: wideBand,
  },
  wideColumn: {
    ...alongColumn,
    open: { halves: wideHalves('DocType', 1, 0), seconds: 0.2, distance: 150, scale: 2, ease: 'none' },
    fly: { halves: wideHalves('DocType', 3, 2), start: 0, targets: [-800, 800], scale: 3 },
    band: wideBand,
  },
} satisfies Record<string, StripeBlast>;
