import { Color, Container, Graphics, Rectangle, Sprite, Texture } from 'pixi.js';
import { expect, test } from 'vitest';
import { pageRenderer } from '../../test/pageRenderer.ts';
import { Picture } from '../net/resources/Picture.ts';
import { redrawAfterContextLoss } from './contextLoss.ts';

const renderer = pageRenderer();
const SIZE = 10;
const COLOURS = Array.from({ length: 40 }, (_, i) => new Color({ h: i * 9, s: 80, l: 50 }).toHex());

function draw(colour: string): HTMLCanvasElement {
  const canvas = Object.assign(document.createElement('canvas'), { width: SIZE, height: SIZE });
  const context = canvas.getContext('2d')!;
  context.fillStyle = colour;
  context.fillRect(0, 0, SIZE, SIZE);
  return canvas;
}

/** As the app loads it. */
async function loadedPicture(colour: string): Promise<Texture> {
  const file = await new Promise<Blob | null>((resolve) => draw(colour).toBlob(resolve));
  return new Texture({ source: await Picture.decode(file!) });
}

test('after a lost graphics context all pictures are drawn as before, also those that were cached', async () => {
  const root = new Container();
  const [loaded, unseen] = [await loadedPicture('lime'), await loadedPicture('red')];
  const cached = new Container({
    y: SIZE,
    children: [new Graphics().rect(0, 0, SIZE, SIZE).fill('red'), new Sprite({ texture: loaded, x: SIZE })],
  });
  cached.cacheAsTexture(true);
  root.addChild(
    cached,
    ...COLOURS.map((colour, i) => new Sprite({ texture: Texture.from(draw(colour)), x: i * SIZE })),
  );
  redrawAfterContextLoss(renderer, root);
  const frame = new Rectangle(0, 0, COLOURS.length * SIZE, 2 * SIZE);
  const drawn = (): string => {
    renderer.render(root);
    const copy = document.createElement('canvas');
    Object.assign(copy, { width: frame.width, height: frame.height });
    const context = copy.getContext('2d')!;
    context.drawImage(renderer.canvas, 0, 0);
    const colourAt = (x: number, y: number): string =>
      new Color([...context.getImageData(x, y, 1, 1).data].slice(0, 3).map((part) => part / 255)).toHex();
    return [colourAt(5, 15), colourAt(SIZE + 5, 15), ...COLOURS.map((_, i) => colourAt(i * SIZE + 5, 5))].join();
  };
  const before = drawn();
  expect(before).toBe(['#ff0000', '#00ff00', ...COLOURS].join());
  // The page keeps no second copy.
  await expect
    .poll(() => [loaded, unseen].map(({ source }) => source.resource as unknown))
    .toEqual([undefined, undefined]);
  const restored = new Promise((resolve) =>
    renderer.canvas.addEventListener('webglcontextrestored', resolve, { once: true }),
  );
  // It comes back by itself.
  renderer.context.forceContextLoss();
  await restored;
  await expect.poll(drawn).toBe(before);
});
