import 'pixi.js/unsafe-eval';
import { Container, Sprite, Texture, WebGLRenderer } from 'pixi.js';
import { expect, test } from 'vitest';
import { Flock } from './Flock.ts';
import { SpriteLayer } from './SpriteLayer.ts';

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

const sprite = (texture: Texture, x: number, y: number): Sprite =>
  new Sprite({ texture, x, y, anchor: 0.5, rotation: x / 10, scale: 2 });

const layers = [
  { layer: new Flock('flock'), make: member, surroundings: {} },
  { layer: new SpriteLayer('sprite layer'), make: sprite, surroundings: { x: 5, y: 3, scale: 0.8, alpha: 0.5 } },
];

test.each(layers)('a $layer.label looks as if its members were in the scene', async ({ layer, make, surroundings }) => {
  const renderer = new WebGLRenderer();
  await renderer.init({ width: SIZE, height: SIZE, antialias: false });
  const inLayer = new Container({ isRenderGroup: true });
  inLayer.addChild(new Sprite({ texture: picture('navy'), scale: 4 }), Object.assign(layer, surroundings));
  const plain = new Container(surroundings);
  const inScene = new Container();
  inScene.addChild(new Sprite({ texture: picture('navy'), scale: 4 }), plain);
  const pixels = (scene: Container): string => {
    renderer.render(scene);
    const data = new Uint8Array(SIZE * SIZE * 4);
    renderer.gl.readPixels(0, 0, SIZE, SIZE, renderer.gl.RGBA, renderer.gl.UNSIGNED_BYTE, data);
    return data.join();
  };

  const [red, green] = [picture('red'), picture('green')];
  const both = (change: (crowd: Container) => void): void => [layer.members, plain].forEach(change);
  const steps: ((crowd: Container) => void)[] = [
    (crowd) => crowd.addChild(make(red, 10, 10), make(red, 30, 20)),
    (crowd) => crowd.children[0]!.position.set(20, 40),
    (crowd) => crowd.addChild(make(red, 50, 50)),
    (crowd) => (((crowd.children[1]!.children[0] ?? crowd.children[1]) as Sprite).texture = green),
    (crowd) => (crowd.children[0]!.visible = false),
    (crowd) => crowd.removeChildAt(0).destroy({ children: true }),
    (crowd) => {
      for (let i = 0; i < 40; i++) crowd.addChild(make(i % 2 ? red : green, i, 63 - i));
    },
    (crowd) => crowd.removeChildren(3),
    (crowd) => crowd.removeChildren(),
  ];
  const seen = new Set<string>();
  for (const [i, step] of steps.entries()) {
    both(step);
    const expected = pixels(inScene);
    expect(pixels(inLayer) === expected, `after step ${i}`).toBe(true);
    seen.add(expected);
  }
  // Only taking the hidden one away changes nothing.
  expect(seen.size).toBe(steps.length - 1);
});
