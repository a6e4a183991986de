import { clear, dark } from './color.ts';
import { Path2D, clipped, linear, oval } from './paint.ts';
import { TURN, eyes, grid, solid } from './seaParts.ts';

export const whale = (color: string) =>
  grid(200, 122, (ctx, phase) => {
    const beat = Math.sin(phase * TURN);
    ctx.save();
    ctx.translate(38, 58 + beat * 3);
    ctx.rotate(beat * 0.22);
    solid(
      ctx,
      new Path2D('M8 -6Q-12 -12 -20 -34Q-36 -30 -34 -14Q-30 -2 -12 2Q-30 8 -32 20Q-28 32 -16 30Q-10 12 8 8z'),
      color,
      2.4,
      -12,
      0,
      34,
    );
    ctx.restore();
    const shape = new Path2D(
      `M30 ${52 + beat * 2}Q70 18 122 16Q176 14 190 44Q196 62 182 76Q150 100 104 92Q64 84 30 ${66 + beat * 2}z`,
    );
    solid(ctx, shape, color, 2.8, 118, 50, 96);
    clipped(ctx, shape, () => {
      ctx.fillStyle = '#eef6ff';
      ctx.fill(new Path2D('M194 62Q150 66 118 76Q80 84 46 72Q90 120 196 100z'));
      ctx.strokeStyle = 'rgba(90,120,170,0.55)';
      ctx.lineWidth = 1.8;
      for (let i = 0; i < 6; i++) ctx.stroke(new Path2D(`M192 ${68 + i * 5}Q146 ${72 + i * 5} 96 ${86 + i * 4}`));
      ctx.fillStyle = linear(ctx, 0, 14, 0, 50, [clear('#ffffff', 0.4), clear('#ffffff', 0)]);
      ctx.fill(oval(126, 22, 62, 14, -0.02));
    });
    ctx.save();
    ctx.translate(118, 80);
    ctx.rotate(0.75 + beat * 0.2);
    solid(ctx, new Path2D('M0 -9Q22 -10 38 4Q16 14 -4 8z'), dark(color, 0.12), 2.2, 16, 0, 26);
    ctx.restore();
    eyes(ctx, [[164, 56]], 5.4);
    ctx.strokeStyle = dark(color, 0.6);
    ctx.lineWidth = 2.4;
    ctx.stroke(new Path2D('M191 62Q176 68 162 66'));
  });

export const dolphin = (color: string, patch = false) =>
  grid(200, 100, (ctx, phase) => {
    const beat = Math.sin(phase * TURN);
    ctx.save();
    ctx.translate(100, 50);
    ctx.rotate(beat * 0.05);
    ctx.translate(-100, -50);
    ctx.save();
    ctx.translate(28, 58 + beat * 4);
    ctx.rotate(beat * 0.3);
    solid(ctx, new Path2D('M6 -5Q-12 -10 -16 -26Q-28 -16 -22 -2Q-30 12 -18 22Q-10 8 6 6z'), color, 2.2, -10, 0, 26);
    ctx.restore();
    solid(ctx, new Path2D('M92 26Q88 4 70 2Q78 14 72 30z'), color, 2.2, 80, 16, 20);
    const shape = new Path2D(
      `M22 ${54 + beat * 3}Q60 20 112 22Q150 22 164 42Q182 46 194 52Q196 58 184 58Q168 62 156 66Q112 84 66 72Q40 66 22 ${62 + beat * 3}z`,
    );
    solid(ctx, shape, color, 2.4, 110, 46, 84);
    clipped(ctx, shape, () => {
      ctx.fillStyle = '#f2f8ff';
      ctx.fill(new Path2D('M196 56Q150 56 118 64Q84 72 40 64Q90 100 180 78z'));
      ctx.fillStyle = clear('#ffffff', 0.3);
      ctx.fill(oval(112, 28, 46, 6));
    });
    ctx.save();
    ctx.translate(116, 66);
    ctx.rotate(1.1 + beat * 0.25);
    solid(ctx, new Path2D('M0 -7Q20 -8 30 6Q12 10 -3 6z'), dark(color, 0.1), 2, 12, 0, 20);
    ctx.restore();
    if (patch) {
      ctx.fillStyle = '#ffffff';
      ctx.fill(oval(146, 41, 11, 5.5, 0.25));
    }
    eyes(ctx, [[157, 46]], 4.4);
    ctx.strokeStyle = dark(color, 0.55);
    ctx.lineWidth = 1.8;
    ctx.stroke(new Path2D('M192 54Q176 56 164 53'));
    ctx.restore();
  });
