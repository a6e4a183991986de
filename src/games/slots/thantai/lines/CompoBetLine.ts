import { Container, Texture } from 'pixi.js';
import type { Sprite } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { SlotButton } from '../../framework/bar/SlotButton.ts';
import type { ButtonPictures } from '../../framework/bar/SlotButton.ts';
import type { LineLegend } from '../../framework/parts.ts';
import { makeShade } from '../../framework/shade.ts';
import { slot } from '../../framework/slot.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { ItemBetLine } from './ItemBetLine.ts';

interface Column<Entry> {
  x: number;
  y: number;
  /** From the top. */
  entries: readonly Entry[];
}

export interface BetLinesLook {
  /** The lines' numbers beside the reels. */
  lines: readonly Column<number>[];
  /** By line, from line 1: its picture, and the picture's top measured from the top of its number. */
  pictures: readonly Texture[];
  pictureTops: readonly number[];
  /** Buttons that choose so many lines. */
  groups: readonly Column<number>[];
  groupPictures: (count: number) => ButtonPictures;
}

const linePitch = 29;
const groupPitch = 58;

/** Chooses a number of lines, and is told by its owner when one has been chosen. */
class BtnGroupBetLine extends SlotButton {
  constructor(
    readonly count: number,
    pictures: ButtonPictures,
    private readonly _onChoose: (count: number) => void,
  ) {
    super(pictures, `btnGroupBetLine${count}`);
  }

  protected act(): void {
    this._onChoose(this.count);
  }
}

/**
 * Buttons beside the reels for a few numbers of lines. A choice shows its lines over the reels until the next touch;
 * lines that win lie under the symbols.
 */
export abstract class CompoBetLine extends SlotCompo implements LineLegend {
  protected abstract get look(): BetLinesLook;

  private readonly _items = new Map<number, ItemBetLine>();
  private readonly _buttons: BtnGroupBetLine[] = [];
  private readonly _groups = new Container({ label: 'groups' });
  private _overlay!: Sprite;

  protected build(): void {
    const { lines, pictures, pictureTops, groups, groupPictures } = this.look;
    this._overlay = this.addChild(makeShade(0, () => this.reset()));
    this._overlay.visible = false;
    const threads = this.addChild(new Container({ label: 'lines', eventMode: 'none' }));
    for (const { x, y, entries } of lines) {
      entries.forEach((id, index) => {
        const isLeft = x < AppInfo.appRealWidth / 2;
        const place = { x, y: y + index * linePitch, lineY: pictureTops[id - 1] ?? 0, isLeft };
        const item = this.addChild(new ItemBetLine(id, pictures[id - 1] ?? Texture.EMPTY, place));
        threads.addChild(item.line);
        this._items.set(id, item);
      });
    }
    this.addChild(this._groups);
    for (const { x, y, entries } of groups) {
      entries.forEach((count, index) => {
        const button = new BtnGroupBetLine(count, groupPictures(count), () => this._choose(count));
        this._groups.addChild(button).position.set(x, y + index * groupPitch);
        this._buttons.push(button);
      });
    }
  }

  private _choose(count: number): void {
    const { gameBoard, componentController } = slot();
    if (gameBoard.myCoin <= gameBoard.stakeOf(gameBoard.betCoin, count)) {
      slot().popupController.showDepositNotice('SelectRowBet', count);
      return;
    }
    this._placeBeside(1);
    this._groups.visible = false;
    this._overlay.visible = true;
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

  highLight(id: number): void {
    this._items.get(id)?.enableLineBet();
  }

  onShowLineById(id: number): void {
    this._groups.visible = false;
    this._placeBeside(0);
    this.highLight(id);
  }

  onHideLineById(): void {
    this.reset();
  }

  /** The groups' buttons stand with the other controls of the bet. */
  updateItemClick(): void {}

  enableGroundBtnLine(enabled: boolean): void {
    for (const button of this._buttons) button.enabled = enabled;
  }

  reset(): void {
    this._overlay.visible = false;
    this._groups.visible = true;
    this.resetHighLight();
  }

  resetHighLight(): void {
    for (const item of this._items.values()) {
      item.disableLineBet();
      item.visibleNumLine(false);
    }
  }

  /** 1 for over the reels, 0 for under them. */
  private _placeBeside(over: 0 | 1): void {
    const { parent } = this;
    const { compoGroupScrollLine: reels } = slot().componentController;
    if (!parent) return;
    parent.removeChild(this);
    parent.addChildAt(this, parent.getChildIndex(reels) + over);
  }
}
