import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import { Countdown } from '../../../../core/Countdown.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { outline } from '../../../../ui/extensions/text.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { game } from '../game.ts';

const ATLAS = 'AtlasTimeBet';
const DEFAULT_SECONDS = 30;
const HAND_TURN_SECONDS = 5;
const INVITATION_TICKS = 3;
/** The number is red from this many seconds left; the sound begins one second later. */
const LAST_SECONDS = 5;
const [WHITE, RED] = [0xffffff, 0xff2020];

/** Counts the betting time down in whole seconds. */
export class TaiXiuRoundClock extends GameCompo {
  /** The seconds of the running count. */
  TimeCount = DEFAULT_SECONDS;
  private readonly _number = makeText('', { fontSize: 65, fontWeight: 'bold', ...outline(0, 2) }, 0, 0, Anchor.CENTRE);
  private readonly _countdown = new Countdown(
    (left) => this._tick(left),
    () => this._end(),
  );
  private _onTick?: (secondsLeft: number) => void;
  private _onEnd?: () => void;

  protected build(): void {
    const face = new Sprite(texture(ATLAS, 'ClockBG'));
    const middle = { x: face.width / 2, y: face.height / 2 };
    const hand = new Sprite({ texture: texture(ATLAS, 'ClockBGItem'), anchor: Anchor.BOTTOM, ...middle });
    this._number.position.copyFrom(middle);
    this.addChild(face, hand, this._number);
    gsap.to(hand, { angle: 360, duration: HAND_TURN_SECONDS, ease: 'none', repeat: -1 });
  }

  /** First shows one second less than it is given, and never shows 0. */
  start(seconds: number | null, onTick?: (secondsLeft: number) => void, onEnd?: () => void): void {
    if (seconds === null || !Number.isFinite(seconds)) return;
    this.TimeCount = (seconds || DEFAULT_SECONDS) - 1;
    this._onTick = onTick;
    this._onEnd = onEnd;
    if (this.TimeCount <= 0) return this._end();
    game().displayController.showTextInviteBet();
    this._countdown.start(this.TimeCount);
  }

  clear(): void {
    this._countdown.stop();
    this._number.text = '';
  }

  override destroy(): void {
    this._countdown.stop();
    super.destroy();
  }

  private _tick(left: number): void {
    this._show(left);
    if (left === this.TimeCount) return;
    const { displayController, soundController } = game();
    if (left <= this.TimeCount - INVITATION_TICKS || left === 0) displayController.hideTextInviteBet();
    if (left < LAST_SECONDS) soundController.playSoundHetGioTaiXiu();
    this._onTick?.(left);
  }

  private _end(): void {
    this.clear();
    game().receiveController?.onTimeOver();
    this._onEnd?.();
  }

  private _show(seconds: number): void {
    this._number.text = seconds;
    this._number.tint = seconds <= LAST_SECONDS ? RED : WHITE;
  }
}
