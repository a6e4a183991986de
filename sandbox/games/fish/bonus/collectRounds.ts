import type { Random } from '../../../Random.ts';

export interface Answer {
  value: number;
  /** 0 goes on, 1 is won, 2 leads to the next floor. */
  state: number;
  /** The multiplier of the collected amount; 0 while nothing is won. */
  factor: number;
  /** What all items hid; only at the end of a round. */
  values: readonly number[];
}

/** One collect game of a player. It answers each item once. */
export interface CollectRound {
  pick(itemId: number): Answer | undefined;
}

const GOES_ON = { state: 0, factor: 0, values: [] };
export const COIN_RATIOS = [1, 2, 3, 5, 10];
const CHESTS = [1, 1, 2, 2, 3, 3, 4, 5];
const CHEST_PICKS = 3;
const FLOORS = 4;
const ARROW = 0;

/** Marks what was opened, so that nothing counts twice. */
class Hidden {
  private readonly _open = new Set<number>();

  constructor(readonly values: readonly number[]) {}

  take(itemId: number): number | undefined {
    const value = this.values[itemId];
    if (value === undefined || this._open.has(itemId)) return undefined;
    this._open.add(itemId);
    return value;
  }

  /** How many of that value are open. */
  count(value: number): number {
    return [...this._open].filter((id) => this.values[id] === value).length;
  }

  get picks(): number {
    return this._open.size;
  }
}

/** Three coins of each value: the first three of a kind pay their ratio. */
export function coinRound(random: Random): CollectRound {
  const coins = new Hidden(random.shuffle(COIN_RATIOS.flatMap((_, i) => [i + 1, i + 1, i + 1])));
  return {
    pick(itemId) {
      const value = coins.take(itemId);
      if (value === undefined) return undefined;
      const isWon = coins.count(value) === 3;
      return { ...GOES_ON, value, ...(isWon && { state: 1, factor: COIN_RATIOS[value - 1]! }) };
    },
  };
}

/** Three chests, whose numbers are added up. */
export function chestRound(random: Random): CollectRound {
  const chests = new Hidden(random.shuffle(CHESTS));
  let factor = 0;
  return {
    pick(itemId) {
      const value = chests.take(itemId);
      if (value === undefined) return undefined;
      factor += value;
      if (chests.picks < CHEST_PICKS) return { ...GOES_ON, value };
      return { value, state: 1, factor, values: chests.values };
    },
  };
}

/** Pairs of numbers and two arrows, which lead to higher numbers. At the top there are no arrows. */
export function shellRound(random: Random): CollectRound {
  const deal = (floor: number): Hidden => {
    const pairs = floor === FLOORS ? 7 : 6;
    const numbers = Array.from({ length: pairs }, (_, i) => i + 1 + (floor - 1) * 2);
    const arrows = floor === FLOORS ? [] : [ARROW, ARROW];
    return new Hidden(random.shuffle([...numbers, ...numbers, ...arrows]));
  };
  let floor = 1;
  let shells = deal(floor);
  return {
    pick(itemId) {
      const value = shells.take(itemId);
      if (value === undefined) return undefined;
      if (shells.count(value) < 2) return { ...GOES_ON, value };
      const { values } = shells;
      if (value !== ARROW) return { value, state: 1, factor: value, values };
      shells = deal(++floor);
      return { value, state: 2, factor: 0, values };
    },
  };
}
