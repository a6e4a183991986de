import { gsap } from 'gsap';
import { Coin } from '../../../../core/utilities/coins.ts';
import { paced } from '../../../../core/utilities/paced.ts';
import { slot } from '../slot.ts';
import { WinClass } from '../SlotBoardBase.ts';

const COUNT_CUES = ['playSoundMiniWin', 'playSoundNormalWin', 'playSoundBigWin'] as const;

/** Counts a win up on a text. Until `reset`, each count starts from the total of the one before. */
export class CoinCountUp {
  private _total = 0;
  private _tween?: gsap.core.Tween | undefined;

  constructor(private readonly _text: { text: string }) {}

  get isRunning(): boolean {
    return this._tween !== undefined;
  }

  /** `amount` is in server units. */
  play(amount: number, seconds: number, onEnd: () => void): void {
    this._tween?.kill();
    const count = { value: this._total };
    this._total = slot().gameBoard.setBetRate(amount);
    if (amount !== 0 && count.value !== this._total) this.startSounds();
    this._tween = gsap.to(count, {
      value: this._total,
      duration: seconds,
      ease: 'none',
      onUpdate: paced(() => (this._text.text = Coin(count.value))),
      onComplete: () => {
        this._tween = undefined;
        this._text.text = Coin(this._total);
        this.endSounds(amount !== 0 && seconds >= 1);
        onEnd();
      },
    });
  }

  /** Cuts a running count short and shows `amount`. */
  finish(amount: number): void {
    if (this._tween) this.endSounds(amount !== 0);
    this.stop();
    this._total = slot().gameBoard.setBetRate(amount);
    this._text.text = Coin(this._total);
  }

  reset(): void {
    this._total = 0;
  }

  stop(): void {
    this._tween?.kill();
    this._tween = undefined;
  }

  /** Games with other rules for these sounds override the two methods. */
  protected startSounds(withEndCue = true): void {
    const { gameBoard, soundController } = slot();
    soundController.cue(COUNT_CUES[gameBoard.isWinOpen ? WinClass.normal : gameBoard.typeWin]);
    if (withEndCue) soundController.cue('playSoundBangupEnd');
  }

  protected endSounds(withEndCue: boolean): void {
    const { soundController, displayController } = slot();
    if (displayController.effectWin?.ownsWinCues) return;
    soundController.silence(...COUNT_CUES);
    if (withEndCue) soundController.cue('playSoundBangupEnd');
  }
}
