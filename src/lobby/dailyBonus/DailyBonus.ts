import { maybe, readJson } from '../../net/protocol/json.ts';
import type { Read } from '../../net/protocol/json.ts';
import { dailyGifts } from '../../net/protocol/webApi.ts';

export type DailyBonus = Read<typeof dailyGifts>;

/** Nothing where a portal has another format. The popup shows the last day as the greatest, so their order matters. */
export function readDailyBonus(data: unknown): DailyBonus | undefined {
  const bonus = readJson(maybe(dailyGifts), data, 'daily gifts');
  bonus?.ListBonus.sort((a, b) => a.Day - b.Day);
  return bonus;
}
