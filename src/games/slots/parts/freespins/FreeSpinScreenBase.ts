import type { Container, Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { tweenFadeIn } from '../../../../core/utilities/textEffects.ts';
import { borrowCoinShower, returnCoinShower } from '../../framework/effects/coinShower.ts';
import type { FreeSpinPopup } from '../../framework/parts.ts';
import { slot } from '../../framework/slot.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import type { Delay } from '../../framework/SlotCompo.ts';
import type { SlotGameMovieBase } from '../../framework/SlotGameMovieBase.ts';
import type { SlotSoundBase } from '../../framework/SlotSoundBase.ts';
import { pulse, zoomIn, zoomOut } from './zoom.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Seconds until the result of a free run closes by itself while spins are automatic. */
    DelayStartAfterFreeSpin: number;
  }
}

type Scene = SlotGameMovieBase & { soundController: SlotSoundBase<'playSoundEndFreeGame'> };

/** In seconds. */
const TIMES = { fadeIn: 0.4, betweenExits: 0.2, nextSpin: 1.5 };

/** Three large texts over a background of their own, with the result of a free run. A game adds the announcement. */
export abstract class FreeSpinScreenBase extends SlotCompo implements FreeSpinPopup {
  /** The result is up and may be closed. While it fades in, a tap is still meant for the spin button. */
  isShow = false;
  /** A tap on it must call `closeFreeSpin`. */
  protected shade!: Container;
  protected background!: Container;
  /** Title, number and footer. */
  protected texts: Text[] = [];
  private _countDown?: Delay;

  abstract showStartFreeSpin(count: number): void;

  protected dim(isOn: boolean): void {
    this.shade.visible = isOn;
  }

  protected write(...words: [title: string, number: string, footer: string]): void {
    this.texts.forEach((text, index) => (text.text = words[index]!));
  }

  showBackgroundFreeSpin(): void {
    this._fadeIn(() => slot().displayController.updateBackgroundStartFreeSpin());
  }

  showResultFreeSpin(coins: number): void {
    const { gameBoard, displayController, soundController } = slot<Scene>();
    const [title, number] = this.texts;
    soundController.cue('playSoundEndFreeGame');
    borrowCoinShower(title!);
    this.write(
      messageText(coins > 0 ? 'txtEndFreeSpin.0' : 'txtEndFreeSpin.1'),
      Coin(gameBoard.setBetRate(coins)),
      StringUtils.formatString(messageText('txtEndFreeSpin.2'), gameBoard.currentFreeSpin),
    );
    gameBoard.currentFreeSpin = 0;
    displayController.updateCoin();
    this._fadeIn(() => {
      this.isShow = true;
      displayController.updateBackgroundEndFreeSpin();
    });
    for (const text of this.texts) zoomIn(text);
    pulse(number!, TIMES.fadeIn);
    if (!gameBoard.autoSpinSelected) return;
    const seconds = PreLoaderConfig.DelayStartAfterFreeSpin;
    this._countDown = this.countDown(messageText('TimerAutoFreeSpin'), seconds, () => this.closeFreeSpin());
  }

  /** Closes the result. The announcement can't be closed; it goes by itself. */
  closeFreeSpin(): void {
    if (!this.isShow) return;
    this.isShow = false;
    this._countDown?.kill();
    this.hideStartFreeSpin();
    returnCoinShower();
    slot().displayController.goOn('endFreeSpins', TIMES.nextSpin);
  }

  /** Hides the texts one after another, and then the background. */
  hideStartFreeSpin(onGone?: () => void): void {
    this.dim(false);
    this.texts.forEach((text, index) => this.after(index * TIMES.betweenExits, () => zoomOut(text)));
    this.after(this.texts.length * TIMES.betweenExits, () => zoomOut(this.background, onGone));
  }

  private _fadeIn(onShown: () => void): void {
    this.dim(true);
    tweenFadeIn(this.background, TIMES.fadeIn);
    this.background.scale.set(1);
    this.after(TIMES.fadeIn, onShown);
  }
}
