import { gsap } from 'gsap';
import { Sprite, Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { fitFontSize, toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { borrowCoinShower, returnCoinShower } from '../../framework/effects/coinShower.ts';
import type { FreeSpinPopup } from '../../framework/parts.ts';
import { makeShade, SHADE_ALPHA } from '../../framework/shade.ts';
import { showToast } from '../../framework/showToast.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import type { Delay } from '../../framework/SlotCompo.ts';
import { pulse, zoomIn, zoomOut } from '../../parts/freespins/zoom.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { numberStyle } from '../textStyles.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Seconds until the result of a free run closes by itself while spins are automatic. */
    DelayStartAfterFreeSpin: number;
  }
}

const CENTRE = { x: 640, y: 360 };
/** The greatest width of a text, in pixels. */
const ROOM = 520;
const FADE = { duration: 0.4, ease: 'none' };
const SECONDS = { startShown: 4, betweenTexts: 0.2, toNextSpin: 1.5 };

const captionLook = (): TextStyleRecord => ({
  ...numberStyle(50),
  strokeThickness: 4,
  fill: ['#ffffff', '#ffe873', '#ffb42a'],
  align: 'center',
});
const numberLook = (): TextStyleRecord => ({
  ...numberStyle(130),
  fill: ['#ffffff', '#ffe14a', '#ff8a1f'],
  strokeThickness: 10,
});

/** Announces a run of free spins, and shows its win at its end. */
export class CompoFreeSpinPopup extends SlotCompo implements FreeSpinPopup {
  /** The result is up and may be closed. */
  isShow = false;

  protected override readonly countDownDrop = 175;
  private _shade!: Sprite;
  private _background!: Sprite;
  private _title!: Text;
  private _number!: Text;
  private _footer!: Text;
  private _countDown?: Delay;

  protected build(): void {
    this._shade = this.addChild(makeShade(0, () => this.closeFreeSpin()));
    const panel = texture(atlas.background, 'BackgroundFreeSprin');
    this._background = this.addChild(new Sprite({ texture: panel, anchor: 0.5, ...CENTRE, eventMode: 'none' }));
    this._title = this._addText('txtTitle', 213);
    this._number = this._addText('txtNumber', CENTRE.y);
    this._footer = this._addText('txtFooter', 506);
    for (const child of this.children) child.visible = false;
  }

  private _addText(label: string, y: number): Text {
    return this.addChild(new Text({ label, anchor: 0.5, x: CENTRE.x, y, eventMode: 'none' }));
  }

  // The start

  showBackgroundFreeSpin(): void {
    this._fadeIn(() => game().displayController.updateBackgroundStartFreeSpin());
  }

  showStartFreeSpin(count: number): void {
    const { displayController } = game();
    showToast(messageText('NotifyAutoFreeSpin')).pivot.y = -this.countDownDrop;
    this._write(messageText('txtStartFreeSpin.0'), String(count), messageText('txtStartFreeSpin.1'));
    zoomIn(this._title);
    this.after(SECONDS.betweenTexts, () => {
      zoomIn(this._number);
      displayController.changeNumBtnSpin(count);
    });
    this.after(2 * SECONDS.betweenTexts, () => zoomIn(this._footer));
    this.after(SECONDS.startShown, () =>
      this.hideStartFreeSpin(() => displayController.playTurningFakeHideStartFree()),
    );
  }

  // The result

  showResultFreeSpin(coins: number): void {
    const { gameBoard, displayController, soundController } = game();
    soundController.cue('playSoundEndFreeGame');
    this.isShow = true;
    borrowCoinShower(this._title);
    const footer = StringUtils.formatString(messageText('txtEndFreeSpin.2'), gameBoard.currentFreeSpin);
    const title = messageText(coins > 0 ? 'txtEndFreeSpin.0' : 'txtEndFreeSpin.1');
    this._write(title, Coin(gameBoard.setBetRate(coins)), footer);
    gameBoard.currentFreeSpin = 0;
    displayController.updateCoin();
    this._fadeIn(() => displayController.updateBackgroundEndFreeSpin());
    for (const text of [this._title, this._number, this._footer]) zoomIn(text);
    pulse(this._number, FADE.duration);
    if (!gameBoard.isAutoSpin) return;
    const seconds = PreLoaderConfig.DelayStartAfterFreeSpin;
    this._countDown = this.countDown(messageText('TimerAutoFreeSpin'), seconds, () => this.closeFreeSpin());
  }

  /** Closes the result. The announcement of a run can't be closed; it goes by itself. */
  closeFreeSpin(): void {
    if (!this.isShow) return;
    this.isShow = false;
    this._countDown?.kill();
    returnCoinShower();
    this.hideStartFreeSpin();
    game().displayController.goOn('endFreeSpins', SECONDS.toNextSpin);
  }

  // Both

  /** Hides the texts one after another, and then the background. */
  hideStartFreeSpin(onGone?: () => void): void {
    this._dim(false);
    zoomOut(this._title);
    this.after(SECONDS.betweenTexts, () => zoomOut(this._number));
    this.after(2 * SECONDS.betweenTexts, () => zoomOut(this._footer));
    this.after(3 * SECONDS.betweenTexts, () => zoomOut(this._background, onGone));
  }

  private _write(title: string, number: string, footer: string): void {
    for (const [text, words, look] of [
      [this._title, title, captionLook()],
      [this._number, number, numberLook()],
      [this._footer, footer, captionLook()],
    ] as const) {
      text.scale.set(1);
      text.text = words;
      text.style = toTextStyle(look);
      fitFontSize(text, ROOM);
    }
  }

  private _fadeIn(onShown: () => void): void {
    this._dim(true);
    gsap.killTweensOf(this._background);
    this._background.visible = true;
    this._background.scale.set(1);
    gsap.fromTo(this._background, { alpha: 0 }, { ...FADE, alpha: 1 });
    this.after(FADE.duration, onShown);
  }

  private _dim(isOn: boolean): void {
    gsap.killTweensOf(this._shade);
    this._shade.visible = true;
    this._shade.eventMode = isOn ? 'static' : 'none';
    const onComplete = (): void => void (this._shade.visible = isOn);
    gsap.to(this._shade, { ...FADE, alpha: isOn ? SHADE_ALPHA : 0, onComplete });
  }
}
