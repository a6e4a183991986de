import type { Container, PointData } from 'pixi.js';
import { GameCompo } from '../../../shared/GameCompo.ts';
import type { TaiXiuBetBlock } from './TaiXiuBetBlock.ts';
import type { TaiXiuBetCell } from './TaiXiuBetCell.ts';

/** Holds one block: takes the pointer's events for its cells and knows which of them are marked or lit. */
export class TaiXiuBetGroup extends GameCompo {
  /** Whether hovering shows a cell's focus frame. */
  enableBetCompo = true;
  isBetMore = false;
  maxCuocId = 0;
  /** The ids on which the player has bet. */
  readonly cuocOn = new Set<number>();
  /** The ids that the dice have hit. */
  readonly listDiceResultId = new Set<number>();

  constructor(
    readonly mainBet: TaiXiuBetBlock,
    private readonly _owner: { onBetGroupMouseClick(cell: TaiXiuBetCell): void },
  ) {
    super();
  }

  protected build(): void {
    this.addChild(this.mainBet).init();
    for (const cell of this.mainBet.cells.values()) {
      this.maxCuocId = Math.max(this.maxCuocId, cell.id);
      cell.interactButtonMode = true;
      cell.mouseover = () => this._onOver(cell);
      cell.mouseout = () => this._onOut(cell);
      cell.mouseclick = () => this._owner.onBetGroupMouseClick(cell);
    }
  }

  issCuocOfBetCompo(id: number): boolean {
    return id <= this.maxCuocId;
  }

  getMCByCuocId(id: number): TaiXiuBetCell | undefined {
    return this.mainBet.cells.get(id);
  }

  turnOnDiceHighLight(id: number): void {
    if (this._light(id)) this.listDiceResultId.add(id);
  }

  turnOnHighLight(id: number): void {
    if (this._light(id)) this.cuocOn.add(id);
  }

  turnOffHighLight(keep = false): void {
    if (keep) return;
    this.cuocOn.clear();
    for (const cell of this.mainBet.cells.values()) cell.highlight.visible = false;
  }

  turnOnOver(id: number): void {
    const cell = this.getMCByCuocId(id);
    cell?.showFocus(true);
    if (cell) this.cuocOn.add(id);
  }

  turnOffOver(id: number): void {
    this.getMCByCuocId(id)?.showFocus(false);
    this.cuocOn.delete(id);
  }

  /** In the block's coordinates. */
  getPhinhPositionByCuocId(id: number): PointData | undefined {
    return this.mainBet.anchors.get(id)?.randomPoint();
  }

  /** The chip keeps its place on the screen. */
  addPhinh(id: number, chip: Container): void {
    this.getMCByCuocId(id)?.reparentChild(chip);
  }

  reset(): void {
    this.turnOffHighLight();
    this.listDiceResultId.clear();
    for (const cell of this.mainBet.cells.values()) {
      cell.showFocus(false);
      cell.resetCoinInBoard();
    }
  }

  private _light(id: number): boolean {
    const cell = this.getMCByCuocId(id);
    if (cell) cell.highlight.visible = true;
    return cell !== undefined;
  }

  private _onOver(cell: TaiXiuBetCell): void {
    if (!this.enableBetCompo) return;
    this.parent?.addChild(this);
    cell.showFocus(true);
  }

  private _onOut(cell: TaiXiuBetCell): void {
    const { enableBetCompo: isEnabled } = this;
    cell.showFocus(this.listDiceResultId.has(cell.id) || (isEnabled && this.cuocOn.has(cell.id)));
    if (isEnabled) cell.highlight.visible = false;
  }
}
