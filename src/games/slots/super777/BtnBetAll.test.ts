import { Text } from 'pixi.js';
import type { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import { openSlot } from '../../../../test/everyGame.ts';
import type { BtnBetAll } from './bar/BtnBetAll.ts';

const textsIn = (node: Container): string[] =>
  node instanceof Text ? [node.text] : node.children.flatMap((child) => textsIn(child));

test('the button for the largest bet names the bet that it chooses', async () => {
  const bench = await openSlot('super777', 1_000_000_000);
  const named = (label: string): Container => bench.scene.getChildByLabel(label, true)!;
  const button = named('btnBetAll') as BtnBetAll;
  const told = textsIn(button).join(' ');
  button.onClick();
  bench.pass(1);
  for (const part of ['txtNumRow', 'txtBetCoin']) expect(told).toContain(textsIn(named(part))[0]);
});
