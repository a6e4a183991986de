import type { Draw } from '../../../../art/frames.ts';
import { faded } from '../../../../art/kit/combine.ts';
import { radial } from '../../../../art/kit/paint.ts';

/** A light that lies over a figure: its middle is thinned, so that the figure stays seen. */
export const corona = (light: Draw): Draw =>
  faded(1, (ctx, w, h) => {
    ctx.save();
    light(ctx, w, h);
    ctx.restore();
    ctx.globalCompositeOperation = 'destination-in';
    ctx.fillStyle = radial(ctx, w / 2, h / 2, 0, w / 2, ['#fff0', [0.35, '#fff2'], [0.65, '#fff'], '#fff']);
    ctx.fillRect(0, 0, w, h);
  });
