import { PreLoaderConfig } from '../PreLoaderConfig.ts';

declare module '../PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Stands between the thousands of an amount; "." when unset. */
    DefaultSeperateCoin?: string;
  }
}

export const coinSeparator = (): string => PreLoaderConfig.DefaultSeperateCoin ?? '.';

/** An amount as the player reads it: 1.234.567. A text that is already separated stays as it is. */
export function Coin(value: number | string, separator: string | null = null): string {
  const digits = typeof value === 'number' ? String(Math.floor(value)) : value;
  const between = separator ?? coinSeparator();
  let text = '';
  for (let i = 0; i < digits.length; i++) {
    const rest = digits.length - i;
    if (i > 0 && rest % 3 === 0 && /\d/.test(digits[i - 1]!)) text += between;
    text += digits[i];
  }
  return text;
}

/** Short amounts for narrow places: 1K5, 12M3, 2B. `decimals` says how many digits follow the letter at most. */
export function FormatNumber(value: number, decimals = 1): string {
  if (value < 1000) return String(value);
  const digits = String(Math.floor(value));
  const [dropped, letter] = value < 1e6 ? [3, 'K'] : value < 1e9 ? [6, 'M'] : [9, 'B'];
  const after = decimals < 0 ? 0 : Number(digits.slice(-dropped).slice(0, decimals || 1));
  return digits.slice(0, -dropped) + letter + (after || '');
}
