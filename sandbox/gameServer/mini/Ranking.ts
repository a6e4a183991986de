import { MiniEvents, MiniRequests } from '../../../src/net/protocol/miniGames.ts';
import { companions } from '../Company.ts';
import { command, send } from './miniWire.ts';

const LONGEST = 24;

/** What the simulated players have won before. */
const EARLIER = [412_500, 268_000, 150_500, 97_200, 60_000, 33_800, 18_400];

/** The sum of each player's wins in one game. */
export class Ranking {
  readonly commands = command(MiniRequests.rank, (player) => {
    const rows = [...this._wins].map(([name, coinWin]) => ({ name, coinWin }));
    send(player, MiniEvents.rank, { list: rows.sort((a, b) => b.coinWin - a.coinWin).slice(0, LONGEST) });
  });

  private readonly _wins = new Map(EARLIER.map((coins, i) => [companions[i]!.name, coins]));

  add(name: string, coinWin: number): void {
    if (coinWin > 0) this._wins.set(name, (this._wins.get(name) ?? 0) + coinWin);
  }
}
