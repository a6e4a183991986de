import { expect, test } from 'vitest';
import { shownTexts } from '../../../../../test/benchParts.ts';
import { openSlot, slotNames } from '../../../../../test/everyGame.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';

// Candy shows or hides the whole panel.
test.each(slotNames.filter((name) => name !== 'candy'))(
  '%s: the jackpots tell their amounts only where the operator wants it',
  async (name) => {
    const bench = await openSlot(name);
    const seen = [true, false].map((isOn) => {
      PreLoaderConfig.IsShowCoinJackpot = isOn;
      bench.comeBack();
      bench.pass(1);
      const texts = shownTexts(bench.scene.componentController.compoCoinJackpot as never);
      return texts.filter((text) => /\d{3}/.test(text)).length;
    });
    expect(seen).toEqual([4, 0]);
  },
);
