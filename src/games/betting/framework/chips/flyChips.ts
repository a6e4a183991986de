import type { Container, PointData } from 'pixi.js';
import type { BetChip, ChipFlight } from './BetChip.ts';

/** One chip that counts, and two that trail behind it. */
export const CHIPS_OF_A_BET = 3;
/** Seconds from one chip of a flight to the next. */
export const CHIP_GAP = 0.05;

export interface BetFlight<C extends BetChip> extends ChipFlight {
  layer: Container;
  from: PointData;
  /** Called for each of the three chips. */
  take(): C;
  /** The trailing chips have `isFakeHieuUng`. */
  onLanding(chip: C): void;
}

/** The flight of one bet. */
export function flyChips<C extends BetChip>(flight: BetFlight<C>): void {
  for (let index = 0; index < CHIPS_OF_A_BET; index++) {
    const chip = flight.layer.addChild(flight.take());
    chip.isFakeHieuUng = index > 0;
    chip.position.copyFrom(flight.from);
    chip.fly({ ...flight, delay: (flight.delay ?? 0) + CHIP_GAP * index }, () => flight.onLanding(chip));
  }
}
