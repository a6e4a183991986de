import { Container } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { BauCuaConstants as C } from '../BauCuaConstants.ts';
import { game } from '../game.ts';
import { BauCuaBetItem } from './BauCuaBetItem.ts';

export const BOARD = { width: 930, height: 435 };

const COLUMNS = [182, 370, 558];
const ANIMAL_ROWS = [
  { y: 46, ids: [C.NAI, C.BAU, C.GA] },
  { y: 235, ids: [C.CA, C.CUA, C.TOM] },
];
const BETWEEN_COLUMNS = [
  { id: C.BAU_NAI, x: 275, y: 46.5 },
  { id: C.BAU_GA, x: 464, y: 46.5 },
  { id: C.CUA_CA, x: 275, y: 232.5 },
  { id: C.CUA_TOM, x: 464, y: 232.5 },
];
const BETWEEN_ROWS = { y: 141, ids: [C.CA_NAI, C.BAU_CUA, C.TOM_GA] };
const SIDES = [
  { x: 0, ids: [C.GA_NAI, C.BAU_TOM, C.CUA_GA, C.TOM_CA] },
  { x: 740, ids: [C.CA_GA, C.TOM_NAI, C.BAU_CA, C.CUA_NAI] },
];
const SIDE_PITCH = 94;
const CELLS = { left: 87, y: 56 };
const LEGEND = { keys: ['txtSingle', 'txtDouble', 'txtTriple', 'txtCombo'], gap: 20, bottom: 5 };

/** The 21 cells with the payout legend under them. */
export class BauCuaBetBoard extends GameCompo {
  readonly listItemBet = new Map<number, BauCuaBetItem>();
  private readonly _ctnMain = new Container();

  protected build(): void {
    this.eventMode = 'static';
    this.addChild(Graphics.Rectangle(0, 0, BOARD.width, BOARD.height, 0xf8f4e3, 1, 5, 0, 0.2), this._ctnMain);
    this._addCells();
    this._ctnMain.position.set(CELLS.left + (BOARD.width - this._ctnMain.width) / 2, CELLS.y);
    this._addLegend();
  }

  getItemBetById(id: number): BauCuaBetItem | null {
    return this.listItemBet.get(id) ?? null;
  }

  enableItemBet(): void {
    this.mouseclick = undefined;
    for (const cell of this.listItemBet.values()) cell.enableBet();
  }

  /** The cells look as before, so whoever taps them reads that the next round is awaited. */
  disableItemBet(): void {
    this.mouseclick = () => game().componentController.compoDealer.enableBgNotifyBet();
    for (const cell of this.listItemBet.values()) cell.disableBet();
  }

  showHighlightItem(): void {
    for (const id of game().matchInfo.listItemWin) this.getItemBetById(id)?.showHighlight();
  }

  reset(): void {
    this.disableItemBet();
    for (const cell of this.listItemBet.values()) cell.reset();
  }

  private _addCells(): void {
    const { SINGLE, COUPLE_CENTER, COUPLE_SIDE } = BauCuaBetItem;
    ANIMAL_ROWS.forEach(({ y, ids }, row) =>
      ids.forEach((id, column) => this._place(new BauCuaBetItem(id, SINGLE, false, row === 0), COLUMNS[column]!, y)),
    );
    for (const { id, x, y } of BETWEEN_COLUMNS) this._place(new BauCuaBetItem(id, COUPLE_CENTER, true), x, y);
    BETWEEN_ROWS.ids.forEach((id, column) =>
      this._place(new BauCuaBetItem(id, COUPLE_CENTER), COLUMNS[column]!, BETWEEN_ROWS.y),
    );
    for (const { x, ids } of SIDES) {
      ids.forEach((id, row) => this._place(new BauCuaBetItem(id, COUPLE_SIDE), x, SIDE_PITCH * row));
    }
  }

  private _place(cell: BauCuaBetItem, x: number, y: number): void {
    this._ctnMain.addChild(cell).position.set(x, y);
    this.listItemBet.set(cell.id, cell);
    cell.init();
  }

  private _addLegend(): void {
    const row = this.addChild(new Container({ label: 'legend' }));
    const style = { fontFamily: 'Myriad Pro', fontWeight: 'bold', fill: 0x74413d } as const;
    let x = 0;
    LEGEND.keys.forEach((key, index) => {
      const words = StringUtils.formatString(
        `${messageText(key).toUpperCase()} {0}`,
        PreLoaderConfig.ListRatioBet?.[index] ?? '',
      );
      x += row.addChild(makeText(words, style, x, 0, Anchor.LEFT)).width + LEGEND.gap;
    });
    row.position.set((BOARD.width - row.width) / 2, BOARD.height - row.height / 2 - LEGEND.bottom);
  }
}
