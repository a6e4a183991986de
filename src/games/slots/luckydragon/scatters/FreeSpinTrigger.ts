import { gsap } from 'gsap';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { reelLook } from '../CompoGroupScrollLine.ts';
import type { CompoGroupScrollLine } from '../CompoGroupScrollLine.ts';
import { game } from '../game.ts';
import { ItemEffectScatter } from './ItemEffectScatter.ts';
import { ItemScatter } from './ItemScatter.ts';

/** The scatters that win free spins lie on the three reels in the middle. */
const winningReels = [1, 2, 3];
const fallSecondsPerReel = 0.225;

/**
 * A spin has won free spins: the symbols swell, the reels drop out of their window, and the scatters that stay behind
 * meet in the middle of the screen, where the last one flares up. After the announcement the reels drop back in.
 */
export class FreeSpinTrigger extends SlotCompo {
  private readonly _scatters: ItemScatter[] = [];
  private readonly _bursts = new Map<number, ItemEffectScatter>();
  /** On their way to the middle, in the order of the reels. */
  private _flying: ItemScatter[] = [];

  protected build(): void {
    this.eventMode = 'none';
  }

  private get reels(): CompoGroupScrollLine {
    return game().componentController.compoGroupScrollLine;
  }

  play(): void {
    const { soundController, displayController, gameBoard } = game();
    soundController.cue('startFree');
    this.reels.resetItem();
    for (const column of this.reels.listLineScroll) column.hiddenItemOutsite();
    if (!winningReels.every((reel) => gameBoard.locationItemScatter.some((cell) => cell.reel === reel))) {
      displayController.showBackgroundFreeSpin();
      displayController.showStartFreeSpin();
      return;
    }
    this.swell();
    this.after(2, () => this.dropOut());
    this.after(2.5, () => this.meet());
  }

  private swell(): void {
    this.reels.listLineScroll.forEach((column, reel) => {
      for (const { itemIcon } of column.visibleCells) {
        const swollen = { scaleX: 1.3, scaleY: 1.3, duration: 0.2, delay: 0.1 * (reel + 1), ease: 'none' };
        gsap.to(itemIcon, { ...swollen, yoyo: true, repeat: 1 });
      }
    });
    this.after(1, () => {
      for (const cell of game().gameBoard.locationItemScatter) this.reels.cellAt(cell).playEffect(2.7);
    });
  }

  private dropOut(): void {
    this._flying = game().gameBoard.locationItemScatter.map((cell, index) => {
      const { itemIcon } = this.reels.cellAt(cell);
      const scatter = (this._scatters[index] ??= this.addChild(new ItemScatter()));
      scatter.cover(itemIcon);
      itemIcon.visible = false;
      return scatter;
    });
    this.reels.listLineScroll.forEach((column, reel) => column.dropOut(fallSecondsPerReel * reel));
  }

  private meet(): void {
    const { displayController } = game();
    const last = this._flying.at(-1);
    for (const scatter of this._flying) scatter.fly(scatter === last, () => displayController.showStartFreeSpin());
    displayController.showBackgroundFreeSpin();
  }

  /** Back to the symbols that have won the free spins; then the first of these begins. */
  playReturn(): void {
    const onEnd = (): void => game().displayController.goOn('startFreeSpins');
    if (!this._flying.length) {
      onEnd();
      return;
    }
    this._flying = [];
    for (const column of this.reels.listLineScroll) column.dropIn();
    const lit = [...new Set(game().gameBoard.locationItemScatter.map(({ reel }) => reel))];
    this.after(0.4, () => {
      game().soundController.cue('reelBurst');
      for (const reel of lit) this.burstOver(reel).flash(reel === lit.at(-1) ? onEnd : undefined);
    });
  }

  private burstOver(reel: number): ItemEffectScatter {
    let burst = this._bursts.get(reel);
    if (!burst) {
      burst = this.addChild(new ItemEffectScatter());
      burst.position.copyFrom(this.toLocal({ x: reelLook.columns[reel]!, y: windowMiddle }, this.reels));
      this._bursts.set(reel, burst);
    }
    return burst;
  }
}

const windowMiddle = reelLook.window.y + reelLook.window.height / 2;
