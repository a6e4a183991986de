import { Container, Rectangle, Sprite, Text, Texture } from 'pixi.js';
import { expect, test } from 'vitest';
import { pageRenderer } from '../../../test/pageRenderer.ts';
import { Picture } from '../../net/resources/Picture.ts';
import { redrawAfterContextLoss } from '../contextLoss.ts';
import { lastingSnapshot } from './snapshot.ts';

const renderer = pageRenderer();
const SIZE = 50;

/** As the app loads it. */
async function loadedPicture(): Promise<Texture> {
  const canvas = Object.assign(document.createElement('canvas'), { width: SIZE, height: SIZE });
  canvas.getContext('2d')!.fillRect(0, 0, SIZE, SIZE);
  const file = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve));
  return new Texture({ source: await Picture.decode(file!) });
}

const pixelsOf = ({ source }: Texture): string => (source.resource as HTMLCanvasElement).toDataURL();

test('what is drawn while the phone has taken the graphics context away is seen afterwards', async () => {
  redrawAfterContextLoss(renderer, new Container());
  const picture = await loadedPicture();
  const draw = (): { drawing: Container; texture: Texture } => {
    const text = new Text({ text: '5K', style: { fill: 'white' } });
    const drawing = new Container({ children: [new Sprite(picture), text] });
    return { drawing, texture: lastingSnapshot(drawing, new Rectangle(0, 0, SIZE, SIZE)) };
  };
  const expected = pixelsOf(draw().texture);
  const context = renderer.gl.getExtension('WEBGL_lose_context')!;
  const next = (event: string): Promise<unknown> =>
    new Promise((resolve) => renderer.canvas.addEventListener(event, resolve, { once: true }));

  const lost = next('webglcontextlost');
  context.loseContext();
  await lost;
  const [seen, givenUp] = [draw(), draw()];
  expect(pixelsOf(seen.texture)).not.toBe(expected);
  givenUp.texture.destroy(true);
  const restored = next('webglcontextrestored');
  // Only once the loss has been told to all.
  setTimeout(() => context.restoreContext());
  await restored;
  const early = draw();

  await expect.poll(() => [seen, early].map(({ texture }) => pixelsOf(texture) === expected)).toEqual([true, true]);
  expect([seen, givenUp, early].map(({ drawing }) => drawing.destroyed)).toEqual([true, true, true]);
});
