import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { ArtFile } from './ArtFile.ts';

const letters = (weight: number): Buffer =>
  readFileSync(
    createRequire(import.meta.url).resolve(
      `@fontsource/be-vietnam-pro/files/be-vietnam-pro-latin-${weight}-normal.woff`,
    ),
  );

/** Letters are drawn at this part of their usual height. */
const HEIGHT = 0.76;

/** Places in a WOFF file: its number of tables, their list, and the units of an em in the table "head". */
const TABLE_COUNT = 12;
const TABLES = { at: 44, size: 20 };
const UNITS_PER_EM = 18;

/** The games set the jackpots' names and amounts close together, so these letters are lower than those of the page. */
function lowLetters(): Uint8Array {
  const font = letters(700);
  const tables = Array.from({ length: font.readUInt16BE(TABLE_COUNT) }, (_, i) => TABLES.at + i * TABLES.size);
  const head = tables.find((at) => font.toString('latin1', at, at + 4) === 'head')!;
  const units = font.readUInt32BE(head + 4) + UNITS_PER_EM;
  font.writeUInt16BE(Math.round(font.readUInt16BE(units) / HEIGHT), units);
  return font;
}

const fonts: Record<string, () => Uint8Array> = {
  'JackpotLetters.woff': lowLetters,
  // For titles that ask for no weight.
  'HeavyLetters.woff': () => letters(800),
};

export function fontFile(file: string): ArtFile | undefined {
  const body = fonts[file]?.();
  return body && { body, type: 'font/woff' };
}
