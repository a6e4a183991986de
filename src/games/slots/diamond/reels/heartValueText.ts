/** A heart's value as it is written on it: whole below 10 000, then in thousands and millions, never rounded. */
export function heartValueText(amount: number): string {
  if (amount <= 0) return '';
  if (amount < 10_000) return String(amount);
  return amount < 1_000_000 ? `${amount / 1000}k` : `${amount / 1_000_000}M`;
}
