import { gsap } from 'gsap';
import { Container } from 'pixi.js';
import type { Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { tweenFadeIn } from '../../../../core/utilities/textEffects.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { pulse, zoomIn, zoomOut } from '../../parts/freespins/zoom.ts';
import { borrowCoinShower, returnCoinShower } from '../../framework/effects/coinShower.ts';
import type { FreeSpinPopup } from '../../framework/parts.ts';
import { makeShade, SHADE_ALPHA } from '../../framework/shade.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import type { Delay } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { alberta, CENTRE, franko, fullScreenPicture, GOLD } from '../looks.ts';
import { StartBanner } from './StartBanner.ts';

/** In seconds. */
const TIMES = { fadeIn: 0.4, betweenExits: 0.2, nextSpin: 1.5 };

/** The banner that starts a free run by itself, and the screen with the run's result. */
export class CompoFreeSpinPopup extends SlotCompo implements FreeSpinPopup {
  /** The result is up and may be closed. */
  isShow = false;
  protected override readonly countDownDrop = 130;

  private readonly _overlay = makeShade(SHADE_ALPHA, () => this.closeFreeSpin());
  private readonly _bgPopupFreeSpin = new Container({ ...CENTRE, pivot: CENTRE, eventMode: 'none' });
  private _banner!: StartBanner;
  private _txtFreeSpinTitle!: Text;
  private _txtCoinWin!: Text;
  private _txtFreeSpin!: Text;
  private _countDown?: Delay;

  protected build(): void {
    this._bgPopupFreeSpin.addChild(fullScreenPicture(atlas.freeSpin, 'BgEnd'));
    this._banner = new StartBanner();
    this.addChild(this._overlay, this._bgPopupFreeSpin, this._banner);
    const caption = franko(60, { fontWeight: 'bold', lineHeight: 80 });
    this._txtFreeSpinTitle = this._addText('txtFreeSpinTitle', caption, 213);
    this._txtCoinWin = this._addText('txtCoinWinFree', alberta(94, { fill: GOLD, dropShadow: true }), CENTRE.y);
    this._txtFreeSpin = this._addText('txtFreeSpin', caption, 490);
    for (const child of this.children) child.visible = false;
  }

  showStartFreeSpin(count: number): void {
    this._overlay.visible = true;
    this._banner.show(count);
    game().displayController.changeNumBtnSpin(count);
    const seconds = PreLoaderConfig.CompoFreeSpin.DelayStartSpin;
    this.countDown(messageText('NotifyAutoFreeSpin'), seconds, () => this.callActionAutoIsFreeSpin());
  }

  callActionAutoIsFreeSpin(): void {
    this._banner.fadeOut(() => this.playSpineFreeSpin());
  }

  playSpineFreeSpin(): void {
    const { displayController } = game();
    this._overlay.visible = false;
    displayController.playAniFireFreeSpin();
    displayController.goOn('startFreeSpins');
  }

  showBackgroundFreeSpin(): void {
    this._fadeIn(() => game().displayController.updateBackgroundStartFreeSpin());
  }

  showBackgroundEndFreeSpin(): void {
    this._fadeIn(() => game().displayController.updateBackgroundEndFreeSpin());
  }

  showResultFreeSpin(coins: number): void {
    const { gameBoard, displayController, soundController } = game();
    soundController.cue('playSoundEndFreeGame');
    this.isShow = true;
    borrowCoinShower(this._txtFreeSpinTitle)?.showParticleCoinWin();
    this._txtFreeSpinTitle.text = messageText(coins > 0 ? 'txtEndFreeSpin.0' : 'txtEndFreeSpin.1');
    this._txtCoinWin.text = Coin(gameBoard.setBetRate(coins));
    this._txtFreeSpin.text = StringUtils.formatString(messageText('txtEndFreeSpin.2'), gameBoard.currentFreeSpin);
    gameBoard.currentFreeSpin = 0;
    displayController.updateCoin();
    this.showBackgroundEndFreeSpin();
    for (const text of [this._txtFreeSpinTitle, this._txtCoinWin, this._txtFreeSpin]) zoomIn(text);
    pulse(this._txtCoinWin, TIMES.fadeIn);
    if (!gameBoard.autoSpinSelected) return;
    const seconds = PreLoaderConfig.DelayStartAfterFreeSpin;
    this._countDown = this.countDown(messageText('TimerAutoFreeSpin'), seconds, () => this.closeFreeSpin());
  }

  /** Closes the result. The banner can't be closed; it goes by itself. */
  closeFreeSpin(): void {
    if (!this.isShow) return;
    const { displayController } = game();
    this._countDown?.kill();
    this.hideStartFreeSpin();
    returnCoinShower();
    displayController.goOn('endFreeSpins', TIMES.nextSpin);
  }

  hideStartFreeSpin(): void {
    this.isShow = this._overlay.visible = false;
    [this._txtFreeSpinTitle, this._txtCoinWin, this._txtFreeSpin, this._bgPopupFreeSpin].forEach((part, index) => {
      this.after(index * TIMES.betweenExits, () => zoomOut(part));
    });
  }

  private _fadeIn(onShown: () => void): void {
    this._overlay.visible = true;
    gsap.killTweensOf(this._bgPopupFreeSpin);
    this._bgPopupFreeSpin.scale.set(1);
    tweenFadeIn(this._bgPopupFreeSpin, TIMES.fadeIn);
    this.after(TIMES.fadeIn, onShown);
  }

  private _addText(label: string, style: TextStyleRecord, y: number): Text {
    return this.addChild(Object.assign(centredText('', style, CENTRE.x, y), { label }));
  }
}
