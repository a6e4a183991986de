import type { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import { isShown } from '../../../../../test/benchParts.ts';
import { openSlot } from '../../../../../test/everyGame.ts';

test.each(['dedozir', 'goldenfang', 'indian', 'luckydragons', 'thantai'])(
  '%s: the spin button glows while the reels turn, and not after them',
  async (name) => {
    const bench = await openSlot(name, undefined, true);
    const { displayController, componentController } = bench.scene;
    const button = componentController.compoButton.btnSpin as unknown as Container;
    /** The colours that it takes within a second. */
    const colours = (): Set<string> => {
      const seen = new Set<string>();
      for (let frame = 0; frame < 20; frame++) {
        bench.pass(0.05);
        const parts = button.getChildrenByLabel(/./, true).filter((part) => isShown(part) && part.alpha > 0);
        for (const { tint } of parts) seen.add(String(tint));
      }
      return seen;
    };
    const usual = colours();
    const glows = (): boolean => [...colours()].some((colour) => !usual.has(colour));

    bench.spin('no win');
    expect(glows()).toBe(true);
    bench.passUntil(() => displayController.canPressSpin);
    expect(glows()).toBe(false);
  },
);
