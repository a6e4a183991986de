import { frame } from '../../../art/frames.ts';
import type { Draw, Frame, Frames } from '../../../art/frames.ts';
import { layers, placed } from '../../../art/kit/combine.ts';
import { panel, well } from '../../../art/kit/panels.ts';
import { GOLD_TEXT, text } from '../../../art/kit/text.ts';
import { choices, pays } from '../pays.ts';
import { arrowCard, ARROWS } from './bonusGame.ts';
import { symbol } from './symbols.ts';

const ANIMALS = [5, 6, 7, 8];

/** Pictures side by side. */
const row = (w: number, h: number, pitch: number, draws: Draw[]): Frame =>
  frame(pitch * (draws.length - 1) + w, h, ...draws.map((draw, index) => placed(index * pitch, 0, w, h, draw)));

/** A symbol with its pays for five, four and three reels. */
const payCard =
  (id: number, size: number): Draw =>
  (ctx, w, h) => {
    const lines = pays[id]!.flatMap((pay, index) => {
      const y = h / 2 - 14 + (1 - index) * 30;
      return [
        placed(size + 4, y, 34, 28, text(`${index + 3}×`, { size: 18, fill: ['#ffffff'], align: 'left' })),
        placed(size + 34, y, 54, 28, text(String(pay), { ...GOLD_TEXT, size: 23, align: 'left' })),
      ];
    });
    layers(well('black', 0.4, 14), placed(4, (h - size) / 2, size, size, symbol(id)), ...lines)(ctx, w, h);
  };

/** The cells that count with a choice, and the factor of its stake. */
const choiceCard = ({ line, value }: (typeof choices)[number]): Draw =>
  layers(
    well('black', 0.4, 14),
    placed(0, 14, 180, 50, text(String(line), GOLD_TEXT)),
    ...Array.from({ length: 15 }, (_, cell) => {
      const [reel, rowIndex] = [cell % 5, Math.floor(cell / 5)];
      const color = reel < line || rowIndex === 1 ? '#19c2b4' : '#2e1206';
      return placed(10 + reel * 32, 78 + rowIndex * 38, 31, 36, panel({ color, radius: 5, rim: false, shadow: 0 }));
    }),
    placed(0, 210, 180, 44, text(`× ${value}`)),
  );

/** Small pictures for a line of text. The app puts their frame `above` pixels above the line. */
const inLine = (above: number, draws: Draw[]): Frame =>
  row(
    44,
    above + 44,
    48,
    draws.map((draw) => placed(0, above, 44, 44, draw)),
  );

export const tutorialFrames: Frames = {
  // The title reaches down to the upper row.
  ListItemBig: row(
    220,
    146,
    230,
    ANIMALS.map((id) => placed(0, 12, 220, 134, payCard(id, 120))),
  ),
  ListItemSmall: row(
    160,
    144,
    168,
    [9, 10, 11, 12, 13, 14].map((id) => placed(0, 24, 160, 120, payCard(id, 80))),
  ),
  ListLinePay: row(180, 274, 192, choices.map(choiceCard)),
  Jackpot: row(190, 190, 220, [100, 100, 100].map(symbol)),
  ListItemBonus: inLine(8, ANIMALS.map(symbol)),
  ListReward: inLine(12, ANIMALS.map(symbol)),
  ListArrowBonus: inLine(10, ARROWS.map(arrowCard)),
  TuTruong: frame(84, 84, symbol(1)),
  RateThree: frame(84, 84, symbol(2)),
  RateFive: frame(84, 84, symbol(3)),
  Scatter: frame(84, 84, symbol(4)),
};
