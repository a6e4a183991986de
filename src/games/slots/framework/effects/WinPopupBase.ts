import { gsap } from 'gsap';
import { Container } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { countAmount } from '../../../../core/utilities/countAmount.ts';
import { threeLooks } from '../bar/SlotButton.ts';
import type { ButtonPictures } from '../bar/SlotButton.ts';
import { ActionButton } from '../hud/ActionButton.ts';
import { canShareBy, shareFB, shareMes } from '../hud/share.ts';
import type { ShareKind } from '../hud/share.ts';
import type { CoinShower, WinPopup } from '../parts.ts';
import { makeShade, SHADE_ALPHA } from '../shade.ts';
import { slot } from '../slot.ts';
import { WinClass } from '../SlotBoardBase.ts';
import { SlotCompo } from '../SlotCompo.ts';
import type { Delay } from '../SlotCompo.ts';
import type { WinCourse } from './winCourse.ts';

export const POPUP_CENTRE = { x: 640, y: 360 };

const SHARE_BUTTONS = { facebook: { name: 'btnFB', share: shareFB }, messenger: { name: 'btnMS', share: shareMes } };

/** The share buttons' frames, which have the same names in every game's button atlas. */
export function sharePicturesOf(atlas: string): Record<ShareKind, ButtonPictures> {
  return { facebook: threeLooks(atlas, 'BtnSocialFace'), messenger: threeLooks(atlas, 'BtnSocialMessage') };
}

/**
 * The course of a win popup, without a look: it opens over the dimmed game, counts an amount up and closes once,
 * by a tap or by itself. The game waits until it has gone.
 */
export abstract class WinPopupBase extends SlotCompo implements WinPopup {
  /** True from opening until closing starts. */
  isShow = false;
  /** In the middle of the stage. It pops in and shrinks away. */
  protected readonly plate = new Container({ ...POPUP_CENTRE, eventMode: 'none' });
  protected winClass: WinClass = WinClass.medium;

  private _amount = 0;
  private _count?: gsap.core.Tween | undefined;
  private _timers: Delay[] = [];
  private _release?: ((secondsToNextSpin?: number) => void) | undefined;
  private _onGone?: (() => void) | undefined;

  constructor() {
    super();
    this.visible = false;
  }

  /** Fills `plate`. Nodes that lie behind it are added to the popup itself. */
  protected abstract buildLook(): void;

  protected abstract showAmount(text: string): void;

  protected abstract course(winClass: WinClass): WinCourse;

  /** Without them the win can't be shared. */
  protected get sharePictures(): Record<ShareKind, ButtonPictures> | undefined {
    return undefined;
  }

  /** For cues, particles and titles. */
  protected onOpened(_winClass: WinClass): void {}
  /** A tap or a timer has asked it to close. */
  protected onHide(): void {}
  /** The plate starts to shrink. */
  protected onClosing(): void {}
  /** It has gone; the game goes on right after this. */
  protected onClosed(): void {}

  protected build(): void {
    this.addChild(makeShade(SHADE_ALPHA, () => this.hide()));
    this.buildLook();
    this.addChild(this.plate);
    this._addShareButtons();
  }

  /** `amount` is a server amount. `onGone` runs when the popup has closed, before the game goes on. */
  showEffectWin(winClass: WinClass = WinClass.medium, amount = slot().gameBoard.coinWin, onGone?: () => void): void {
    this._release ??= slot().displayController.hold();
    this._onGone = onGone ?? this._onGone;
    this._stopTimers();
    this.winClass = winClass;
    this.visible = this.isShow = true;
    const pop = { scaleX: 1, scaleY: 1, duration: 0.2, ease: 'none', overwrite: true };
    gsap.fromTo(this.plate, { scaleX: 0, scaleY: 0 }, pop);
    this._startCountDown('opening');
    this.onOpened(winClass);
    this.updateCoinWin(amount);
  }

  /** Counts from 0 up to a server amount. */
  updateCoinWin(amount: number): void {
    this._amount = slot().gameBoard.setBetRate(amount);
    this.showAmount(Coin(0));
    const count = { from: 0, to: this._amount, seconds: this.course(this.winClass).count };
    const show = (amount: number): void => this.showAmount(Coin(amount));
    this._count = countAmount(this, count, show, () => this._onCounted());
  }

  override hide(): void {
    if (!this.isShow) return;
    this.isShow = false;
    const wasCounting = this._count !== undefined;
    this._count?.kill();
    this._count = undefined;
    this._stopTimers();
    this.onHide();
    this.showAmount(Coin(this._amount));
    // After an early tap the player still has to read the amount.
    if (wasCounting) this._timers.push(this.after(this.course(this.winClass).grace, () => this._close()));
    else this._close();
  }

  /** Closes it at once, also in the middle of its count. */
  hideAllEffect(): void {
    this._count?.kill();
    this._count = undefined;
    this.hide();
  }

  /** The display's, unless a popup has one of its own. */
  protected get coinShower(): CoinShower | undefined {
    return slot().displayController.effectCoinWin;
  }

  /** Plays the coin shower behind the plate, where it doesn't hide the amount. */
  protected startCoinShower(): void {
    const coins = this.coinShower;
    if (coins) this.addChildAt(coins, 1).showParticleCoinWin();
  }

  /** The coins fade longer than the popup stays, so they go back to its layer. */
  protected endCoinShower(): void {
    const coins = this.coinShower;
    if (coins) this.parent?.addChild(coins).hindParticleCoinWin();
  }

  private _onCounted(): void {
    this._count = undefined;
    this._startCountDown('countEnd');
    const { closeAfterCount } = this.course(this.winClass);
    if (closeAfterCount !== undefined) this._timers.push(this.after(closeAfterCount, () => this.hide()));
  }

  private _startCountDown(moment: 'opening' | 'countEnd'): void {
    const { countDown } = this.course(this.winClass);
    if (countDown?.from !== moment) return;
    this._timers.push(this.countDown(messageText(countDown.text), countDown.seconds, () => this.hide()));
  }

  private _stopTimers(): void {
    for (const timer of this._timers.splice(0)) timer.kill();
  }

  private _close(): void {
    this.onClosing();
    const shrink = { scaleX: 0, scaleY: 0, duration: this.course(this.winClass).shrink, ease: 'none' };
    gsap.to(this.plate, { ...shrink, overwrite: true, onComplete: () => this._leave() });
  }

  private _leave(): void {
    const [release, onGone] = [this._release, this._onGone];
    this._release = this._onGone = undefined;
    this.visible = false;
    slot().displayController.stopTweenCoinWin();
    this.onClosed();
    onGone?.();
    const { nextSpin } = this.course(this.winClass);
    release?.(nextSpin);
    // The player has seen the win, so the game doesn't wait for lines that are still being shown behind the popup.
    slot().displayController.goOn('wins', nextSpin);
  }

  private _addShareButtons(): void {
    const { sharePictures } = this;
    if (!sharePictures || !PreLoaderConfig.ListBtnShareVisible?.isShowSharePopup) return;
    const kinds = (['facebook', 'messenger'] as const).filter(canShareBy);
    kinds.forEach((kind, index) => {
      const { name, share } = SHARE_BUTTONS[kind];
      const button = this.addChild(new ActionButton(sharePictures[kind], name, share));
      const { width } = button;
      const left = kinds.length === 1 ? -width / 2 : [-2 * width, width][index]!;
      button.position.set(POPUP_CENTRE.x + left, POPUP_CENTRE.y + 180);
    });
  }
}
