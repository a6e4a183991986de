import { BitmapText, Container, Text } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { outline } from '../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { centredText } from '../../shared/sceneParts.ts';

export const GOLD_FILL = ['#ffffff', '#e7c511', '#d09800', '#d09800', '#dfac2f'];
export const ICE_FILL = ['#ffffff', '#dbf1f8', '#b9e4f2'];

export const novecento = (fontSize: number): TextStyleRecord => ({
  fontFamily: fontName('fontNovecentosans'),
  fontSize,
});

/** A centred text in one of the game's two bitmap fonts. */
export const bitmapText = (
  text: string,
  fontSize: number,
  fontFamily: 'FontDiamond' | 'JackpotCoinLow' = 'FontDiamond',
) => new BitmapText({ text, anchor: 0.5, style: { fontFamily, fontSize, fill: 'white' }, eventMode: 'none' });

/** Gold letters on a brown layer that lies a little lower. */
export class EmbossedText extends Container {
  private readonly _layers: Text[];

  /** `facePlace` is the gold layer's place, relative to the brown one. */
  constructor(text: string, fontSize: string, edge: number, facePlace: PointData) {
    super({ eventMode: 'none' });
    const font = { fontSize, fontWeight: 'bold', dropShadow: true, padding: 20 } as const;
    const shadow = { dropShadowAngle: 1.5, dropShadowBlur: 15, dropShadowDistance: 4 };
    const base = { ...font, ...shadow, ...outline('#be9e5b', edge), fontFamily: 'Time New Roman', fill: '#6a3c03' };
    const face: TextStyleRecord = {
      ...font,
      ...outline('#000000', 1),
      fontFamily: 'Time new Romans',
      fill: GOLD_FILL,
      fillGradientStops: [0.2, 0.5, 0.5, 0.8, 1],
      dropShadowAngle: 1,
      dropShadowBlur: 10,
      dropShadowDistance: 2,
    };
    this._layers = [centredText(text, base), centredText(text, face, facePlace.x, facePlace.y)];
    this.addChild(...this._layers);
  }

  set text(text: string) {
    for (const layer of this._layers) layer.text = text;
  }
}
