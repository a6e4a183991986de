import { gsap } from 'gsap';
import { Texture } from 'pixi.js';
import type { Container, Sprite } from 'pixi.js';
import { beforeEach, expect, test } from 'vitest';
import { passTweens } from '../../../test/passTweens.ts';
import { Button } from '../themed/Button.ts';
import { UIButtonSingleSprite } from '../kit/UIButtonSingleSprite.ts';
import { LabelButton } from './LabelButton.ts';
import { SpriteButton } from './SpriteButton.ts';
import { TextSpriteButton } from './TextSpriteButton.ts';
import { TextureButton } from './TextureButton.ts';

function picture(width: number, height: number): Texture {
  return new Texture({ source: Texture.WHITE.source, orig: { x: 0, y: 0, width, height } as never });
}

beforeEach(() => {
  gsap.ticker.remove(gsap.updateRoot);
});

test('a texture button shows one picture for each look and keeps its size when one is exchanged', () => {
  const button = new TextureButton(picture(60, 40), undefined, picture(60, 40), 'btnTest');
  expect([button.name, button.width, button.height, button.children.length]).toEqual(['btnTest', 60, 40, 4]);
  const look = () =>
    [button.upSprite, button.hoverSprite, button.downSprite, button.disableSprite].map((s) => s.visible);

  button.emit('pointerover', { button: 0 } as never);
  button.emit('pointerdown', { button: 0 } as never);
  expect(look()).toEqual([false, false, true, false]);
  button.emit('pointerout', { button: 0 } as never);
  expect(look()).toEqual([true, false, false, false]);
  button.enabled = false;
  button.emit('pointerover', { button: 0 } as never);
  expect([look(), button.interactive]).toEqual([[false, false, false, true], false]);

  button.upSprite.texture = picture(300, 200);
  expect(button.upSprite.width).toBe(60);
});

const BUTTONS: [string, () => Container][] = [
  ['a sprite button', () => new SpriteButton(picture(60, 40))],
  ['a label button', () => new LabelButton(picture(60, 40), 'OK', {})],
  ['a texture button', () => new TextureButton(picture(60, 40), picture(60, 40), picture(60, 40))],
];

function lookOf(button: Container): unknown {
  button.updateLocalTransform();
  const { a, d, tx, ty } = button.localTransform;
  return [a, d, tx, ty, button.alpha, button.children.map((child, n) => child.visible && n).filter((n) => n !== false)];
}

test.each([
  ...BUTTONS,
  ['a lit button', () => new UIButtonSingleSprite({ textureUp: picture(60, 40), text: 'OK' })] as const,
])('%s looks as before when the finger has slid off it', (_name, create) => {
  const button = create();
  const look = (): unknown => lookOf(button);
  button.emit('pointerdown', { button: 0 } as never);
  button.emit('pointerupoutside', { button: 0 } as never);
  passTweens(1);
  const first = look();
  button.emit('pointerdown', { button: 0 } as never);
  passTweens(1);
  expect(look()).not.toEqual(first);
  button.emit('pointerupoutside', { button: 0 } as never);
  passTweens(1);
  expect(look()).toEqual(first);
});

// What has left the screen isn't told that the finger has left, too.
test.each(BUTTONS)('%s looks as before when its own tap has closed its window', (_name, create) => {
  const button = create();
  const first = lookOf(button);
  for (const event of ['pointerover', 'pointerdown', 'pointerup'] as const)
    button.emit(event, { button: 0, pointerType: 'touch' } as never);
  passTweens(1);
  expect(lookOf(button)).toEqual(first);
});

test.each(BUTTONS)('%s keeps its size through five quick taps', (_name, create) => {
  const button = create();
  const first = lookOf(button);
  for (let tap = 0; tap < 5; tap++) {
    button.emit('pointerdown', { button: 0 } as never);
    passTweens(0.05);
    button.emit('pointerup', { button: 0 } as never);
    passTweens(0.05);
  }
  button.emit('pointerout', { button: 0 } as never);
  passTweens(1);
  expect(lookOf(button)).toEqual(first);
});

test('a custom hit area starts at the origin and outlives layouts', () => {
  const button = Button.FromTexture(picture(60, 40));
  button.customHitArea = { width: 120, height: 80 };
  button.width = 70;
  expect(button.hitArea).toMatchObject({ x: 0, y: 0, width: 120, height: 80 });
});

test('a sprite button that gets another picture under the pointer shows no trace of the old one', () => {
  const button = new SpriteButton(picture(60, 40));
  button.handleEvent('hover');
  const next = (button.texture = picture(60, 40));
  expect(button.children.map((light) => (light as Sprite).texture)).toEqual([next]);
});

test('a sprite button scales about the middle of its picture and stays where its owner puts it', () => {
  const button = new SpriteButton(picture(100, 50));
  button.scale.set(0.5);
  button.x = 10;
  const middle = () => button.localTransform.apply({ x: 50, y: 25 });
  const place = () => (button.updateLocalTransform(), middle());
  const resting = place();

  button.handleEvent('hover');
  passTweens(0.2);
  expect(button.scale.x).toBeCloseTo(0.55);
  expect(place().x).toBeCloseTo(resting.x);
  expect(place().y).toBeCloseTo(resting.y);

  button.x = 200;
  button.handleEvent('out');
  passTweens(0.2);
  expect([button.x, button.scale.x, button.pivot.x, button.origin.x]).toEqual([200, 0.5, 0, 0]);
});

test('a disabled sprite button is grey and ignores taps', () => {
  const button = new SpriteButton(picture(100, 50));
  button.enabled = false;
  button.handleEvent('down');
  expect([button.tint, button.interactive, button.currentState]).toEqual([0xbdbdbd, false, 'disable']);
  button.enabled = true;
  expect([button.tint, button.currentState]).toEqual([0xffffff, 'up']);
});

test('the caption of a label button shrinks in its proportions', () => {
  const button = new LabelButton(picture(200, 60), 'A caption that is far too long for it', { fontSize: 30 });
  expect([button.width, button.checkTextOutSize(150)]).toEqual([200, true]);
  const ratio = button.captionText.width / button.captionText.height;
  button.resizeTextName(150);
  expect(button.captionText.width).toBeLessThanOrEqual(150.01);
  expect(button.captionText.width / button.captionText.height).toBeCloseTo(ratio);
});

test('a label shrinks until it fits its picture, and padding may be negative', () => {
  const button = new TextSpriteButton(picture(120, 40), 'OK');
  expect([button.textName.style.fontSize, button.name]).toEqual([25, 'OK']);
  button.updateText('A rather long label');
  expect(button.textName.width).toBeLessThanOrEqual(110);
  const { fontSize } = button.textName.style;
  button.changeStyleText({ fill: 0xff0000, fontSize: 25 }, -40);
  expect(button.textName.style.fontSize).toBeGreaterThan(fontSize);
});
