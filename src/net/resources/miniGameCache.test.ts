import { expect, test, vi } from 'vitest';
import { fileController } from '../files/FileController.ts';
import { miniGameCache } from './miniGameCache.ts';

test('only what came from the server is saved, and all pages of an atlas under one name', () => {
  const save = vi.spyOn(fileController, 'saveResource').mockResolvedValue(undefined);
  const content = new Blob(['x']);
  miniGameCache.save({ type: 'atlas', address: 'https://server/mini/AtlasDicePack1.json?v=3', content });
  miniGameCache.save({ type: 'texture', address: 'file:///app/Table.png', content });
  miniGameCache.save({ type: 'texture', address: 'https://server/mini/..', content });
  expect(save.mock.calls.map(([{ name }, files]) => [name, files])).toEqual([
    ['AtlasDice', [{ file: 'AtlasDicePack1.json', content }]],
  ]);
});
