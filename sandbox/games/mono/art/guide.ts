/*
 * Makes the small sample pictures of the guide out of the plates and notes that the game itself
 * uses. Cells are painted at their full size and scaled down, so a change to a plate shows up here
 * too.
 */
import { frame, numbered } from '../../../art/frames.ts';
import type { Draw, Frame, Frames } from '../../../art/frames.ts';
import { layers, placed, scaled } from '../../../art/kit/combine.ts';
import { panel } from '../../../art/kit/panels.ts';
import { amountPlate, multiplierPlate, wheelCells } from './bonus.ts';
import { marker, numberPlate } from './freeSpins.ts';
import { banknote, COLLECTED_VALUES } from './money.ts';
import { goldWord } from './shapes.ts';

/**
 * The boxes below keep close to this ratio of about 4.44, for instance 400 by 90 or 214 by 48, so
 * the cells are hardly distorted.
 */
const CELL = { width: 480, height: 108 };

/** Paints a cell of a reel at its own size, scaled into the box. */
const shrunk = (cell: Draw): Draw => scaled(CELL.width, CELL.height, cell);

/**
 * Rows are 90 apart with 15 px above and below. Five cells give a height of 480, and the last one
 * ends at 465.
 */
const reelOf = (...cells: Draw[]): Frame =>
  frame(
    440,
    cells.length * 90 + 30,
    panel({ color: '#14062e', radius: 18, rimWidth: 6 }),
    ...cells.map((cell, row) => placed(20, 15 + row * 90, 400, 90, shrunk(cell))),
  );

const sample = (cell: Draw): Frame => frame(214, 48, shrunk(cell));
const smallSample = (cell: Draw): Frame => frame(134, 30, shrunk(cell));
const labelled = (plate: Draw, word: string): Draw => layers(plate, goldWord(word, 72));
/**
 * Counts from 20 up get the orange plate, so in `ReelFree` only the middle cell stands out.
 */
const spins = (count: number): Draw => labelled(numberPlate(count < 20 ? 'blue' : 'orange'), String(count));
const amount = labelled(amountPlate, '500');

/**
 * In `WinReelFree` the marker comes last and fills the frame. Its inner edge runs from y 12 to
 * 108, exactly the height of the cell.
 */
export const guideFrames: Frames = {
  ...numbered('Money', COLLECTED_VALUES.length, 90, 48, (_, index) => banknote(COLLECTED_VALUES[index]!)),
  ReelSpin: reelOf(...[3, 7, 8, 5, 9].map((number) => wheelCells[number]!)),
  Win1000x: sample(wheelCells[7]!),
  WinFreeSpin: sample(wheelCells[9]!),
  WinUtilities: sample(wheelCells[8]!),
  ReelUtilities: reelOf(multiplierPlate(2), amount, multiplierPlate(3), labelled(amountPlate, '200')),
  ItemDouble: smallSample(multiplierPlate(2)),
  ItemTriple: smallSample(multiplierPlate(3)),
  ItemUtilities: smallSample(amount),
  ReelFree: reelOf(spins(3), spins(20), spins(5)),
  WinReelFree: frame(440, 120, placed(24, 12, 400, 96, shrunk(spins(8))), marker),
};
