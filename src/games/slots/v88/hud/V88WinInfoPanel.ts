import { Container, Sprite, Texture } from 'pixi.js';
import { Coin } from '../../../../core/utilities/coins.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { whiteStyle } from '../textStyles.ts';

const [REELS, ROWS] = [5, 3];
const ICON_GAP = 4;

/** The reels in small, with the winning cells lit. Cells are numbered from 1, down each reel from the left. */
class V88WinMatrix extends Container {
  static readonly TEXT_LINE = ' LINE';

  private readonly _listItem = Array.from({ length: REELS * ROWS }, (_, index) => {
    const cell = this.addChild(new Sprite({ texture: texture(atlas.item, 'OCuoc'), label: `box${index + 1}` }));
    cell.position.set(Math.floor(index / ROWS) * cell.width, (index % ROWS) * cell.height);
    return cell;
  });
  private readonly _txtLine = Object.assign(this.addChild(centredText('', whiteStyle(14), 48, 66)), {
    label: 'txtWays',
  });

  updateLine(ways: number): void {
    this._txtLine.text = `${ways}${V88WinMatrix.TEXT_LINE}`;
  }

  changeBoxActive(number: number): void {
    this._listItem[number - 1]!.texture = texture(atlas.item, 'OCuoc_active');
  }

  resetItem(): void {
    for (const cell of this._listItem) cell.texture = texture(atlas.item, 'OCuoc');
  }
}

/** The winning symbol once for each of its reels, centred over the amount. */
class V88WinItemList extends Container {
  private readonly _containerItem = this.addChild(new Container());
  private readonly _listItem = Array.from({ length: REELS }, (_, index) => {
    const icon = this._containerItem.addChild(new Sprite(textures(atlas.item, 'itemsWin')[0]));
    icon.x = (icon.width + ICON_GAP) * index;
    return icon;
  });
  private readonly _txtLine = Object.assign(this.addChild(centredText('0', whiteStyle(14))), { label: 'txtWaysCoin' });

  /** `coins` is in server units. */
  show(count: number, symbol: number, coins: number): void {
    this._listItem.forEach((icon, index) => {
      icon.texture = textures(atlas.item, 'itemsWin')[symbol] ?? Texture.EMPTY;
      icon.visible = index < count;
    });
    this._containerItem.pivot.x = this._containerItem.width / 2;
    this._txtLine.text = Coin(game().gameBoard.setBetRate(coins));
    this._txtLine.anchor.y = 0;
    this._txtLine.y = this._containerItem.height + 5;
  }
}

/** Above the reels: the win that is blinking, or a picture while there is none. */
export class V88WinInfoPanel extends SlotCompo {
  private _background!: Sprite;
  private _itemLeft!: V88WinMatrix;
  private _itemRight!: V88WinItemList;

  protected build(): void {
    this.eventMode = 'none';
    this._background = this.addChild(new Sprite(texture(atlas.item, 'GrandIcon')));
    this._itemLeft = this.addChild(new V88WinMatrix({ x: 30, y: 20 }));
    this._itemRight = this.addChild(new V88WinItemList({ x: 405, y: 40 }));
    this.resetItem();
  }

  override show(): void {
    this._switchTo(true);
  }

  resetItem(): void {
    this._switchTo(false);
  }

  private _switchTo(hasWin: boolean): void {
    this._background.visible = !hasWin;
    this._itemLeft.visible = this._itemRight.visible = hasWin;
    this._itemLeft.resetItem();
  }

  showMatrixWinItem(cellNumber: number): void {
    this._itemLeft.changeBoxActive(cellNumber);
  }

  showInfoMatrixWinItem(ways: number, reels: number, symbol: number, coins: number): void {
    this._itemLeft.updateLine(ways);
    this._itemRight.show(reels, symbol, coins);
  }
}
