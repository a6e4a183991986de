import type { Container } from 'pixi.js';
import { isTopSeat } from '../../../rules/fish/seats.ts';

/** How a seat differs from the bottom left one. A seat's origin is on the screen's edge, under the gun. */
export interface SeatLayout {
  /** 1 when the player's name is left of the gun, −1 when it is right of it. */
  side: number;
  /** 1 at the bottom edge, −1 at the top edge. */
  up: number;
}

export const layoutOf = (seat: number): SeatLayout => ({
  side: seat === 1 || seat === 2 ? -1 : 1,
  up: isTopSeat(seat) ? -1 : 1,
});

/** Places an upright part that changes sides with the seat. The place is that on the bottom left seat. */
export function placeOnSeat<T extends Container>(part: T, { side, up }: SeatLayout, x: number, y: number): T {
  part.position.set(x * side, y * up);
  return part;
}

/** Places a part of the gun's base, which is the same on both bottom seats and upside down on the top seats. */
export function turnOnSeat<T extends Container>(part: T, { up }: SeatLayout, x = 0, y = 0): T {
  part.position.set(x * up, y * up);
  part.rotation = up > 0 ? 0 : Math.PI;
  return part;
}
