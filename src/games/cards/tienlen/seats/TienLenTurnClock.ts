import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import { drawnDisc } from '../../../../ui/drawnTexture.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { root } from '../game.ts';
import { bold, caption } from '../widgets/pieces.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';

const DEFAULT_RADIUS = 50;
const WARN_BELOW_SECONDS = 5;
const LINE = 5;

const disc = drawnDisc(100, { fill: '#00000080', line: 0 });
/** In the size that it has on a seat, where its line has the right width. */
const ring = drawnDisc(83, { edge: '#fff', line: LINE });

/** The ring and the count-down on the player whose turn it is. What happens at 0 is up to the server. */
export class TienLenTurnClock extends TienLenCompo {
  private readonly _disc = this.addChild(new Sprite({ texture: disc(), anchor: 0.5 }));
  private readonly _text = this.addChild(caption('', bold(50)));
  private readonly _ring = this.addChild(new Sprite({ texture: ring(), anchor: 0.5 }));
  /** The part of the ring that is left. */
  private readonly _sector = this.addChild(new Graphics({ angle: -90 }));
  private _tween?: gsap.core.Tween;
  private _isTurnMe = false;
  private _isWarning = false;
  private _hasWarned = false;

  constructor() {
    super({ label: 'turnClock', eventMode: 'none' });
    this._ring.mask = this._sector;
    this.setRadius(DEFAULT_RADIUS);
  }

  setRadius(radius: number): void {
    this._disc.setSize(2 * radius);
    this._ring.setSize(2 * radius + LINE);
  }

  setCompoPlay(seat: { isMe: boolean }): void {
    this._isTurnMe = seat.isMe;
  }

  start(seconds: number): void {
    this.stop();
    const clock = { left: 1 };
    const draw = (): void => this._draw(clock.left, seconds);
    const onComplete = (): void => this.stopWarning();
    this._tween = this.keep(gsap.to(clock, { left: 0, duration: seconds, ease: 'none', onUpdate: draw, onComplete }));
    draw();
  }

  stop(): void {
    this._tween?.kill();
    this._text.text = '';
  }

  clear(): void {
    this.stop();
    this.removeFromParent();
    this.stopWarning();
    this._hasWarned = false;
  }

  stopWarning(): void {
    if (this._isWarning) root().soundController.stopSoundThoiGian();
    this._isWarning = false;
  }

  /** `left` runs from 1 to 0, and the ring with it from full and green to empty and red. */
  private _draw(left: number, seconds: number): void {
    this._ring.tint = (Math.round(255 * (1 - left)) << 16) | (Math.round(255 * left) << 8);
    this._ring.visible = left > 0;
    const end = -2 * Math.PI * Math.min(left, 0.9999);
    this._sector.clear().moveTo(0, 0).arc(0, 0, this._ring.width, 0, end, true).fill();
    const shown = Math.round(left * seconds);
    this._text.text = shown;
    if (shown >= WARN_BELOW_SECONDS || !this._isTurnMe || this._hasWarned) return;
    this._isWarning = this._hasWarned = true;
    root().soundController.playSoundThoiGian();
  }
}
