import { gsap } from 'gsap';
import { Container, Sprite, Text } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { SkeletonView } from '../../../../net/resources/SkeletonView.ts';
import { fitBox, toTextStyle } from '../../../../ui/extensions/text.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { HoldSpinButton } from './HoldSpinButton.ts';
import { atlas, SPIN_BUTTON_SKELETON } from '../atlases.ts';
import { game } from '../game.ts';
import { cookies, pony } from '../textStyles.ts';

const middle = { x: 141, y: 92 };
const DISABLED_ALPHA = 0.7;
/** Between the hint and the edge of the screen. */
const WORD_ROOM = { width: 180, height: 54 };
const DIGIT_OVERLAP = 5;

/** By the number of figures in the count, from one to four. */
const digitSizes = [
  { scale: 1, y: 0 },
  { scale: 1, y: 0 },
  { scale: 0.7, y: 20 },
  { scale: 0.5, y: 50 },
];

/** The spin button. Holding it starts automatic play; in free spins and bonus turns it shows how many are left. */
export class BtnSpin extends HoldSpinButton {
  protected readonly timeHoldToAutoSpin = 2;

  private readonly _spineBtnSpin = new SkeletonView(SPIN_BUTTON_SKELETON);
  private readonly _containerText = new Container({ x: 142, y: 118, eventMode: 'none' });
  private readonly _containerNumberFree = new Container({ label: 'numFree', y: 60, scale: 0.6, eventMode: 'none' });

  protected build(): void {
    this.addSprite(texture(atlas.button, 'BtnSpin'), middle.x, middle.y, { y: 40, halfWidth: 115, halfHeight: 105 });
    this._spineBtnSpin.position.set(44, 224);
    this._spineBtnSpin.eventMode = 'none';
    this._spineBtnSpin.setSkin('default');
    this._animate('idle');
    const style = { ...pony(52, 4), fill: ['#ffff01', '#f6ae00', '#ec9701'], trim: true };
    const word = this._containerText.addChild(centredText(messageText('txtBtnSpin'), style));
    fitBox(word, WORD_ROOM.width, WORD_ROOM.height);
    this.txtNotify = new Text({
      text: messageText('NoteAutoSpin').toUpperCase(),
      style: toTextStyle({ ...pony(18, 4), ...cookies(18), align: 'center' }),
      anchor: 0.5,
      alpha: 0.8,
      position: { x: middle.x, y: middle.y - 30 },
      eventMode: 'none',
    });
    this.addChild(this._spineBtnSpin, this._containerText, this.txtNotify, this._containerNumberFree);
  }

  protected playCue(): void {
    game().soundController.cue('playSoundSpin');
  }

  protected showEnabled(enabled: boolean): void {
    this._containerText.alpha = enabled ? 1 : DISABLED_ALPHA;
  }

  protected showNumFree(count: number): void {
    const digits = this._containerNumberFree;
    for (const digit of digits.removeChildren()) digit.destroy();
    this._containerText.visible = this.txtNotify.visible = count <= 0;
    if (count <= 0) return;
    const figures = Array.from(String(count).slice(0, digitSizes.length), Number);
    let x = 0;
    for (const figure of figures) {
      const picture = textures(atlas.freeSpin, 'number')[figure];
      x +=
        digits.addChild(new Sprite({ texture: picture, x, ...digitSizes[figures.length - 1] })).width - DIGIT_OVERLAP;
    }
    digits.x = middle.x - digits.width / 2;
  }

  protected override onHoldHint(): void {
    this._animate('hold');
  }

  protected override onHoldReset(): void {
    this._animate('idle');
  }

  protected override onAutoSpinSwitched(isOn: boolean): void {
    if (!isOn) return;
    this.keep(gsap.timeline())
      .to(this._containerText, { scaleY: 1.1, duration: 0.5 })
      .to(this._containerText, { scaleX: 1, scaleY: 1, duration: 0.5, ease: 'elastic.out(2, 0.3)' });
  }

  private _animate(animation: 'idle' | 'hold'): void {
    this._spineBtnSpin.play(animation, { loop: true, speed: 0.1 });
  }
}
