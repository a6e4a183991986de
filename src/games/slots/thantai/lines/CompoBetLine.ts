import { Container, Texture } from 'pixi.js';
import type { Sprite } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { textures } from '../../../../net/resources/Atlases.ts';
import type { LineLegend } from '../../framework/parts.ts';
import { makeShade } from '../../framework/shade.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { BtnGroupBetLine } from './BtnGroupBetLine.ts';
import { ItemBetLine } from './ItemBetLine.ts';

/** The lines' numbers beside the reels, from the top. */
const LINES = [
  { x: 255, ids: [4, 2, 6, 12, 10, 8, 1, 9, 11, 14, 15, 3, 7, 5, 13] },
  { x: 997, ids: [18, 19, 22, 16, 20, 24, 27, 28, 29, 30, 26, 21, 17, 25, 23] },
];
const LINES_Y = { top: 140, pitch: 29 };
/** The top of each line's picture, measured from the top of its number. */
const POSITION_LINE = [
  -3, -3, -3, -3, -342, -3, -166, -3, -158, -71, -34, -27, -210, -198, -90, -22, -155, -3, -3, -58, -256, -3, -340, -80,
  -312, -220, -110, -140, -165, -200,
];
/** Buttons for so many lines. */
const GROUPS = [
  { x: 250, counts: [5, 15, 25] },
  { x: 995, counts: [10, 20, 30] },
];
const GROUPS_Y = { top: 240, pitch: 58 };

/**
 * Buttons beside the reels for a few numbers of lines. A choice shows its lines over the reels until the next touch;
 * lines that win lie under the symbols.
 */
export class CompoBetLine extends SlotCompo implements LineLegend {
  private readonly _items = new Map<number, ItemBetLine>();
  private readonly _groups = new Container<BtnGroupBetLine>({ label: 'groups' });
  private _overlay!: Sprite;

  protected build(): void {
    this._overlay = this.addChild(makeShade(0, () => this.reset()));
    this._overlay.visible = false;
    this._addLines();
    this.addChild(this._groups);
    for (const { x, counts } of GROUPS) {
      counts.forEach((count, row) => {
        const button = this._groups.addChild(new BtnGroupBetLine(count, () => this._choose(count)));
        button.position.set(x, GROUPS_Y.top + row * GROUPS_Y.pitch);
      });
    }
  }

  private _addLines(): void {
    const pictures = textures(atlas.line, 'line');
    const lines = this.addChild(new Container({ label: 'lines', eventMode: 'none' }));
    for (const { x, ids } of LINES) {
      const isLeft = x < AppInfo.appRealWidth / 2;
      ids.forEach((id, row) => {
        const place = { x, y: LINES_Y.top + row * LINES_Y.pitch, lineY: POSITION_LINE[id - 1]!, isLeft };
        const item = this.addChild(new ItemBetLine(id, pictures[id - 1] ?? Texture.EMPTY, place));
        lines.addChild(item.line);
        this._items.set(id, item);
      });
    }
  }

  private _choose(count: number): void {
    const { gameBoard, componentController, popupController } = game();
    if (gameBoard.limit <= gameBoard.stakeOf(gameBoard.betCoin, count)) {
      popupController.showDepositNotice('SelectRowBet', count);
      return;
    }
    this.changeIndexShowAllItemLineBet();
    this.enableItemLineBet(count);
    componentController.compoButton.chooseLines(count);
  }

  /** Shows all numbers, and the first `count` lines. */
  enableItemLineBet(count: number): void {
    for (const item of this._items.values()) {
      item.visibleNumLine(true);
      if (item.id <= count) item.enableLineBet();
      else item.disableLineBet();
    }
  }

  onShowLineById(id: number): void {
    this.hideGroundBtnLine();
    this.changeIndexShowItemLineBet();
    this._items.get(id)?.enableLineBet();
  }

  onHideLineById(): void {
    this.reset();
  }

  /** The groups' buttons stand with the other controls of the bet. */
  updateItemClick(): void {}

  enableGroundBtnLine(enabled: boolean): void {
    for (const button of this._groups.children) button.enabled = enabled;
  }

  reset(): void {
    this.showGroundBtnLine();
    for (const item of this._items.values()) {
      item.disableLineBet();
      item.visibleNumLine(false);
    }
  }

  /** The overlay ends the look at the lines with the next touch. */
  hideGroundBtnLine(): void {
    this._groups.visible = false;
    this._overlay.visible = true;
  }

  showGroundBtnLine(): void {
    this._groups.visible = true;
    this._overlay.visible = false;
  }

  /** Lays the lines over the reels, until the next touch. */
  changeIndexShowAllItemLineBet(): void {
    this.hideGroundBtnLine();
    this._placeBeside(1);
  }

  /** Lays the lines under the symbols. */
  changeIndexShowItemLineBet(): void {
    this._overlay.visible = false;
    this._placeBeside(0);
  }

  /** 1 for over the reels, 0 for under them. */
  private _placeBeside(over: 0 | 1): void {
    const { parent } = this;
    if (!parent) return;
    parent.removeChild(this);
    parent.addChildAt(this, parent.getChildIndex(game().componentController.compoGroupScrollLine) + over);
  }
}
