import { Container } from 'pixi.js';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { ItemBetLine } from './ItemBetLine.ts';
import { ITEM_HEIGHT, LIST_LEFT, LIST_RIGHT, SPACE_LEFT_Y, SPACE_RIGHT_Y } from './linePlaces.ts';

const COLUMN = { leftX: 217, rightX: 1042, y: 228 };

/** The 25 line numbers in two columns beside the reels, and the lines' pictures. */
export class CompoBetLine extends SlotCompo {
  readonly listItemBetLine: ItemBetLine[] = [];

  private readonly _pictures = new Container({ eventMode: 'none' });

  protected build(): void {
    this.addChild(this._pictures);
    this._initItemGroup(LIST_LEFT, COLUMN.leftX, SPACE_LEFT_Y, true);
    this._initItemGroup(LIST_RIGHT, COLUMN.rightX, SPACE_RIGHT_Y, false);
  }

  private _initItemGroup(ids: number[], x: number, space: number, isLeft: boolean): void {
    ids.forEach((id, place) => {
      const item = this.addChild(new ItemBetLine(id, isLeft, x, COLUMN.y + place * (ITEM_HEIGHT + space)));
      this._pictures.addChild(item.lineBet);
      this.listItemBetLine.push(item);
    });
  }

  /** Draws lines 1 to `count`. */
  enableItemLineBet(count: number): void {
    for (const { id, lineBet } of this.listItemBetLine) lineBet.visible = id <= count;
  }

  enableAllItemLineBet(): void {
    this.enableItemLineBet(Infinity);
  }

  disableAllItemLineBet(): void {
    this.enableItemLineBet(0);
  }

  highLight(id: number): void {
    this.listItemBetLine.find((item) => item.id === id)?.showWin(true);
  }

  resetHighLight(): void {
    for (const item of this.listItemBetLine) item.showWin(false);
  }

  enableAllMouseClickItemLineBet(): void {
    for (const item of this.listItemBetLine) item.interactButtonMode = true;
  }

  disableAllMouseClickItemLineBet(): void {
    for (const item of this.listItemBetLine) item.interactButtonMode = false;
  }
}
