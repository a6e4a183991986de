import { Container, Sprite } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { headOf, isCellKind, Kind, NUMBERS, tailOf } from '../../../../rules/betting/doanso.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { coinText } from '../../framework/amounts.ts';
import { makeText } from '../../framework/makeText.ts';
import { boardPicture, components, game } from '../game.ts';
import { block, BOLD } from '../looks.ts';
import { DoanSoBetMoreCell } from './DoanSoBetMoreCell.ts';
import type { DoanSoCellBase } from './DoanSoCellBase.ts';
import { DoanSoNumberCell } from './DoanSoNumberCell.ts';
import { LINE, PITCH } from './measures.ts';

/** The chips of the room's record, in minimum bets. */
interface ChipConfig {
  ListBet?: number[];
  DefaultBet?: number;
}

const FRAME = { width: 825, height: 435, margin: 6 };
/** The cells beside the grid, two in a row. Red stands left of black. */
const MORE = { kinds: [Kind.EVEN, Kind.ODD, Kind.RED, Kind.BLACK], x: 816, y: 224, pitchX: 106, pitchY: 96 };
const MIN_BET_SHADOW = { dropShadow: true, dropShadowColor: '#397d9f', dropShadowDistance: 3 };
const MIN_BET_STYLE = { ...BOLD, ...MIN_BET_SHADOW, fontSize: 20, fill: 0xfdd328, strokeThickness: 1 };

/** The hundred numbers, and beside them the cells of even, odd, black and red. */
export class DoanSoBetBoard extends GameCompo {
  /** By number. */
  readonly listItemsBet: DoanSoNumberCell[] = [];
  readonly listItemsBetMore: DoanSoBetMoreCell[] = [];
  /** Darkens all rows but the first. */
  readonly backgroundDisable = block(5, 48, 821, 388, 0, 0.85);
  /** The plate with the minimum bet. It is kept up to date, but no round shows it. */
  readonly betInfoOnBoard = new Container({ label: 'betInfoOnBoard', visible: false });
  readonly minBetLabel = makeText('', MIN_BET_STYLE);

  private readonly _plate = new Sprite(boardPicture('BetInfoOnBoard'));
  private readonly _coin = new Sprite(boardPicture('CoinGold'));
  private _pressed?: DoanSoCellBase;
  /** The pointer that pressed a cell, while it is down. */
  private _holder?: number | undefined;

  protected build(): void {
    this.addChild(Graphics.Rectangle(0, 0, FRAME.width, FRAME.height, 0, 0, 5, 0xc6b4b7));
    for (let number = 0; number < NUMBERS; number++) {
      const [x, y] = [FRAME.margin + tailOf(number) * PITCH.x, FRAME.margin + headOf(number) * PITCH.y];
      this.listItemsBet.push(this._addCell(new DoanSoNumberCell(number), `boxId${number}`, x, y));
    }
    MORE.kinds.forEach((kind, index) => {
      const [x, y] = [MORE.x + (index % 2) * MORE.pitchX, MORE.y + Math.floor(index / 2) * MORE.pitchY];
      this.listItemsBetMore.push(this._addCell(new DoanSoBetMoreCell(kind), `boxMoreId${kind}`, x, y));
    });
    this.addChild(this.betInfoOnBoard).addChild(this._plate, this._coin, this.minBetLabel);
    this.betInfoOnBoard.position.set((FRAME.width - this._plate.width) / 2, FRAME.height / 2 + 142);
    this.addChild(this.backgroundDisable).visible = false;
  }

  get cells(): DoanSoCellBase[] {
    return [...this.listItemsBet, ...this.listItemsBetMore];
  }

  getBetBoxById(number: number): DoanSoNumberCell | undefined {
    return this.listItemsBet[number];
  }

  getBetBoxMoreById(kind: number): DoanSoBetMoreCell | undefined {
    return this.listItemsBetMore.find(({ cuocID }) => cuocID === kind);
  }

  /** The cells on which the chips of a bet lie. */
  cellsOf(kind: number, numbers: readonly number[] = []): DoanSoCellBase[] {
    const cells = isCellKind(kind) ? [this.getBetBoxMoreById(kind)] : numbers.map((id) => this.getBetBoxById(id));
    return cells.filter((cell) => cell !== undefined);
  }

  /** Takes the room's minimum bet, and gives the chips their values. */
  setInfoBoard(): void {
    const { gameBoard } = game();
    const { ListBet, DefaultBet } = (PreLoaderConfig.doanSoConfig ?? {}) as ChipConfig;
    gameBoard.minBetCoinRoom = gameBoard.betMin = AppInfo.betCoin;
    this._showMinBet(gameBoard.betMin);
    components().compoBetCoin.processListDefine(gameBoard.betMin, gameBoard.betMax, ListBet);
    components().compoBetCoin.setDefaultBet(DefaultBet);
  }

  // The pressed cell

  /** Only one cell has the press display. */
  press(cell: DoanSoCellBase, pointerId: number): void {
    this.endPress();
    this._pressed = cell;
    this._holder = pointerId;
    cell.onMouseOver();
  }

  /** A pointer has gone up. True when its press began on a cell. */
  release(pointerId: number): boolean {
    const isHolder = pointerId === this._holder;
    if (isHolder) this._holder = undefined;
    return isHolder;
  }

  endPress(): void {
    this._pressed?.onMouseOut();
    this._pressed = undefined;
  }

  /** Shows the buttons at both ends of the number's row and column. */
  showItemsWithID(number: number): void {
    const { first, last } = this._endsOf(number);
    this.addChild(this.listItemsBet[number]!);
    for (const cell of first) cell.checkShowBtnBetRowAndColumn(number);
    for (const cell of last) cell.checkShowBtnBetLastRowAndColumn(number);
  }

  hideItemsWithID(number: number): void {
    const { first, last } = this._endsOf(number);
    for (const cell of first) cell.checkHideBtnBetRowAndColumn(number);
    for (const cell of last) cell.checkHideBtnBetLastRowAndColumn(number);
  }

  disableItemCompoBet(): void {
    this.addChild(this.backgroundDisable).visible = true;
  }

  enableItemCompoBet(): void {
    this.backgroundDisable.visible = false;
  }

  reset(): void {
    this.endPress();
    for (const cell of this.cells) cell.reset();
  }

  private _endsOf(number: number): Record<'first' | 'last', DoanSoNumberCell[]> {
    const [column, rowStart] = [tailOf(number), LINE * headOf(number)];
    const cells = (...numbers: number[]): DoanSoNumberCell[] => numbers.map((each) => this.listItemsBet[each]!);
    return { first: cells(column, rowStart), last: cells(NUMBERS - LINE + column, rowStart + LINE - 1) };
  }

  private _addCell<C extends DoanSoCellBase>(cell: C, label: string, x: number, y: number): C {
    Object.assign(this.addChild(cell), { label, x, y }).init();
    return cell;
  }

  private _showMinBet(minBet: number): void {
    const { _plate: plate, _coin: coin, minBetLabel: text } = this;
    text.text = coinText(minBet);
    coin.position.set((plate.width - coin.width - text.width) / 2, (plate.height - coin.height) / 2);
    text.position.set(coin.x + coin.width, coin.y - 1);
  }
}
