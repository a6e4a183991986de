import type { Room } from '../../../net/rooms/Room.ts';

const SEATS = 4;
const SOLO_SEATS = 2;

/** Sorts tables: occupied ones with a free seat first, then the full ones, then the empty ones. */
export function sortListRoom(rooms: readonly Room[]): Room[] {
  const tables = rooms
    .filter((room) => room.isGame)
    .map((room) => ({ room, seated: room.arrNick.length, bet: room.betCoin ?? 0 }));
  const group = ({ room, seated }: (typeof tables)[number]): number => {
    if (seated === 0) return 2;
    return seated === (room.isSolo ? SOLO_SEATS : SEATS) ? 1 : 0;
  };
  return tables
    .toSorted((a, b) => {
      // Occupied tables sort by the highest bet, empty ones by the lowest.
      const byBet = a.seated > 0 ? b.bet - a.bet : a.bet - b.bet;
      return group(a) - group(b) || b.seated - a.seated || byBet;
    })
    .map(({ room }) => room);
}
