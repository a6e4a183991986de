import { Graphics } from 'pixi.js';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';

export const pageSize = { width: 1127, height: 410 };
/** Pixels kept free along the sides and at the top. */
export const pageMargin = 14;

export const proseStyle = (fontSize: number, wordWrapWidth: number): TextStyleRecord => ({
  fontFamily: fontName('fontKimberley'),
  fontWeight: '600',
  fontSize,
  fill: '#fff3dc',
  align: 'center',
  wordWrap: true,
  wordWrapWidth,
});

/** A dark plate with a golden edge. It is drawn here because a portal's atlases have no picture for it. */
export const makePlate = (width: number, height: number): Graphics =>
  new Graphics()
    .roundRect(0, 0, width, height, 20)
    .fill({ color: 0x2a0620, alpha: 0.85 })
    .stroke({ width: 3, color: 0xf2c14e, alignment: 1 });
