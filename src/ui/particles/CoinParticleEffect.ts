import { gsap } from 'gsap';
import { BitmapText } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import type { AnimatedArt, EmitterConfig } from './EmitterConfig.ts';
import { ParticleView } from './ParticleView.ts';

export type CoinParticleConfig = EmitterConfig & { art: AnimatedArt[] };

const ENTRANCE = 0.5;
const EXIT = 0.4;

/** Animated particles with an amount that bursts in and flies to a target. */
export class CoinParticleEffect extends ParticleView {
  /** The view disposes itself when its burst is over. */
  autoDispose = true;
  callbackEndEffect?: (() => void) | null;

  private _text?: BitmapText;

  constructor(config: CoinParticleConfig) {
    super(config.art, config);
  }

  /** Without an amount there is no text. The target is a place in the parent's coordinates. */
  playParticle(x: number, y: number, amount: number | string = 0, toX = 0, toY = 0, isOwner = false): void {
    if (!this._emitter) return;
    this.life = 0;
    this.play(x, y);
    if (Number(amount) !== 0) this._showAmount(x, y, String(amount), toX, toY, isOwner);
  }

  /** Particles that are out stay until the next play. */
  override stopParticle(): void {
    if (!this._emitter) return;
    this.visible = false;
    this._emitter.emit = false;
    this.rest();
  }

  protected override atEnd(): void {
    if (this.autoDispose) this.dispose();
    else this.stopParticle();
    this.callbackEndEffect?.();
  }

  override dispose(): void {
    this._text?.destroy();
    this._text = undefined;
    super.dispose();
  }

  private _showAmount(x: number, y: number, amount: string, toX: number, toY: number, isOwner: boolean): void {
    this._text ??= this.addChild(new BitmapText({ text: '', anchor: 0.5 }));
    const { _text: text } = this;
    gsap.killTweensOf(text);
    text.style = { fontFamily: isOwner ? 'CoinWinOwner' : 'CoinWinOther', fontSize: 65, fill: 0xffffff };
    text.text = amount;
    text.scale.set(1);
    const { width, height } = text;
    text.x = heldInside(x, width, AppInfo.appRealWidth, width / 2);
    text.y = heldInside(y, height, AppInfo.appRealHeight, height);
    text.visible = true;

    gsap.fromTo(
      text,
      { alpha: 0, scaleX: 5, scaleY: 5 },
      { alpha: 1, scaleX: 1, scaleY: 1, duration: ENTRANCE, ease: 'bounce.out' },
    );
    const target = this.parent ? this.toLocal({ x: toX, y: toY }, this.parent) : { x: toX, y: toY };
    gsap.to(text, {
      x: target.x,
      y: target.y,
      scaleX: 0.1,
      scaleY: 0.1,
      duration: EXIT,
      delay: Math.max(0, this.config.lifetime.max - 2),
      overwrite: 'auto',
      onStart: () => (text.alpha = 1),
      onComplete: () => (text.visible = false),
    });
  }
}

/** The middle of a text that must not leave the stage; `start` is where it stands at the near edge. */
function heldInside(middle: number, size: number, stageSize: number, start: number): number {
  if (middle - size / 2 < 0) return start;
  return middle + size / 2 > stageSize ? stageSize - size / 2 : middle;
}
