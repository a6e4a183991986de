import { gsap } from 'gsap';
import type { Texture } from 'pixi.js';
import { Emitter } from '../../../../ui/particles/Emitter.ts';
import type { EmitterConfig } from '../../../../ui/particles/EmitterConfig.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';

const SECONDS = 1.75;
/** The burst is cut short while the page has no focus. */
const SECONDS_WITHOUT_FOCUS = 0.1;

const STARS: EmitterConfig = {
  alpha: { start: 0.1, end: 1 },
  scale: { start: 1, end: 0.1, minimumScaleMultiplier: 0.8 },
  speed: { start: 10, end: 1 },
  acceleration: { x: 0, y: 10 },
  path: (x) => Math.sin(x / 4) * 10,
  startRotation: { min: -10, max: 80 },
  rotationSpeed: { min: 0, max: 50 },
  lifetime: { min: 1.7, max: 1.7 },
  frequency: 0.0001,
  maxParticles: 100,
  spawnType: 'rect',
  spawnRect: { x: 0, y: 0, w: 80, h: 80 },
};

/** A burst of stars that leads up to the result. */
export class StarBurstEffect extends GameCompo {
  private readonly _emitter: Emitter;
  private _run?: gsap.core.Tween;
  private _hasFocus = true;

  /** `_onEnd` follows every `play` that isn't stopped. */
  constructor(
    star: Texture,
    private readonly _onEnd?: () => void,
  ) {
    super();
    this._emitter = new Emitter(this, star, STARS);
  }

  readonly onfocus = (): void => void (this._hasFocus = true);
  readonly onblur = (): void => void (this._hasFocus = false);

  protected build(): void {
    this.eventMode = 'none';
    this.hide();
    globalThis.addEventListener?.('focus', this.onfocus);
    globalThis.addEventListener?.('blur', this.onblur);
  }

  play(): void {
    this.stop();
    this._emitter.start(0, 0);
    this.show();
    const time = { passed: 0, drawn: 0 };
    const step = (): void => {
      this._emitter.update(time.passed - time.drawn);
      time.drawn = time.passed;
      if (time.passed < (this._hasFocus ? SECONDS : SECONDS_WITHOUT_FOCUS)) return;
      this.stop();
      this._onEnd?.();
    };
    this._run = this.keep(gsap.to(time, { passed: SECONDS, duration: SECONDS, ease: 'none', onUpdate: step }));
  }

  stop(): void {
    this._run?.kill();
    this._emitter.cleanup();
    this.hide();
  }

  override destroy(): void {
    globalThis.removeEventListener?.('focus', this.onfocus);
    globalThis.removeEventListener?.('blur', this.onblur);
    super.destroy();
  }
}
