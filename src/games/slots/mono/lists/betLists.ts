import type { Container } from 'pixi.js';
import type { SlideListLook } from '../../framework/lists/SlideListBase.ts';
import { CompoListBetCoin } from '../../parts/plates/CompoListBetCoin.ts';
import { CompoListBetRow } from '../../parts/plates/CompoListBetRow.ts';
import { SHADE_ALPHA } from '../../framework/shade.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { lettering } from '../looks.ts';

const listLook = (x: number): SlideListLook => ({
  x,
  y: 636,
  width: 130,
  rowHeight: 36,
  columns: 1,
  lift: 23,
  speed: 1000,
  finishesOpening: true,
  rowPlate: { atlas: atlas.button, frame: 'bgItemBet' },
  window: { width: 155, extraHeight: 20 },
  text: lettering('fontHelvetins', 30),
});

/** A list slides behind the buttons of the bar, and comes to the front only while it is open. */
const BEHIND_BUTTONS = 1;

/** Without an index the list goes to the front. */
function setIndexCompo(list: Container, index?: number): void {
  list.parent?.setChildIndex(list, index ?? list.parent.children.length - 1);
}

export class MonoCompoListBetCoin extends CompoListBetCoin {
  constructor() {
    super({ ...listLook(288), shade: SHADE_ALPHA });
  }

  protected override onOpened(): void {
    setIndexCompo(this);
  }

  protected override close(): void {
    setIndexCompo(this, BEHIND_BUTTONS);
    super.close();
  }

  protected override refuse(): void {
    game().popupController.showTooFewCoins();
  }
}

export class MonoCompoListBetRow extends CompoListBetRow {
  constructor() {
    super({ ...listLook(152), ease: 'none' });
  }

  override openTableLine(): void {
    if (this.isOpen) this.close();
    else super.openTableLine();
  }

  protected override onOpened(): void {
    setIndexCompo(this);
  }

  protected override close(): void {
    setIndexCompo(this, BEHIND_BUTTONS);
    super.close();
  }
}
