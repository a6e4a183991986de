import type { FreeSpinRecord, SpinAnswer } from '../../../net/protocol/slots.ts';
import type { SlotBoardBase } from './SlotBoardBase.ts';

type Series = Pick<SlotBoardBase, 'goesOn' | 'isFreeSpin' | 'totalFreeSpin' | 'currentFreeSpin' | 'coinWin'>;

/**
 * Counts free spins for a server that tells only a number, or nothing while they go on. The number may be that of all
 * free spins left, or of those that the last spin has won.
 */
export function followFreeSpins(before: Series, { ifs, c }: Pick<SpinAnswer, 'ifs' | 'c'>): FreeSpinRecord | undefined {
  const { goesOn: isHeld, totalFreeSpin, currentFreeSpin } = before;
  const free = isHeld ? before.isFreeSpin : totalFreeSpin > 0;
  const rest = free && !isHeld ? totalFreeSpin - 1 : totalFreeSpin;
  const told = ifs?.left ?? 0;
  const left = told < rest ? rest + told : told;
  if (!free && left === 0) return undefined;
  return {
    left,
    played: free ? currentFreeSpin + Number(!isHeld) : 0,
    start: !free,
    free,
    won: free ? c + (before.isFreeSpin ? before.coinWin : 0) : 0,
  };
}
