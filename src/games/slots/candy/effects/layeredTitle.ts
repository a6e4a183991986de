import { Container, Text } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import { redOutline, yellowFace } from '../textStyles.ts';

const SIZE = 46;

/** A centred title of the popups: a yellow face, shifted by `faceOffset`, over a red outline. */
export function layeredTitle(text: string, position: PointData, faceOffset: PointData): Container {
  const outline = new Text({ text, style: toTextStyle(redOutline(SIZE)), anchor: 0.5 });
  const face = new Text({ text, style: toTextStyle(yellowFace(SIZE)), anchor: 0.5, position: faceOffset });
  return new Container({ position, children: [outline, face] });
}
