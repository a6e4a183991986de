import { gsap } from 'gsap';
import { Text } from 'pixi.js';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { Toast } from './Toast.ts';

const MARGIN = 60;
const PULSE_SECONDS = 1;

const textStyleByDefault: TextStyleRecord = {
  fontFamily: 'Arial',
  fontWeight: 'bold',
  fontSize: 20,
  fill: 0xffffff,
  align: 'center',
};
const numberStyleByDefault: TextStyleRecord = { ...textStyleByDefault, fill: 0xff3030 };

/** A message with a number of seconds in it, which runs down. */
export class CountDownToast extends Toast {
  private readonly _txtMessage: Text;
  private readonly _txtNumber: Text;
  private readonly _txtConfig: Text;
  /** Each new number jumps out of the line. */
  private readonly _txtNumFace: Text;

  constructor(
    message: string,
    public time: number,
    suffix: string,
    numberStyle = numberStyleByDefault,
    textStyle = textStyleByDefault,
  ) {
    super('ToastMessageCountDown');
    const add = (text: string, style: TextStyleRecord): Text =>
      this.addChild(new Text({ text, anchor: 0.5, style: toTextStyle(style) }));
    this._txtMessage = add(message, textStyle);
    this._txtNumber = add(String(time), numberStyle);
    this._txtConfig = add(suffix, textStyle);
    this._txtNumFace = add(String(time), numberStyleByDefault);
    this._layOut();
  }

  tick(secondsLeft: number): void {
    this.time = secondsLeft;
    const face = this._txtNumFace;
    face.text = this._txtNumber.text = String(secondsLeft);
    gsap.killTweensOf([face, face.scale]);
    gsap.fromTo(face, { alpha: 1 }, { alpha: 0, duration: PULSE_SECONDS, ease: 'back.out(3)' });
    gsap.fromTo(face.scale, { x: 1, y: 1 }, { x: 2, y: 2, duration: PULSE_SECONDS, ease: 'back.out(3)' });
    this._layOut();
  }

  /** The gaps on both sides of the number are half as wide as the number. */
  private _layOut(): void {
    const { _txtMessage: txtMessage, _txtNumber: txtNumber, _txtConfig: txtConfig, _txtNumFace: txtNumFace } = this;
    const [message, number, suffix] = [txtMessage.width, txtNumber.width, txtConfig.width];
    txtMessage.x = -number - suffix / 2;
    txtNumber.x = txtNumFace.x = txtMessage.x + message / 2 + number;
    txtConfig.x = txtNumber.x + number + suffix / 2;
    this.fitPlate(message + number + suffix, MARGIN);
  }
}
