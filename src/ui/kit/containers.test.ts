/*
 * Checks the layout containers, the slider, the scroll view with its bar, the collapsing panel and
 * a button on real scene objects, without a renderer. Input is made by emitting pointer events
 * straight on the nodes. Time is moved by hand: passTweens() advances the tweens, and the scroll
 * tests hand updateScrollPosition() the length of a frame in milliseconds, often until animating
 * turns false. Results therefore don't depend on how fast the tests run.
 */
import { gsap } from 'gsap';
import { Container, Sprite, Texture } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import { passTweens } from '../../../test/passTweens.ts';
import { KEY_STACK_DIRECTION, UIStackContainer } from './UIStackContainer.ts';
import { UIButtonContains } from './UIButtonContains.ts';
import { UICollapse } from './UICollapse.ts';
import { UIGridContainer } from './UIGridContainer.ts';
import { UIScrollBar } from './UIScrollBar.ts';
import { UIScrolling } from './UIScrolling.ts';
import { UISlider } from './UISlider.ts';

const { DIRECT_CENTER, DIRECT_LEFT_TOP, DIRECT_RIGHT_BOTTOM } = KEY_STACK_DIRECTION;

function box(width: number, height: number): Container {
  // The size is set on the inner sprite, so the outer container keeps a scale of 1 and gets its
  // size from its content.
  const node = new Container();
  node.addChild(new Sprite({ texture: Texture.WHITE, width, height }));
  return node;
}

/** A pointer event as the scene graph sends it. */
function pointer(x: number, y: number, timeStamp = 0) {
  // Holds just a few fields of a real event, hence the cast. The time stamp matters in the flick
  // tests, where it tells how fast the finger moved.
  const event = { pointerId: 1, isPrimary: true, button: 0, global: { x, y }, nativeEvent: { timeStamp } };
  return { ...event, preventDefault: vi.fn(), stopPropagation: vi.fn() } as never;
}

beforeEach(() => {
  // Takes GSAP off its own clock; otherwise real time would also move the tweens between two
  // expectations.
  gsap.ticker.remove(gsap.updateRoot);
});

test.each([
  [DIRECT_LEFT_TOP, [0, 35, 80]],
  [DIRECT_CENTER, [-65, -30, 15]],
  [DIRECT_RIGHT_BOTTOM, [0, -35, -80]],
])('a stack in direction %i places its children by their sizes', (direction, expected) => {
  const stack = new UIStackContainer(true);
  stack.addChild(box(10, 30), box(10, 40), box(10, 50));
  stack.space = 5;
  stack.direction = direction;
  stack.updatePositionChild();
  // The last child begins at 80 and is 50 high. The total is 130 in all three directions, as it is
  // measured from the places without their sign and before centring.
  expect(stack._totalHeight).toBe(130);
  expect(stack.children.map((child) => child.y)).toEqual(expected);
});

test('a stack follows its children when they leave, hide or change places', () => {
  const stack = new UIStackContainer(false, true);
  const [a, b, c] = [box(10, 10), box(20, 10), box(30, 10)];
  stack.ignoreInvisible = true;
  stack.addChild(a, b, c);
  a.visible = false;
  // The layout is asked for here after hiding a child; the adding and removing below are followed
  // without such a call, because autoUpdate is on.
  stack.updatePositionChild();
  expect([b.x, c.x]).toEqual([0, 20]);
  // Adding a child again moves it to the end, so c comes first at 0 and b follows after its width
  // of 30.
  stack.addChild(b);
  expect([b.x, c.x]).toEqual([30, 0]);
  stack.removeChild(c);
  expect(b.x).toBe(0);
});

test('a grid is filled column by column or row by row', () => {
  const grid = new UIGridContainer(true);
  grid.addChild(...Array.from({ length: 6 }, () => box(100, 50)));
  const place = (index: number) => [grid.children[index]!.x, grid.children[index]!.y];
  grid.space = 10;
  grid.addColumn(4);
  // With four columns, index 5 is the second box of the second row: 100 + 10 across and 50 + 10
  // down.
  expect(place(5)).toEqual([110, 60]);
  grid.addRow(3);
  // With three rows the boxes run downwards: index 2 is at 2 * 60 = 120, and index 3 opens the
  // next column.
  expect([place(2), place(3)]).toEqual([
    [0, 120],
    [110, 0],
  ]);
});

test('a slider reports whole values once each and keeps inside its bounds', () => {
  const onValueChanging = vi.fn();
  const slider = new UISlider({ track: box(210, 10), handle: box(10, 10), vertical: false, onValueChanging });
  slider.value = 150;
  expect(slider.value).toBe(100);
  onValueChanging.mockClear();
  slider.value = 0;
  passTweens(1);
  slider.handle.emit('pointerdown', pointer(0, 0));
  // The handle can travel 200 pixels for 100 values. Pixel 1 is 0.5 and rounds to 1, 20 and 20.4
  // both give 10 and are told once, and 500 stops at 100.
  for (const x of [1, 20, 20.4, 500]) slider.handle.emit('globalpointermove', pointer(x, 0));
  slider.handle.emit('pointerup', pointer(500, 0));
  // The first 0 comes from setting the value.
  expect(onValueChanging.mock.calls.flat()).toEqual([0, 1, 10, 100]);
  expect(slider.handle.x).toBe(200);
});

test('a tap on the track of a slider chooses its value, and tells it once', () => {
  const onValueChange = vi.fn();
  const slider = new UISlider({ track: box(210, 10), handle: box(10, 10), vertical: false, onValueChange });
  onValueChange.mockClear();
  slider.track.emit('pointerdown', pointer(55, 5));
  slider.track.emit('pointerup', pointer(55, 5));
  passTweens(1);
  // The press centres the handle on 55, so its edge goes to 50, and 50 of 200 is a value of 25.
  // The release then reports it once.
  expect([onValueChange.mock.calls, slider.handle.x]).toEqual([[[25]], 50]);
});

test('an upright slider fills up to its handle, and follows new bounds', () => {
  const parts = { track: box(10, 210), handle: box(10, 10), fill: box(10, 1) };
  const slider = new UISlider({ ...parts, minValue: 100, maxValue: 300, value: 200 });
  const places = (): number[] => {
    passTweens(1);
    return [slider.handle.y, slider.fill!.height, slider.value];
  };
  expect(places()).toEqual([100, 100, 200]);
  slider.maxValue = 500;
  // New bounds leave the handle halfway, so the value becomes 100 + 0.5 * 400 = 300.
  expect(places()).toEqual([100, 100, 300]);
  slider.value = 500;
  expect(places()).toEqual([200, 200, 500]);
  slider.disabled = true;
  expect([slider.handle.interactive, slider.track.interactive]).toEqual([false, false]);
});

test('content pulled past its end resists, springs back at any frame rate and then rests', () => {
  for (const frame of [1000 / 120, 1000 / 30]) {
    const scroll = new UIScrolling({ width: 100, height: 200 });
    scroll.addChildToInner(box(100, 300));
    const rests = vi.fn();
    scroll.on('stopScrolling', rests);
    scroll.emit('pointerdown', pointer(0, 0));
    scroll.emit('globalpointermove', pointer(0, 100));
    scroll.updateScrollPosition(frame);
    // A pull of 100 past the start shows as only 20 after one frame, whatever the length of that
    // frame.
    expect(scroll.innerContainer.y).toBe(20);
    scroll.emit('pointerup', pointer(0, 100));
    // Gives the spring 400 ms of simulated time at either rate; the content must be back at 0 by
    // then and have announced its rest exactly once.
    for (let time = 0; time < 400; time += frame) if (scroll.animating) scroll.updateScrollPosition(frame);
    expect([scroll.innerContainer.y, rests.mock.calls.length, scroll.animating]).toEqual([0, 1, false]);
    scroll.destroy();
  }
});

test('a fling goes as far at 30 frames a second as at 120, and never passes the end', () => {
  const ways = [1000 / 120, 1000 / 30].map((frame) => {
    const scroll = new UIScrolling({ width: 100, height: 200 });
    scroll.addChildToInner(box(100, 3000));
    // This sets the content going rather than placing it at -20: it comes to rest beyond -80.
    scroll.setScrollPosition({ x: 0, y: -20 });
    while (scroll.animating) scroll.updateScrollPosition(frame);
    const way = scroll.innerContainer.y;
    scroll.setScrollPosition({ x: 0, y: -9000 });
    while (scroll.animating) scroll.updateScrollPosition(frame);
    // Content of 3000 in a view of 200 can move 2800 at most, so even a far stronger push ends
    // exactly there.
    expect(scroll.innerContainer.y).toBe(-2800);
    return way;
  });
  expect(ways[0]).toBeLessThan(-80);
  expect(Math.abs(ways[0]! - ways[1]!)).toBeLessThan(6);
});

test('a short flick moves a list as far on a slow phone, and one that ends in a rest only as far as the finger', () => {
  const flick = (frame: number, rest: number): number => {
    const scroll = new UIScrolling({ width: 100, height: 200 });
    scroll.addChildToInner(box(100, 3000));
    scroll.emit('pointerdown', pointer(0, 0));
    for (let time = 10; time <= 60; time += 10) {
      scroll.emit('globalpointermove', pointer(0, -time, time));
      // Moves come every 10 ms but frames only at multiples of their length, so with 50 ms there
      // is a single frame during the whole flick. The distance must hardly depend on that.
      if (time % frame === 0) scroll.updateScrollPosition(frame);
    }
    scroll.emit('pointerup', pointer(0, -60, 60 + rest));
    while (scroll.animating) scroll.updateScrollPosition(frame);
    return scroll.innerContainer.y;
  };
  const ways = [10, 20, 30, 50].map((frame) => flick(frame, 5));
  expect(Math.max(...ways)).toBeLessThan(-120);
  expect(Math.max(...ways) - Math.min(...ways)).toBeLessThan(6);
  // The finger rests for 45 ms before it lifts, so the list gets no glide and stays at the 60
  // pixels it was dragged; after 5 ms it glides past 120.
  expect(flick(50, 45)).toBe(-60);
});

test('a finger holds a sliding list, so that the row under it can be tapped', () => {
  const scroll = new UIScrolling({ width: 100, height: 200 });
  scroll.addChildToInner(box(100, 3000));
  scroll.setScrollPosition({ x: 0, y: -20 });
  scroll.updateScrollPosition(50);
  const place = scroll.innerContainer.y;
  expect(place).toBeLessThan(0);
  scroll.emit('pointerdown', pointer(0, 0));
  // The list was still sliding before the press, so three more frames would move it on if the
  // finger did not hold it.
  for (let frame = 0; frame < 3; frame++) scroll.updateScrollPosition(50);
  expect(scroll.innerContainer.y).toBe(place);
});

test('a short drag leaves the tap to the row, a longer one takes it', () => {
  const scroll = new UIScrolling({ width: 100, height: 200 });
  scroll.addChildToInner(box(100, 300));
  scroll.emit('pointerdown', pointer(0, 0));
  // The limit is 20 pixels: at 19 the rows still take the tap, at 20 the view shuts them out until
  // the finger lifts.
  scroll.emit('globalpointermove', pointer(0, -19));
  expect(scroll.interactiveChildren).toBe(true);
  scroll.emit('globalpointermove', pointer(0, -20));
  expect(scroll.interactiveChildren).toBe(false);
  scroll.emit('pointerup', pointer(0, -20));
  expect(scroll.interactiveChildren).toBe(true);
});

test('a tap leaves a list where it was, however the finger slips', () => {
  const scroll = new UIScrolling({ width: 100, height: 200 });
  scroll.addChildToInner(box(100, 3000));
  scroll.focusPosition({ x: 0, y: 700 });
  scroll.emit('pointerdown', pointer(0, 100));
  // Slips 16 pixels in steps of 4, which stays under the drag limit, so the list must end at its
  // old -500 without any glide.
  for (let step = 1; step <= 4; step++) scroll.emit('globalpointermove', pointer(0, 100 - 4 * step, 30 * step));
  scroll.updateScrollPosition(16);
  scroll.emit('pointerup', pointer(0, 84, 130));
  while (scroll.animating) scroll.updateScrollPosition(16);
  expect(scroll.innerContainer.y).toBe(-500);
});

test('focusing a point scrolls just enough', () => {
  const scroll = new UIScrolling({ width: 100, height: 200 });
  scroll.addChildToInner(box(100, 1000));
  const focus = (y: number) => (scroll.focusPosition({ x: 0, y }), scroll.innerContainer.y);
  // The view shows 200: 150 is in sight, 500 is brought to the lower edge at -300, 400 is then in
  // sight already, and 120 is brought to the upper edge.
  expect([focus(150), focus(500), focus(400), focus(120)]).toEqual([0, -300, -300, -120]);
});

test('a scroll bar moves with the content and the content with the bar; a destroyed view stands still', () => {
  const scroll = new UIScrolling({ width: 100, height: 200 });
  const bar = new UIScrollBar({ scrolling: scroll, track: box(10, 200), handle: box(10, 20) });
  passTweens(1);
  expect(bar.alpha).toBe(0);
  scroll.addChildToInner(box(100, 400));
  scroll.focusPosition({ x: 0, y: 400 });
  passTweens(1);
  // The content is at its end, so the handle is too: 200 of track less its own 20. A press at 100
  // then centres it at 90, half of 180, which puts the content at half of 200.
  expect([bar.alpha, bar.handle.y]).toEqual([1, 180]);
  bar.track.emit('pointerdown', pointer(0, 100));
  passTweens(1);
  expect(scroll.innerContainer.y).toBe(-100);

  scroll.setScrollPosition({ x: 0, y: -20 });
  scroll.destroy();
  // Destroyed in the middle of a fling, the view must stop, and it takes along the bar that was
  // bound to it.
  expect([scroll.animating, bar.destroyed]).toEqual([false, true]);
});

test('only about the rows in sight of a long list are drawn, and rows that leave it are seen again', () => {
  const scroll = new UIScrolling({ width: 100, height: 200 });
  const stack = scroll.addChildToInner(new UIStackContainer(true, true));
  stack.heightCustom = 20;
  stack.addChild(...Array.from({ length: 1000 }, () => box(100, 20)));
  // No renderer runs here, so the hook it would call for each frame is called by hand.
  const frames = () => [1, 2, 3].forEach(() => (scroll.onRender as () => void)());
  const drawn = () => stack.children.filter((row) => row.renderable).length;
  frames();
  expect(drawn()).toBeLessThan(40);
  scroll.focusPosition({ x: 0, y: 10000 });
  frames();
  expect(drawn()).toBeLessThan(60);
  // The view now shows 9800 to 10000, and row 495 begins at 9900, right in the middle.
  expect(stack.children[495]!.renderable).toBe(true);
  const away = stack.removeChildAt(0);
  // A row taken out while it was far from sight must not stay undrawn, or it would be invisible
  // wherever it is added next.
  expect(away.renderable).toBe(true);
  // The end index is excluded: 975 of the 999 rows go and 24 remain, few enough for all of them to
  // be drawn.
  stack.removeChildren(5, 980);
  frames();
  expect(drawn(), 'the rows of a list that has become short').toBe(stack.children.length);
});

test('a panel that is opened again while it closes stays open', () => {
  const panel = new UICollapse({ background: box(100, 80), open: false });
  // Three quick taps open, close and open again. The closing that was cut short must not hide the
  // panel later, which the 3 seconds give it time to do.
  for (const _tap of [1, 2, 3]) {
    panel.toggle();
    passTweens(0.1);
  }
  passTweens(3);
  expect(panel.visible).toBe(true);
  panel.toggle();
  passTweens(3);
  expect(panel.visible).toBe(false);
});

test('a button shows the picture of its state, and takes taps unless it is disabled', () => {
  const [textureUp, textureHover, textureDisable] = [new Texture(), new Texture(), new Texture()];
  const button = new UIButtonContains({ textureUp, textureHover, textureDisable });
  const look = (): unknown[] => {
    // Visible pictures are named by their place in the list, so 0 is up, 1 is hover and 2 is
    // disabled; a second picture left visible would show as an extra number.
    const shown = button.children.filter(({ visible }) => visible).map((child) => (child as Sprite).texture);
    return [shown.map((one) => [textureUp, textureHover, textureDisable].indexOf(one)), button.interactButtonMode];
  };
  const looks = [look()];
  for (const change of [
    () => button.emit('pointerover', {} as never),
    () => button.emit('pointerout', {} as never),
    () => (button.enabled = false),
    () => (button.enabled = true),
  ]) {
    change();
    looks.push(look());
  }
  expect(looks).toEqual([
    [[0], true],
    [[1], true],
    [[0], true],
    [[2], false],
    [[0], true],
  ]);
});
