import type { Frames } from '../kit.ts';
import { frame, giftBox, glyph } from '../kit.ts';

/** What the portal's own pages show. */
export const sitePictures: Frames = {
  'miniboss/1': frame(96, 96, giftBox()),
  'img/ajax-loader': frame(48, 48, glyph('refresh')),
};
