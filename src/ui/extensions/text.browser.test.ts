import 'pixi.js/unsafe-eval';
import { Container, Text, TextStyle, TexturePool, WebGLRenderer } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { installTextExtensions } from './text.ts';

const SIZE = 128;

test('a counting text looks as if it were new, and the scene is put together again only when it needs another texture', async () => {
  installTextExtensions();
  const renderer = new WebGLRenderer();
  await renderer.init({ width: SIZE, height: SIZE, antialias: false });
  const pixels = (scene: Container): string => {
    renderer.render(scene);
    const data = new Uint8Array(4 * SIZE * SIZE);
    renderer.gl.readPixels(0, 0, SIZE, SIZE, renderer.gl.RGBA, renderer.gl.UNSIGNED_BYTE, data);
    return data.join();
  };
  const sceneWith = (text: string): Container<Text> => {
    const place = { anchor: 0.5, x: 64, style: new TextStyle({ fill: 'white' }) };
    const scene = new Container<Text>({ isRenderGroup: true });
    scene.addChild(new Text({ ...place, text, y: 64 }), new Text({ ...place, text: 'coins', y: 90 }));
    return scene;
  };
  const counting = sceneWith('10');
  const amount = counting.children[0]!;
  pixels(counting);
  const build = vi.spyOn(renderer.renderPipes.batch, 'buildStart');

  const steps: [text: string, builds: number, before?: () => void][] = [
    ['11', 0],
    ['38', 0],
    ['12345678', 1],
    ['', 1, () => (amount.visible = false)],
    ['', 0, () => (amount.text = '40')],
    ['41', 1, () => (amount.visible = true)],
    // As after a lost graphics context.
    ['42', 1, () => amount.unload()],
    // Equal texts of one style share a texture, and the other one is free for filters or to be destroyed.
    ['coins', 1],
    ['coins', 0, () => TexturePool.clear()],
  ];
  for (const [text, builds, before] of steps) {
    build.mockClear();
    before?.();
    if (text) amount.text = text;
    const shown = pixels(counting);
    expect(build, `for "${text}"`).toHaveBeenCalledTimes(builds);
    expect(pixels(sceneWith(text)) === shown, `"${text}" looks new`).toBe(true);
  }
});
