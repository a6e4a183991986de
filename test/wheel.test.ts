import { Container, Sprite, Texture } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { ChatScrollPanel } from '../src/lobby/chat/ChatScrollPanel.ts';
import { ScrollArea } from '../src/ui/themed/ScrollArea.ts';

/** Twice as high as its window. */
const tall = (): Container => {
  const content = new Container();
  content.addChild(new Sprite({ texture: Texture.WHITE, width: 100, height: 400 }));
  return content;
};

test("the thumb of the chat's bar shows which lines are seen, and a lifted finger moves nothing", () => {
  vi.stubGlobal('addEventListener', vi.fn());
  const panel = new ChatScrollPanel(100, 200, tall());
  const at = (y: number): object => ({ getLocalPosition: () => ({ x: 0, y }) });
  const lines = panel.getChildByLabel('lines')!;
  const places = [0, -50, -100, -200].map((y) => {
    lines.emit('pointerdown', at(0) as never);
    lines.emit('globalpointermove', at(y) as never);
    const { y: thumb } = panel._cursor;
    lines.emit('globalpointermove', at(0) as never);
    lines.emit('pointerup', at(0) as never);
    return thumb;
  });
  expect(places).toEqual([0, 40, 80, 160]);
  lines.emit('globalpointermove', at(-150) as never);
  expect(panel._cursor.y).toBe(0);
});

test.each<[string, (content: Container) => Container]>([
  ["the chat's lines", (content) => new ChatScrollPanel(100, 200, content)],
  [
    "a popup's area",
    (content) => {
      const area = new ScrollArea(content);
      return Object.assign(area, { width: 100, height: 200 });
    },
  ],
])('the mouse wheel shows what lies below of %s, and goes back', (_name, create) => {
  let turn = (_event: object): void => {};
  vi.stubGlobal('addEventListener', (_type: string, listener: typeof turn) => (turn = listener));
  const content = tall();
  const view = create(content);
  for (const node of [view, ...view.children]) node.emit('pointerover', {} as never);
  const wheel = (deltaY: number): number => {
    turn({ deltaX: 0, deltaY, preventDefault() {} });
    return content.getGlobalPosition().y;
  };
  expect(wheel(120)).toBeLessThan(0);
  expect(wheel(-500)).toBe(0);
});
