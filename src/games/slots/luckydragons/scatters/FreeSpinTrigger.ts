import type { Cell } from '../../../../rules/slots/board.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import type { CompoGroupScrollLine } from '../reels/CompoGroupScrollLine.ts';
import { game } from '../game.ts';
import { ItemEffectScatter } from './ItemEffectScatter.ts';
import { ItemScatter } from './ItemScatter.ts';

/** The sequence is made for scatters that begin on the three middle reels. */
const WINNING_REELS = [1, 2, 3];
/** Seconds from the start of the sequence. */
const AT = { dropOut: 2, fly: 2.5 };
const DROP_SECONDS_PER_REEL = 0.225;

/**
 * The start of free spins: the symbols swell, the reels drop out of their window, and the scatters that stay behind
 * fly to the centre, where the last one flares up. After the announcement the reels drop back in.
 */
export class FreeSpinTrigger extends SlotCompo {
  private readonly _overlays: ItemScatter[] = [];
  private readonly _bursts = new Map<number, ItemEffectScatter>();
  /** The scatters of the running sequence, from the left. */
  private _scatters: Cell[] = [];

  protected build(): void {
    this.eventMode = 'none';
  }

  private get _reels(): CompoGroupScrollLine {
    return game().componentController.compoGroupScrollLine;
  }

  private get _reelsWithScatter(): number[] {
    return [...new Set(this._scatters.map(({ reel }) => reel))];
  }

  play(): void {
    const { soundController, displayController, gameBoard } = game();
    soundController.cue('playSoundStartFree');
    this._reels.resetItem();
    for (const column of this._reels.listLineScroll) column.hiddenItemOutsite();
    this._scatters = [...gameBoard.locationItemScatter];
    if (!WINNING_REELS.every((reel, index) => this._reelsWithScatter[index] === reel)) {
      this._scatters = [];
      displayController.showBackgroundFreeSpin();
      displayController.showStartFreeSpin();
      return;
    }
    this.playEffectStartFreeSpin();
    this.after(AT.dropOut, () => this.playTurningFake());
    this.after(AT.fly, () => this.moveEffectScatter());
  }

  playEffectStartFreeSpin(): void {
    for (const { id, visibleCells } of this._reels.listLineScroll) {
      for (const cell of visibleCells) cell.startFreeSpinEffect(id + 1);
    }
  }

  /** Drops the reels out, and leaves an overlay in the place of each scatter. */
  playTurningFake(): void {
    this._scatters.forEach((cell, index) => {
      const { itemIcon } = this._reels.cellAt(cell);
      (this._overlays[index] ??= this.addChild(new ItemScatter())).cover(itemIcon);
      itemIcon.visible = false;
    });
    for (const column of this._reels.listLineScroll) column.playEffectScrollFake(DROP_SECONDS_PER_REEL * column.id);
  }

  moveEffectScatter(): void {
    const { displayController } = game();
    const announce = (): void => displayController.showStartFreeSpin();
    const last = this._scatters.length - 1;
    for (let index = 0; index <= last; index++) {
      this._overlays[index]!.playEffectItemFree(index === last ? announce : undefined);
    }
    displayController.showBackgroundFreeSpin();
  }

  /** Brings the reels back with the symbols that won the free spins, and ends the step. */
  playTurningFakeHideStartFree(): void {
    const onEnd = (): void => game().displayController.goOn('startFreeSpins');
    const lit = this._reelsWithScatter;
    this._scatters = [];
    if (lit.length === 0) return onEnd();
    for (const column of this._reels.listLineScroll) {
      column.playEffectScrollFakeHideStartFree(() => {
        if (!lit.includes(column.id)) return;
        this._burstOver(column.id).playEffectScrollFree(column.id === lit.at(-1) ? onEnd : undefined);
      });
    }
  }

  private _burstOver(reel: number): ItemEffectScatter {
    const burst = this._bursts.get(reel) ?? this.addChild(new ItemEffectScatter());
    this._bursts.set(reel, burst);
    burst.x = this._reels.placeOf({ reel, row: 0 }).x;
    return burst;
  }
}
