/** The six doors by their bet ids. A result is the number of red beads, 0 to 4. */
export const Door = { BON_DO: 1, BON_TRANG: 2, BA_DO_MOT_TRANG: 3, BA_TRANG_MOT_DO: 4, CHAN: 5, LE: 6 } as const;
export const DOORS: readonly number[] = Object.values(Door);

export const BEADS = 4;
/** The share of a net win that is paid, where the configuration names none. */
export const DEFAULT_PAY_RATE = 0.98;

/** The red beads with which each bead door wins. */
export const RED_BEADS_OF_DOOR: Record<number, number | undefined> = {
  [Door.BON_DO]: 4,
  [Door.BON_TRANG]: 0,
  [Door.BA_DO_MOT_TRANG]: 3,
  [Door.BA_TRANG_MOT_DO]: 1,
};

export const isResult = (value: number | undefined): value is number =>
  value !== undefined && Number.isInteger(value) && value >= 0 && value <= BEADS;

export const isEven = (result: number): boolean => result % 2 === 0;

/** The bead door first, where the result has one; none for a value that is no result. */
export function winningDoors(result: number): number[] {
  if (!isResult(result)) return [];
  return [...DOORS.filter((door) => RED_BEADS_OF_DOOR[door] === result), isEven(result) ? Door.CHAN : Door.LE];
}

/** What a winning door pays beyond the stake, in stakes. */
export function winRate(door: number): number {
  const reds = RED_BEADS_OF_DOOR[door];
  if (reds === undefined) return 1;
  return isEven(reds) ? 10 : 3;
}

/** One player's result of a round in whole coins; negative for a loss. Only a net win is cut by the pay rate. */
export function netResult(bets: readonly { betId: number; coin: number }[], result: number, payRate: number): number {
  const winners = winningDoors(result);
  const net = bets.reduce((sum, { betId, coin }) => sum + (winners.includes(betId) ? winRate(betId) : -1) * coin, 0);
  // The small addition keeps a product such as 538.99999 from losing a coin.
  return net > 0 ? Math.floor(net * payRate + 1e-6) : net;
}

/** A room's rules text begins with "1" when the four bead doors are played beside even and odd. */
export const hasBeadDoors = (rules: string): boolean => rules.split(',')[0] === '1';

export const isDoorOpen = (door: number, rules: string): boolean =>
  DOORS.includes(door) && (RED_BEADS_OF_DOOR[door] === undefined || hasBeadDoors(rules));
