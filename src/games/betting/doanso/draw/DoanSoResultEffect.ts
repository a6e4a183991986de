import { components, game } from '../game.ts';

/** Seconds after the screen has darkened. */
const DRAW_AT = 1;
const LIGHT_AT = 1.5;

/** A reveal that darkens the screen before the draw. It has no picture of its own, and no round uses it. */
export class DoanSoResultEffect {
  /** The result that was announced last. */
  result = '';

  showResult(result: string): void {
    this.result = result;
    components().compoCountDownTimer.hide();
  }

  runEffectShowResult(): void {
    const { displayController, gameBoard, reveal } = game();
    displayController.visibleMaskForEffect(true);
    reveal.after(DRAW_AT, () => components().compoPhinhAnimation.handleResultEffect(gameBoard.currentResult));
    reveal.after(LIGHT_AT, () => displayController.visibleMaskForEffect(false));
  }
}
