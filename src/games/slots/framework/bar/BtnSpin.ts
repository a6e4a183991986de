import { gsap } from 'gsap';
import { Color } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { stopTweensOf } from '../../../../core/tweens.ts';
import { SlotButton } from './SlotButton.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The spin button's glow during a paid spin; fading in or out takes `timePlay` seconds. */
    EffectCoinDebit?: { timePlay: number; tintColor: number };
  }
}

/** The spin button. Whether a press sends anything is decided by the display controller's gate. */
export class BtnSpin extends SlotButton {
  private _glow = 0;
  private _ownTints?: number[];

  /** Presses the button for an automatic or free spin. Override `onClick` or `act` for what only a tap does. */
  spin(): void {
    this.playClickSound();
    this.display.requestSpin();
  }

  protected act(): void {
    this.display.requestSpin();
  }

  playEffectDebitCoin(): void {
    const { timePlay } = PreLoaderConfig.EffectCoinDebit ?? {};
    this.stopEffectDebitCoin();
    if (timePlay) gsap.to(this, { glow: 1, duration: timePlay, ease: 'none', yoyo: true, repeat: -1 });
  }

  stopEffectDebitCoin(): void {
    stopTweensOf(this, 'glow');
    this.glow = 0;
  }

  /** Glow strength, from 0 (normal colours) to 1 (full glow). */
  get glow(): number {
    return this._glow;
  }
  set glow(share: number) {
    this._glow = share;
    const sprites = [this.upSprite, this.hoverSprite, this.disableSprite];
    const own = (this._ownTints ??= sprites.map(({ tint }) => tint));
    const { red, green, blue } = new Color(PreLoaderConfig.EffectCoinDebit?.tintColor ?? 0xffffff);
    const mix = (channel: number): number => 1 + (channel - 1) * share;
    const tint = new Color([mix(red), mix(green), mix(blue)]).toNumber();
    sprites.forEach((sprite, index) => (sprite.tint = share > 0 ? tint : own[index]!));
  }
}
