import { gsap } from 'gsap';
import { Color } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { stopTweensOf } from '../../../../core/tweens.ts';
import { slot } from '../slot.ts';
import { SlotButton } from './SlotButton.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** How the spin button glows while a spin that has been paid runs; one way takes `timePlay` seconds. */
    EffectCoinDebit?: { timePlay: number; tintColor: number };
  }
}

/** Sends a spin, for the player as well as for automatic and free spins. */
export class SlotSpinButtonBase extends SlotButton {
  /** A spin is on its way. The display controller takes this back when its answer or a refusal comes. */
  isSent = false;
  private _glow = 0;
  private _ownTints?: number[];

  protected act(): void {
    if (this.isSent) return;
    if (!this.canSpin) {
      slot().popupController.showTooFewCoins();
      return;
    }
    this.isSent = true;
    this.lock();
    if (!this.isFree) this.playEffectDebitCoin();
    slot().requestController.sendRollNormal();
  }

  protected get isFree(): boolean {
    const { isFreeSpin, isStartFreeSpin, totalFreeSpin } = this.board;
    return totalFreeSpin > 0 && (isFreeSpin || isStartFreeSpin);
  }

  protected get canSpin(): boolean {
    return this.isFree || this.board.isCheckHaveSpin;
  }

  /** Until the result has been shown. */
  protected lock(): void {
    this.display.btnSpinEnable(false);
    this.display.stopTweenCoinWin();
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

  /** From 0, its own colours, to 1. */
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
