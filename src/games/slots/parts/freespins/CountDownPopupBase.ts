import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import type { Container, Texture } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { EffectParticleStart } from '../effects/EffectParticleStart.ts';
import type { StarArt } from '../effects/EffectParticleStart.ts';
import type { FreeSpinPopup } from '../../framework/parts.ts';
import { makeShade, SHADE_ALPHA } from '../../framework/shade.ts';
import { slot } from '../../framework/slot.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import type { Delay } from '../../framework/SlotCompo.ts';
import { pulse, zoomIn } from './zoom.ts';

/** A node that zooms in after the plate, `delay` seconds after the popup has opened. */
export interface Entrance {
  node: Container;
  delay: number;
  pulses?: boolean;
}

export interface CountDownPopupArt {
  plate: Texture;
  stars?: StarArt;
}

export type FreeSpinView = 'start' | 'result';

const PULSE_AFTER = 1;
const NEXT_SPIN_AFTER = 1.5;

/**
 * Announces free spins on a plate with stars, and starts them when its count-down ends.
 * The same plate can close a run, in games that don't use the win popup for that.
 */
export abstract class CountDownPopupBase extends SlotCompo implements FreeSpinPopup {
  /** True while the result view waits for the player. */
  isShow = false;
  /** The plate, in the middle of the stage. The game's texts are its children. */
  protected bgFreeSpin!: Sprite;

  private _stars!: EffectParticleStart;
  private _entrances: Entrance[] = [];
  private _countDown?: Delay;

  protected abstract get art(): CountDownPopupArt;

  /** Adds the texts and pictures to `bgFreeSpin`. */
  protected abstract buildPlate(): void;

  abstract set numFree(count: number);

  protected abstract entrances(view: FreeSpinView): Entrance[];

  /** For cues and further effects. */
  protected onShown(_view: FreeSpinView): void {}
  protected onHidden(): void {}

  protected build(): void {
    const { plate, stars } = this.art;
    this.addChild(makeShade(SHADE_ALPHA, () => this.closeFreeSpin()));
    this.bgFreeSpin = this.addChild(new Sprite({ texture: plate, anchor: 0.5, x: 640, y: 360, label: 'bgFreeSpin' }));
    this.buildPlate();
    this._stars = this.addChild(new EffectParticleStart(stars));
    this._stars.init();
    this.visible = false;
  }

  /** The plate comes together with its texts, in `showStartFreeSpin`. */
  showBackgroundFreeSpin(): void {}

  showStartFreeSpin(count: number): void {
    const { gameBoard, displayController } = slot();
    displayController.changeNumBtnSpin(gameBoard.totalFreeSpin);
    this._announce(count);
  }

  private _announce(count: number): void {
    slot().displayController.updateBackgroundStartFreeSpin();
    this.numFree = count;
    this._open('start');
    this._stars.showParticleStartBurst();
    const seconds = PreLoaderConfig.CompoFreeSpin.DelayStartSpin;
    this._countDown = this.countDown(messageText('NotifyAutoFreeSpin'), seconds, () => this.callActionAutoIsFreeSpin());
  }

  showMoreFree(count: number): void {
    const { gameBoard, displayController } = slot();
    const left = gameBoard.totalFreeSpin;
    this._announce(count);
    this.after(1, () => displayController.changeNumBtnSpin(left));
  }

  callActionAutoIsFreeSpin(): void {
    this.hidePopupFreeSpin();
    slot().displayController.goOn('startFreeSpins');
  }

  /** The plate keeps the last count, and has no place for the amount. */
  showResultFreeSpin(_coins: number): void {
    const { gameBoard, displayController } = slot();
    this._open('result');
    this.isShow = true;
    gameBoard.currentFreeSpin = 0;
    displayController.updateCoin();
    displayController.updateBackgroundEndFreeSpin();
    if (!gameBoard.autoSpinSelected) return;
    const seconds = PreLoaderConfig.DelayStartAfterFreeSpin;
    this._countDown = this.countDown(messageText('TimerAutoFreeSpin'), seconds, () => this.closeFreeSpin());
  }

  /** Only the result view can be closed; the start view ends with its count-down. */
  closeFreeSpin(): void {
    if (!this.isShow) return;
    this.hidePopupFreeSpin();
    slot().displayController.goOn('endFreeSpins', NEXT_SPIN_AFTER);
  }

  hidePopupFreeSpin(): void {
    this._stop();
    this._stars.hindParticleStar();
    this._stars.hindParticleStarBursh();
    this.onHidden();
    this.hide();
  }

  private _open(view: FreeSpinView): void {
    this._stop();
    this.visible = true;
    this._stars.showParticleStart();
    this._entrances = [{ node: this.bgFreeSpin, delay: 0 }, ...this.entrances(view)];
    for (const { node, delay, pulses } of this._entrances) {
      zoomIn(node, delay);
      if (pulses) pulse(node, PULSE_AFTER);
    }
    this.onShown(view);
  }

  private _stop(): void {
    this.isShow = false;
    this._countDown?.kill();
    for (const { node } of this._entrances) gsap.killTweensOf(node);
  }
}
