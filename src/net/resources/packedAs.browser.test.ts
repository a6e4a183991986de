import { Container, Rectangle, Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { pageRenderer } from '../../../test/pageRenderer.ts';
import { Atlas } from './Atlases.ts';
import { loadAtlasPage } from './loadAtlasPage.ts';

const renderer = pageRenderer();

interface Packing {
  size: number;
  frames: Record<string, object>;
  /** Colours by the place that they fill. */
  pixels: [string, number, number, number, number][];
}

/** "Flag" is 20 × 10 pixels: red on the left, blue on the right, with an empty margin of 2 around. */
const before: Packing = {
  size: 64,
  frames: {
    'Flag.png': { frame: { x: 8, y: 8, w: 20, h: 10 } },
    'Dot.png': { frame: { x: 40, y: 8, w: 4, h: 4 } },
  },
  pixels: [],
};

/** The same pictures after an operator has packed them anew: without margins, turned, and with other names. */
const anew: Packing = {
  size: 128,
  frames: {
    Dot: { frame: { x: 0, y: 0, w: 4, h: 4 } },
    'flags/Flag': {
      frame: { x: 100, y: 50, w: 16, h: 6 },
      rotated: true,
      trimmed: true,
      spriteSourceSize: { x: 2, y: 2, w: 16, h: 6 },
      sourceSize: { w: 20, h: 10 },
    },
  },
  pixels: [
    ['lime', 0, 0, 128, 128],
    ['red', 100, 50, 6, 8],
    ['blue', 100, 58, 6, 8],
  ],
};

async function picture({ size, pixels }: Packing): Promise<Blob> {
  const canvas = new OffscreenCanvas(size, size);
  const context = canvas.getContext('2d')!;
  for (const [colour, ...place] of pixels) {
    context.fillStyle = colour;
    context.fillRect(...place);
  }
  return canvas.convertToBlob();
}

function describe({ size, frames }: Packing): Blob {
  return new Blob([JSON.stringify({ frames, meta: { image: 'Late.png', scale: 1, size: { w: size, h: size } } })]);
}

test('a late picture that was packed anew since the start is drawn whole, with nothing of its neighbours', async () => {
  let served = before;
  const read = (file: string): Promise<Blob> =>
    file === 'Late.png' ? picture(served) : Promise.resolve(describe(served));
  await loadAtlasPage({ read, later: (readLate) => readLate }, 'Late', () => undefined, true);
  served = anew;

  const texture = Atlas.get('Late')!.frames.get('Flag') as Texture;
  const root = new Container({ children: [new Sprite(texture)] });
  const colours = (): string[] => {
    renderer.render(root);
    return [3, 8, 12, 17, 1, 19].map((x) =>
      renderer.extract.pixels({ target: root, frame: new Rectangle(x, 5, 1, 1) }).pixels.join(),
    );
  };
  const [red, blue, nothing] = ['255,0,0,255', '0,0,255,255', '0,0,0,0'];
  await vi.waitFor(() => expect(colours()).toEqual([red, red, blue, blue, nothing, nothing]));
});
