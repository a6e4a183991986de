const SUFFIXES = [
  [9, 'b'],
  [6, 'm'],
  [3, 'k'],
] as const;

/** "1.5k" for 1,590: the digits after the first decimal are cut, not rounded. */
export function shortAmount(amount: number): string {
  const digits = String(Math.floor(amount));
  const [cut, suffix] = SUFFIXES.find(([length]) => digits.length > length) ?? [];
  if (!cut) return digits;
  const decimal = digits.at(-cut);
  return digits.slice(0, -cut) + (decimal === '0' ? '' : `.${decimal}`) + suffix;
}
