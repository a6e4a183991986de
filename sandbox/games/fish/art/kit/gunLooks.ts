/*
 * Describes the guns of ROOM_GUNS as data: colours plus functions that paint the barrel and the
 * wings. Barrels are put together from tube, and the side pieces are drawn for the left half and
 * mirrored by both. A gun passes its own look to these functions, so one shape serves several
 * colourings.
 */
import type { Ctx } from '../../../../art/frames.ts';
import { light } from '../../../../art/kit/color.ts';
import { filled, moved } from '../../../../art/kit/paint.ts';
import { rounded } from '../../../../art/kit/shapes.ts';
import { tube } from './guns.ts';
import type { GunLook } from './guns.ts';

const GOLD = '#ffb81f';
const SILVER = '#c8d2e8';
const BRONZE = '#e08a4a';

/** Paints the left half and its mirror image around x 62. */
export function both(ctx: Ctx, paint: (ctx: Ctx) => void): void {
  for (const side of [1, -1]) {
    // For side -1 the flip around x 62 turns x 49 into 75. The paint function runs twice, so it
    // must draw the same shape each time.
    moved(ctx, [62, 0, 0, side, 1], () => {
      ctx.translate(-62, 0);
      paint(ctx);
    });
  }
}

const one = (ctx: Ctx, look: GunLook): void => tube(ctx, 62, 26, 30, look);

const two = (ctx: Ctx, look: GunLook): void => {
  filled(ctx, rounded(40, 66, 44, 12, 5), look.metal);
  // The clamp is already down, so the tubes, at x 49 and 75, lie over it.
  both(ctx, () => tube(ctx, 49, 26, 21, look));
};

const three = (ctx: Ctx, look: GunLook): void => {
  // Outer tubes at x 41 and 83 first, then the clamp across them, and the longer middle tube last,
  // in front of both.
  both(ctx, () => tube(ctx, 41, 38, 18, look, 2));
  filled(ctx, rounded(32, 74, 60, 13, 6), look.metal);
  tube(ctx, 62, 20, 24, look, 4);
};

/** Fins that lean back from the foot. */
export const fins = (ctx: Ctx, { color, metal }: GunLook): void =>
  both(ctx, () => {
    filled(ctx, 'M36 110C22 104 12 92 8 74C20 84 32 90 42 98z', metal);
    filled(ctx, 'M34 124C18 122 8 112 2 96C14 104 28 108 38 112z', color);
  });

/** Feathered wings of metal. */
export const plumes = (ctx: Ctx, { color, metal }: GunLook): void =>
  both(ctx, () => {
    for (let i = 0; i < 4; i++) {
      // Each feather starts lower than the one before, with tips from (3, 62) to (18, 110), and
      // overlaps it; metal and enamel take turns.
      const coil = `M40 ${104 + i * 10}C${20 - i * 2} ${98 + i * 9} ${6 + i * 2} ${84 + i * 12} ${3 + i * 5} ${62 + i * 16}C${14 + i * 2} ${84 + i * 10} ${30} ${90 + i * 9} 44 ${96 + i * 10}z`;
      filled(ctx, coil, i % 2 ? color : metal);
    }
  });

/** Horns of a dragon. */
export const horns = (ctx: Ctx, { metal, color }: GunLook): void =>
  both(ctx, () => {
    filled(ctx, 'M38 104C16 98 4 76 10 46C16 68 26 78 44 88z', metal);
    filled(ctx, 'M32 130C14 130 2 114 2 94C12 108 24 112 38 114z', light(color, 0.1));
    filled(ctx, 'M34 150C20 154 8 146 4 134C14 140 26 138 36 134z', metal);
  });

/** The jaws of a dragon hold the barrel. */
const dragonBarrel = (ctx: Ctx, look: GunLook): void => {
  // The barrel comes first, so that the jaws close over its muzzle.
  three(ctx, look);
  filled(ctx, 'M44 40C38 24 46 10 62 4C78 10 86 24 80 40C74 30 70 24 62 22C54 24 50 30 44 40z', look.metal);
  both(ctx, () => filled(ctx, 'M47 34L52 24L55 36z', '#fff6e0'));
};

/**
 * Wings may be left out, as in the first entry; the barrel may not.
 */
export const ROOM_GUNS: readonly GunLook[] = [
  { color: '#1f7af0', metal: SILVER, power: '#3ad0ff', barrel: one },
  { color: '#18b060', metal: BRONZE, power: '#9aff3a', barrel: two, wings: fins },
  { color: '#9a2af0', metal: SILVER, power: '#ff5ad8', barrel: two, wings: plumes },
  { color: '#ff7a14', metal: GOLD, power: '#ffe03a', barrel: three, wings: plumes },
  { color: '#e01a2a', metal: GOLD, power: '#ff8a1a', barrel: dragonBarrel, wings: horns },
];
