import { Container } from 'pixi.js';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { fitFontSize } from '../../../../ui/extensions/text.ts';
import { watchPress } from '../../../../ui/press/PressState.ts';
import { at, bold, caption, GOLD, outlined, WHITE } from '../widgets/pieces.ts';

interface TurnButtonLook {
  name: string;
  width: number;
  height: number;
  fontSize: number;
  face: number;
  edge: number;
}

const WIDE = { width: 150, height: 58, fontSize: 26 };
const SMALL = { width: 76, height: 66, fontSize: 19 };

export const TURN_BUTTONS = {
  pass: { name: 'btnPass', ...WIDE, face: 0xe03040, edge: 0x7a0f1c },
  play: { name: 'btnPlay', ...WIDE, face: 0xf59a12, edge: 0x8a4404 },
  hint: { name: 'btnHint', ...SMALL, face: 0x2478e8, edge: 0x103a80 },
  deselect: { name: 'btnDeselect', ...SMALL, face: 0x7a3ad6, edge: 0x3a1478 },
} satisfies Record<string, TurnButtonLook>;

const TINT = { up: 0xffffff, down: 0xc8c8c8, disabled: 0x808080 };

/** A button of the player's turn. No atlas has pictures for these, so they are drawn. */
export class TurnButton extends Container {
  constructor({ name, width, height, fontSize, face, edge }: TurnButtonLook, text: string, onClick: () => void) {
    super({ label: name });
    const body = Graphics.RoundedRect(0, 0, width, height, 20, edge, 1, 3, GOLD);
    body.roundRect(3, 3, width - 6, height - 12, 17).paint(face);
    body.roundRect(9, 6, width - 18, height * 0.34, 12).paint(WHITE, 0.25);
    const label = at(width / 2, height / 2 - 3, caption(text, outlined(bold(fontSize), 4, edge)));
    fitFontSize(label, width - 10);
    this.addChild(body, label);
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
