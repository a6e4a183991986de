import { gsap } from 'gsap';
import { Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { fitFontSize, toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import type { FreeSpinPopup } from '../../framework/parts.ts';
import { makeShade, SHADE_ALPHA } from '../../framework/shade.ts';
import { slot } from '../../framework/slot.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import type { Delay } from '../../framework/SlotCompo.ts';
import { zoomIn, zoomOut } from '../../parts/freespins/zoom.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Seconds until the result of a free run closes by itself while spins are automatic. */
    DelayStartAfterFreeSpin: number;
  }
}

export interface FreeSpinPopupArt {
  background: Texture;
  caption: TextStyleRecord;
  number: TextStyleRecord;
  /** The greatest width of a text, in pixels. */
  room: number;
}

const centre = { x: 640, y: 360 };
const startShownFor = 4;
const nextSpinAfter = 1.5;

/** Announces a run of free spins, and shows its win at its end. */
export abstract class FreeSpinPopupBase extends SlotCompo implements FreeSpinPopup {
  protected abstract get art(): FreeSpinPopupArt;

  private _shade!: Sprite;
  private _background!: Sprite;
  private _title!: Text;
  private _number!: Text;
  private _footer!: Text;
  /** The result is up and waits for the player. */
  private _isResult = false;
  private _countDown?: Delay;

  protected build(): void {
    const { background, caption, number } = this.art;
    this._shade = this.addChild(makeShade(0, () => this.closeFreeSpin()));
    this._background = this.addChild(new Sprite({ texture: background, anchor: 0.5, eventMode: 'none' }));
    this._background.position.copyFrom(centre);
    this._title = this._addText('txtTitle', 213, caption);
    this._number = this._addText('txtNumber', centre.y, number);
    this._footer = this._addText('txtFooter', 506, caption);
    for (const child of this.children) child.visible = false;
  }

  private _addText(label: string, y: number, style: TextStyleRecord): Text {
    const text = new Text({ label, style: toTextStyle(style), anchor: 0.5, eventMode: 'none' });
    text.position.set(centre.x, y);
    return this.addChild(text);
  }

  // The start

  showBackgroundFreeSpin(): void {
    this._fadeIn(() => slot().displayController.updateBackgroundStartFreeSpin());
  }

  showStartFreeSpin(count: number): void {
    const { displayController } = slot();
    AppInfo.preLoader.globalCompoController.compoToast.addMessage(messageText('NotifyAutoFreeSpin'));
    this._write(messageText('txtStartFreeSpin.0'), String(count), messageText('txtStartFreeSpin.1'));
    zoomIn(this._title);
    this.after(0.2, () => {
      zoomIn(this._number);
      displayController.changeNumBtnSpin(count);
    });
    this.after(0.4, () => zoomIn(this._footer));
    this.after(startShownFor, () => this._hide(() => displayController.playTurningFakeHideStartFree()));
  }

  // The result

  showResultFreeSpin(coins: number): void {
    const { gameBoard, displayController } = slot();
    this._isResult = true;
    const footer = StringUtils.formatString(messageText('txtEndFreeSpin.2'), gameBoard.currentFreeSpin);
    const title = messageText(coins > 0 ? 'txtEndFreeSpin.0' : 'txtEndFreeSpin.1');
    this._write(title, Coin(gameBoard.setBetRate(coins)), footer);
    gameBoard.currentFreeSpin = 0;
    displayController.updateCoin(gameBoard.balance);
    this._fadeIn(() => displayController.updateBackgroundEndFreeSpin());
    for (const text of [this._title, this._number, this._footer]) zoomIn(text);
    gsap.to(this._number, { scaleX: 1.1, scaleY: 1.1, delay: 0.4, duration: 0.5, yoyo: true, repeat: -1 });
    if (!gameBoard.isAutoSpin) return;
    const seconds = PreLoaderConfig.DelayStartAfterFreeSpin;
    this._countDown = this.countDown(messageText('TimerAutoFreeSpin'), seconds, () => this.closeFreeSpin());
  }

  /** Closes the result. The announcement of a run can't be closed; it goes by itself. */
  closeFreeSpin(): void {
    if (!this._isResult) return;
    this._isResult = false;
    this._countDown?.kill();
    const { displayController } = slot();
    displayController.effectCoinWin?.hindParticleCoinWin();
    this._hide();
    displayController.goOn('endFreeSpins', nextSpinAfter);
  }

  // Both

  private _write(...lines: [title: string, number: string, footer: string]): void {
    const { caption, number } = this.art;
    const styles = [caption, number, caption];
    [this._title, this._number, this._footer].forEach((text, index) => {
      text.scale.set(1);
      text.text = lines[index]!;
      text.style = toTextStyle(styles[index]!);
      fitFontSize(text, this.art.room);
    });
  }

  private _fadeIn(onShown: () => void): void {
    this._dim(true);
    gsap.killTweensOf(this._background);
    this._background.visible = true;
    this._background.scale.set(1);
    gsap.fromTo(this._background, { alpha: 0 }, { alpha: 1, duration: 0.4, ease: 'none' });
    this.after(0.4, onShown);
  }

  private _dim(on: boolean): void {
    gsap.killTweensOf(this._shade);
    this._shade.visible = true;
    this._shade.eventMode = on ? 'static' : 'none';
    gsap.to(this._shade, {
      alpha: on ? SHADE_ALPHA : 0,
      duration: 0.4,
      ease: 'none',
      onComplete: () => void (this._shade.visible = on),
    });
  }

  /** Hides the texts one after another, and then the background. */
  private _hide(onGone?: () => void): void {
    this._dim(false);
    zoomOut(this._title);
    this.after(0.2, () => zoomOut(this._number));
    this.after(0.4, () => zoomOut(this._footer));
    this.after(0.6, () => zoomOut(this._background, onGone));
  }
}
