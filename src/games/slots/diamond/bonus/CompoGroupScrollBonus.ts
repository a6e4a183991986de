import { Container, Sprite, Texture } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import type { Cell } from '../../../../rules/slots/board.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { rollLook, ScrollLineBonus } from './ScrollLineBonus.ts';

const REELS = 5;
const ROWS = 3;
const FIRST_PASSES = 10;
const DIM_ALPHA = 0.5;

export const dimName = ({ reel, row }: Cell): string => `mask${row}${reel}`;

/** The fifteen rolls of the bonus grid, each under a dim mask. Locked cells have neither. */
export class CompoGroupScrollBonus extends SlotCompo {
  /** Column by column, each from the top. */
  readonly listRollBonus: ScrollLineBonus[] = [];
  private readonly _listMask: Sprite[] = [];

  constructor(private readonly _placeOf: (cell: Cell) => PointData) {
    super();
  }

  protected build(): void {
    this.eventMode = 'none';
    const rows = Array.from({ length: ROWS }, (_, row) => this._addRow(row));
    for (let reel = 0; reel < REELS; reel++) rows.forEach((holder, row) => this._addCell({ reel, row }, holder));
    this.clearListScroll();
  }

  /** The rolls stop one after another; `onLanded` runs when the last one stands. */
  playEffectScrolllBonus(onLanded: () => void): void {
    const last = this.listRollBonus.at(-1);
    this.listRollBonus.forEach((roll, index) => {
      roll.playEffectScroll({ passes: FIRST_PASSES + index / 2, ...(roll === last && { onSettled: onLanded }) });
    });
  }

  showListScroll(): void {
    for (const node of [...this.listRollBonus, ...this._listMask]) node.visible = true;
  }

  clearListScroll(): void {
    for (const node of [...this.listRollBonus, ...this._listMask]) node.visible = false;
  }

  setHiddenItemRollBonus({ reel, row }: Cell): void {
    const roll = this.listRollBonus[reel * ROWS + row];
    if (roll) roll.visible = false;
  }

  /** The rolls of a row share one mask, because every mask costs draw calls. */
  private _addRow(row: number): Container {
    const { y, height } = rollLook.window;
    const holder = this.addChild(new Container({ y: this._placeOf({ reel: 0, row }).y }));
    holder.mask = holder.addChild(Graphics.Rectangle(0, y, AppInfo.appRealWidth, height, 0xffffff));
    return holder;
  }

  private _addCell(cell: Cell, holder: Container): void {
    const place = this._placeOf(cell);
    const roll = holder.addChild(new ScrollLineBonus(cell));
    roll.x = place.x;
    roll.init();
    const { width, height } = rollLook.window;
    const dim = new Sprite({ texture: Texture.WHITE, tint: 0, alpha: DIM_ALPHA, anchor: 0.5, ...place, width, height });
    dim.label = dimName(cell);
    this.listRollBonus.push(roll);
    this._listMask.push(this.addChild(dim));
  }
}
