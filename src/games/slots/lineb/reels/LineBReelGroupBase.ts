import type { Texture } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import type { Cell } from '../../../../rules/slots/board.ts';
import type { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { SlotReelGroupBase } from '../../framework/reels/SlotReelGroupBase.ts';
import { lineB } from '../lineB.ts';
import { hideMovie, makeMovie, startMovie } from '../motion.ts';
import { PHUC } from '../symbols.ts';
import type { LineBColumnBase } from './LineBColumnBase.ts';

/** With Phuc on this many reels, the later reels keep the player waiting. */
const PHUC_TO_WAIT = 2;
const SLOW_PASS_SECONDS = 0.16;
const ROUND_PAUSE_SECONDS = 2.5;

/** Reels with the Phuc anticipation, whose win steps last until every cell has finished its effect. */
export abstract class LineBReelGroupBase<
  Column extends LineBColumnBase = LineBColumnBase,
> extends SlotReelGroupBase<Column> {
  private _phucBorderMovie!: MovieClip;
  private _playingCells = new Set<Cell>();

  protected addPhucBorder(frames: Texture[], y: number): void {
    this._phucBorderMovie = this.addChild(makeMovie(frames, { speed: 1 / 4, y, loop: true, visible: false }));
    this._phucBorderMovie.label = 'phucBorderMovie';
  }

  /** The opening picture: the middle row shows these symbols in turns. */
  protected setDefaultItem(...symbols: number[]): void {
    for (const column of this.listLineScroll) column.setItemFirst(symbols[column.id % symbols.length]!);
  }

  override resetItem(): void {
    super.resetItem();
    this._playingCells = new Set();
    hideMovie(this._phucBorderMovie);
    lineB().componentController.groupMatrixLineWin.resetData();
  }

  // The Phuc anticipation

  protected isAwaited(reel: number): boolean {
    return this.board.listResult.slice(0, reel).filter((symbols) => symbols.includes(PHUC)).length >= PHUC_TO_WAIT;
  }

  protected passesOf(reel: number): number {
    const { NumberRepeatSpinDragon, NumberRepeatScroll, NumberRepeatWhenTwoPhuc } = PreLoaderConfig;
    const awaited = this.listLineScroll.filter(({ id }) => id <= reel && this.isAwaited(id)).length;
    return (
      (lineB().gameBoard.isSpinDragon ? NumberRepeatSpinDragon : NumberRepeatScroll) + awaited * NumberRepeatWhenTwoPhuc
    );
  }

  /** Moves the border from a reel that has stopped to the next one. False when that one isn't awaited. */
  protected playPhucBorderMovie(stoppedReel: number): boolean {
    const next = this.listLineScroll[stoppedReel + 1];
    if (!next || !this.isAwaited(next.id)) {
      hideMovie(this._phucBorderMovie);
      return false;
    }
    lineB().soundController.cue('playPhucQuay');
    this._phucBorderMovie.x = next.x;
    startMovie(this._phucBorderMovie);
    next.changePass(SLOW_PASS_SECONDS);
    return true;
  }

  // Win steps

  /** The symbols are heard in the first round only. */
  protected playWinSteps(isLooping: boolean): void {
    this.winSteps.addLast(() => void (this.board.playedSoundLineWin = true));
    this.winSteps.play(isLooping ? ROUND_PAUSE_SECONDS : undefined);
  }

  /** The reels lie on top and without their mask until the last of these cells has reported. */
  protected playCells(cells: Cell[]): void {
    const playing = (this._playingCells = new Set(cells));
    this.bringOut(this.cellsAt(cells));
    if (cells.length > 0) this.raise();
    else this.lower();
    for (const cell of cells) {
      this.cellAt(cell).playWin(() => {
        playing.delete(cell);
        if (playing.size === 0 && playing === this._playingCells) this.lower();
      });
    }
  }
}
