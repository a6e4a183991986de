import 'pixi.js/unsafe-eval';
import { Container, Sprite, Texture, WebGLRenderer } from 'pixi.js';
import { expect, test } from 'vitest';
import { Flock } from './Flock.ts';

const SIZE = 64;

function picture(color: string): Texture {
  const canvas = Object.assign(document.createElement('canvas'), { width: 8, height: 8 });
  const context = canvas.getContext('2d')!;
  context.fillStyle = color;
  context.fillRect(0, 0, 8, 8);
  return Texture.from(canvas);
}

/** A body with a part beside it, as a fish wears its marks. */
function member(texture: Texture, x: number, y: number): Container {
  const body = new Container({ x, y, rotation: x / 10, alpha: 0.8 });
  body.addChild(new Sprite({ texture, anchor: 0.5, tint: 0xff80ff }), new Sprite({ texture, x: 6, scale: 0.5 }));
  return body;
}

test('a flock looks on every frame as if its members were in the scene', async () => {
  const renderer = new WebGLRenderer();
  await renderer.init({ width: SIZE, height: SIZE, antialias: false });
  const flock = new Flock('flock');
  const inFlock = new Container({ isRenderGroup: true });
  inFlock.addChild(new Sprite({ texture: picture('navy'), scale: 4 }), flock);
  const plain = new Container();
  const inScene = new Container();
  inScene.addChild(new Sprite({ texture: picture('navy'), scale: 4 }), plain);
  const pixels = (scene: Container): string => {
    renderer.render(scene);
    const data = new Uint8Array(SIZE * SIZE * 4);
    renderer.gl.readPixels(0, 0, SIZE, SIZE, renderer.gl.RGBA, renderer.gl.UNSIGNED_BYTE, data);
    return data.join();
  };

  const [red, green] = [picture('red'), picture('green')];
  const both = (change: (crowd: Container) => void): void => [flock.members, plain].forEach(change);
  const steps: ((crowd: Container) => void)[] = [
    (crowd) => crowd.addChild(member(red, 10, 10), member(red, 30, 20)),
    (crowd) => crowd.children[0]!.position.set(20, 40),
    (crowd) => crowd.addChild(member(red, 50, 50)),
    (crowd) => ((crowd.children[1]!.children[0] as Sprite).texture = green),
    (crowd) => (crowd.children[0]!.visible = false),
    (crowd) => crowd.removeChildAt(0).destroy({ children: true }),
    (crowd) => {
      for (let i = 0; i < 40; i++) crowd.addChild(member(i % 2 ? red : green, i, 63 - i));
    },
    (crowd) => crowd.removeChildren(3),
    (crowd) => crowd.removeChildren(),
  ];
  const seen = new Set<string>();
  for (const [i, step] of steps.entries()) {
    both(step);
    const expected = pixels(inScene);
    expect(pixels(inFlock) === expected, `after step ${i}`).toBe(true);
    seen.add(expected);
  }
  // Only taking the hidden one away changes nothing.
  expect(seen.size).toBe(steps.length - 1);
});
