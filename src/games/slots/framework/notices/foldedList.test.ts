import { expect, test } from 'vitest';
import { shownTexts } from '../../../../../test/benchParts.ts';
import { openSlot } from '../../../../../test/everyGame.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { SlotCommand } from '../../../../net/protocol/slots.ts';

test.each([
  ['candy', 'BtnNotify'],
  ['dedozir', 'btnShowNotify'],
  ['diamond', 'BtnNotify'],
  ['indian', 'btnShowNotify'],
  ['luckydragons', 'btnShowNotify'],
  ['mono', 'btnShowNotify'],
  ['super777', 'btnShowNotify'],
  ['thantai', 'btnShowNotify'],
])('%s: while the list of wins is folded away, each new win passes by', async (name, fold) => {
  const bench = await openSlot(name);
  // Some games take it from the texts that all slots share.
  PreLoaderConfig.MessagesConfig!['MessageWinWhenHideNotify'] ??= 'won {0}';
  bench.pass(3);
  const { compoNotify, toastWinNotify } = bench.scene.componentController;
  const told = [false, true, false].map((isOpen, win) => {
    if ((compoNotify as unknown as { isShow: boolean }).isShow !== isOpen) bench.tap(fold);
    bench.pass(1);
    bench.push(SlotCommand.UPDATE_NOTIFY, { typ: 5, un: `Narin${win}`, wcoin: 4321 + win, rate: 17 });
    bench.pass(1);
    const texts = shownTexts(toastWinNotify as never).join('');
    bench.pass(30);
    return texts;
  });
  expect(told).toEqual([
    expect.stringMatching(/Narin0 .*4\.321\.000/),
    '',
    expect.stringMatching(/Narin2 .*4\.323\.000/),
  ]);
});
