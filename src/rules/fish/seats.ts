/** The server's numbers of the four places at a table. */
const SERVER_SEATS = [0, 2, 3, 5];

/** A table's place as the room counts it, 0 to 3. Tournaments use one numbering on both sides. */
export function clientSeat(serverSeat: number, isTournament = false): number {
  const seat = SERVER_SEATS.indexOf(serverSeat);
  return isTournament || seat < 0 ? serverSeat : seat;
}

export function serverSeat(seat: number, isTournament = false): number {
  return isTournament ? seat : (SERVER_SEATS[seat] ?? seat);
}

/** Where the guns stand: at the bottom from the left, then at the top from the right. */
export const SEAT_PLACES = [
  { x: 310, y: 720 },
  { x: 970, y: 720 },
  { x: 970, y: 0 },
  { x: 310, y: 0 },
] as const;

export const isTopSeat = (seat: number): boolean => seat === 2 || seat === 3;
