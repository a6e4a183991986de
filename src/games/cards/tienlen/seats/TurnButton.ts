import { Color, Container, Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { drawnTexture } from '../../../../ui/drawnTexture.ts';
import { fitFontSize } from '../../../../ui/extensions/text.ts';
import { watchPress } from '../../../../ui/press/PressState.ts';
import { at, bold, caption, GOLD, outlined } from '../widgets/pieces.ts';

interface Size {
  width: number;
  height: number;
  fontSize: number;
}

interface TurnButtonLook extends Size {
  name: string;
  edge: number;
  body: () => Texture;
}

const WIDE: Size = { width: 150, height: 58, fontSize: 26 };
const SMALL: Size = { width: 76, height: 66, fontSize: 19 };

/** No atlas has pictures for these buttons. */
const bodyOf = ({ width, height }: Size, face: number, edge: number): (() => Texture) =>
  drawnTexture(width, height, (context) => {
    const fill = (inset: number, top: number, tall: number, radius: number, color: string): void => {
      context.beginPath();
      context.roundRect(inset, top, width - 2 * inset, tall, radius);
      context.fillStyle = color;
      context.fill();
    };
    fill(0, 0, height, 20, new Color(GOLD).toHex());
    fill(3, 3, height - 6, 17, new Color(edge).toHex());
    fill(3, 3, height - 12, 17, new Color(face).toHex());
    fill(9, 6, height * 0.34, 12, '#ffffff40');
  });

const look = (name: string, size: Size, face: number, edge: number): TurnButtonLook => ({
  name,
  ...size,
  edge,
  body: bodyOf(size, face, edge),
});

export const TURN_BUTTONS = {
  pass: look('btnPass', WIDE, 0xe03040, 0x7a0f1c),
  play: look('btnPlay', WIDE, 0xf59a12, 0x8a4404),
  hint: look('btnHint', SMALL, 0x2478e8, 0x103a80),
  deselect: look('btnDeselect', SMALL, 0x7a3ad6, 0x3a1478),
};

const TINT = { up: 0xffffff, down: 0xc8c8c8, disabled: 0x808080 };

/** A button of the player's turn. */
export class TurnButton extends Container {
  constructor({ name, width, height, fontSize, edge, body }: TurnButtonLook, text: string, onClick: () => void) {
    super({ label: name });
    const label = at(width / 2, height / 2 - 3, caption(text, outlined(bold(fontSize), 4, edge)));
    fitFontSize(label, width - 10);
    this.addChild(new Sprite(body()), label);
    this.enabled = true;
    this.mouseclick = onClick;
    watchPress(this, (event) => {
      if (this.enabled) this.tint = event === 'down' ? TINT.down : TINT.up;
    });
  }

  get enabled(): boolean {
    return this.interactButtonMode;
  }
  set enabled(enabled: boolean) {
    this.interactButtonMode = enabled;
    this.tint = enabled ? TINT.up : TINT.disabled;
  }
}
