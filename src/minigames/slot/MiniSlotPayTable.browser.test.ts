/*
 * Checks in a real browser that a pay table drawn before its symbol picture has loaded shows the
 * symbol once the file arrives, without being built anew. The test holds the file back with a
 * promise that it resolves by hand, and compares one pixel of the table before and after.
 */
import { Container, Rectangle, Texture } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { pageRenderer } from '../../../test/pageRenderer.ts';
import { Configs } from '../../core/Configs.ts';
import { Atlas } from '../../net/resources/Atlases.ts';
import { LatePicture } from '../../net/resources/LatePicture.ts';
import type { MiniGameBase } from '../MiniGameBase.ts';
import { OWN_ATLAS } from '../MiniGameResources.ts';
import { MiniSlotPayTable } from './MiniSlotPayTable.ts';

const renderer = pageRenderer();

async function redPicture(size: number): Promise<Blob> {
  const canvas = new OffscreenCanvas(size, size);
  const context = canvas.getContext('2d')!;
  context.fillStyle = '#f00';
  context.fillRect(0, 0, size, size);
  return canvas.convertToBlob();
}

test('symbols whose picture comes late appear in the open table', async () => {
  Object.assign(Configs, { MiniSlotConfig: { LineWin: {} } });
  // Set only when the picture calls `read`, so the loading must have been started by the first
  // rendering at the latest; otherwise the call of `arrive` below would fail.
  let arrive!: (file: Blob) => void;
  const read = (): Promise<Blob> => new Promise((resolve) => (arrive = resolve));
  const size = 8;
  const source = new LatePicture({ size: { w: size, h: size }, frames: [], read });
  Atlas.set(OWN_ATLAS, { frames: new Map([['itemWild', new Texture({ source })]]), lists: new Map() });
  const table = new MiniSlotPayTable({} as MiniGameBase);
  table.visible = true;
  const root = new Container({ children: [table] });
  const red = (): number => {
    renderer.render(root);
    // The middle symbol of the first win.
    return renderer.extract.pixels({ target: root, frame: new Rectangle(150, 107, 1, 1) }).pixels[0]!;
  };
  // Only the red channel is compared: it is low while the table's own background shows through,
  // and near 255 once the red picture is drawn.
  expect(red()).toBeLessThan(100);
  arrive(await redPicture(size));
  // The picture still has to be decoded after the file has arrived, so the check is repeated, and
  // each try renders the table again.
  await vi.waitFor(() => expect(red()).toBeGreaterThan(200));
});
