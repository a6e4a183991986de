import { Rectangle } from 'pixi.js';
import { drawnPlate } from '../../../../ui/drawnTexture.ts';
import { TextureButton } from '../../../../ui/widgets/TextureButton.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { game } from '../game.ts';
import { lettering } from '../looks.ts';

const face = (width: number, height: number) =>
  drawnPlate(width, height, { fill: '#17803f', edge: '#ffe27a', radius: 9, line: 2, isRaised: true });

/** The row buttons are flat, because the money bar lies right under them. Their touch area reaches over it. */
const SHAPES = {
  level: { face: face(48, 44), fontSize: 32, touchHeight: 48 },
  rows: { face: face(63, 21), fontSize: 20, touchHeight: 55 },
};

/** Plus or minus. No atlas has pictures for these buttons, so they are drawn here. */
export class StepButton extends TextureButton {
  constructor(name: string, kind: keyof typeof SHAPES, step: 1 | -1, onStep: () => void) {
    const { face: draw, fontSize, touchHeight } = SHAPES[kind];
    const picture = draw();
    super(picture, picture, picture, name);
    const { width, height } = picture;
    const style = { ...lettering('fontHelvetins', fontSize), fontWeight: 'bold' } as const;
    this.addChild(centredText(step > 0 ? '+' : '−', style, width / 2, height / 2 - 1));
    this.downSprite.tint = 0xbbbbbb;
    this.hitArea = new Rectangle(0, 0, width, touchHeight);
    this.mouseclick = () => {
      game().soundController.cue('playUpDownBet');
      onStep();
    };
  }
}
