import { Container, Rectangle, Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { fitWidth, toTextStyle } from '../../../../ui/extensions/text.ts';
import { lastingSnapshot } from '../../../../ui/space/snapshot.ts';
import { TIMES } from '../parts.ts';

const STYLE = toTextStyle({
  fontFamily: TIMES,
  fontSize: 35,
  fontWeight: 'bold',
  fill: 0x000000,
  stroke: 0x360e04,
  strokeThickness: 1,
});
const TEXT_WIDTH = 37;

/** The chips' pictures with their values on them, each drawn once. Hundreds of chips are too many for texts of their own. */
export class ChipFaces {
  private readonly _faces = new Map<string, Texture>();

  of(picture: Texture, value: string): Texture {
    const label = `${picture.label} ${value}`;
    let face = this._faces.get(label);
    if (!face) this._faces.set(label, (face = Object.assign(draw(picture, value), { label })));
    return face;
  }

  dispose(): void {
    for (const face of this._faces.values()) face.destroy(true);
    this._faces.clear();
  }
}

function draw(picture: Texture, value: string): Texture {
  const text = new Text({ text: value, style: STYLE, anchor: 0.5, x: -1, y: -5 });
  fitWidth(text, TEXT_WIDTH);
  const face = new Container({ children: [new Sprite({ texture: picture, anchor: 0.5 }), text] });
  const { width, height } = picture;
  return lastingSnapshot(face, new Rectangle(-width / 2, -height / 2, width, height));
}
