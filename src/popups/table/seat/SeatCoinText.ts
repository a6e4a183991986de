import { gsap } from 'gsap';
import { BitmapText } from 'pixi.js';
import { Coin } from '../../../core/utilities/coins.ts';
import { SingleUseCompo } from '../../../ui/widgets/SingleUseCompo.ts';

const START = 50;
const TARGET = -50;
const RISE = 3;
const EFFECT_SCALE = 0.6;
const OWN_PLACE = [270, 20] as const;
const PLACES: Record<number, readonly [number, number]> = {
  1: [150, 40],
  2: [-100, 20],
  3: [130, 40],
  4: [120, 20],
};

/** An amount that was won or lost rises from a seat. A new one takes the place of the one before. */
export class SeatCoinText extends SingleUseCompo {
  private readonly _loseText: BitmapText;
  private readonly _winText: BitmapText;

  constructor(fontSize = 30) {
    super();
    this.label = 'coinText';
    this.eventMode = 'none';
    const make = (fontFamily: string, fill: number): BitmapText =>
      new BitmapText({ text: '0', y: START, visible: false, style: { fontFamily, fontSize, fill } });
    this._loseText = this.addChild(make('fontLoseCoin', 0xffffff));
    this._winText = this.addChild(make('fontWinCoin', 0xffffff));
    this.hide();
  }

  /** 0 is a target like any other. */
  setCoinWin(amount: number | string, toY = TARGET, fromY = START, x = 0, plus = true): void {
    this._rise(this._winText, (plus ? '+' : '') + Coin(amount), toY, fromY || START, x);
  }

  setCoinLose(amount: number | string, toY = TARGET, fromY = START, x = 0): void {
    this._rise(this._loseText, Coin(amount), toY || TARGET, fromY || START, x);
  }

  /** Places the text beside the seat with this number, counted from the player's own. */
  align(seat: number, isOwn: boolean): void {
    const [x, y] = isOwn ? OWN_PLACE : (PLACES[seat] ?? [0, 0]);
    this.position.set(x, y);
    this.scale.set(isOwn && seat === 1 ? 1 : EFFECT_SCALE);
  }

  hide(): void {
    this.visible = false;
  }

  private _rise(text: BitmapText, amount: string, toY: number, fromY: number, x: number): void {
    this._reset();
    text.text = amount;
    text.position.set(x, fromY);
    text.visible = true;
    this.visible = true;
    gsap.to(text, { y: toY, duration: RISE, ease: 'power1.out', onComplete: () => this._reset() });
  }

  private _reset(): void {
    this.hide();
    for (const text of [this._winText, this._loseText]) {
      gsap.killTweensOf(text);
      text.visible = false;
      text.y = START;
    }
  }
}
