/*
 * Keeps two selections of lines: the working one, which taps and buttons change and the items'
 * opacity shows, and the committed one, which `lineBet` reports. Opening the popup starts from the
 * committed one, and hiding it commits the working one and tells the panel the new count. A
 * selection is replaced by a new list and never altered in place, which is why both fields, and
 * `_items` too, may point to the same array.
 */
import { KEY_STACK_DIRECTION, UIStackContainer } from '../../ui/kit/UIStackContainer.ts';
import { miniText } from '../MiniGameResources.ts';
import { GOLD, label, OUTLINE, SHADOW } from '../shared/looks.ts';
import { MiniGamePopupBase, POPUP_SIZE } from '../shared/MiniGamePopupBase.ts';
import { MiniTextButton } from '../shared/MiniTextButton.ts';
import type { MiniSlotGame } from './MiniSlotGame.ts';
import { MiniSlotLineItem } from './MiniSlotLineItem.ts';
import { MiniSlotTables, slotTexture } from './MiniSlotTables.ts';

/** A column is 120 wide and an item 63 high, with 20 between them. */
const GRID = { x: 75, y: 75, columns: 5, pitchX: 140, pitchY: 83 };
const UNSELECTED_ALPHA = 0.3;

/** Lets the player choose the lines to bet. Closing it in any way commits the choice. */
export class MiniSlotLinePicker extends MiniGamePopupBase<MiniSlotGame> {
  static readonly NAME_EVEN = 'miniSlotEven';
  static readonly NAME_ODD = 'miniSlotOdd';
  static readonly NAME_ALL = 'miniSlotAll';
  static readonly NAME_DESELECT = 'miniSlotDeselect';

  private readonly _items = MiniSlotTables.ListLine.map(({ listIndex, id }) => new MiniSlotLineItem(listIndex, id));
  private _committed: readonly MiniSlotLineItem[] = this._items;
  private _working = this._committed;

  constructor(game: MiniSlotGame) {
    super(...POPUP_SIZE, game);
    this.label = 'miniSlotLinePicker';
    const style = { fontSize: 50, fill: GOLD, stroke: 0x7b0458, strokeThickness: 10, ...SHADOW };
    this.addChild(label(miniText('mini_slot_key_list_line').toUpperCase(), style, this.popupWidth / 2, 35));
    this._addItems();
    this._addButtons();
  }

  get lineBet(): number[] {
    return this._committed.map(({ id }) => id);
  }

  override show(): void {
    super.show();
    this._select(this._committed);
  }

  /**
   * The committed list has to be set before the count is read from it. The panel passes that count
   * to the lines button and to the bet chooser.
   */
  override hide(): void {
    super.hide();
    this._committed = this._working;
    this.game.componentManager.updateLineBet(this._committed.length);
  }

  /** All lines again. */
  reset(): void {
    // Selecting comes first because `hide` commits the working selection; the other way round the
    // old choice would be kept. This also works while the popup is closed.
    this._select(this._items);
    this.hide();
  }

  private _select(items: readonly MiniSlotLineItem[]): void {
    this._working = items;
    // Goes through all items, not just the chosen ones, so that those dropped from the selection
    // fade.
    for (const item of this._items) item.alpha = items.includes(item) ? 1 : UNSELECTED_ALPHA;
  }

  private _toggle(item: MiniSlotLineItem): void {
    const others = this._working.filter((other) => other !== item);
    this._select(this._working.includes(item) ? others : [...others, item]);
  }

  private _addItems(): void {
    this._items.forEach((item, index) => {
      // Fills the grid row by row: index 7 is column 2 in row 1, placed at x = 75 + 2 * 140 = 355
      // and y = 75 + 83 = 158.
      const [column, row] = [index % GRID.columns, Math.floor(index / GRID.columns)];
      this.addChild(item).position.set(GRID.x + column * GRID.pitchX, GRID.y + row * GRID.pitchY);
      item.pointerTap(() => this._toggle(item));
    });
  }

  private _addButtons(): void {
    // Each button carries a function and not a list, because the choice is made at the tap. This
    // matters for `NAME_DESELECT`, which returns to the selection committed at that moment, the
    // one the popup was opened with.
    const { NAME_EVEN, NAME_ODD, NAME_ALL, NAME_DESELECT } = MiniSlotLinePicker;
    const buttons = [
      [NAME_EVEN, 'btnYellow', 'mini_slot_key_even', () => this._items.filter(({ id }) => id % 2 === 0)],
      [NAME_ODD, 'btnYellow', 'mini_slot_key_odd', () => this._items.filter(({ id }) => id % 2 === 1)],
      [NAME_ALL, 'btnGreen', 'key_all', () => this._items],
      [NAME_DESELECT, 'btnRed', 'mini_slot_key_deselect', () => this._committed],
    ] as const;
    const row = this.addChild(new UIStackContainer(false));
    Object.assign(row, { space: 50, direction: KEY_STACK_DIRECTION.DIRECT_CENTER });
    row.position.set(this.popupWidth / 2 + 62, this.popupHeight - 35);
    for (const [name, frame, key, choose] of buttons) {
      const button = row.addChild(
        new MiniTextButton(slotTexture(frame), miniText(key), { fontSize: 22, ...OUTLINE }, name),
      );
      button.pointerTap(() => this._select(choose()));
    }
    row.updatePositionChild();
  }
}
