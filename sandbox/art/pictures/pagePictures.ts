import { loadingPicture } from '../atlases/start.ts';
import { frame, tile } from '../frames.ts';
import type { Draw, Frames } from '../frames.ts';
import { shield } from '../kit/badges.ts';
import { barFill } from '../kit/bars.ts';
import { within } from '../kit/combine.ts';
import { glyph } from '../kit/glyphs.ts';
import { filled } from '../kit/paint.ts';
import { polygon, rect } from '../kit/shapes.ts';
import { fortuneWheel } from '../kit/treasure.ts';

/** Woven diamonds that join at the edges. */
const cloth: Draw = (ctx, w, h) => {
  filled(ctx, rect(0, 0, w, h), '#16062f');
  filled(ctx, polygon([w / 2, 0], [w, h / 2], [w / 2, h], [0, h / 2]), '#1b0a3b');
  ctx.strokeStyle = 'rgba(255,233,168,0.06)';
  ctx.stroke(polygon([w / 2, 0], [w, h / 2], [w / 2, h], [0, h / 2]));
};

export const pagePictures: Frames = {
  LoadingBG: frame(1280, 720, loadingPicture),
  LoadingBarProgressDefault: frame(659, 28, barFill('yellow')),
  'textures/Medal': frame(100, 100, shield('bronze'), within(0.2, 0.2, 0.6, 0.6, glyph('star'))),
  'textures/BGTLKMLoop': tile(64, 64, cloth),
  'img/imageUploads': frame(24, 24, glyph('camera')),
  'Images/loading': frame(64, 64, glyph('refresh')),
  'images/vsc_vq_c': frame(300, 300, fortuneWheel()),
};
