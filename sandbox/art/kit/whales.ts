import type { Ctx, Draw } from '../frames.ts';
import { dark, light } from './color.ts';
import { eye } from './eye.ts';
import { clipped, filled, linear, lined } from './paint.ts';
import { grid, part, round, TURN } from './seaParts.ts';
import { oval, Path2D } from './shapes.ts';
import { swimming } from './swim.ts';

interface WhaleLook {
  back: string;
  flank: string;
  belly: string;
}

/** The tail of a whale beats up and down. */
const STROKE = { beat: 0.035, wag: 0.055, waves: 0.62 };

/** A body that is painted once and beats, with a flipper that rows. */
function rower(
  size: readonly [number, number],
  body: (ctx: Ctx) => void,
  flipper: ReturnType<typeof part>,
  at: readonly [number, number, number],
): (phase?: number) => Draw {
  const beating = swimming(grid(...size, body)(), STROKE);
  return (phase = 0) =>
    (ctx, w, h) => {
      beating(phase)(ctx, w, h);
      grid(...size, (own) => flipper(own, at[0], at[1], at[2] + Math.sin(phase * TURN) * 0.28))(phase)(ctx, w, h);
    };
}

const flipperOf = (color: string, long: number): ReturnType<typeof part> =>
  part([long + 8, 30], [long + 2, 11], { round: 6, shine: 0.4 }, (ctx) => {
    const outline = `M${long + 4} 10C${long * 0.8} 0 ${long * 0.25} 2 2 22C${long * 0.3} 30 ${long * 0.8} 28 ${long + 4} 10z`;
    filled(ctx, outline, linear(ctx, long, 0, 0, 0, [color, dark(color, 0.3)]));
  });

/** The large whale with its grooved throat. */
export function whale({ back, flank, belly }: WhaleLook): (phase?: number) => Draw {
  const shape =
    'M52 74C70 40 120 18 178 17C226 16 250 42 252 70C254 98 226 128 176 128C120 128 86 112 52 94C38 88 36 82 52 74z';
  const body = (ctx: Ctx): void => {
    round(ctx, [260, 150], { round: 9, shine: 0.45 }, (own) => {
      const tail =
        'M66 74C48 72 40 62 30 46C20 34 8 32 3 40C4 56 14 66 30 78C16 84 6 96 6 112C16 118 28 110 38 98C46 90 54 92 66 94z';
      filled(own, tail, linear(own, 60, 0, 0, 0, [flank, dark(back, 0.25)]));
      own.fill(new Path2D('M112 34C104 20 92 14 78 12C84 24 86 32 84 46z'));
    });
    round(ctx, [260, 150], { round: 50, shine: 0.5, carve: 2.2, polish: 34 }, (own) => {
      filled(own, shape, linear(own, 0, 20, 0, 128, [back, [0.35, flank], [0.75, light(flank, 0.25)]]));
      clipped(own, shape, () => {
        own.fillStyle = linear(own, 0, 78, 0, 128, [belly, dark(belly, 0.12)]);
        own.fill(new Path2D('M256 76C222 82 190 84 164 92C130 104 96 104 60 88L60 150H260z'));
        own.strokeStyle = 'rgba(50,80,140,0.55)';
        own.lineWidth = 2;
        for (let i = 0; i < 8; i++)
          own.stroke(
            new Path2D(`M256 ${84 + i * 6}C220 ${90 + i * 6} 186 ${92 + i * 5} ${150 - i * 4} ${101 + i * 3.4}`),
          );
        own.fillStyle = light(flank, 0.45);
        for (const [x, y, r] of [
          [150, 34, 3],
          [164, 30, 2],
          [138, 42, 2.2],
          [118, 46, 2.6],
          [180, 36, 2],
          [104, 56, 2],
        ] as const)
          own.fill(oval(x, y, r * 1.3, r));
      });
    });
    lined(ctx, 'M252 75C232 82 214 84 200 78', dark(back, 0.5), 2.6);
    eye(ctx, 204, 66, 6.6, { iris: '#4aa0ff' });
  };
  return rower([260, 150], body, flipperOf(back, 56), [162, 100, -0.5]);
}

/** A dolphin; with `patch` the white marks of a killer whale. */
export function dolphin({ back, flank, belly }: WhaleLook, patch = false): (phase?: number) => Draw {
  const shape =
    'M40 62C70 34 108 22 146 23C174 24 190 34 198 46C210 50 224 52 234 58C236 64 226 67 214 67C204 70 196 72 184 76C150 90 96 84 40 72C30 68 30 65 40 62z';
  const body = (ctx: Ctx): void => {
    round(ctx, [240, 120], { round: 6, shine: 0.4 }, (own) => {
      const tail =
        'M50 60C36 56 28 46 22 32C14 26 6 30 4 36C6 52 16 60 26 67C14 74 8 84 8 96C16 102 28 94 34 84C40 76 44 74 50 74z';
      filled(own, tail, linear(own, 50, 0, 0, 0, [flank, dark(back, 0.3)]));
      filled(own, 'M134 32C126 14 112 4 94 3C104 14 106 26 102 40z', back);
    });
    round(ctx, [240, 120], { round: 28, shine: 0.65, polish: 30 }, (own) => {
      filled(own, shape, linear(own, 0, 22, 0, 84, [back, [0.4, flank], light(flank, 0.3)]));
      clipped(own, shape, () => {
        own.fillStyle = belly;
        own.fill(new Path2D('M238 62C212 62 196 62 176 68C140 78 90 78 44 68L60 110H220z'));
        if (!patch) return;
        own.fill(new Path2D('M74 72C92 54 112 56 124 66L100 90z'));
        own.fill(oval(172, 43, 13, 6.5, 0.3));
        filled(own, 'M118 30C108 36 96 38 84 40C100 46 120 44 130 34z', 'rgba(255,255,255,0.35)');
      });
    });
    lined(ctx, 'M234 60C218 64 204 63 194 58', dark(back, 0.5), 2);
    eye(ctx, 187, patch ? 52 : 49, 5.4, { iris: '#3a78e0' });
  };
  return rower([240, 120], body, flipperOf(patch ? back : dark(back, 0.1), 38), [150, 70, -0.85]);
}

/** A whale of the ice with a long twisted tusk. */
export function narwhal({ back, flank, belly }: WhaleLook): (phase?: number) => Draw {
  const shape =
    'M42 62C66 34 110 20 150 22C184 24 200 40 200 56C200 78 176 92 136 92C100 92 68 84 42 76C30 71 30 66 42 62z';
  const body = (ctx: Ctx): void => {
    ctx.shadowColor = '#aef4ff';
    ctx.shadowBlur = 8;
    round(ctx, [280, 120], { round: 4, shine: 0.9, carve: 2, metal: 0.5 }, (own) => {
      const tusk = new Path2D('M190 40L278 16L196 52z');
      filled(own, tusk, linear(own, 190, 0, 278, 0, ['#8ae4ff', '#ffffff']));
      clipped(own, tusk, () => {
        own.strokeStyle = '#3a9ad8';
        own.lineWidth = 1.6;
        for (let i = 0; i < 12; i++) own.stroke(new Path2D(`M${194 + i * 7} 60L${203 + i * 7} 8`));
      });
    });
    round(ctx, [280, 120], { round: 7, shine: 0.5 }, (own) => {
      const tail =
        'M52 60C38 56 28 46 22 30C14 24 6 28 4 36C6 52 16 60 26 68C14 74 8 86 8 98C16 104 28 96 34 86C40 78 46 76 52 76z';
      filled(own, tail, linear(own, 50, 0, 0, 0, [flank, back]));
    });
    round(ctx, [280, 120], { round: 36, shine: 0.75, polish: 28, rim: 0.7, rimColor: [0.7, 0.95, 1] }, (own) => {
      filled(own, shape, linear(own, 0, 20, 0, 92, [back, [0.42, flank], belly]));
      clipped(own, shape, () => {
        own.fillStyle = 'rgba(30,90,180,0.4)';
        for (let i = 0; i < 22; i++)
          own.fill(oval(60 + ((i * 37) % 120), 24 + ((i * 23) % 34), 2 + (i % 4), 1.6 + (i % 3)));
        // Crystals of ice grow on its back.
        own.fillStyle = '#e8fcff';
        for (const [x, y, s] of [
          [96, 26, 9],
          [112, 22, 12],
          [130, 20, 9],
        ] as const)
          own.fill(new Path2D(`M${x - s} ${y + s}L${x - s * 0.3} ${y - s}L${x + s * 0.8} ${y + s * 0.8}z`));
      });
    });
    round(ctx, [280, 120], { round: 3, shine: 1, rim: 0.8, carve: 2 }, (own) =>
      filled(own, 'M88 34L80 12L98 26L104 3L116 24L130 8L134 28z', linear(own, 0, 0, 0, 34, ['#ffffff', '#7adcff'])),
    );
    lined(ctx, 'M199 62C186 68 176 67 168 62', dark(back, 0.45), 2.2);
    eye(ctx, 170, 50, 7, { iris: '#20c0ff' });
  };
  return rower([280, 120], body, flipperOf(back, 40), [134, 74, -0.7]);
}
