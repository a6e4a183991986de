import '../../ui/extensions/display.ts';
import { expect, test, vi } from 'vitest';
import { SimulatedClock } from '../../../test/SimulatedClock.ts';
import { AppInfo } from '../../core/AppInfo.ts';
import { readDailyBonus } from './DailyBonus.ts';
import { DailyBonusButton } from './DailyBonusButton.ts';

const asked = vi.hoisted(() => ({ IsReceived: true }));
vi.mock('../../portal/web/callApi.ts', () => ({
  callApi: (_request: object, { onReply }: { onReply: (reply: object) => void }) =>
    onReply({ Code: 1, Data: { Day: '2', ListBonus: [{ Day: '2', Coin: '40000' }], ...asked } }),
}));

test("the next day's gift appears while the player stays in the lobby", () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  AppInfo.myInfo.userID = 7;
  const clock = new SimulatedClock();
  const button = new DailyBonusButton(() => undefined);
  button.refresh();
  asked.IsReceived = false;
  clock.advance(1);
  expect(button.visible).toBe(false);
  clock.advance(3600);
  expect(button.visible).toBe(true);
});

test("a portal's list of days may come in any order", () => {
  const days = [3, 1, 2].map((Day) => ({ Day, Coin: 1000 * Day }));
  expect(readDailyBonus({ Day: 1, ListBonus: days })?.ListBonus.map(({ Day }) => Day)).toEqual([1, 2, 3]);
});
