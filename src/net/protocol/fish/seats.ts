/** The server's numbers of a table's places: bottom left, bottom right, top right, top left. */
const SERVER_SEATS = [0, 2, 3, 5];

/** A table's place as the room counts it, 0 to 3. Tournaments use one numbering on both sides. */
export function clientSeat(serverSeat: number, isTournament = false): number {
  if (isTournament) return serverSeat;
  const place = SERVER_SEATS.indexOf(serverSeat);
  // A server that counts from 0 to 3 has no seat 5, so the place of that one is free for its seat 1.
  return place < 0 ? SERVER_SEATS.length - 1 : place;
}

export function serverSeat(seat: number, isTournament = false): number {
  return isTournament ? seat : (SERVER_SEATS[seat] ?? seat);
}
