import type { Ctx, Draw } from '../frames.ts';
import { clear, dark, light } from './color.ts';
import { circle, clipped, gleam, linear, oval, Path2D, radial, shadowed } from './paint.ts';

export interface BeastLook {
  fur: string;
  muzzle: string;
  eyes: string;
  ears?: 'round' | 'pointed' | 'side' | 'huge';
  horns?: 'bull' | 'antlers' | 'dragon';
  mane?: string;
  stripes?: string;
  patches?: string;
  nose?: string;
  fangs?: boolean;
  whiskers?: boolean;
  beard?: string;
  trunk?: boolean;
  scales?: boolean;
  /** Round friendly eyes instead of narrow fierce ones. */
  gentle?: boolean;
}

/** Paints a shape and its mirror image on a grid of 100. */
function both(ctx: Ctx, paint: () => void): void {
  for (const side of [1, -1]) {
    ctx.save();
    ctx.translate(50, 0);
    ctx.scale(side, 1);
    ctx.translate(-50, 0);
    paint();
    ctx.restore();
  }
}

function piece(ctx: Ctx, path: string, color: string, top: number, bottom: number, line = 1.8): void {
  const shape = new Path2D(path);
  ctx.fillStyle = linear(ctx, 0, top, 0, bottom, [light(color, 0.35), color, dark(color, 0.35)]);
  ctx.fill(shape);
  ctx.strokeStyle = dark(color, 0.65);
  ctx.lineWidth = line;
  ctx.stroke(shape);
}

function mane(ctx: Ctx, color: string, flames: boolean): void {
  for (const [count, r, tone] of [
    [18, 48, dark(color, 0.25)],
    [15, 42, color],
  ] as const) {
    for (let i = 0; i < count; i++) {
      ctx.save();
      ctx.translate(50, 52);
      ctx.rotate((i / count) * Math.PI * 2);
      const wave = flames ? 7 : 2;
      piece(
        ctx,
        `M-9 ${-r * 0.55}Q${-9 - wave} ${-r * 0.85} ${wave * 0.4} ${-r}Q${3 - wave * 0.4} ${-r * 0.85} 9 ${-r * 0.55}z`,
        tone,
        -r,
        -r * 0.5,
        1.2,
      );
      ctx.restore();
    }
  }
}

const HORNS = {
  bull: 'M66 26Q82 26 84 6Q100 24 88 38Q80 44 68 40z',
  antlers: 'M58 20Q66 12 66 0L71 1Q72 8 70 13Q80 10 82 0L87 2Q86 14 74 20Q88 18 94 10L97 14Q90 28 66 28z',
  dragon: 'M60 22Q70 10 88 2Q84 12 80 16Q92 14 98 18Q84 30 66 32z',
};

const EARS = {
  round: 'M70 34Q66 14 80 12Q96 14 92 32Q88 42 80 42z',
  pointed: 'M62 24L84 4Q94 24 86 42z',
  side: 'M78 34Q96 24 99 36Q96 50 80 48z',
  huge: 'M72 28Q98 12 99 44Q98 74 78 66z',
};

function eyes(ctx: Ctx, look: BeastLook): void {
  both(ctx, () => {
    if (look.gentle) {
      ctx.fillStyle = '#ffffff';
      ctx.fill(oval(65, 47, 7.5, 8.5));
      ctx.fillStyle = '#1a1020';
      ctx.fill(circle(64, 48, 5.6));
      return;
    }
    const shape = new Path2D('M57 51Q64 40 79 41Q77 52 66 54Q60 54 57 51z');
    ctx.fillStyle = radial(ctx, 66, 48, 0, 11, ['#ffffff', light(look.eyes, 0.3), look.eyes]);
    ctx.fill(shape);
    ctx.fillStyle = '#12081c';
    ctx.fill(look.horns === 'dragon' ? oval(67, 47, 1.9, 6) : circle(67, 47.5, 3.8));
    ctx.strokeStyle = '#1a0a12';
    ctx.lineWidth = 2.4;
    ctx.stroke(shape);
    piece(ctx, 'M54 49Q62 36 82 36Q70 42 56 52z', dark(look.fur, 0.25), 36, 52, 1.2);
  });
  for (const x of [34, 64]) {
    ctx.fillStyle = '#ffffff';
    ctx.fill(circle(x, 45.5, look.gentle ? 2 : 1.5));
  }
}

function mouth(ctx: Ctx, look: BeastLook): void {
  if (look.fangs) {
    ctx.fillStyle = '#5a0d1e';
    ctx.fill(new Path2D('M32 74Q50 68 68 74Q66 93 50 94Q34 93 32 74z'));
    ctx.fillStyle = '#f0556a';
    ctx.fill(oval(50, 88, 9, 5.5));
    ctx.fillStyle = '#fffdf2';
    both(ctx, () => {
      ctx.fill(new Path2D('M57 72L66 73L61.500 86z'));
      ctx.fill(new Path2D('M57 93L63 90L59 81z'));
      ctx.fill(new Path2D('M51 72H56L53.500 77z'));
    });
  }
  both(ctx, () => piece(ctx, 'M50 62Q62 56 70 64Q76 74 66 78Q56 80 50 74z', look.muzzle, 58, 80, 1.5));
  ctx.fillStyle = radial(ctx, 50, 62, 0, 10, [light(look.nose ?? '#2a1418', 0.45), look.nose ?? '#2a1418'], 47, 58);
  const nose = new Path2D('M41 58Q50 54 59 58Q58 66 50 69Q42 66 41 58z');
  ctx.fill(nose);
  ctx.strokeStyle = dark(look.fur, 0.7);
  ctx.lineWidth = 1.4;
  ctx.stroke(nose);
  if (!look.fangs) ctx.stroke(new Path2D('M50 69V75M40 79Q46 81 50 75Q54 81 60 79'));
  if (look.whiskers) {
    ctx.strokeStyle = 'rgba(255,255,255,0.85)';
    ctx.lineWidth = 1;
    both(ctx, () => ctx.stroke(new Path2D('M64 68Q80 64 94 66M64 71Q80 72 92 77')));
  }
}

/** The head of an animal from the front, as an emblem or a slot symbol. */
function paintBeast(look: BeastLook): Draw {
  return (ctx, w, h) => {
    const size = Math.min(w, h);
    ctx.save();
    ctx.translate((w - size) / 2, (h - size) / 2);
    ctx.scale(size / 100, size / 100);
    ctx.lineJoin = ctx.lineCap = 'round';
    if (look.mane) mane(ctx, look.mane, look.horns === 'dragon');
    both(ctx, () => {
      if (look.horns) piece(ctx, HORNS[look.horns], look.horns === 'antlers' ? '#a8703a' : '#f0dca8', 2, 40);
      if (look.ears) {
        piece(ctx, EARS[look.ears], look.fur, 8, 60);
        ctx.save();
        ctx.translate(82, 30);
        ctx.scale(0.55, 0.55);
        ctx.translate(-82, -30);
        piece(ctx, EARS[look.ears], look.ears === 'huge' ? light(look.fur, 0.3) : '#f2a0a0', 8, 60, 0.6);
        ctx.restore();
      }
    });
    const head = new Path2D(
      'M50 16C70 16 84 26 86 46Q88 60 78 68Q74 84 64 90Q56 95 50 95Q44 95 36 90Q26 84 22 68Q12 60 14 46C16 26 30 16 50 16z',
    );
    shadowed(ctx, 'rgba(0,0,0,0.5)', 5, 3, () => {
      ctx.fillStyle = radial(
        ctx,
        50,
        46,
        0,
        54,
        [light(look.fur, 0.42), [0.45, look.fur], dark(look.fur, 0.42)],
        44,
        30,
      );
      ctx.fill(head);
    });
    clipped(ctx, head, () => {
      if (look.stripes) {
        ctx.fillStyle = look.stripes;
        ctx.fill(new Path2D('M47 16H53L51 32H49z'));
        both(ctx, () =>
          ctx.fill(
            new Path2D(
              'M56 15L66 18Q60 24 58 32zM88 46Q78 46 72 52Q80 52 88 56zM86 62Q76 60 70 64Q78 66 82 71zM72 18L80 26Q70 28 66 33z',
            ),
          ),
        );
      }
      if (look.patches) {
        ctx.fillStyle = look.patches;
        both(ctx, () => ctx.fill(oval(66, 48, 13, 12, 0.5)));
      }
      if (look.scales) {
        ctx.strokeStyle = clear(dark(look.fur, 0.5), 0.45);
        ctx.lineWidth = 1;
        for (let row = 0; row < 7; row++)
          for (let i = 0; i < 13; i++)
            ctx.stroke(new Path2D(`M${10 + i * 7 + (row % 2) * 3.5} ${16 + row * 5}q3.500 5 7 0`));
      }
    });
    ctx.strokeStyle = dark(look.fur, 0.68);
    ctx.lineWidth = 2.2;
    ctx.stroke(head);
    if (look.beard) {
      for (const x of [-14, 14, 0])
        piece(
          ctx,
          `M${50 + x - 8} 82Q${50 + x * 1.5} 112 ${50 + x * 0.8} 99Q${50 + x} 96 ${50 + x + 8} 82z`,
          look.beard,
          80,
          100,
          1,
        );
    }
    eyes(ctx, look);
    if (look.trunk) {
      both(ctx, () => piece(ctx, 'M58 72Q68 74 74 86Q64 86 57 80z', '#fff8e8', 70, 88, 1.2));
      piece(
        ctx,
        'M40 54Q50 48 60 54Q61 74 58 84Q60 94 68 92Q70 98 60 99Q46 100 44 84Q39 70 40 54z',
        light(look.fur, 0.12),
        50,
        100,
      );
      ctx.strokeStyle = clear(dark(look.fur, 0.5), 0.6);
      ctx.lineWidth = 1.2;
      for (let y = 62; y < 90; y += 6) ctx.stroke(new Path2D(`M44 ${y}Q51 ${y + 3} 57 ${y}`));
    } else mouth(ctx, look);
    if (look.horns === 'dragon') {
      ctx.strokeStyle = linear(ctx, 60, 0, 100, 0, [look.mane ?? '#ffd23f', light(look.mane ?? '#ffd23f', 0.5)]);
      ctx.lineWidth = 2.6;
      both(ctx, () => ctx.stroke(new Path2D('M62 64Q80 56 88 68Q92 78 98 74')));
    }
    gleam(ctx, 42, 25, 11, 4, -0.1, 0.5);
    ctx.restore();
  };
}

const BEASTS = {
  dragon: {
    fur: '#2fae5a',
    muzzle: '#8ae07a',
    eyes: '#ffd21f',
    horns: 'dragon',
    mane: '#ff7a1a',
    fangs: true,
    scales: true,
    beard: '#ffb03a',
    nose: '#1f6b3a',
  },
  redDragon: {
    fur: '#d8262f',
    muzzle: '#ff8a5a',
    eyes: '#ffe14a',
    horns: 'dragon',
    mane: '#ffc21f',
    fangs: true,
    scales: true,
    beard: '#ffd95c',
    nose: '#7a0c1a',
  },
  goldDragon: {
    fur: '#f0a818',
    muzzle: '#ffe07a',
    eyes: '#ff3d2a',
    horns: 'dragon',
    mane: '#e0302a',
    fangs: true,
    scales: true,
    beard: '#ff7a4a',
    nose: '#8a4a05',
  },
  tiger: {
    fur: '#ff8f1f',
    muzzle: '#fff4e2',
    eyes: '#ffe14a',
    ears: 'round',
    stripes: '#2a1410',
    fangs: true,
    whiskers: true,
    nose: '#c84a5a',
  },
  whiteTiger: {
    fur: '#e8eef8',
    muzzle: '#ffffff',
    eyes: '#3ac8ff',
    ears: 'round',
    stripes: '#2a3048',
    fangs: true,
    whiskers: true,
    nose: '#c86a7a',
  },
  lion: {
    fur: '#f0b04a',
    muzzle: '#fff0cf',
    eyes: '#ffd21f',
    ears: 'round',
    mane: '#b5541a',
    fangs: true,
    nose: '#5a2418',
  },
  wolf: { fur: '#7a8499', muzzle: '#e4e9f2', eyes: '#5ad0ff', ears: 'pointed', fangs: true },
  panther: { fur: '#3a3350', muzzle: '#5a5278', eyes: '#8aff5a', ears: 'round', fangs: true, whiskers: true },
  fox: { fur: '#f0702a', muzzle: '#fff6ea', eyes: '#8a5a1f', ears: 'pointed', gentle: true },
  bull: { fur: '#8a4a2a', muzzle: '#e0b08a', eyes: '#ff5a2a', ears: 'side', horns: 'bull', nose: '#4a2014' },
  deer: { fur: '#c98a4a', muzzle: '#fff0dc', eyes: '#5a3214', ears: 'side', horns: 'antlers', gentle: true },
  elephant: { fur: '#8fa3bf', muzzle: '#c4d0e2', eyes: '#4a3214', ears: 'huge', trunk: true, gentle: true },
  panda: { fur: '#f8f8fc', muzzle: '#ffffff', eyes: '#1a1020', ears: 'round', patches: '#2a2838', gentle: true },
  monkey: { fur: '#9a5a2a', muzzle: '#ffd9b0', eyes: '#2a1408', ears: 'side', patches: '#ffd9b0', gentle: true },
} satisfies Record<string, BeastLook>;

export type BeastName = keyof typeof BEASTS;
export const BEAST_NAMES = Object.keys(BEASTS) as BeastName[];
export const beast = (name: BeastName): Draw => paintBeast(BEASTS[name]);
