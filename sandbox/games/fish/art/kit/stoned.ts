import type { Draw } from '../../../../art/frames.ts';
import { faded, filtered, lay } from '../../../../art/kit/combine.ts';
import { chance, clipped, Path2D, polygon } from '../../../../art/kit/paint.ts';
import { still } from '../../../../art/kit/still.ts';

/** A figure turned to stone: grey, with cracks. */
export function stoned(draw: Draw, seed = 4): Draw {
  const grey = filtered('grayscale(1) contrast(0.85) brightness(1.12)', draw);
  return faded(1, (ctx, w, h) => {
    grey(ctx, w, h);
    const random = chance(seed);
    ctx.globalCompositeOperation = 'source-atop';
    ctx.lineJoin = 'round';
    for (let i = 0; i < 16; i++) {
      let [x, y] = [random() * w, random() * h];
      let angle = random() * 6.3;
      const crack = new Path2D();
      crack.moveTo(x, y);
      for (let k = 0; k < 7; k++) {
        angle += (random() - 0.5) * 1.6;
        x += Math.cos(angle) * w * 0.04;
        y += Math.sin(angle) * h * 0.04;
        crack.lineTo(x, y);
      }
      ctx.strokeStyle = 'rgba(255,255,255,0.45)';
      ctx.lineWidth = 3;
      ctx.stroke(crack);
      ctx.strokeStyle = 'rgba(20,24,34,0.85)';
      ctx.lineWidth = 1.8;
      ctx.stroke(crack);
    }
  });
}

/** The same picture in pieces that drift apart; `spread` runs from 0 to 1. */
export function shattered(draw: Draw, spread: number, seed = 2): Draw {
  const whole = still(draw);
  return (ctx, w, h) => {
    const sheet = whole(ctx, w, h);
    const random = chance(seed);
    const [columns, rows] = [5, 5];
    const corners = Array.from({ length: (columns + 1) * (rows + 1) }, (_, i): [number, number] => {
      const [c, r] = [i % (columns + 1), Math.floor(i / (columns + 1))];
      const inner = c % columns && r % rows ? 0.5 : 0;
      return [((c + (random() - 0.5) * inner) * w) / columns, ((r + (random() - 0.5) * inner) * h) / rows];
    });
    for (let r = 0; r < rows; r++) {
      for (let c = 0; c < columns; c++) {
        const at = r * (columns + 1) + c;
        const piece = [corners[at]!, corners[at + 1]!, corners[at + columns + 2]!, corners[at + columns + 1]!];
        const [x, y] = [0, 1].map((axis) => piece.reduce((sum, corner) => sum + corner[axis]!, 0) / 4) as [
          number,
          number,
        ];
        ctx.save();
        ctx.translate(
          x + (x - w / 2) * spread * 0.22,
          y + (y - h / 2) * spread * 0.18 + spread * spread * h * 0.05 * random(),
        );
        ctx.rotate((random() - 0.5) * spread * 0.5);
        ctx.translate(-x, -y);
        clipped(ctx, polygon(piece), () => lay(ctx, sheet));
        ctx.restore();
      }
    }
  };
}
