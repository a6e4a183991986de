import { Container, NineSliceSprite, Text } from 'pixi.js';
import { drawnTexture } from '../../../ui/drawnTexture.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';

const PLATE_WIDTH = 500;
const PLATE_HEIGHT = 50;
const RADIUS = 20;
/** Stacked toasts don't touch. */
const GAP = 4;
const MARGIN = 30;

const plateTexture = drawnTexture(PLATE_WIDTH, PLATE_HEIGHT, (context) => {
  context.fillStyle = 'rgba(0, 0, 0, 0.5)';
  context.beginPath();
  context.roundRect(0, GAP / 2, PLATE_WIDTH, PLATE_HEIGHT - GAP, RADIUS);
  context.fill();
});

/** A dark plate around its origin, with something written on it. Touches go through. */
export class Toast extends Container {
  private readonly _plate = this.addChild(
    new NineSliceSprite({
      texture: plateTexture(),
      leftWidth: RADIUS,
      rightWidth: RADIUS,
      topHeight: RADIUS + GAP / 2,
      bottomHeight: RADIUS + GAP / 2,
      anchor: 0.5,
    }),
  );

  constructor(label = 'toast') {
    super({ label, eventMode: 'none' });
  }

  /** The toast's height in the stack, regardless of its pulse. */
  get plateHeight(): number {
    return this._plate.height;
  }

  /** The plate keeps its size around a short text. */
  protected fitPlate(contentWidth: number, margin: number, height = PLATE_HEIGHT): void {
    this._plate.setSize(contentWidth > PLATE_WIDTH ? contentWidth + margin : PLATE_WIDTH, height);
  }
}

/** One message, however long. */
export class TextToast extends Toast {
  constructor(message: string) {
    super();
    const text = this.addChild(
      new Text({
        text: message,
        anchor: 0.5,
        style: toTextStyle({
          fontFamily: 'Myriad Pro',
          fontWeight: 'bold',
          fontSize: 25,
          fill: 0xffffff,
          align: 'center',
          wordWrap: true,
          wordWrapWidth: 900,
        }),
      }),
    );
    this.fitPlate(text.width, MARGIN, text.height + MARGIN);
  }
}
