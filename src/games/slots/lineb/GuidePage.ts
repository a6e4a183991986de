import { Container, Sprite, Text } from 'pixi.js';
import type { PointData, Size } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { tutorialPage } from '../framework/tutorial/Pager.ts';

export const CENTRE = { x: 0.5, y: 0.5 };
export const TOP_CENTRE = { x: 0.5, y: 0 };
export const TOP_RIGHT = { x: 1, y: 0 };

export const wrapped = (
  style: TextStyleRecord,
  width: number,
  align: TextStyleRecord['align'] = 'left',
): TextStyleRecord => ({ ...style, wordWrap: true, wordWrapWidth: width, align });

/** A page of a tutorial, with the pictures of one atlas. */
export class GuidePage extends Container {
  constructor(
    private readonly _atlas: string,
    { width, height }: Size,
  ) {
    super({ children: [tutorialPage('sheet', width, height)] });
  }

  protected addPicture(frame: string, x: number, y: number): Sprite {
    return this.addChild(new Sprite({ texture: texture(this._atlas, frame), x, y }));
  }

  protected addText(
    text: string,
    style: TextStyleRecord,
    x: number,
    y: number,
    anchor: PointData = { x: 0, y: 0 },
  ): Text {
    return this.addChild(new Text({ text, style: toTextStyle(style), x, y, anchor }));
  }
}
