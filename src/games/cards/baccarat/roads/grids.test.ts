import type { Graphics } from 'pixi.js';
import { expect, test } from 'vitest';
import { BaccaratTypes } from '../../../../rules/baccarat/BaccaratTypes.ts';
import { ROAD_ROWS } from '../../../../rules/baccarat/roads.ts';
import { BeadRoadGrid, MAIN_GRID } from './grids.ts';

const { PLAYER, BANKER, TIE } = BaccaratTypes.RESULT;

/** The colour and the place of each mark. */
const marksOn = (grid: BeadRoadGrid): unknown[] =>
  (grid.children.at(-1) as Graphics).context.instructions.map(({ action, data }) =>
    action === 'texture' ? [data.style, data.dx, data.dy] : data,
  );

test('a tie that comes to a full bead road pushes the first column out', () => {
  const results = Array.from({ length: ROAD_ROWS * MAIN_GRID.columns }, (_, index) => [index % 4 ? PLAYER : BANKER]);
  const [full, fresh] = [new BeadRoadGrid(), new BeadRoadGrid()];
  for (const result of [...results, [TIE]]) full.updateRoad(result);
  for (const result of [...results.slice(ROAD_ROWS), [TIE]]) fresh.updateRoad(result);
  expect(marksOn(full)).toEqual(marksOn(fresh));
});
