import { isMe } from '../../framework/room.ts';
import type { DoanSoCellBase } from '../board/DoanSoCellBase.ts';
import { DoanSoBetKinds } from '../DoanSoBetKinds.ts';
import { EndPoint } from '../DoanSoGameBoard.ts';
import { components } from '../game.ts';
import type { DoanSoChip } from './DoanSoChip.ts';

function targetOf({ ownerId }: DoanSoChip): number {
  if (isMe(ownerId)) return EndPoint.MINE;
  const seat = components().containerUser.findIndexUserInfoPlayByUserID(ownerId);
  return seat < 0 ? EndPoint.SEATLESS : seat;
}

/** Shows what these chips of a cell win: one amount for the player, one for each seat, and one for everybody else. */
export function creditWins(cell: DoanSoCellBase, chips: readonly DoanSoChip[]): void {
  const { compoBetInfo, compoOwnerInfo } = components();
  const amounts = new Map<number, number>();
  for (const chip of chips) {
    const target = targetOf(chip);
    const win = chip.value * DoanSoBetKinds.getValueBetRateWinByBetId(chip.cuocId);
    amounts.set(target, (amounts.get(target) ?? 0) + win);
    if (target === EndPoint.MINE) compoBetInfo.showEffectRowWin(chip.idBetInfo);
  }
  // The player's amount comes last, so that it lies on top.
  for (const [target, amount] of [...amounts].sort(([a], [b]) => a - b)) {
    if (amount <= 0) continue;
    cell.addMyCoinWin(amount, target);
    if (target === EndPoint.MINE) compoOwnerInfo.updateCointWin(amount);
  }
}
