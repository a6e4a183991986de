import { gsap } from 'gsap';
import { Sprite, Text, Texture } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { fitFontSize, toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import type { FreeSpinPopup } from '../parts.ts';
import { slot } from '../slot.ts';
import { SlotCompo } from '../SlotCompo.ts';
import { zoomIn, zoomOut } from './zoom.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Seconds until the result of a free run closes by itself while spins are automatic. */
    DelayStartAfterFreeSpin: number;
  }
}

export interface FreeSpinPopupArt {
  background: Texture;
  /** Turns behind the background. */
  light?: Texture;
  caption: TextStyleRecord;
  number: TextStyleRecord;
  /** Pixels that a line may take. */
  room: number;
}

const centre = { x: 640, y: 360 };
const shadeAlpha = 0.8;
const startShownFor = 4;
const nextSpinAfter = 1.5;

/** Announces a run of free spins, and tells at its end what it has won. */
export abstract class FreeSpinPopupBase extends SlotCompo implements FreeSpinPopup {
  protected abstract get art(): FreeSpinPopupArt;

  private _shade!: Sprite;
  private _light!: Sprite;
  private _background!: Sprite;
  private _title!: Text;
  private _number!: Text;
  private _footer!: Text;
  /** The result is up and waits for the player. */
  private _isResult = false;

  protected build(): void {
    const { background, light, caption, number } = this.art;
    this._shade = this.addChild(new Sprite({ texture: Texture.WHITE, tint: 0, alpha: 0 }));
    this._shade.setSize(AppInfo.appRealWidth, AppInfo.appRealHeight);
    this._shade.mouseclick = () => this.closeFreeSpin();
    this._light = this.addChild(new Sprite({ texture: light ?? Texture.EMPTY, anchor: 0.5, eventMode: 'none' }));
    this._background = this.addChild(new Sprite({ texture: background, anchor: 0.5, eventMode: 'none' }));
    for (const picture of [this._light, this._background]) picture.position.copyFrom(centre);
    this._title = this.addText('txtTitle', 213, caption);
    this._number = this.addText('txtNumber', centre.y, number);
    this._footer = this.addText('txtFooter', 506, caption);
    for (const child of this.children) child.visible = false;
  }

  private addText(label: string, y: number, style: TextStyleRecord): Text {
    const text = new Text({ label, style: toTextStyle(style), anchor: 0.5, eventMode: 'none' });
    text.position.set(centre.x, y);
    return this.addChild(text);
  }

  // The start

  showBackgroundFreeSpin(): void {
    this.fadeIn(() => slot().displayController.updateBackgroundStartFreeSpin());
  }

  showStartFreeSpin(count: number): void {
    const { displayController } = slot();
    AppInfo.preLoader.globalCompoController.compoToast.addMessage(messageText('NotifyAutoFreeSpin'));
    this.write(messageText('txtStartFreeSpin.0'), String(count), messageText('txtStartFreeSpin.1'));
    zoomIn(this._title);
    this.after(0.2, () => {
      zoomIn(this._number);
      displayController.changeNumBtnSpin(count);
    });
    this.after(0.4, () => zoomIn(this._footer));
    this.after(startShownFor, () => this.hide(() => displayController.playTurningFakeHideStartFree()));
  }

  // The result

  showResultFreeSpin(coins: number): void {
    const { gameBoard, displayController } = slot();
    this._isResult = true;
    const footer = StringUtils.formatString(messageText('txtEndFreeSpin.2'), gameBoard.currentFreeSpin);
    const title = messageText(coins > 0 ? 'txtEndFreeSpin.0' : 'txtEndFreeSpin.1');
    this.write(title, Coin(gameBoard.setBetRate(coins)), footer);
    gameBoard.currentFreeSpin = 0;
    displayController.updateCoin(gameBoard.balance);
    this.fadeIn(() => displayController.updateBackgroundEndFreeSpin());
    for (const text of [this._title, this._number, this._footer]) zoomIn(text);
    gsap.to(this._number, { scaleX: 1.1, scaleY: 1.1, delay: 0.4, duration: 0.5, yoyo: true, repeat: -1 });
    displayController.btnSpinEnable(true);
    if (gameBoard.isAutoSpin) this.startCountDown();
  }

  private startCountDown(): void {
    AppInfo.preLoader.globalCompoController.compoToast.addToastMessageCountDown(
      messageText('TimerAutoFreeSpin'),
      PreLoaderConfig.DelayStartAfterFreeSpin,
      messageText('Seconds'),
      () => this.closeFreeSpin(),
    );
  }

  /** Only a result can be closed; the start goes by itself. */
  closeFreeSpin(): void {
    if (!this._isResult) return;
    this._isResult = false;
    AppInfo.preLoader.globalCompoController.compoToast.cancelToastMessageCountDown();
    slot().displayController.effectCoinWin?.hindParticleCoinWin();
    this.hide();
    this.after(nextSpinAfter, () => this.goOn());
  }

  /** Without automatic spins the player goes on himself, and with them he may have been faster. */
  private goOn(): void {
    const { gameBoard, displayController, popupController } = slot();
    if (!gameBoard.isAutoSpin || gameBoard.isInScroll) return;
    if (gameBoard.isCheckHaveSpin) {
      displayController.startSpin();
      return;
    }
    popupController.showPopupNotify(StringUtils.formatString(messageText('CantSpin'), PreLoaderConfig.currency ?? ''));
    displayController.btnSpinEnable(true);
  }

  // Both

  private write(...lines: [title: string, number: string, footer: string]): void {
    const { caption, number } = this.art;
    const styles = [caption, number, caption];
    [this._title, this._number, this._footer].forEach((text, index) => {
      text.scale.set(1);
      text.text = lines[index]!;
      text.style = toTextStyle(styles[index]!);
      fitFontSize(text, this.art.room);
    });
  }

  private fadeIn(onShown: () => void): void {
    this.dim(true);
    for (const picture of [this._light, this._background]) {
      gsap.killTweensOf(picture);
      picture.visible = true;
      // Soft light needs no fine picture.
      picture.scale.set(picture === this._light ? 2 : 1);
      gsap.fromTo(picture, { alpha: 0 }, { alpha: 1, duration: 0.4, ease: 'none' });
    }
    gsap.to(this._light, { rotation: '+=6.283', duration: 16, ease: 'none', repeat: -1 });
    this.after(0.4, onShown);
  }

  private dim(on: boolean): void {
    gsap.killTweensOf(this._shade);
    this._shade.visible = true;
    this._shade.eventMode = on ? 'static' : 'none';
    gsap.to(this._shade, {
      alpha: on ? shadeAlpha : 0,
      duration: 0.4,
      ease: 'none',
      onComplete: () => void (this._shade.visible = on),
    });
  }

  /** One thing after the other flies off. */
  private hide(onGone?: () => void): void {
    this.dim(false);
    zoomOut(this._title);
    this.after(0.2, () => zoomOut(this._number));
    this.after(0.4, () => zoomOut(this._footer));
    this.after(0.6, () => {
      zoomOut(this._light);
      zoomOut(this._background, onGone);
    });
  }
}
