import { expect, test } from 'vitest';
import { goldenFang } from './goldenfang/server.ts';
import { luckyDragons } from './luckydragons/server.ts';
import { thanTai } from './thantai/server.ts';
import { playSlot } from '../gameServer/slots/playSlot.ts';

// Enough to notice a slot that gives its coins away. For a look at the tables: SPINS=1000000 npm run unit -- payback --silent=false
const spins = Number(process.env['SPINS'] ?? 20_000);

test.each([
  { name: 'Lucky Dragons', game: luckyDragons, request: { bm: 500, ddc: 50 }, stake: 500 },
  { name: 'Lucky Dragons on ten lines', game: luckyDragons, request: { bm: 100, ddc: 10 }, stake: 100 },
  { name: 'Golden Fang', game: goldenFang, request: { bm: 100, ddc: 1 }, stake: 800 },
  { name: 'Golden Fang with the dearest symbols', game: goldenFang, request: { bm: 100, ddc: 5 }, stake: 8800 },
  { name: 'God of Wealth', game: thanTai, request: { bm: 300, ddc: 30 }, stake: 300 },
  { name: 'God of Wealth on five lines', game: thanTai, request: { bm: 50, ddc: 5 }, stake: 50 },
])('$name gives back most of the stakes, and not more', { timeout: 600_000 }, ({ game, request, stake, name }) => {
  const evening = playSlot(game, request, stake, spins);
  if (process.env['SPINS']) console.log(name, evening);
  expect(evening.payback).toBeGreaterThan(0.88);
  expect(evening.payback).toBeLessThan(1.02);
  expect(evening.hits).toBeGreaterThan(0.12);
});
