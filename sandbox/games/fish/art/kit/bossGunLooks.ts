/*
 * Draws the barrels for guns 101 to 107 and 201 to 209 and ties each number to three colours, a
 * barrel and, for some, wings. The barrel painters share one space with its middle line at x = 62
 * and the muzzle at the top, and they take most colours from the look handed in. Shapes painted
 * through both are written for the left side only. Later shapes cover earlier ones, so the order
 * of calls sets what lies in front. Snakes and coil each serve two numbers, which differ by their
 * colours.
 */
import type { Ctx } from '../../../../art/frames.ts';
import { dark, light } from '../../../../art/kit/color.ts';
import { clipped, filled, linear, lined } from '../../../../art/kit/paint.ts';
import { circle, oval, Path2D, polygon, rounded } from '../../../../art/kit/shapes.ts';
import { both, fins, horns, plumes } from './gunLooks.ts';
import { tube } from './guns.ts';
import type { GunLook } from './guns.ts';

const GOLD = '#ffb81f';
const SILVER = '#c8d2e8';
const STEEL = '#7a84a0';

/** Two snakes wind up beside the barrel and look ahead. */
const snakes = (ctx: Ctx, look: GunLook): void => {
  // The barrel goes down first, so that the snakes lie over it.
  tube(ctx, 62, 34, 24, look, 2);
  both(ctx, () => {
    ctx.strokeStyle = dark(look.color, 0.1);
    ctx.lineWidth = 11;
    ctx.lineCap = 'round';
    // The body is a thick stroke that ends at (40, 44), inside the head painted next, which hides
    // the round cap.
    ctx.stroke(new Path2D('M58 108C34 100 30 84 42 74C54 64 52 52 40 44'));
    filled(ctx, 'M50 44C48 32 42 16 35 12C28 18 26 34 30 46C34 54 46 54 50 44z', light(look.color, 0.15));
    ctx.fillStyle = '#ffe23a';
    ctx.fill(oval(34, 32, 2.6, 4, 0.3));
    ctx.fill(oval(42, 32, 2.6, 4, -0.3));
  });
};

/** A heavy crossbow. */
const crossbow = (ctx: Ctx, look: GunLook): void => {
  // The string comes first: the bow's tips and the barrel then cover its ends and its middle.
  lined(ctx, 'M8 74L62 92L116 74', '#f4f8ff', 2);
  both(ctx, () => filled(ctx, 'M62 40C36 36 14 48 4 78C10 82 14 78 16 74C28 60 44 54 62 56z', look.metal));
  tube(ctx, 62, 24, 26, look, 3);
  filled(ctx, polygon([62, 6], [74, 26], [50, 26]), look.metal);
};

/** The three prongs of the sea god. */
const trident = (ctx: Ctx, look: GunLook): void => {
  filled(ctx, rounded(55, 46, 14, 66, 4), look.color);
  ctx.fillStyle = look.metal;
  // The middle prong is symmetric by itself; only the outer prongs need both.
  ctx.fill(new Path2D('M62 4L74 28L67 26V66H57V26L50 28z'));
  both(ctx, () => {
    ctx.fill(new Path2D('M60 76C38 76 28 62 30 40L22 42L33 18L44 40L38 40C38 56 46 62 60 62z'));
  });
  // These two collars have no colour of their own: they rely on fillStyle still being the metal
  // set before the prongs.
  ctx.fill(rounded(48, 80, 28, 9, 4));
  ctx.fill(rounded(50, 98, 24, 8, 4));
};

/** A harp that sends notes. */
const harp = (ctx: Ctx, look: GunLook): void => {
  ctx.strokeStyle = '#ffffff';
  ctx.lineWidth = 1.8;
  // Six strings at x = 42, 50 up to 82 are centred on 62. They start at y = 40, under the crossbar
  // that is painted later from 34 to 43.
  for (let i = 0; i < 6; i++) ctx.stroke(new Path2D(`M${42 + i * 8} 40V104`));
  both(ctx, () => {
    const neck =
      'M46 112C20 92 16 60 30 36C34 24 30 16 22 14C30 6 44 12 44 26C44 40 30 56 38 78C42 92 52 100 60 104V112z';
    filled(ctx, neck, look.metal);
  });
  filled(ctx, rounded(34, 34, 56, 9, 4), look.metal);
  filled(ctx, circle(62, 34, 10), look.color);
  filled(ctx, circle(62, 34, 5), '#ffffff');
};

/** A saw blade between two jaws. */
const saw = (ctx: Ctx, look: GunLook): void => {
  // The 28 points alternate between radius 32 and 24, which makes 14 teeth. Point 0 lies at (94,
  // 44), point 1 near (85.4, 49.3). The number must stay even, or two tips would meet where the
  // ring closes.
  const teeth = Array.from({ length: 28 }, (_, i): [number, number] => {
    const [a, r] = [(i / 28) * Math.PI * 2, i % 2 ? 24 : 32];
    return [62 + Math.cos(a) * r, 44 + Math.sin(a) * r];
  });
  filled(ctx, polygon(...teeth), '#dfe6f5');
  filled(ctx, circle(62, 44, 14), '#6a7490');
  // The jaws follow the blade, so they overlap its rim and seem to grip it; the bolt comes last,
  // on top of the hub.
  both(ctx, () => {
    filled(ctx, 'M60 112H36C28 92 30 70 40 56L50 62L48 78L60 84z', look.color);
    filled(ctx, 'M40 58L32 38L50 52z', look.metal);
  });
  filled(ctx, circle(62, 44, 6), look.metal);
};

/** Coils that lightning leaps from. */
const coil = (ctx: Ctx, look: GunLook): void => {
  filled(ctx, rounded(55, 40, 14, 72, 4), STEEL);
  // Each ring is 4.8 wider than the one above and starts 2.4 further left, so it stays centred:
  // the first spans 48 to 76, the last 38.4 to 85.6. Even rings are metal, odd ones take the gun's
  // colour.
  for (let i = 0; i < 5; i++)
    filled(ctx, rounded(62 - 14 - i * 2.4, 50 + i * 12, 28 + i * 4.8, 8.5, 4), i % 2 ? look.color : look.metal);
  filled(ctx, circle(62, 28, 15), look.power);
  both(ctx, () => filled(ctx, 'M48 108C28 92 24 58 36 26C40 52 42 76 56 92z', look.metal));
};

/** The open mouth of a dragon. */
const maw = (ctx: Ctx, look: GunLook): void => {
  tube(ctx, 62, 44, 34, look, 2);
  both(ctx, () => {
    filled(ctx, 'M62 78C40 78 26 60 28 36C30 20 40 10 50 6C46 22 50 34 62 40z', look.metal);
    filled(ctx, 'M34 60C18 56 10 42 12 24C20 36 28 40 36 42z', look.color);
    ctx.fillStyle = '#fff8e8';
    // Only the root of a tooth is listed; the relative path adds the same small triangle to it,
    // pointing inwards.
    for (const [x, y] of [
      [46, 18],
      [47, 28],
      [53, 36],
    ] as const)
      ctx.fill(new Path2D(`M${x} ${y}l10 2l-8 7z`));
    // The eye is filled after the teeth, because they depend on the fillStyle set just before
    // them.
    filled(ctx, oval(38, 50, 4.6, 3.4, 0.6), '#ff2a1a');
  });
};

/** A straight smooth barrel with glowing slits. */
const beam = (ctx: Ctx, look: GunLook): void => {
  both(ctx, () => {
    filled(ctx, 'M56 14L46 22L42 112H58V14z', look.metal);
    filled(ctx, 'M42 44L32 58V104L41 112z', look.color);
  });
  ctx.fillStyle = look.power;
  // The left half of the casing ends at x = 58, so a strip from 58.5 to 65.5 fills the slot
  // between the halves with a hair's breadth to spare.
  ctx.fill(rounded(58.5, 14, 7, 94, 3));
  for (let i = 0; i < 3; i++) ctx.fill(rounded(36, 66 + i * 14, 52, 4, 2));
};

/** A horn for sound. */
const dish = (ctx: Ctx, look: GunLook): void => {
  filled(ctx, 'M14 26C30 14 94 14 110 26C98 50 80 64 76 112H48C44 64 26 50 14 26z', look.metal);
  filled(ctx, 'M24 30C40 22 84 22 100 30C88 50 74 66 70 108H54C50 66 36 50 24 30z', look.color);
  filled(ctx, oval(62, 30, 30, 6.5), look.power);
  // The dark oval is smaller than the glowing one beneath it, which leaves a lit rim around the
  // opening.
  filled(ctx, oval(62, 30, 20, 4), dark(look.color, 0.6));
};

/** A short wide mortar. */
const mortar = (ctx: Ctx, look: GunLook): void => {
  filled(ctx, 'M36 36H88L94 112H30z', look.color);
  ctx.fillStyle = look.metal;
  // Lower bands are wider, as the body is: y = 28 gives x 30 and width 64, y = 88 gives x 26.4 and
  // width 71.2. The shift of 0.06 is half the growth of 0.12, which keeps the middle at 62.
  for (const y of [28, 60, 88]) ctx.fill(rounded(30 - (y - 28) * 0.06, y, 64 + (y - 28) * 0.12, 12, 5));
  filled(ctx, oval(62, 30, 24, 5), '#1a1020');
  // The slanted stripes run beyond both ends of the band, and this clip trims them to it. A stripe
  // is 7 wide and repeats after 14, so colour and gap are equal.
  clipped(ctx, new Path2D('M30 72H94V86H30z'), () => {
    ctx.fillStyle = look.power;
    for (let i = -1; i < 7; i++) ctx.fill(new Path2D(`M${30 + i * 14} 86l8 -14h7l-8 14z`));
  });
};

/** A torpedo on its rail. */
const rail = (ctx: Ctx, look: GunLook): void => {
  both(ctx, () => {
    filled(ctx, rounded(30, 40, 13, 72, 5), look.metal);
    filled(ctx, rounded(33, 50, 7, 54, 3), look.color);
  });
  filled(ctx, 'M62 6C74 12 78 24 78 36V104H46V36C46 24 50 12 62 6z', look.power);
  ctx.fillStyle = '#f4f6ff';
  // The bands have the torpedo's own width, 46 to 78, and square corners, so they end flush with
  // its sides.
  ctx.fill(rounded(46, 44, 32, 8, 0));
  ctx.fill(rounded(46, 84, 32, 6, 0));
};

/** A skull with flames for hair. */
const skull = (ctx: Ctx, look: GunLook): void => {
  const flames =
    'M30 70C18 50 30 40 28 20C40 28 40 36 46 40C48 24 56 14 62 2C68 14 76 24 78 40C84 36 84 28 96 20C94 40 106 50 94 70z';
  // The flames are painted before the bone, which hides their lower part and leaves them as hair.
  filled(ctx, flames, look.power);
  filled(ctx, 'M34 66C34 44 46 36 62 36C78 36 90 44 90 66C90 80 84 84 80 88V104H44V88C40 84 34 80 34 66z', '#e8e4f4');
  ctx.fillStyle = '#1a0a2a';
  both(ctx, () => ctx.fill(oval(50, 66, 9, 10, 0.2)));
  ctx.fill(new Path2D('M62 76L67 86H57z'));
  // Four dark gaps, centred on x = 50, 58, 66 and 74, split the jaw into teeth. They use the same
  // fillStyle as the eyes and nose.
  for (let i = 0; i < 4; i++) ctx.fillRect(49 + i * 8, 92, 2, 12);
};

/** The moon and its banyan leaves. */
const moon = (ctx: Ctx, look: GunLook): void => {
  filled(ctx, rounded(52, 60, 20, 52, 5), look.color);
  // The gradient runs across the moon, pale at the left and the gun's metal at the right.
  ctx.fillStyle = linear(ctx, 30, 0, 94, 0, ['#fff6b0', look.metal]);
  ctx.fill(new Path2D('M36 10C10 30 12 76 52 84C88 90 104 58 96 32C90 56 66 66 50 52C36 40 32 24 36 10z'));
  both(ctx, () => filled(ctx, 'M54 108C34 108 24 98 22 84C38 84 52 92 58 104z', look.power));
};

/** Guns won from bosses, and the guns of skills, by their number. */
export const BOSS_GUNS: Record<number, GunLook> = {
  101: { color: '#2aa84a', metal: GOLD, power: '#b8ff3a', barrel: snakes, wings: fins },
  102: { color: '#a8501a', metal: GOLD, power: '#ffb02a', barrel: crossbow },
  103: { color: '#1a6af0', metal: '#8ae4ff', power: '#3af0ff', barrel: trident, wings: plumes },
  104: { color: '#ff4aa0', metal: GOLD, power: '#ff9ae0', barrel: harp, wings: fins },
  105: { color: '#5a1a2a', metal: STEEL, power: '#ff3a1a', barrel: saw, wings: horns },
  106: { color: '#7a2af0', metal: SILVER, power: '#8ad8ff', barrel: coil, wings: plumes },
  107: { color: '#e0201a', metal: GOLD, power: '#ff9a1a', barrel: maw, wings: horns },
  201: { color: '#e8203a', metal: SILVER, power: '#ff6a7a', barrel: beam, wings: fins },
  202: { color: '#1a8ae8', metal: SILVER, power: '#8af4ff', barrel: dish },
  203: { color: '#343c56', metal: '#ff8a2a', power: '#ffd02a', barrel: mortar },
  204: { color: '#2a8a5a', metal: SILVER, power: '#ff5a2a', barrel: rail },
  205: { color: '#2a4af0', metal: GOLD, power: '#fff26a', barrel: coil },
  206: { color: '#2a8a4a', metal: STEEL, power: '#9aff5a', barrel: snakes, wings: fins },
  207: { color: '#c8301a', metal: GOLD, power: '#ffb03a', barrel: maw },
  208: { color: '#4a1a8a', metal: STEEL, power: '#b84aff', barrel: skull, wings: horns },
  209: { color: '#8a5a2a', metal: GOLD, power: '#7ae04a', barrel: moon },
};
