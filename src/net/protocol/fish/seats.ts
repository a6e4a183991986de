/**
 * The server's numbers of a table's places: bottom left, bottom right, top right, top left. Tournament rooms count them
 * from 0 to 3. A portal whose fish server has other numbers changes them here.
 */
const SERVER_SEATS = [0, 2, 3, 5];

/** A table's place as the room counts it, 0 to 3. */
export function clientSeat(serverSeat: number, isTournament = false): number {
  const seat = isTournament ? serverSeat : SERVER_SEATS.indexOf(serverSeat);
  if (seat >= 0) return seat;
  console.warn(`The server's seat ${serverSeat} is none of ${SERVER_SEATS.join(', ')}`);
  return serverSeat;
}

export function serverSeat(seat: number, isTournament = false): number {
  return isTournament ? seat : (SERVER_SEATS[seat] ?? seat);
}
