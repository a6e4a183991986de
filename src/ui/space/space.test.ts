import { Rectangle, RenderTexture, Texture } from 'pixi.js';
import { expect, test } from 'vitest';
import { Camera3D } from './Camera3D.ts';
import { Container3D } from './Container3D.ts';
import { CurvedStrip } from './CurvedStrip.ts';
import { Plane3D } from './Plane3D.ts';
import { WarpedSprite } from './WarpedSprite.ts';

const makeCamera = () => new Camera3D({ centre: { x: 640, y: 560 }, focus: 1280, near: 10, far: 10_000 });

test('a node is drawn nearer to the centre the deeper it lies, and follows its parent', () => {
  const camera = makeCamera();
  const parent = camera.addChild(new Container3D()).setPose({ x: 640, y: 100 });
  const { localTransform } = parent.addChild(new Plane3D()).setPose({ y: 325, z: 400 });
  camera.project();
  expect([localTransform.tx, Math.round(localTransform.ty)]).toEqual([640, 457]);
  expect(localTransform.a).toBeCloseTo(1280 / 1680);

  parent.x = 682;
  camera.project();
  expect(localTransform.tx).toBeCloseTo(672);
});

test('a node behind the near plane is not drawn', () => {
  const camera = makeCamera();
  const plane = camera.addChild(new Plane3D()).setPose({ z: -1275 });
  camera.project();
  expect(plane.localTransform.a).toBe(0);
});

test.each([
  ['lying face up', { eulerX: -1 }, true],
  ['lying face down', { eulerX: -1, eulerY: Math.PI }, false],
  ['sideways and face down', { eulerX: -1, eulerY: Math.PI, eulerZ: -Math.PI / 2 }, false],
  ['sideways and turned over', { eulerX: Math.PI - 1, eulerY: Math.PI, eulerZ: -Math.PI / 2 }, true],
])('the camera tells the front of a card %s', (_name, angles, isFront) => {
  const camera = makeCamera();
  const card = camera.addChild(new Container3D()).setPose({ x: 403, y: 335, ...angles });
  expect(card.isFrontFace(camera)).toBe(isFront);
});

test('the vertical lines of a strip meet in one point', () => {
  const path = [0, 400].map((x) => ({ x, y: 0 }));
  const texture = RenderTexture.create({ width: 400, height: 200 });
  const strip = new CurvedStrip(texture, path, { toward: { x: -200, y: 200 }, factor: -0.25 });
  const { minX, minY, maxX } = strip.geometry.bounds;
  // The top corners lie on the lines from the path's ends to (800, -800).
  const [leftX] = strip.geometry.positions;
  expect(leftX).toBeCloseTo(-minY);
  expect(maxX).toBeCloseTo(400 - minY / 2);
  expect(minX).toBeLessThan(0);
});

test('a picture without its margin is drawn where it lies in the whole one, and nothing beside it', () => {
  const { source } = RenderTexture.create({ width: 100, height: 100 });
  const frame = new Rectangle(20, 0, 30, 40);
  const texture = new Texture({ source, frame, orig: new Rectangle(0, 0, 60, 40), trim: new Rectangle(15, 0, 30, 40) });
  const sprite = new WarpedSprite(texture, 2, 2);
  sprite.warp((u, v) => ({ x: u * 60, y: v * 40 }));
  const { minX, maxX } = sprite.geometry.bounds;
  expect([minX, maxX]).toEqual([15, 45]);
  const onPage = [...texture.textureMatrix.multiplyUvs(Float32Array.from(sprite.geometry.uvs))];
  expect(onPage.map((share) => Math.round(share * 100))).toEqual([20, 0, 50, 0, 20, 40, 50, 40]);
});
