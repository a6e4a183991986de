/*
 * Turns the rules of each listed game to another page, closes and reopens them, and compares the
 * positions of all shown parts.
 */
import { expect, test } from 'vitest';
import { isShown } from '../../../../../test/benchParts.ts';
import { openRules, openSlot, slotNames } from '../../../../../test/everyGame.ts';

// V88's rules have no pages to turn.
test.each(slotNames.filter((name) => name !== 'v88'))(
  '%s: the rules open again at the page where they were left',
  async (name) => {
    const bench = await openSlot(name, undefined, true);
    const parts = () => bench.scene.layerPopup.getChildrenByLabel(/./, true).filter(isShown);
    const places = (): string[] => parts().map((part) => String(part.getGlobalPosition()));

    openRules(bench);
    const first = places();
    // Calls the handler directly, with an empty object for the event.
    parts().find(({ label, interactive }) => /next/i.test(label) && interactive)!.mouseclick!({} as never);
    bench.pass(1);
    const second = places();
    // Without a real change of page, the last comparison would prove nothing.
    expect(second).not.toEqual(first);
    bench.tap('btnExit');
    bench.pass(1);
    openRules(bench);
    bench.pass(1);
    expect(places()).toEqual(second);
  },
);
