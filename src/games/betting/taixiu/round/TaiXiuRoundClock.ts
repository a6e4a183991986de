import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import { Timer } from '../../../../core/Timer.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { game } from '../game.ts';
import { outline } from '../styles.ts';

const ATLAS = 'AtlasTimeBet';
const DEFAULT_SECONDS = 30;
const HAND_TURN_SECONDS = 5;
const INVITATION_TICKS = 3;
/** The number is red from this many seconds left; the sound begins one second later. */
const LAST_SECONDS = 5;
const [WHITE, RED] = [0xffffff, 0xff2020];

/** Counts the betting time down in whole seconds. */
export class TaiXiuRoundClock extends GameCompo {
  /** The number of ticks of the running count. */
  TimeCount = DEFAULT_SECONDS;
  private readonly _number = makeText('', { fontSize: 65, fontWeight: 'bold', ...outline(0, 2) }, 0, 0, Anchor.CENTRE);
  private readonly _timer = new Timer(
    1000,
    0,
    () => this._tick(),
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
    // The timer would take a count of 0 as endless.
    if (this.TimeCount <= 0) return this._end();
    this._timer.counter = this.TimeCount;
    this._timer.Start(true);
    this._show(this.TimeCount);
    game().displayController.showTextInviteBet();
  }

  /** The number stays. */
  stop(): void {
    this._timer.Stop();
  }

  clear(): void {
    this.stop();
    this._number.text = '';
  }

  override destroy(): void {
    this.stop();
    super.destroy();
  }

  private _tick(): void {
    const { displayController, soundController } = game();
    const ticks = this._timer.counterPass;
    const left = this.TimeCount - ticks;
    if (ticks === INVITATION_TICKS || left === 0) displayController.hideTextInviteBet();
    if (left < LAST_SECONDS) soundController.playSoundHetGioTaiXiu();
    this._show(left);
    this._onTick?.(left);
  }

  private _end(): void {
    this.clear();
    this._onEnd?.();
  }

  private _show(seconds: number): void {
    this._number.text = seconds;
    this._number.tint = seconds <= LAST_SECONDS ? RED : WHITE;
  }
}
