import { SlotCellBase } from '../../framework/reels/SlotCellBase.ts';

/** A symbol that reports the end of its win effect. */
export abstract class LineBCellBase extends SlotCellBase {
  private _onDone?: (() => void) | undefined;

  protected override build(): void {
    super.build();
    this.itemIcon.onComplete = () => this.onMovieEnd();
  }

  /** Plays the win effect. A later call replaces `onDone`. */
  playWin(onDone?: () => void): void {
    this._onDone = onDone;
    this.playEffect(0);
  }

  /** Plays the symbol's animation outside a win. */
  playMovie(): void {
    this.itemIcon.gotoAndPlay(0);
  }

  override stopEffect(): void {
    this._onDone = undefined;
    super.stopEffect();
  }

  protected onMovieEnd(): void {
    this.reportEnd();
  }

  protected reportEnd(): void {
    const onDone = this._onDone;
    this._onDone = undefined;
    this.lower();
    onDone?.();
  }
}
