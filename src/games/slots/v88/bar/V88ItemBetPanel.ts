import { Container, Sprite } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { addCompo } from '../../../shared/sceneParts.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { V88BetCoinBar } from './V88BetCoinBar.ts';
import { V88BetLevelMark } from './V88BetLevelMark.ts';
import { GoldenFangItemBet } from './GoldenFangItemBet.ts';

const ITEMS = [0, 1, 2, 3, 4];
/** The column of bet items stands lower in a gold hour, and until the server has told whether one runs. */
const COLUMN = { x: 13, y: 140, yInGoldHour: 185 };

/** The level marks, the column of the five bet items and the bottom bar. */
export class V88ItemBetPanel extends SlotCompo {
  listItemChoice: V88BetLevelMark[] = [];
  listItemBet: GoldenFangItemBet[] = [];
  itemBetCoin!: V88BetCoinBar;

  private _containerItemBet!: Container;

  protected build(): void {
    this._addMarks();
    this._addItems();
    this.itemBetCoin = addCompo(this, new V88BetCoinBar(), { x: 0, y: 655 });
  }

  private _addMarks(): void {
    const strip = this.addChild(new Container({ x: 1, y: 6, eventMode: 'none' }));
    strip.addChild(new Sprite(texture(atlas.background, 'BackgroundGroupChoice')));
    this.listItemChoice = ITEMS.map((id) => {
      const mark = strip.addChild(new V88BetLevelMark(id));
      mark.position.set((V88BetLevelMark.SIZE + 10) * id + 20, 40);
      return mark;
    });
  }

  private _addItems(): void {
    const column = this.addChild(new Container({ label: 'containerItemBet', x: COLUMN.x, y: COLUMN.yInGoldHour }));
    const { width } = column.addChild(new Sprite(texture(atlas.background, 'Vovarodu88CoinBetBackGround')));
    this.listItemBet = ITEMS.map((id) => {
      const item = column.addChild(new GoldenFangItemBet(id));
      item.position.set((width - item.width) / 2, (item.height - 20) * (ITEMS.length - id) - 90);
      item.mouseclick = () => this.onClickItemBet(id);
      return item;
    });
    this._containerItemBet = column;
  }

  onClickItemBet(index: number): void {
    const { gameBoard, soundController, popupController } = game();
    soundController.cue('playBet');
    if (gameBoard.canAfford(gameBoard.betCoin, index + 1))
      game().componentController.compoButton.chooseLines(index + 1);
    else popupController.showTooFewCoins();
  }

  /** Shows the board's bet on the items, the marks and the bar. */
  updateMyBetCoin(): void {
    const { indexItemBet } = game().gameBoard;
    for (const item of this.listItemBet) item.selected = item.id === indexItemBet;
    for (const mark of this.listItemChoice) mark.itemSelected.visible = mark.id <= indexItemBet;
    this.itemBetCoin.updateMyBetCoin();
  }

  updatePositionBetInEventGold(isGoldHour: boolean): void {
    this._containerItemBet.y = isGoldHour ? COLUMN.yInGoldHour : COLUMN.y;
  }
}
