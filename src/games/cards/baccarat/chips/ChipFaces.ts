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
  private readonly _faces = new Map<string, { face: Texture; picture: Texture; value: string }>();

  of(picture: Texture, value: string): Texture {
    const label = `${picture.label} ${value}`;
    const known = this._faces.get(label);
    if (known) return known.face;
    const face = Object.assign(draw(picture, value), { label });
    this._faces.set(label, { face, picture, value });
    return face;
  }

  /** Those that were drawn while the phone had taken the graphics context away are empty. */
  redraw(): void {
    for (const { face, picture, value } of this._faces.values()) {
      face.source.resource = draw(picture, value).source.resource;
      face.source.update();
    }
  }

  dispose(): void {
    for (const { face } of this._faces.values()) face.destroy(true);
    this._faces.clear();
  }
}

function draw(picture: Texture, value: string): Texture {
  const text = new Text({ text: value, style: STYLE, anchor: 0.5, x: -1, y: -5 });
  fitWidth(text, TEXT_WIDTH);
  const face = new Container({ children: [new Sprite({ texture: picture, anchor: 0.5 }), text] });
  const { width, height } = picture;
  const texture = lastingSnapshot(face, new Rectangle(-width / 2, -height / 2, width, height));
  face.destroy({ children: true });
  return texture;
}
