/**
 * Works out colours as text: hex strings are split into numbers from 0 to 255, blended or
 * converted, and written back as "#rrggbb". Lightening and darkening are blends with white and
 * black. Making a colour see-through must come last, because its "rgba(...)" result cannot be
 * split again.
 */
type Rgb = [number, number, number];

/** Red, green and blue from 0 to 255. */
export function parts(color: string): Rgb {
  const hex = color.slice(1);
  // Short colours have each digit doubled, so "#f80" reads as "ff8800". Digits after the sixth are
  // ignored.
  const long = hex.length === 3 ? hex.replace(/./g, '$&$&') : hex;
  return [0, 2, 4].map((at) => parseInt(long.slice(at, at + 2), 16)) as Rgb;
}

/** The colour between two "#rrggbb" colours. */
export function mix(from: string, to: string, share: number): string {
  const a = parts(from);
  const b = parts(to);
  const part = (i: number): string =>
    Math.round(a[i]! + (b[i]! - a[i]!) * share)
      .toString(16)
      .padStart(2, '0');
  return `#${part(0)}${part(1)}${part(2)}`;
}

export const light = (color: string, amount: number): string => mix(color, '#ffffff', amount);
export const dark = (color: string, amount: number): string => mix(color, '#000000', amount);

/** The same colour, see-through. */
export function clear(color: string, opacity: number): string {
  return `rgba(${parts(color).join(',')},${opacity})`;
}

/** A "#rrggbb" colour from hue (degrees), saturation and lightness (0 to 1). */
export function hsl(hue: number, saturation: number, lightness: number): string {
  const spread = saturation * Math.min(lightness, 1 - lightness);
  const part = (n: number): string => {
    // Brings the hue into one turn first, so -30 counts as 330. Hue 120 at full saturation and
    // half lightness gives "#00ff00".
    const k = (n + (((hue % 360) + 360) % 360) / 30) % 12;
    const value = lightness - spread * Math.max(-1, Math.min(k - 3, 9 - k, 1));
    return Math.round(value * 255)
      .toString(16)
      .padStart(2, '0');
  };
  return `#${part(0)}${part(8)}${part(4)}`;
}

/** The colours of the family, each named by what it is for. */
export const COLORS = {
  night: '#140a33',
  violet: '#4b1f9e',
  purple: '#7a2bd6',
  blue: '#1f6fe0',
  sky: '#29b6f6',
  green: '#2fb344',
  lime: '#8bd42a',
  yellow: '#ffc61a',
  orange: '#ff8a1f',
  red: '#e32636',
  pink: '#f0449b',
  teal: '#12a594',
  grey: '#8a8fa6',
  gold: '#f5b32a',
  silver: '#c3cbe0',
  bronze: '#c9793a',
  white: '#ffffff',
  black: '#0c0714',
} as const;

export type ColorName = keyof typeof COLORS;

/**
 * Hex text passes through unchanged; only names are looked up.
 */
export const colorOf = (color: ColorName | `#${string}`): string =>
  color.startsWith('#') ? color : COLORS[color as ColorName];

export type Color = ColorName | `#${string}`;
