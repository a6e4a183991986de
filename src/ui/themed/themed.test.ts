import { Container, Sprite, Texture, TextureSource } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import { Button } from './Button.ts';
import { CheckBox } from './ToggleButton.ts';
import { CheckBoxWithTitle } from './CheckBoxWithTitle.ts';
import { CellRenderDropDownSkin } from './CellRenderDropDownSkin.ts';
import { DropDownList } from './DropDownList.ts';
import { LayoutGroup } from './LayoutGroup.ts';
import { RadioButton } from './RadioButton.ts';
import { ScrollArea } from './ScrollArea.ts';
import { ScrollBar } from './ScrollBar.ts';
import { TextInput } from './TextInput.ts';

function box(width: number, height: number): Container {
  const node = new Container();
  node.addChild(new Sprite({ texture: Texture.WHITE, width, height }));
  return node;
}

function pointer(x: number, y: number) {
  const at = { x, y, set: vi.fn() };
  const event = { pointerId: 1, isPrimary: true, button: 0, global: at, stopPropagation: vi.fn() };
  const getLocalPosition = (_node: Container, out?: { set(x: number, y: number): void }) => (out?.set(x, y), { x, y });
  return { ...event, getLocalPosition } as never;
}

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

test('radios that join a group with one index are numbered, and one of them is selected', () => {
  const radios = ['a', 'b', 'c'].map((value) => new RadioButton().setInfo(0, value, 'group of the test'));
  expect(radios.map((radio) => radio.selectIndex)).toEqual([0, 1, 2]);
  radios[0]!.selected = true;
  const onSelected = vi.fn();
  radios[2]!.onSelected = onSelected;
  radios[2]!.emit('pointertap', pointer(0, 0));
  radios[2]!.emit('pointertap', pointer(0, 0));
  expect(onSelected.mock.calls).toEqual([[{ selectedIndex: 2, selectedValue: 'c', selectedRadio: radios[2] }]]);
  expect(radios.map((radio) => radio.selected)).toEqual([false, false, true]);
  expect(radios[2]!.currentState).toMatch(/^selected_/);
  radios[2]!.destroy({ children: true });
  expect(radios[0]!.selectedValue).toBeUndefined();
});

test.each(['checkBox', 'textField'] as const)('a tap on the %s of a rule ticks it, and only once', (part) => {
  const check = new CheckBoxWithTitle('Rule');
  check.change = vi.fn();
  // A touch goes to each part under the finger that takes touches.
  for (const touched of [check[part], check]) if (touched.isInteractive()) touched.emit('pointertap', pointer(0, 0));
  expect([check.selected, vi.mocked(check.change).mock.calls]).toEqual([true, [[true]]]);
});

test('a rule that cannot be chosen now stays as it is under a tap', () => {
  const box = new CheckBox();
  const tap = (): boolean => (box.emit('pointertap', pointer(0, 0)), box.selected);
  const ticked = [tap()];
  box.enabled = false;
  ticked.push(tap());
  box.enabled = true;
  expect([...ticked, tap()]).toEqual([true, true, false]);
});

test('the text of a button stays in its middle, whatever it says', () => {
  const button = Button.FromTexture(new Texture({ source: new TextureSource({ width: 200, height: 60 }) }));
  for (const text of ['OK', 'Back to the lobby']) {
    button.caption = text;
    const { x, width } = button.captionText!;
    expect(Math.abs(x - (200 - x - width)), text).toBeLessThan(2);
  }
});

test('a drop-down list shows its first item after additions, lights only the chosen one, and has none when emptied', () => {
  const list = new DropDownList();
  list.addItems([{ label: '1K' }, { label: '2K' }, { label: '5K' }]);
  expect([list.caption, list.length]).toEqual(['1K', 3]);
  list.onSelectItem(2);
  expect([list.caption, list.selectedItem]).toEqual(['5K', { label: '5K' }]);
  const cells = list.getChildrenByLabel(/./, true).filter((part) => part instanceof CellRenderDropDownSkin);
  expect(cells.map(({ selected }) => selected)).toEqual([false, false, true]);
  list.removeAll();
  expect([list.length, list.selectedIndex, list.selectedItem]).toEqual([0, 0, undefined]);
});

test('a scroll area drags its content between its ends, tells where it started and stopped, moves the bar, and lets its rows be tapped again', () => {
  const rows = new LayoutGroup('vertical', 10);
  rows.addChild(box(100, 95), box(100, 95), box(100, 90));
  const area = new ScrollArea(rows);
  area.width = 100;
  area.height = 200;
  const bar = new ScrollBar(area);
  bar.thumb.height = 50;
  area.onScrollStart = vi.fn();
  area.onScrollStop = vi.fn();

  // One that has slipped to a neighbour is released where it was pressed.
  for (const end of [135, 150]) {
    area.emit('pointerdown', pointer(50, 150));
    area.emit('globalpointermove', pointer(50, 135));
    area.emit('pointerup', pointer(50, end));
    expect(rows.y, 'after a tap that slipped').toBe(0);
  }

  area.emit('pointerdown', pointer(50, 150));
  area.emit('globalpointermove', pointer(50, 100));
  expect([rows.y, bar.thumb.y, area.interactiveChildren]).toEqual([-50, 75, false]);
  area.emit('globalpointermove', pointer(50, -900));
  area.emit('pointerup', pointer(50, -900));
  expect([rows.y, bar.thumb.y, rows.x, area.interactiveChildren]).toEqual([-100, 150, 0, true]);
  expect(area.onScrollStart).toHaveBeenCalledWith(0, 0);
  expect(area.onScrollStop).toHaveBeenCalledWith(0, -100);

  bar.emit('pointerdown', pointer(5, 25));
  expect(rows.y).toBe(0);
  bar.emit('pointerup', pointer(5, 25));
  bar.emit('globalpointermove', pointer(5, 150));
  expect(rows.y, 'after the release').toBe(0);
});

test('a push of the wheel turns one page, however long a touchpad reports it, and scrolls what has no pages', () => {
  const area = new ScrollArea(box(400, 100), { scrollY: false });
  area.width = 100;
  const push = (deltaX: number, deltaY: number, ...times: number[]): void => {
    for (const timeStamp of times) {
      area['_wheel']._onMouseScroll({ timeStamp, deltaX, deltaY, preventDefault() {} } as unknown as WheelEvent);
    }
  };
  push(0, 30, 0, 16);
  expect(area.content.x).toBe(-60);

  const places: number[] = [];
  area.onScrollStart = area.onScrollStop = (x) => places.push(x);
  push(-1, 4, 1000, 1016, 1200, 1390);
  push(0, -4, 1600);
  expect(places).toEqual([-60, -160, -60, 40]);
});

test('Enter sends a text, but not while it only chooses one of the words that the keyboard proposes', () => {
  const field = new TextInput();
  field.onSubmit = vi.fn();
  const enter = (keyCode: number) => field.onKeyDown({ key: 'Enter', keyCode, preventDefault() {} } as KeyboardEvent);
  enter(229);
  expect(field.onSubmit).not.toHaveBeenCalled();
  enter(13);
  expect(field.onSubmit).toHaveBeenCalledOnce();
});

test('a press on the thumb of a scroll bar moves nothing yet, one beside it brings the thumb there', () => {
  const area = new ScrollArea(box(100, 400));
  area.width = 100;
  area.height = 200;
  const bar = new ScrollBar(area);
  bar.thumb.height = 50;
  const press = (y: number): number => {
    bar.emit('pointerdown', pointer(0, y));
    bar.emit('pointerup', pointer(0, y));
    return bar.thumb.y;
  };
  expect([press(5), press(45), press(100), press(80)]).toEqual([0, 0, 75, 75]);
});

test('a scroll bar of pictures needs pictures and an area', () => {
  const area = new ScrollArea(box(10, 10));
  expect(ScrollBar.FromTexture(area, [])).toBeUndefined();
  expect(ScrollBar.FromTexture(area, [Texture.WHITE])).toBeInstanceOf(ScrollBar);

  // The last picture lies on the thumb and isn't stretched with it.
  const grip = new Texture();
  const { thumb } = ScrollBar.FromTexture(area, [Texture.WHITE, Texture.WHITE, Texture.WHITE, Texture.WHITE, grip])!;
  thumb.height = 61;
  const { y, height } = thumb.children.at(-1)!;
  expect([y, height]).toEqual([30, 1]);
});
