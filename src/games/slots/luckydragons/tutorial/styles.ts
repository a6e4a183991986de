import { NineSliceSprite } from 'pixi.js';
import { drawnPlate } from '../../../../ui/drawnTexture.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { sliceBorders } from '../../../../ui/sliceBorders.ts';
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

const RADIUS = 20;
const plate = drawnPlate(3 * RADIUS, 3 * RADIUS, { fill: '#2a0620d9', edge: '#f2c14e', radius: RADIUS, line: 3 });

/** A dark plate with a golden edge. It is drawn here because a portal's atlases have no picture for it. */
export const makePlate = (width: number, height: number): NineSliceSprite =>
  new NineSliceSprite({ texture: plate(), width, height, ...sliceBorders(RADIUS) });
