import type { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import { openSlot } from '../../../../test/everyGame.ts';

const allShown = (node: Container): Container[] =>
  node.visible ? [node, ...node.children.flatMap((child) => allShown(child))] : [];

test.each([
  ['luckydragons', 'line7', 'line12'],
  ['dedozir', 'itemBetLine7', 'itemBetLine12'],
  ['thantai', 'itemBetLine7', 'itemBetLine12'],
])('%s: the mouse on the number of a line shows this line alone, until it leaves', async (name, ...numbers) => {
  const { scene } = await openSlot(name);
  const before = new Set(allShown(scene));
  const more = (): Container[] => allShown(scene).filter((node) => !before.has(node));
  const lines = numbers.map((number) => {
    const circle = scene.getChildByLabel(number, true)!;
    circle.emit('pointerover', { pointerType: 'mouse' } as never);
    const [line, ...others] = more();
    expect([line === undefined, others]).toEqual([false, []]);
    circle.emit('pointerout', { pointerType: 'mouse' } as never);
    expect(more()).toEqual([]);
    return line;
  });
  expect(new Set(lines).size).toBe(numbers.length);
});
