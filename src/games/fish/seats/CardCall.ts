import { gsap } from 'gsap';
import type { CompoBaseStation } from './CompoBaseStation.ts';

const BEAT = 0.2;

/** Tells me that my points are enough for a card: my gun and my coins turn red again and again. */
export class CardCall {
  private readonly _beat: gsap.core.Tween;
  private readonly _state = { pale: 255 };

  constructor(private readonly _seat: CompoBaseStation) {
    const onUpdate = (): void => this._paint();
    this._beat = gsap.to(this._state, { pale: 0, duration: BEAT, repeat: -1, yoyo: true, onUpdate, paused: true });
  }

  playEffectValidChangeCardPoint(): void {
    if (this._beat.paused()) this._beat.restart();
  }

  stopEffectValidChangeCardPoint(): void {
    this._beat.pause(0);
    this._paint();
  }

  dispose(): void {
    this._beat.kill();
  }

  private _paint(): void {
    const pale = Math.round(this._state.pale);
    const tint = 0xff0000 | (pale << 8) | pale;
    this._seat.iconCoin.tint = tint;
    this._seat.compoGun.movie.tint = tint;
  }
}
