/** Where the guns stand: at the bottom from the left, then at the top from the right. */
export const SEAT_PLACES = [
  { x: 310, y: 720 },
  { x: 970, y: 720 },
  { x: 970, y: 0 },
  { x: 310, y: 0 },
] as const;

export const isTopSeat = (seat: number): boolean => seat === 2 || seat === 3;
