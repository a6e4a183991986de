/*
 * Checks the controls that take focus or hold a state: keyboard order, check box groups, the
 * toggle and a button's looks. Events are emitted directly on the controls, and tweens move only
 * when a test advances GSAP's root. Focus is shared through InputManager, so it is cleared after
 * each test, and the groups have names of their own to keep their controls apart.
 */
import { gsap } from 'gsap';
import { Sprite, Texture } from 'pixi.js';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { InputManager } from './Interaction/InputManager.ts';
import { UIButtonSingleSprite } from './UIButtonSingleSprite.ts';
import { UICheckBox } from './UICheckBox.ts';
import { UICheckBoxGroup } from './UICheckBoxGroup.ts';
import { UIInputBase } from './UIInputBase.ts';
import { UIToggleButton } from './UIToggleButton.ts';

const picture = (size = 20) => new Sprite({ texture: Texture.WHITE, width: size, height: size });
const pointer = {
  pointerId: 1,
  button: 0,
  pointerType: 'touch',
  global: { x: 0, y: 0 },
  preventDefault: vi.fn(),
} as never;

function tap(node: { emit(name: string, event: never): unknown }): void {
  node.emit('pointerdown', pointer);
  node.emit('pointerup', pointer);
}

beforeEach(() => {
  gsap.ticker.remove(gsap.updateRoot);
});
afterEach(() => {
  InputManager.blur();
});

test('Tab goes through a group by the tab indexes and round; the arrows stop at its ends', () => {
  const controls = [2, 0, 1].map((index) => new UIInputBase(index, 'tab test'));
  // The controls by tab index 0, 1 and 2, unlike the order they were made in; key() answers with a
  // place in this list.
  const order = [controls[1], controls[2], controls[0]];
  const key = (name: string) => {
    const event = { key: name, preventDefault: vi.fn() } as unknown as KeyboardEvent;
    // The key goes to whichever control has the focus now, so a row of calls walks on from one to
    // the next.
    (InputManager.focused as UIInputBase).keyDownEvent(event);
    return order.indexOf(InputManager.focused as UIInputBase);
  };
  order[0]!.focus();
  expect([key('Tab'), key('Tab'), key('Tab')]).toEqual([1, 2, 0]);
  expect([key('ArrowUp'), key('ArrowDown'), key('ArrowDown'), key('ArrowDown')]).toEqual([0, 1, 2, 2]);
  expect(controls.filter((control) => control.focused)).toHaveLength(1);
  order[2]!.destroy();
  // Destroying the focused control must also release the focus, or later keys would go to a dead
  // object.
  expect(InputManager.focused).toBeUndefined();
});

test('one box of a group is checked, and only the tapped one reports a change', () => {
  const boxes = [1, 2, 3].map(
    () => new UICheckBox({ background: picture(), checkMark: picture(), checkGroup: 'check test' }),
  );
  const changes: string[] = [];
  boxes.forEach((box, index) => box.on('change', (checked: boolean) => changes.push(`${index} ${checked}`)));
  // The first box made is checked without a tap. It loses its mark later without reporting it, and
  // the second tap on a checked box changes nothing.
  expect(UICheckBoxGroup.getChecked('check test')).toBe(boxes[0]);
  tap(boxes[1]!);
  tap(boxes[1]!);
  expect(boxes.map((box) => box.checkMark.visible)).toEqual([false, true, false]);
  expect(changes).toEqual(['1 true']);
});

test('a toggle flips on the press, and a second press turns its thumb back', () => {
  const onToggleClick = vi.fn();
  const toggle = new UIToggleButton({ background: picture(100), thumb: picture(), onToggleClick });
  toggle.emit('pointerdown', pointer);
  // The tiny step gets the tween going and the next adds 0.1 s: half of its 0.2 s at an even pace
  // takes the thumb from 100 to 50.
  gsap.updateRoot(gsap.globalTimeline.time() + 0.001);
  gsap.updateRoot(gsap.globalTimeline.time() + 0.1);
  expect([toggle.thumb.x, toggle.textOff.visible, onToggleClick.mock.calls]).toEqual([50, true, [[toggle]]]);
  toggle.emit('pointerdown', pointer);
  gsap.updateRoot(gsap.globalTimeline.time() + 1);
  expect(toggle.thumb.x).toBe(100);
});

test('a button shows whether it can be pressed, and lights up only under the mouse', () => {
  // Both textures draw the same pixels, but they are separate objects, so look() can tell them
  // apart by identity.
  const [up, off] = [Texture.WHITE, new Texture({ source: Texture.WHITE.source, label: 'off' })];
  const button = new UIButtonSingleSprite({ textureUp: up, textureDisable: off, text: 'Play' });
  const look = (): string[] => {
    const shown = button.children.filter((part) => part.visible && part instanceof Sprite) as Sprite[];
    // The light is a second sprite blended over the picture, so hovering gives two entries instead
    // of a swapped one.
    return shown.map(({ texture, blendMode }) => (texture === off ? 'off' : blendMode === 'screen' ? 'light' : 'up'));
  };
  const looks = [look()];
  for (const change of [
    () => button.emit('pointerover', pointer),
    () => button.emit('pointerout', pointer),
    () => (button.enabled = false),
    () => (button.enabled = true),
  ]) {
    change();
    looks.push(look());
  }
  expect(looks).toEqual([['up'], ['up', 'light'], ['up'], ['off'], ['up']]);
  button.enabled = false;
  expect([button.interactive, button.txtName!.tint]).toEqual([false, button.colorDisabled]);
});
