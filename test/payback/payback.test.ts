import { expect, test } from 'vitest';
import { playSlot } from './playSlot.ts';
import { paybackCases } from './paybackCases.ts';

// Enough to notice a slot that gives its coins away. For a look at the tables: SPINS=1000000 npm run unit -- payback --silent=false
const spins = Number(process.env['SPINS'] ?? 20_000);

test.each(paybackCases)('$name gives back most of the stakes, and not more', ({ game, request, stake, name, pick }) => {
  const simulation = playSlot(game, request, stake, spins, { pick });
  if (process.env['SPINS']) console.log(name, simulation);
  expect(simulation.payback).toBeGreaterThan(0.88);
  expect(simulation.payback).toBeLessThan(1.02);
  expect(simulation.hits).toBeGreaterThan(0.12);
});
