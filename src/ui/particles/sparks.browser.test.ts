import 'pixi.js/unsafe-eval';
import { Container, Sprite, Texture, WebGLRenderer } from 'pixi.js';
import { expect, test } from 'vitest';
import { toFrames } from './Frames.ts';
import type { Frames } from './Frames.ts';
import { SparkLayer } from './SparkLayer.ts';

const SIZE = 64;

function picture(hue: number): Texture {
  const canvas = Object.assign(document.createElement('canvas'), { width: 8, height: 8 });
  const context = canvas.getContext('2d')!;
  context.fillStyle = `hsl(${hue} 100% 50%)`;
  context.fillRect(0, 0, 8, 8);
  return Texture.from(canvas);
}

test('particles look the same whether the renderer has just put the scene together or not', async () => {
  const renderer = new WebGLRenderer();
  await renderer.init({ width: SIZE, height: SIZE, antialias: false });
  const pixels = (): string => {
    renderer.render(stage);
    const data = new Uint8Array(SIZE * SIZE * 4);
    renderer.gl.readPixels(0, 0, SIZE, SIZE, renderer.gl.RGBA, renderer.gl.UNSIGNED_BYTE, data);
    return data.join();
  };
  const layer = new SparkLayer({
    lifetime: { min: 1, max: 1 },
    frequency: 1,
    spawnType: 'point',
    speed: { start: 10, end: 20 },
    color: { start: '#ffffff', end: '#808080' },
    alpha: { start: 1, end: 0.5 },
    addAtBack: true,
  });
  const neighbour = new Container();
  const stage = new Container({ isRenderGroup: true, children: [neighbour, layer] });
  const art = new Map<number, Frames>();
  const add = (hue: number, count = 1): void => {
    const frames = art.get(hue) ?? toFrames(picture(hue))[0]!;
    art.set(hue, frames);
    for (let i = 0; i < count; i++) {
      const place = { x: 10 + ((hue + i * 7) % 40), y: 10 + ((hue + i * 3) % 40), direction: hue, rotation: hue };
      layer.add({ ...place, spin: 1, speed: 1, scale: 1 + i / 9, lifetime: 1, frames }, 0);
    }
  };

  const steps: (() => void)[] = [
    () => add(0, 5),
    () => layer.move(0.1),
    () => layer.position.set(5, 3),
    () => (layer.alpha = 0.5),
    () => (layer.tint = 0x808080),
    () => add(100),
    () => layer.move(0.5),
    // More textures than one batch takes.
    () => {
      for (let i = 0; i <= renderer.limits.maxBatchableTextures; i++) add(i * 10, 2);
    },
    () => layer.move(0.2),
    () => layer.move(0.3),
  ];
  const seen = new Set<string>();
  for (const [i, step] of steps.entries()) {
    step();
    // The layer's own place and colour come a frame late.
    renderer.render(stage);
    const updated = pixels();
    neighbour.addChild(new Sprite(Texture.EMPTY));
    expect(pixels() === updated, `after step ${i}`).toBe(true);
    seen.add(updated);
  }
  expect(seen.size).toBe(steps.length);
});
