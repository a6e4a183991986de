import { SideGameReplies } from '../../../../src/net/protocol/fish/sideGameReplies.ts';
import type { FishTable } from '../FishTable.ts';

/** A draw among all who sit at the table; the winner is paid at once. */
export function drawLuckySpin(table: FishTable, prize: number, winner = table.random.pick(table.seated)): void {
  winner.pay(prize);
  const players = table.seated.map(({ id, name }) => ({ userId: id, userName: name }));
  table.tellAll(SideGameReplies.luckySpin, { unused: 0, prize, winner: winner.id, players });
}
