import { Container, Sprite } from 'pixi.js';
import type { Text, Texture } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { tweenCoin, tweenFadeIn, tweenFadeOut } from '../../../../core/utilities/textEffects.ts';
import { outline } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import type { FreeSpinPopup } from '../../framework/parts.ts';
import { makeShade, SHADE_ALPHA } from '../../framework/shade.ts';
import { slot } from '../../framework/slot.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import type { Delay } from '../../framework/SlotCompo.ts';

const bold = { fontWeight: '800', ...outline('#c01010', 4) } as const;
const wordStyle: TextStyleRecord = { ...bold, fontSize: 40, fill: ['#ffffff', '#fff0a8', '#ffcf3a'] };
const numberStyle: TextStyleRecord = { ...bold, fontSize: 130, fill: ['#ffffff', '#ffe873', '#ff9d1c'] };

const FADE_SECONDS = 0.4;
const SECONDS_TO_FIRST_SPIN = 1;
const SECONDS_TO_NEXT_SPIN = 1.5;
/** How long the total stays after a tap has cut its count short. */
const GRACE_SECONDS = 1;

/** One panel that fades in and out: it announces free spins with a count-down, and later counts up what they won. */
export abstract class FadingFreeSpinPopupBase extends SlotCompo implements FreeSpinPopup {
  /** True while the result waits to be closed. */
  isShow = false;
  protected override readonly waitsForToastFade: boolean = false;

  private _title!: Text;
  private _number!: Text;
  private _footer!: Text;
  /** The run's win, converted for display. */
  private _total = 0;
  private _count?: gsap.core.Tween | undefined;
  private readonly _timers: Delay[] = [];

  protected abstract get panel(): Texture;

  /** For cues. */
  protected onResultShown(): void {}

  protected build(): void {
    const { panel } = this;
    this.addChild(makeShade(SHADE_ALPHA, () => this.closeFreeSpin()));
    const place = { x: (AppInfo.appRealWidth - panel.width) / 2, y: (AppInfo.appRealHeight - panel.height) / 2 };
    const plate = this.addChild(new Container({ ...place, eventMode: 'none' }));
    plate.addChild(new Sprite(panel));
    const addText = (style: TextStyleRecord, y: number): Text =>
      plate.addChild(centredText('', style, panel.width / 2, y));
    this._title = addText(wordStyle, 100);
    this._number = addText(numberStyle, 220);
    this._footer = addText(wordStyle, 340);
    this._number.label = 'txtNumber';
    this.visible = false;
  }

  showBackgroundFreeSpin(): void {
    slot().displayController.updateBackgroundStartFreeSpin();
  }

  showStartFreeSpin(count: number): void {
    const { displayController } = slot();
    // The box is for the run's win now.
    displayController.resetCoinWin();
    this._open(messageText('txtStartFreeSpin.0'), String(count), messageText('txtStartFreeSpin.1'));
    this.showBackgroundFreeSpin();
    displayController.changeNumBtnSpin(count);
    this._wait('NotifyAutoFreeSpin', () => {
      this.hide();
      displayController.goOn('startFreeSpins', SECONDS_TO_FIRST_SPIN);
    });
  }

  showResultFreeSpin(coins: number): void {
    const { gameBoard } = slot();
    const footer = StringUtils.formatString(messageText('txtEndFreeSpin.2'), gameBoard.currentFreeSpin);
    this._open(messageText(coins > 0 ? 'txtEndFreeSpin.0' : 'txtEndFreeSpin.1'), '0', footer);
    this.isShow = true;
    this.onResultShown();
    this._total = gameBoard.setBetRate(coins);
    const seconds = PreLoaderConfig.CompoFreeSpin.TimeTweenCoinWin ?? 0;
    this._count = tweenCoin(this._number, this._total, seconds, () => this._onCounted());
  }

  /** Only the result can be closed; the announcement ends with its count-down. */
  closeFreeSpin(): void {
    if (!this.isShow) return;
    this.isShow = false;
    const { displayController } = slot();
    const wasCounting = this._count?.isActive();
    this._count?.kill();
    this._stopTimers();
    this._number.text = Coin(this._total);
    if (wasCounting) this._timers.push(this.after(GRACE_SECONDS, () => this.hide()));
    else this.hide();
    displayController.updateBackgroundEndFreeSpin();
    displayController.goOn('endFreeSpins', SECONDS_TO_NEXT_SPIN);
  }

  override hide(): void {
    tweenFadeOut(this, FADE_SECONDS, () => (this.visible = false));
  }

  private _open(title: string, number: string, footer: string): void {
    this._stopTimers();
    this._title.text = title;
    this._number.text = number;
    this._footer.text = footer;
    tweenFadeIn(this, FADE_SECONDS);
  }

  private _onCounted(): void {
    const { gameBoard, displayController } = slot();
    displayController.updateCoin();
    if (gameBoard.autoSpinSelected) this._wait('TimerAutoFreeSpin', () => this.closeFreeSpin());
  }

  private _wait(textKey: string, onEnd: () => void): void {
    const seconds = PreLoaderConfig.CompoFreeSpin.DelayStartSpin;
    if (this.waitsForToastFade) {
      this._timers.push(this.countDown(messageText(textKey), seconds, onEnd));
      return;
    }
    // This toast counts to its end, also when the player closes the popup earlier.
    this.countDown(messageText(textKey), seconds, () => {});
    this._timers.push(this.after(seconds, onEnd));
  }

  private _stopTimers(): void {
    for (const timer of this._timers.splice(0)) timer.kill();
  }
}
