import type { Place } from '../../../../rules/betting/doanso.ts';
import { BetChip } from '../../framework/chips/BetChip.ts';
import { chipOfRoom } from '../../framework/chips/chipOfRoom.ts';
import { rowKey } from '../board/DoanSoBetInfoRows.ts';

/** A chip that knows its bet, so that each bet is judged by itself. */
export class DoanSoChip extends BetChip {
  cuocId = 0;
  listNumber: readonly number[] = [];

  constructor() {
    super(0, undefined, chipOfRoom);
  }

  get place(): Place {
    return { betId: this.cuocId, numbers: this.listNumber };
  }

  /** The name of the bet's row. */
  get idBetInfo(): string {
    return rowKey(this.cuocId, this.listNumber);
  }
}
