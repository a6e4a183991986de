/*
 * Draws a snow cap as one rounded band with seven lumps on it and five icicles below.
 */
import type { Draw } from '../../../../art/frames.ts';
import { chance } from '../../../../art/kit/noise.ts';
import { linear } from '../../../../art/kit/paint.ts';
import { relief } from '../../../../art/kit/relief.ts';
import { circle, rounded } from '../../../../art/kit/shapes.ts';

/** A cap of snow that lies on the upper edge of something, with icicles. */
export const snowCap = (seed: number): Draw =>
  relief({ round: 7, shine: 0.5, shade: 0.45, rim: 0.8 }, (ctx, w, h) => {
    const random = chance(seed + 3);
    ctx.fillStyle = linear(ctx, 0, 0, 0, h, ['#ffffff', '#dff2ff']);
    ctx.fill(rounded(0, h * 0.2, w, h * 0.3, h * 0.15));
    for (let i = 0; i < 7; i++)
      ctx.fill(circle(w * (0.1 + i * 0.133), h * (0.3 + random() * 0.06), h * (0.16 + random() * 0.12)));
    // Icicles start at 0.3h, inside the band, so no gap shows. Their length of 0.3h to 0.7h ends
    // them within the picture.
    for (let i = 0; i < 5; i++)
      ctx.fill(rounded(w * (0.08 + i * 0.2), h * 0.3, w * 0.07, h * (0.3 + random() * 0.4), w * 0.035));
  });
