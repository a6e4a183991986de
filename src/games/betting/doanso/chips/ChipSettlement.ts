import type { Container, PointData } from 'pixi.js';
import { timesWon } from '../../../../rules/betting/doanso.ts';
import type { ChipPool } from '../../framework/chips/ChipPool.ts';
import { CHIPS_OF_A_BET } from '../../framework/chips/flyChips.ts';
import type { DoanSoCellBase } from '../board/DoanSoCellBase.ts';
import { DoanSoConstants as C } from '../DoanSoConstants.ts';
import { components } from '../game.ts';
import type { DoanSoChip } from './DoanSoChip.ts';
import { BANKER, homeOf } from './places.ts';

/** Seconds from one chip of a flight to the next. */
const SPEED_PHINH_DELAY = 0.02;

const bankerPoint = ({ width }: DoanSoChip): PointData => ({ x: BANKER.x - width / 2, y: BANKER.y });

/** The three chip movements after the draw. Every chip returns to the pool at the end of its flight. */
export class ChipSettlement {
  constructor(
    private readonly _layer: Container,
    private readonly _pool: ChipPool<DoanSoChip>,
  ) {}

  /** The losing chips go to the banker, which leaves only winners on the cells. */
  onBetLoseIntoCurrentBanker(drawn: readonly number[]): void {
    for (const [chip, cell] of this._restingChips()) {
      if (timesWon(chip.place, drawn) > 0) continue;
      const to = bankerPoint(chip);
      this._fly(this._lift(chip, cell), to, C.TIME_MOVE_PHINH, 0);
      for (let rank = 1; rank < CHIPS_OF_A_BET; rank++) {
        this._fly(this._showChip(chip.value, cell.corner), to, C.TIME_MOVE_PHINH, rank);
      }
    }
  }

  onBankerPayIntoCurrentBet(): void {
    for (const [chip, { corner }] of this._restingChips()) {
      const to = { x: corner.x + chip.x, y: corner.y + chip.y };
      for (let rank = 0; rank < CHIPS_OF_A_BET; rank++) {
        this._fly(this._showChip(chip.value, bankerPoint(chip)), to, C.TIME_MOVE_PHINH, rank);
      }
    }
  }

  onBankerPayIntoCurrentUser(): void {
    this._restingChips().forEach(([chip, cell], index) => {
      this._fly(this._lift(chip, cell), homeOf(chip.ownerId), C.TIME_MOVE_PHINH_RESULT, index % 2);
    });
  }

  private _restingChips(): [DoanSoChip, DoanSoCellBase][] {
    return components().containerBoard.cells.flatMap((cell) =>
      cell.phinhContainer.children.map((chip): [DoanSoChip, DoanSoCellBase] => [chip, cell]),
    );
  }

  /** Moves a chip from its cell to the same place in the layer. */
  private _lift(chip: DoanSoChip, { corner }: DoanSoCellBase): DoanSoChip {
    chip.position.set(corner.x + chip.x, corner.y + chip.y);
    return this._layer.addChild(chip);
  }

  private _showChip(value: number, at: PointData): DoanSoChip {
    const chip = this._layer.addChild(this._pool.getPhinhFree(value));
    chip.isFakeHieuUng = true;
    chip.position.copyFrom(at);
    return chip;
  }

  private _fly(chip: DoanSoChip, to: PointData, seconds: number, rank: number): void {
    chip.fly({ to, seconds, delay: rank * SPEED_PHINH_DELAY }, () => this._pool.release(chip));
  }
}
