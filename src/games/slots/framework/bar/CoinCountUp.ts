import { gsap } from 'gsap';
import { Coin } from '../../../../core/utilities/coins.ts';
import { slot } from '../slot.ts';
import { WinClass } from '../SlotBoardBase.ts';

const loops = ['countSmall', 'countMedium', 'countBig'] as const;

/** Counts a win up on a text, with the sounds that belong to its size. A win to which more is added goes on from its last total. */
export class CoinCountUp {
  private _shown = 0;
  private _tween?: gsap.core.Tween | undefined;

  constructor(private readonly text: { text: string }) {}

  get isRunning(): boolean {
    return this._tween !== undefined;
  }

  /** `amount` is a server amount. */
  play(amount: number, seconds: number, onEnd: () => void): void {
    const { gameBoard, soundController } = slot();
    this._tween?.kill();
    const from = this._shown;
    const to = gameBoard.setBetRate(amount);
    this._shown = to;
    if (amount !== 0 && from !== to) {
      const isSmall = gameBoard.typeWin === WinClass.normal || gameBoard.isWinOpen;
      soundController.cue(loops[isSmall ? WinClass.normal : gameBoard.typeWin]);
      soundController.cue('countEnd');
    }
    const count = { value: from };
    this._tween = gsap.to(count, {
      value: to,
      duration: seconds,
      ease: 'none',
      onUpdate: () => void (this.text.text = Coin(count.value)),
      onComplete: () => {
        this._tween = undefined;
        this.text.text = Coin(to);
        soundController.silence(...loops);
        if (amount !== 0 && seconds >= 1) soundController.cue('countEnd');
        onEnd();
      },
    });
  }

  /** Shows the end at once. */
  finish(amount: number): void {
    const { gameBoard, soundController } = slot();
    if (this._tween) {
      soundController.silence(...loops);
      soundController.cue('countEnd');
    }
    this.stop();
    this.text.text = Coin(gameBoard.setBetRate(amount));
  }

  /** The next count begins at 0. */
  reset(): void {
    this._shown = 0;
  }

  stop(): void {
    this._tween?.kill();
    this._tween = undefined;
  }
}
