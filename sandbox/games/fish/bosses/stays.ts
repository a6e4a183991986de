/** Seconds from a boss's announcement until it leaves undefeated. */
const STAYS: Record<number, number> = {
  32: 26,
  33: 45,
  34: 26,
  51: 22,
  52: 42,
  53: 40,
  54: 40,
  57: 56,
  58: 84,
  59: 84,
  101: 115,
  102: 90,
  103: 105,
  104: 86,
  105: 75,
};

export const stayOf = (type: number): number => STAYS[type] ?? 0;
