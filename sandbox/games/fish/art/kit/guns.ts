import type { Ctx, Draw } from '../../../../art/frames.ts';
import { clear, dark, light } from '../../../../art/kit/color.ts';
import { layers } from '../../../../art/kit/combine.ts';
import { clipped, filled, linear, radial } from '../../../../art/kit/paint.ts';
import { grid, part } from '../../../../art/kit/seaParts.ts';
import type { Part } from '../../../../art/kit/seaParts.ts';
import { circle, oval, Path2D, polygon, rounded } from '../../../../art/kit/shapes.ts';

/** Guns point up. Their round foot touches the lower edge, and the muzzle lies near the upper one. */
export const GUN_SIZE = [124, 178] as const;
const AXLE = 135;
const MIDDLE = 62;

export interface GunLook {
  /** Enamel between the metal. */
  color: string;
  metal: string;
  /** The gem on the foot and the fire of its shots. */
  power: string;
  /** What shoots: painted around x 62, from the muzzle at y 16 down into the foot. */
  barrel: (ctx: Ctx, look: GunLook) => void;
  /** Things at the sides of the foot: wings, horns, shells. */
  wings?: (ctx: Ctx, look: GunLook) => void;
  gem?: (ctx: Ctx, look: GunLook) => void;
}

const METAL = { round: 7, shine: 0.75, metal: 0.85, polish: 20, rim: 0.5, carve: 1.2 } as const;

/** A tube that gets wider towards its foot, with rings of metal. */
export function tube(ctx: Ctx, x: number, top: number, wide: number, { color, metal }: GunLook, rings = 3): void {
  const shape = new Path2D(`M${x - wide * 0.42} ${top}H${x + wide * 0.42}L${x + wide * 0.5} 112H${x - wide * 0.5}z`);
  filled(ctx, shape, color);
  ctx.fillStyle = metal;
  ctx.fill(rounded(x - wide * 0.62, top - 2, wide * 1.24, 11, 4));
  for (let i = 1; i <= rings; i++)
    ctx.fill(rounded(x - wide * 0.56, top + (i * (104 - top)) / (rings + 0.4), wide * 1.12, 7, 3));
  filled(ctx, oval(x, top + 0.5, wide * 0.34, 2.4), '#140a1e');
}

function foot(ctx: Ctx, { color, metal }: GunLook): void {
  const hull = `M${MIDDLE - 30} 104C${MIDDLE - 12} 94 ${MIDDLE + 12} 94 ${MIDDLE + 30} 104C${MIDDLE + 42} 120 ${MIDDLE + 42} 146 ${MIDDLE + 26} 162C${MIDDLE + 12} 174 ${MIDDLE - 12} 174 ${MIDDLE - 26} 162C${MIDDLE - 42} 146 ${MIDDLE - 42} 120 ${MIDDLE - 30} 104z`;
  filled(ctx, hull, metal);
  filled(ctx, circle(MIDDLE, AXLE, 28.5), dark(metal, 0.55));
  ctx.fillStyle = radial(ctx, MIDDLE, AXLE, 0, 27, [light(color, 0.12), color, dark(color, 0.25)]);
  ctx.fill(circle(MIDDLE, AXLE, 26));
  ctx.fillStyle = dark(metal, 0.5);
  for (let i = 0; i < 6; i++) {
    const a = (i / 6) * Math.PI * 2 + 0.5;
    ctx.fill(circle(MIDDLE + Math.cos(a) * 34, AXLE + Math.sin(a) * 34, 2.2));
  }
}

function jewel(ctx: Ctx, { power, metal }: GunLook): void {
  filled(ctx, circle(16, 16, 15.4), metal);
  filled(ctx, circle(16, 16, 11.2), power);
  clipped(ctx, circle(16, 16, 11.2), () => filled(ctx, polygon([16, 16], [6, 4], [26, 4]), clear('#ffffff', 0.4)));
}

/** A gun as a set of lit parts. `fire` (0 to 1) is the shot leaving it, `pulse` (0 to 1) the glow of its gem. */
export function gun(look: GunLook): (fire?: number, pulse?: number) => Draw {
  const [w, h] = GUN_SIZE;
  const wings: Part | undefined =
    look.wings && part([w, h], [0, 0], { ...METAL, round: 9 }, (ctx) => look.wings!(ctx, look), 4);
  const barrel = part([w, h], [0, 0], METAL, (ctx) => look.barrel(ctx, look), 5);
  const base = part([w, h], [0, 0], { ...METAL, round: 13, metal: 0.75 }, (ctx) => foot(ctx, look), 6);
  const gem = part([32, 32], [16, 16], { round: 7, shine: 0.9, metal: 0.3, polish: 16 }, (ctx) => jewel(ctx, look));
  return (fire = 0, pulse = 0) =>
    grid(w, h, (ctx) => {
      const back = fire * 7;
      wings?.(ctx);
      barrel(ctx, 0, back);
      if (fire > 0) muzzleFire(ctx, look.power, fire, back);
      base(ctx);
      if (look.gem) look.gem(ctx, look);
      else gem(ctx, MIDDLE, AXLE);
      const strength = Math.max(fire, pulse);
      if (!strength) return;
      ctx.globalCompositeOperation = 'lighter';
      ctx.fillStyle = radial(ctx, MIDDLE, AXLE, 0, 30, [
        clear(light(look.power, 0.4), 0.8 * strength),
        clear(look.power, 0),
      ]);
      ctx.fill(circle(MIDDLE, AXLE, 30));
      ctx.globalCompositeOperation = 'source-over';
    })();
}

function muzzleFire(ctx: Ctx, power: string, fire: number, back: number): void {
  const [y, r] = [20 + back, 24 * (0.5 + fire * 0.5)];
  // It ends inside the frame, or the gun's shadow would have a straight edge.
  const halo = Math.min(r * 1.9, y);
  ctx.globalCompositeOperation = 'lighter';
  ctx.fillStyle = radial(ctx, MIDDLE, y, 0, halo, [clear(light(power, 0.5), 0.9 * fire), clear(power, 0)]);
  ctx.fill(circle(MIDDLE, y, halo));
  ctx.fillStyle = linear(ctx, 0, y + 4, 0, y - r * 1.1, ['#ffffff', clear(light(power, 0.4), fire), clear(power, 0)]);
  for (const [lean, long] of [
    [-0.7, 0.7],
    [0.7, 0.7],
    [0, 1.1],
  ] as const)
    ctx.fill(
      new Path2D(
        `M${MIDDLE - 8} ${y + 3}Q${MIDDLE + lean * r - 6} ${y - r * long * 0.5} ${MIDDLE + lean * r * 1.2} ${y - r * long}Q${MIDDLE + lean * r + 6} ${y - r * long * 0.4} ${MIDDLE + 8} ${y + 3}z`,
      ),
    );
  ctx.globalCompositeOperation = 'source-over';
}

/** A shot that flies up, with a tail of light below it. */
export function shot(color: string): (phase?: number) => Draw {
  const head = part([24, 34], [12, 17], { round: 9, shine: 0.9, polish: 12, rim: 0.8 }, (ctx) => {
    ctx.fillStyle = linear(ctx, 0, 0, 0, 34, [light(color, 0.5), color, dark(color, 0.2)]);
    ctx.fill(new Path2D('M12 1C20 8 23 16 22 24C19 33 5 33 2 24C1 16 4 8 12 1z'));
  });
  return (phase = 0) =>
    layers((ctx, w, h) => {
      const u = w / 36;
      ctx.save();
      ctx.scale(u, u);
      const tall = h / u;
      const wave = Math.sin(phase * Math.PI * 2) * 2;
      ctx.fillStyle = radial(ctx, 18, 18, 0, 18, [
        clear(light(color, 0.5), 0.85),
        [0.5, clear(color, 0.4)],
        clear(color, 0),
      ]);
      ctx.fill(circle(18, 18, 18));
      ctx.fillStyle = linear(ctx, 0, 16, 0, tall, [
        clear(light(color, 0.6), 0.95),
        [0.4, clear(color, 0.6)],
        clear(color, 0),
      ]);
      ctx.fill(new Path2D(`M8 18Q${9 + wave} ${tall * 0.7} 18 ${tall}Q${27 + wave} ${tall * 0.7} 28 18z`));
      head(ctx, 18, 18);
      ctx.restore();
    });
}
