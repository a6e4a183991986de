import type { Container } from 'pixi.js';
import { isTopSeat } from '../../../rules/fish/seats.ts';

/** Seats are drawn for the bottom left corner; here is how the others mirror it. */
export interface SeatLayout {
  /** 1 or −1: on which side of the gun the player's name stands. */
  side: number;
  /** 1 at the bottom, −1 at the top edge. */
  up: number;
}

export const layoutOf = (seat: number): SeatLayout => ({
  side: seat === 1 || seat === 2 ? -1 : 1,
  up: isTopSeat(seat) ? -1 : 1,
});

/** Puts a part where it belongs on this seat. Its place is given for the bottom left seat, from the screen's edge. */
export function placeOnSeat<T extends Container>(part: T, { side, up }: SeatLayout, x: number, y: number): T {
  part.position.set(x * side, y * up);
  return part;
}
