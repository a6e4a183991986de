import { gsap } from 'gsap';
import { Container, Rectangle, Ticker } from 'pixi.js';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { cdp, userEvent } from 'vitest/browser';
import { pageRenderer } from '../../test/pageRenderer.ts';
import { Graphics } from './extensions/Graphics.ts';
import { InputManager } from './kit/Interaction/InputManager.ts';
import { UIScrolling } from './kit/UIScrolling.ts';
import { UIStackContainer } from './kit/UIStackContainer.ts';
import { UITextInput } from './kit/UITextInput.ts';
import { stage } from './stage.ts';
import { TextInput } from './themed/TextInput.ts';
import { SpriteButton } from './widgets/SpriteButton.ts';

const renderer = pageRenderer();
let root: Container;

beforeEach(() => {
  root = new Container();
});
afterEach(() => {
  vi.unstubAllGlobals();
  InputManager.blur();
  root.destroy({ children: true });
  stage.canvasRotation = 0;
  renderer.canvas.removeAttribute('style');
});

/** Draws, so that the scene graph knows where everything is. */
const draw = () => renderer.render(root);

function box(name: string, color = 0xff0000, size = 100): Container {
  const node = root.addChild(Graphics.Rectangle(0, 0, size, size, color));
  node.name = name;
  node.interactive = true;
  return node;
}

interface Finger {
  pointerId?: number;
  isPrimary?: boolean;
  button?: number;
  pointerType?: string;
}

/** Dispatches a touch event at a point of the window. */
function finger(type: string, clientX: number, clientY: number, options: Finger = {}): void {
  const init = { pointerId: 1, isPrimary: true, pointerType: 'touch', ...options, clientX, clientY, bubbles: true };
  const target = type === 'pointerdown' || document.elementFromPoint(clientX, clientY) ? renderer.canvas : document;
  target.dispatchEvent(new PointerEvent(type, { ...init, cancelable: true }));
}

test('a touch before the first picture is no error', () => {
  const onError = vi.fn((event: ErrorEvent) => event.preventDefault());
  addEventListener('error', onError);
  finger('pointerdown', 10, 10);
  finger('pointerup', 10, 10);
  removeEventListener('error', onError);
  expect(onError).not.toHaveBeenCalled();
});

test('each callback runs once, the parent after the child', () => {
  const seen: string[] = [];
  const parent = box('parent');
  const child = parent.addChild(Graphics.Rectangle(0, 0, 50, 50, 0));
  child.interactive = true;
  for (const [name, node] of Object.entries({ parent, child })) {
    node.mousedown = () => seen.push(`${name} down`);
    node.mouseclick = () => seen.push(`${name} click`);
  }
  draw();
  for (const pointerType of ['mouse', 'touch', 'pen']) {
    seen.length = 0;
    finger('pointerdown', 10, 10, { pointerType });
    finger('pointerup', 10, 10, { pointerType });
    expect(seen).toEqual(['child down', 'parent down', 'child click', 'parent click']);
  }
});

test('only the main button of a mouse presses, whichever others are held meanwhile', async () => {
  const seen: string[] = [];
  const node = box('node');
  for (const name of ['pointerdown', 'pointerup', 'pointerupoutside', 'pointertap', 'click', 'rightdown']) {
    node.on(name, () => seen.push(name));
  }
  draw();
  const bits = { left: 1, right: 2, middle: 4 };
  /** Presses the buttons that aren't held, and releases the others. */
  const use = async (...used: (keyof typeof bits)[]): Promise<string[]> => {
    seen.length = 0;
    let buttons = 0;
    for (const button of used) {
      buttons ^= bits[button];
      const type = buttons & bits[button] ? 'mousePressed' : 'mouseReleased';
      await cdp().send('Input.dispatchMouseEvent', { type, x: 50, y: 50, button, buttons, clickCount: 1 });
    }
    return [...seen];
  };
  const tap = ['pointerdown', 'pointerup', 'click', 'pointertap'];
  expect(await use('left', 'left')).toEqual(tap);
  expect(await use('middle', 'middle')).toEqual([]);
  expect(await use('right', 'right')).toEqual(['rightdown']);
  expect(await use('left', 'right', 'right', 'left')).toEqual(tap);
  expect(await use('left', 'right', 'left', 'right')).toEqual(tap);
  expect(await use('right', 'left', 'right', 'left')).toEqual(['rightdown', ...tap]);
});

test('a tap that slips to a neighbour counts for what was pressed, a longer way for neither', () => {
  const seen: string[] = [];
  const scene = box('scene', 0, 300);
  scene.mouseclick = ({ target }) => seen.push(target.name!);
  for (const [index, name] of ['left', 'right'].entries()) scene.addChild(box(name)).x = 100 * index;
  draw();
  for (const [from, to] of [
    [95, 110],
    [110, 95],
    [95, 130],
  ] as const) {
    finger('pointerdown', from, 50);
    finger('pointermove', to, 50);
    finger('pointerup', to, 50);
  }
  expect(seen).toEqual(['left', 'right', 'scene']);
});

test('a stopped click reaches neither the callbacks nor the listeners of the parents', () => {
  const parent = box('parent');
  const child = parent.addChild(Graphics.Rectangle(0, 0, 50, 50, 0));
  child.interactive = true;
  parent.mouseclick = vi.fn();
  const listener = vi.fn();
  parent.pointerTap(listener);
  child.mouseclick = (event) => event.stopPropagation();
  draw();
  finger('pointerdown', 10, 10);
  finger('pointerup', 10, 10);
  expect([vi.mocked(parent.mouseclick).mock.calls.length, listener.mock.calls.length]).toEqual([0, 0]);
});

test('a second tap is not meant for what the first one has put there, however long the phone has stalled', async () => {
  const frame = () => new Promise(requestAnimationFrame);
  const tap = (): void => {
    finger('pointerdown', 250, 250);
    finger('pointerup', 250, 250);
  };
  const below = box('below', 0x00ff00, 300);
  below.mouseclick = vi.fn();
  const above = box('above', 0xff0000, 300);
  above.mouseclick = () => {
    above.visible = false;
    const end = performance.now() + 700;
    while (performance.now() < end);
  };
  draw();
  tap();
  draw();
  tap();
  expect(below.mouseclick).not.toHaveBeenCalled();
  await frame();
  await frame();
  await new Promise((resolve) => setTimeout(resolve, 700));
  tap();
  expect(below.mouseclick).toHaveBeenCalledOnce();
});

test('a dragged object follows a pointer that runs ahead, a second finger leaves it alone', () => {
  const node = box('dragged');
  node.startDrag();
  draw();
  finger('pointerdown', 50, 50);
  finger('pointermove', 600, 300);
  finger('pointerdown', 610, 310, { pointerId: 2, isPrimary: false });
  finger('pointermove', 900, 600, { pointerId: 2, isPrimary: false });
  expect([node.x, node.y]).toEqual([550, 250]);
  finger('pointerup', 600, 300);
  finger('pointermove', 100, 100);
  expect([node.x, node.y]).toEqual([550, 250]);
});

test('a cancelled touch releases the button', async () => {
  const button = root.addChild(new SpriteButton(renderer.generateTexture(box('art'))));
  button.x = 200;
  const [release, click] = [vi.fn(), vi.fn()];
  button.on('pointerupoutside', release);
  button.mouseclick = click;
  draw();
  // The browser's own events: when it cancels a touch, it names no button.
  await cdp().send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: 220, y: 50 }] });
  expect(button.currentState).toBe('down');
  await cdp().send('Input.dispatchTouchEvent', { type: 'touchCancel', touchPoints: [] });
  expect(button.currentState).not.toBe('down');
  expect(release).toHaveBeenCalledOnce();
  expect(click).not.toHaveBeenCalled();
});

test('what a finger has pressed leaves the memory with the next touch', async () => {
  const touch = (x: number, pointerId: number): void => {
    draw();
    for (const type of ['pointerdown', 'pointerup']) finger(type, x, 50, { pointerId });
  };
  const pressed = ((): WeakRef<object> => {
    // Without a picture, which the renderer would keep for a while.
    const button = root.addChild(new Container({ eventMode: 'static', hitArea: new Rectangle(0, 0, 100, 100) }));
    touch(50, 11);
    button.destroy();
    return new WeakRef(button);
  })();
  touch(500, 12);
  await new Promise((resolve) => setTimeout(resolve));
  await cdp().send('HeapProfiler.collectGarbage');
  expect(pressed.deref()).toBeUndefined();
});

test('on a turned canvas the finger hits what it sees', () => {
  // The page turns the canvas clockwise to fill an upright screen: its top right corner is the stage's origin.
  Object.assign(renderer.canvas.style, { width: '720px', height: '1280px', position: 'fixed', left: '0', top: '0' });
  stage.canvasRotation = 90;
  const point = { x: 0, y: 0 };
  renderer.events.mapPositionToPoint(point, 720, 0);
  expect(point).toEqual({ x: 0, y: 0 });
  renderer.events.mapPositionToPoint(point, 0, 1280);
  expect(point).toEqual({ x: 1280, y: 720 });
});

test('a drag on a row scrolls, a tap selects, and the wheel shows what lies below and stops with the view', async () => {
  const taps: number[] = [];
  const scroll = root.addChild(new UIScrolling({ width: 300, height: 200 }));
  const rows = scroll.addChildToInner(new UIStackContainer(true));
  for (let i = 0; i < 30; i++) {
    const row = rows.addChild(Graphics.Rectangle(0, 0, 300, 50, 0x00ff00));
    row.interactive = true;
    row.pointerTap(() => taps.push(i));
  }
  draw();
  draw();
  const step = () => scroll.updateScrollPosition(1000 / 60);
  finger('pointerdown', 50, 180);
  finger('pointermove', 50, 80);
  step();
  // A finger that rests throws nothing.
  await new Promise((resolve) => setTimeout(resolve, 60));
  finger('pointerup', 50, 80);
  expect([scroll.innerContainer.y, taps]).toEqual([-100, []]);
  while (scroll.animating) step();
  draw();
  finger('pointerdown', 50, 10);
  finger('pointerup', 50, 10);
  expect(taps).toHaveLength(1);

  finger('pointerover', 50, 10);
  const wheel = () => new WheelEvent('wheel', { deltaY: 100, cancelable: true, bubbles: true });
  const cancelled = wheel();
  renderer.canvas.dispatchEvent(cancelled);
  expect([scroll.animating, cancelled.defaultPrevented]).toEqual([true, true]);
  const before = scroll.innerContainer.y;
  step();
  expect(scroll.innerContainer.y).toBeLessThan(before);
  scroll.destroy();
  const free = wheel();
  renderer.canvas.dispatchEvent(free);
  expect(free.defaultPrevented).toBe(false);
});

test('a text field takes real keys, composed letters and pasted text, and a press elsewhere ends it', async () => {
  const field = root.addChild(new TextInput());
  field.width = 300;
  const other = root.addChild(new UITextInput({ width: 200, height: 40, maxLength: 4 }, renderer));
  other.y = 100;
  draw();
  await userEvent.click(renderer.canvas, { position: { x: 100, y: 10 } });
  await userEvent.keyboard('bcde{ArrowLeft}{Backspace}{Home}a');
  expect([field.hasFocus, field.text]).toEqual([true, 'abce']);

  const page = document.querySelector('textarea')!;
  field.retrict = /x/;
  page.value = 'xកម្ព';
  page.dispatchEvent(new InputEvent('input', { isComposing: true }));
  expect(field.text).toBe('xកម្ព');
  page.dispatchEvent(new CompositionEvent('compositionend'));
  expect(field.text).toBe('កម្ព');

  await userEvent.click(renderer.canvas, { position: { x: 30, y: 110 } });
  expect([field.hasFocus, other.focused]).toEqual([false, true]);
  await userEvent.keyboard('123456');
  expect(other.value).toBe('1234');
  await userEvent.click(renderer.canvas, { position: { x: 900, y: 600 } });
  expect([other.focused, document.activeElement === page]).toEqual([false, false]);
});

test('a tap copies a text that can only be read', async () => {
  const digest = 'd41d8cd98f00b204';
  const field = root.addChild(Object.assign(new TextInput(), { isUpdateText: false, width: 300, text: digest }));
  draw();
  const copied = new Promise((resolve) => document.addEventListener('copy', () => resolve(String(getSelection()))));
  await userEvent.click(renderer.canvas, { position: { x: 100, y: 10 } });
  expect([await copied, field.text]).toEqual([digest, digest]);
});

// The two lie apart, as a quick second tap at the first one's place wouldn't count.
test.each([
  ['the word there', Intl.Segmenter, 10, 'Sokha'],
  ['everything in a browser that finds no words', undefined, 100, 'Sokha Dara'],
])('a double tap in a text selects %s', (_name, Segmenter, x, selected) => {
  vi.stubGlobal('Intl', { Segmenter });
  const field = root.addChild(new TextInput());
  field.width = 300;
  field.text = 'Sokha Dara';
  field.focus();
  draw();
  for (const type of ['pointerdown', 'pointerup', 'pointerdown', 'pointerup']) finger(type, x, 10);
  const { value, selectionStart, selectionEnd } = document.querySelector('textarea')!;
  expect(value.slice(selectionStart, selectionEnd)).toBe(selected);
});

test('the mouse events after a touch leave the keyboard to the field that the touch has opened, or wants to keep', () => {
  const field = root.addChild(new TextInput());
  box('button').mouseclick = () => field.focus();
  draw();
  const followAsMouse = () =>
    renderer.canvas.dispatchEvent(new MouseEvent('mousedown', { bubbles: true, cancelable: true }));
  for (const _ of ['opened', 'kept']) {
    finger('pointerdown', 50, 50);
    finger('pointerup', 50, 50);
    expect([field.hasFocus, followAsMouse()]).toEqual([true, false]);
  }
  finger('pointerdown', 900, 600);
  expect(followAsMouse()).toBe(true);
});

test('the click after a touch does not press the dialog that the touch has opened, but the next one does', () => {
  const button = document.createElement('button');
  const presses = vi.fn();
  button.addEventListener('click', presses);
  box('opener').mouseclick = () => document.body.append(button);
  draw();
  const click = () => button.dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true, detail: 1 }));
  finger('pointerdown', 50, 50);
  finger('pointerup', 50, 50);
  expect([button.isConnected, click(), presses.mock.calls.length]).toEqual([true, false, 0]);
  button.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true, clientX: 900, clientY: 600 }));
  expect([click(), presses.mock.calls.length]).toEqual([true, 1]);
  button.remove();
});

test('nothing goes on with a destroyed scene', () => {
  const button = root.addChild(new SpriteButton(renderer.generateTexture(box('art'))));
  button.handleEvent('hover');
  button.destroy();
  draw();
  expect(() => {
    gsap.updateRoot(gsap.globalTimeline.time() + 1);
    Ticker.shared.update();
    draw();
  }).not.toThrow();
});

test("the browser's menu stays closed on the canvas, so a press always gets its release", () => {
  const menu = new MouseEvent('contextmenu', { bubbles: true, cancelable: true });
  expect(renderer.canvas.dispatchEvent(menu)).toBe(false);
});
