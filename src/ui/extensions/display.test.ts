import './display.ts';
import { gsap } from 'gsap';
import { Container, Rectangle, Sprite, Text, Texture } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { Graphics, dashes } from './Graphics.ts';
import { fitFontSize, toTextStyle } from './text.ts';

beforeEach(() => {
  gsap.ticker.remove(gsap.updateRoot);
  gsap.globalTimeline.clear();
});

function box(width: number, height: number): Container {
  const node = new Container();
  node.addChild(new Sprite({ texture: Texture.WHITE, width, height }));
  return node;
}

test('nodes stand on whole pixels, also when they are tweened or made with options', () => {
  const node = new Container({ x: 10.5, y: -10.5 });
  expect([node.x, node.y]).toEqual([11, -10]);
  gsap.to(node, { x: 21, duration: 1, ease: 'none' });
  gsap.updateRoot(gsap.ticker.time + 0.25);
  gsap.updateRoot(gsap.ticker.time + 0.5);
  expect(Number.isInteger(node.x)).toBe(true);
});

test('centring cuts the free room to whole pixels before it is halved', () => {
  const narrow = box(301, 10);
  narrow.setToCenterScreen();
  expect([narrow.x, narrow.y]).toEqual([489, 355]);
  const wide = box(1301, 10);
  wide.setXToCenterScreen();
  expect(wide.x).toBe(-11);
});

test('a container takes its anchor as a pivot in its own units', () => {
  const node = box(100, 50);
  node.scale.set(2);
  node.anchorX = 0.5;
  expect(node.pivot.x).toBe(50);
  const sprite = new Sprite(Texture.WHITE);
  sprite.anchorX = 0.5;
  expect([sprite.anchor.x, sprite.pivot.x]).toEqual([0.5, 0]);
});

test('destroying a node stops its tweens, those of its points too', () => {
  const parent = new Container();
  const child = parent.addChild(new Container());
  // From the first tween that overwrites others on, the library stops tweens with keyframes in another way.
  gsap.to(parent, { x: 1, duration: 1, overwrite: true });
  gsap.updateRoot(gsap.ticker.time + 0.1);
  const { scale } = child;
  gsap.to(child, { x: 100, alpha: 0, repeat: -1, duration: 1 });
  gsap.to(child, { keyframes: [{ scaleX: 2 }, { scaleX: 1 }], repeat: -1 });
  gsap.to(scale, { x: 2, repeat: -1, duration: 1 });
  gsap.updateRoot(gsap.ticker.time + 0.25);
  parent.destroy({ children: true });
  expect(gsap.getTweensOf([child, scale])).toEqual([]);
  expect(() => {
    child.x = 5;
    child.scaleX = 2;
  }).not.toThrow();
});

test('a double click runs only the double-click callback', () => {
  PreLoaderConfig.TimeDoubleClick = 300;
  const node = new Container();
  const click = vi.fn();
  const doubleClick = vi.fn();
  node.mousedbclick = doubleClick;
  node.mouseclick = click;
  const tap = () => node.mouseclick!(undefined as never);
  tap();
  tap();
  gsap.updateRoot(gsap.ticker.time + 10);
  expect([click.mock.calls.length, doubleClick.mock.calls.length]).toEqual([0, 1]);
});

test('a dragged object stays in its bounds and finds the upper sibling on release', () => {
  const parent = new Container();
  const lower = parent.addChild(box(200, 200));
  const upper = parent.addChild(box(200, 200));
  const marker = parent.addChild(box(200, 200));
  marker.name = 'dragBounding 1';
  const node = parent.addChild(box(20, 20));
  node.startDrag(new Rectangle(0, 0, 100, 50));
  const at = (x: number, y: number) => ({
    pointerId: 1,
    isPrimary: true,
    global: { x, y },
    getLocalPosition: () => ({ x, y }),
    stopPropagation: vi.fn(),
  });
  node.emit('pointerdown', at(5, 5) as never);
  node.emit('globalpointermove', { ...at(900, 900), pointerId: 2 } as never);
  expect(node.x).toBe(0);
  node.emit('globalpointermove', at(900, 900) as never);
  expect([node.x, node.y]).toEqual([100, 50]);
  node.emit('pointerup', at(100, 100) as never);
  expect(node.dropTarget).toBe(upper);
  expect(lower.parent).toBe(parent);
});

test('styles of the old flat form are translated', () => {
  const style = toTextStyle({
    fontSize: '14pt',
    fill: ['#ffffff', '#ff0000'],
    stroke: 0x112233,
    strokeThickness: 4,
    lineJoin: 'round',
    wordWrap: true,
  });
  expect(style.fontSize).toBeCloseTo(18.67, 2);
  expect(style.stroke).toEqual({ color: 0x112233, width: 4, join: 'round' });
  expect(style.breakWords).toBe(true);
  expect(() => new Text({ text: 'a', style }).width).not.toThrow();
});

test('a text without a value is empty, and fitting finds the largest size, but ends even when nothing fits', () => {
  const text = new Text({ text: 'long enough', style: { fontSize: 40 } });
  fitFontSize(text, 100);
  expect(text.width).toBeLessThanOrEqual(100);
  text.style.fontSize++;
  expect(text.width).toBeGreaterThan(100);
  fitFontSize(text, 0);
  expect(text.style.fontSize).toBe(8);
  text.text = undefined as never;
  expect(text.text).toBe('');
});

test('dashed lines end with ink', () => {
  const drawn = (length: number) => dashes(length, 10).map((dash) => dash.map((part) => Math.round(part * length)));
  expect(drawn(25)).toEqual([
    [0, 10],
    [15, 25],
  ]);
  expect(drawn(28)).toEqual([
    [0, 10],
    [15, 25],
    [25, 28],
  ]);
  expect(drawn(19)).toEqual([[0, 19]]);
});

test('an outline does not make a shape larger', () => {
  const { width, height } = Graphics.RoundedRectComplex(0, 0, 100, 40, 10, 0, 0, 10, 0xff0000, 1, 4, 0);
  expect([width, height]).toEqual([100, 40]);
});
