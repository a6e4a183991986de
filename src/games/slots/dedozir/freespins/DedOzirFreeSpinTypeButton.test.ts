import { Text } from 'pixi.js';
import type { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import { fingerOn, middleOf } from '../../../../../test/benchParts.ts';
import { openSlot } from '../../../../../test/everyGame.ts';

test.each(['RED ARMY', 'PLAY'])('a tap on the band "%s" chooses its offer', async (band) => {
  const bench = await openSlot('dedozir', undefined, true);
  bench.spin('free spins');
  const cards = bench.scene.getChildByLabel('containerButtonChoose', true)!;
  bench.passUntil(() => cards.parent!.visible);
  bench.pass(2);
  const textsIn = (node: Container): Container[] =>
    node.children.flatMap((child) => (child instanceof Text && child.text === band ? [child] : textsIn(child)));
  const { x, y } = middleOf(textsIn(cards)[0]!);
  expect(fingerOn(bench.scene)(x, y)?.label).toBe('btnChooseFree1');
});
