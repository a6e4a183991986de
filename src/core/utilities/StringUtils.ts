import { coinSeparator } from './coins.ts';
import { textStart } from './textStart.ts';

export interface PathParts {
  /** Up to and including the last slash. */
  parentPath: string;
  fileName: string;
  extension: string;
  /** What follows the question mark. */
  queryString: string;
}

const LINK =
  /(?:https?:\/\/)?(?:www\.)?[a-zA-Z0-9_%]*\b\.[a-z]{2,4}(?:\.[a-z]{2})?(?:\/[a-zA-Z0-9_%]*)*(?:\.[a-z]*)?(?::\d{1,5})?/g;

const THOUSANDS = [
  [1_000_000_000, ' tỷ', 'b'],
  [1_000_000, ' triệu', 'm'],
  [1000, ' nghìn', 'k'],
] as const;

export const StringUtils = {
  /** The whole text when the marker does not occur. */
  getStringAfter(text: string, marker: string, fromLast = true): string {
    return text.slice((fromLast ? text.lastIndexOf(marker) : text.indexOf(marker)) + 1);
  },

  /** Empty when the marker does not occur. */
  getStringBefore(text: string, marker: string, fromLast = true): string {
    return text.slice(0, Math.max(0, fromLast ? text.lastIndexOf(marker) : text.indexOf(marker)));
  },

  /** `parts` receives all the pieces of the path. */
  getExtension(path: string, parts: Partial<PathParts> = {}): string {
    const [address = '', ...query] = path.split('?');
    const slash = address.lastIndexOf('/') + 1;
    const name = address.slice(slash);
    const dot = name.includes('.') ? name.lastIndexOf('.') : name.length;
    return Object.assign(parts, {
      parentPath: address.slice(0, slash),
      fileName: name.slice(0, dot),
      extension: name.slice(dot + 1),
      queryString: query.join('?'),
    }).extension;
  },

  /** Fills "{0}", "{1}", … A list fills each placeholder once, single values everywhere. */
  formatString(template: string, ...values: unknown[]): string {
    const [list] = values;
    if (Array.isArray(list)) {
      return list.reduce<string>((text, value, i) => text.replace(`{${i}}`, () => String(value)), template);
    }
    return values.reduce<string>((text, value, i) => text.replaceAll(`{${i}}`, () => String(value)), template);
  },

  /** Turns a shown amount back into digits. */
  removeSeparate: (text: string, separator = coinSeparator()): string => text.replaceAll(separator, ''),
  removeDot: (text: string): string => text.replace(/[.,]/g, ''),

  parseToBool(value: unknown): boolean {
    const number = typeof value === 'number' ? value : parseFloat(String(value));
    return Number.isNaN(number) ? String(value).toLowerCase() === 'true' : Math.trunc(number) > 0;
  },

  removeLinkInString: (text: string): string => text.replace(LINK, 'xxx'),

  /** Makes the portal's markup readable as plain text. */
  replaceTagBR(text: string | null | undefined, lineBreak = '\n'): string {
    return (text ?? '')
      .replace(/<br ?\/>/gi, lineBreak)
      .replace(/&lt;/gi, ' < ')
      .replace(/&gt;/gi, '>');
  },

  isNullOrEmpty: (value: unknown): boolean => value === undefined || value === null || value === '',

  /** Breaks words that are longer than a line. */
  breakString(text: string, width: number): string {
    const pieces = new RegExp(`.{${width}}`, 'gsu');
    return text
      .split(' ')
      .map((word) => (word.length > width ? word.replace(pieces, '$&\n') : word))
      .join(' ');
  },

  getTextFromCoin(value: number): string {
    const unit = THOUSANDS.find(([limit]) => value > limit);
    return unit ? value / unit[0] + unit[1] : String(value);
  },

  getCharFromCoin(value: number): string {
    const unit = THOUSANDS.find(([limit]) => value > limit);
    return unit ? Math.floor(value / unit[0]) + unit[2] : String(value);
  },

  /** Shows as much of the text as fits, with dots behind it when something is missing. */
  formatTextByWidth(label: { text: string; readonly width: number }, text: string, width: number): string {
    let shown = text;
    label.text = text;
    while (label.width > width && shown) label.text = shown = textStart(shown, shown.length - 1);
    if (shown !== text) label.text = `${shown}...`;
    return label.text;
  },

  /** A text of more than `max` characters ends with dots after the first `kept`. */
  splitTextLong(text: string | number, max: number, kept = max): string {
    const whole = String(text);
    return whole.length > max ? `${textStart(whole, kept)}...` : whole;
  },
};
