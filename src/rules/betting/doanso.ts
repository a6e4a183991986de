/** The kinds of bet. Those from 1 to 4 name that many numbers. */
export const Kind = {
  ONE: 1,
  TWO: 2,
  THREE: 3,
  FOUR: 4,
  HEAD: 5,
  TAIL: 6,
  SPECIAL: 7,
  EVEN: 8,
  ODD: 9,
  BLACK: 10,
  RED: 11,
} as const;

export const NUMBERS = 100;
/** The only entry in the number list of a bet on parity or colour, where a server doesn't leave the list empty. */
export const NO_NUMBER = -1;
export const DEFAULT_EVEN_ODD_RATE = 1.95;

/** Where a bet lies. */
export interface Place {
  betId: number;
  numbers?: readonly number[];
}

/** Of the kinds 1 to 7; the stake is included. */
const MULTIPLIERS = [3.5, 9, 35, 90, 8, 8, 80];

const RED_NUMBERS = new Set([
  1, 3, 5, 7, 9, 12, 14, 16, 18, 19, 21, 23, 25, 27, 30, 32, 34, 36, 38, 40, 41, 43, 45, 47, 49, 50, 52, 54, 56, 58, 61,
  63, 65, 67, 70, 72, 74, 76, 78, 80, 81, 83, 85, 87, 89, 92, 94, 96, 98, 99,
]);

/** Seconds: the pause before each ball, and the flights of an ordinary and of the special ball. */
export const BallTime = { PAUSE: 0.1, ORDINARY: 0.56, SPECIAL: 1.9 } as const;

export const isNumber = (value: number): boolean => Number.isInteger(value) && value >= 0 && value < NUMBERS;
export const isRed = (number: number): boolean => RED_NUMBERS.has(number);
export const isEven = (number: number): boolean => number % 2 === 0;
export const headOf = (number: number): number => Math.floor(number / 10);
export const tailOf = (number: number): number => number % 10;
export const twoDigits = (number: number): string => String(number).padStart(2, '0');

/** Kinds 1 to 4, which win on any drawn number. */
export const isPickKind = (kind: number): boolean => kind >= Kind.ONE && kind <= Kind.FOUR;
export const isDigitKind = (kind: number): boolean => kind === Kind.HEAD || kind === Kind.TAIL;
/** Even, odd, black and red, which have cells of their own. */
export const isCellKind = (kind: number): boolean => kind >= Kind.EVEN && kind <= Kind.RED;

/** The colour and the parity that a special number makes win. */
export const winningCellKinds = (special: number): number[] => [
  isRed(special) ? Kind.RED : Kind.BLACK,
  isEven(special) ? Kind.EVEN : Kind.ODD,
];

/** 1 for an unknown kind. */
export const multiplierOf = (kind: number, evenOddRate = DEFAULT_EVEN_ODD_RATE): number =>
  isCellKind(kind) ? evenOddRate : (MULTIPLIERS[kind - 1] ?? 1);

/** Equal for equal bets, and only for them. */
export const keyOf = ({ betId, numbers = [] }: Place): string =>
  [betId, ...(isCellKind(betId) ? [] : numbers)].join('_');

export function isValidPlace({ betId: kind, numbers = [] }: Place): boolean {
  if (isCellKind(kind)) return numbers.every((number) => number === NO_NUMBER);
  if (MULTIPLIERS[kind - 1] === undefined || !numbers.every(isNumber)) return false;
  if (isPickKind(kind)) return numbers.length === kind && new Set(numbers).size === kind;
  return numbers.length === 1 && (kind === Kind.SPECIAL || numbers[0]! < 10);
}

/** Whether the ball at this index of the draw pays the bet. Only a bet on one number can win at several balls. */
export function winsAtBall({ betId: kind, numbers = [] }: Place, drawn: readonly number[], index: number): boolean {
  const ball = drawn[index]!;
  if (kind === Kind.ONE) return numbers[0] === ball;
  if (isPickKind(kind)) {
    const firstSeen = numbers.map((number) => drawn.indexOf(number));
    return !firstSeen.includes(-1) && Math.max(...firstSeen) === index;
  }
  if (index !== drawn.length - 1) return false;
  if (isCellKind(kind)) return winningCellKinds(ball).includes(kind);
  return numbers[0] === (kind === Kind.HEAD ? headOf(ball) : kind === Kind.TAIL ? tailOf(ball) : ball);
}

export const timesWon = (place: Place, drawn: readonly number[]): number =>
  drawn.filter((_, index) => winsAtBall(place, drawn, index)).length;

/** What the bets win beyond their stakes; negative for a loss. Each win is rounded down. */
export function netResult(
  bets: readonly (Place & { coin: number })[],
  drawn: readonly number[],
  rate?: number,
): number {
  return bets.reduce((net, bet) => {
    // In hundredths, so that a rate such as 1.95 loses no coin to rounding.
    const percent = Math.round(100 * multiplierOf(bet.betId, rate)) * timesWon(bet, drawn);
    return net + Math.floor((bet.coin * percent) / 100) - bet.coin;
  }, 0);
}

/** From the first ball leaving the machine until the last one has landed. */
export const drawSeconds = (balls: number): number =>
  balls * BallTime.PAUSE + (balls - 1) * BallTime.ORDINARY + BallTime.SPECIAL;
