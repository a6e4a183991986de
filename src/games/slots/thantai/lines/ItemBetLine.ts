import { Container, Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { drawnDisc } from '../../../../ui/drawnTexture.ts';
import { centredText } from '../../../shared/sceneParts.ts';

const RADIUS = 12;
/** How far the line's picture reaches beyond the outer edge of its circle. */
const OVERHANG = 2;
const disc = drawnDisc(2 * RADIUS, { fill: '#3a1a08', line: 0 });
const NUMBER_STYLE = { fontFamily: 'Arial', fontWeight: 'bold', fontSize: 14, fill: 'white' } as const;

/** The number of one line, and the line's picture. Both are hidden at first. */
export class ItemBetLine extends Container {
  /** The owner adds it below all numbers. It is placed in the owner's coordinates. */
  readonly line: Sprite;

  /** `lineY` is the top of the picture, measured from the top of the circle. */
  constructor(
    readonly id: number,
    picture: Texture,
    { x, y, lineY, isLeft }: { x: number; y: number; lineY: number; isLeft: boolean },
  ) {
    super({ label: `itemBetLine${id}`, x, y, visible: false });
    const left = isLeft ? -OVERHANG : 2 * RADIUS + OVERHANG - picture.width;
    this.line = new Sprite({ texture: picture, x: x + left, y: y + lineY, visible: false, label: `betLine${id}` });
    this.addChild(new Sprite(disc()), centredText(String(id), NUMBER_STYLE, RADIUS, RADIUS));
    this.interactButtonMode = true;
    this.pointerOver(() => this.enableLineBet());
    this.pointerOut(() => this.disableLineBet());
  }

  enableLineBet(): void {
    this.line.visible = true;
  }

  disableLineBet(): void {
    this.line.visible = false;
  }

  visibleNumLine(visible: boolean): void {
    this.visible = visible;
  }
}
