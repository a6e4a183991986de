import { NineSliceSprite, Rectangle, Texture } from 'pixi.js';
import { expect, test } from 'vitest';
import { pageRenderer } from '../../../test/pageRenderer.ts';
import { sliceBorders } from '../sliceBorders.ts';
import './display.ts';

const renderer = pageRenderer();

/** 20 × 20 pixels: a red frame and a blue middle, in a margin of 4 pixels on the left and 2 at the bottom. */
function picture(): Texture {
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = 20;
  const context = canvas.getContext('2d')!;
  context.fillStyle = 'red';
  context.fillRect(4, 0, 16, 18);
  context.fillStyle = 'blue';
  context.fillRect(10, 6, 4, 6);
  return Texture.from(canvas);
}

/** The colours from left to right and from top to bottom, through the middle. */
function draw(texture: Texture, border: number, width: number): string[] {
  const target = new NineSliceSprite({ texture, ...sliceBorders(border), width, height: 40 });
  return [new Rectangle(0, 20, width, 1), new Rectangle(width / 2, 0, 1, 40)].map((frame) => {
    const { pixels } = renderer.extract.pixels({ target, frame });
    const colour = (at: number): string => (pixels[at + 3]! < 128 ? '-' : pixels[at]! < 128 ? 'B' : 'R');
    return Array.from({ length: pixels.length / 4 }, (_, i) => colour(4 * i)).join('');
  });
}

test('a stretched panel stays where it is when a packer has cut off its margin', () => {
  const whole = picture();
  const trimmed = new Texture({
    source: whole.source,
    frame: new Rectangle(4, 0, 16, 18),
    orig: new Rectangle(0, 0, 20, 20),
    trim: new Rectangle(4, 0, 16, 18),
  });
  // The last border leaves nothing of the picture to stretch.
  for (const [border, width] of [
    [6, 60],
    [3, 60],
    [10, 20],
  ] as const)
    expect(draw(trimmed, border, width)).toEqual(draw(whole, border, width));
});
