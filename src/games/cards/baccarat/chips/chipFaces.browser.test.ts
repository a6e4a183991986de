import { Texture } from 'pixi.js';
import { expect, test } from 'vitest';
import { pageRenderer } from '../../../../../test/pageRenderer.ts';
import { ChipFaces } from './ChipFaces.ts';

const renderer = pageRenderer();

function chipPicture(): Texture {
  const canvas = Object.assign(document.createElement('canvas'), { width: 50, height: 50 });
  canvas.getContext('2d')!.fillRect(0, 0, 50, 50);
  return Texture.from(canvas);
}

const pixelsOf = ({ source }: Texture): string => (source.resource as HTMLCanvasElement).toDataURL();

test('a chip that comes while the phone has taken the graphics context away is seen afterwards', async () => {
  const [faces, picture] = [new ChipFaces(), chipPicture()];
  const expected = pixelsOf(new ChipFaces().of(picture, '5K'));
  const context = renderer.gl.getExtension('WEBGL_lose_context')!;
  const next = (event: string): Promise<unknown> =>
    new Promise((resolve) => renderer.canvas.addEventListener(event, resolve, { once: true }));

  const lost = next('webglcontextlost');
  context.loseContext();
  await lost;
  const face = faces.of(picture, '5K');
  const restored = next('webglcontextrestored');
  // Only once the loss has been told to all.
  setTimeout(() => context.restoreContext());
  await restored;
  expect(pixelsOf(face)).not.toBe(expected);
  faces.redraw();
  expect(pixelsOf(face)).toBe(expected);
});
