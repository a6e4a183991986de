import { Container, Text } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import { redOutline, yellowFace } from '../textStyles.ts';

const SIZE = 46;
/** The fine strokes of Thai and Khmer letters run together under the usual outline and shadow. */
const FINE_SCRIPT = /[\u0E00-\u0E7F\u1780-\u17FF]/;

/** A centred title of the popups: a yellow face, shifted by `faceOffset`, over a red outline. */
export function layeredTitle(text: string, position: PointData, faceOffset: PointData): Container {
  const isFine = FINE_SCRIPT.test(text);
  const lower = { ...redOutline(SIZE), ...(isFine && { strokeThickness: 3 }) };
  const outline = new Text({ text, style: toTextStyle(lower), anchor: 0.5 });
  const upper = yellowFace(SIZE, isFine ? 1 : undefined);
  const face = new Text({
    text,
    style: toTextStyle(upper),
    anchor: 0.5,
    position: isFine ? { x: 0, y: 0 } : faceOffset,
  });
  return new Container({ position, children: [outline, face] });
}
