/*
 * Gathers the slot's lookups in one object: the rules' tables, the patterns for a multiplier and
 * the colour of a symbol, which is red for those without an entry.
 */
import type { Texture } from 'pixi.js';
import { Configs } from '../../core/Configs.ts';
import { texture } from '../../net/resources/Atlases.ts';
import {
  getIdLineWinJackpot,
  ItemScroll,
  JACKPOT_PATTERN,
  ListLine,
  WIN_PATTERNS,
  WIN_TYPES,
} from '../../rules/mini/slotLines.ts';
import type { Pattern } from '../../rules/mini/slotLines.ts';

const LINE_COLORS: Record<number, number> = {
  [ItemScroll.itemK]: 0xec6f03,
  [ItemScroll.itemQ]: 0xffb702,
  [ItemScroll.itemJ]: 0x0cd2b8,
  [ItemScroll.item9]: 0xc92b83,
  [ItemScroll.item10]: 0x566be6,
};

export const slotTexture = (frame: string): Texture => texture('AtlasMiniSlot', frame);

export const MiniSlotTables = {
  ItemScroll,
  ListLine,
  getIdLineWinJackpot,

  /** The app knows a win type only by its configured multiplier; any other value is the jackpot. */
  getTypeWin(value?: number): readonly Pattern[] {
    const type = WIN_TYPES.find((name) => Configs.MiniSlotConfig.LineWin[name] === value);
    // A type missing from the configuration would equal an undefined `value`; the second check
    // keeps that case on the jackpot.
    return type && value !== undefined ? WIN_PATTERNS[type] : [JACKPOT_PATTERN];
  },

  getColorItem: (id: number): number => LINE_COLORS[id] ?? 0xff0000,
};
