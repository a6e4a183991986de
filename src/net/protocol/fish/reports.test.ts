import { expect, test } from 'vitest';
import type { Fields, Values } from '../fields.ts';
import { BYTE_OFFSET_BEGIN } from '../Message.ts';
import { FishReports, formsInUse } from './reports.ts';
import type { GuardSwitches, Report } from './reports.ts';

const signer = { userId: 7, usesSecondCheck: false };
const hit = { seat: 1, fishId: 2, bulletType: 3, bulletId: 4, power: 5 };
const bomb = { bombFish: 1, count: 1, fishIds: [9] };

function send<F extends Fields>(report: Report<F>, values: Values<F>, switches: GuardSwitches = {}): DataView {
  return formsInUse(report, switches)[0]!.encode(values, signer);
}

test.each([
  [{}, [18, 16, 88], false],
  [{ IsShowButtonDownloadAPK: true }, [38, 36, 88], true],
  [{ IsNuevaBala: true }, [38, 36, 88], true],
  [{ EnalbeFacebookShare: true }, [38, 36, 88], true],
])('with the switches %o the catch, boss and bomb reports take %o bytes', (switches, widths, hasCheckWords) => {
  const messages = [
    send(FishReports.catchFish, hit, switches),
    send(FishReports.catchBossMap, { innerFish: 0, bossId: 1, bulletId: 2, power: 3 }, switches),
    send(FishReports.catchBoomFish, bomb, switches),
  ];
  expect(messages.map(({ byteLength }) => byteLength - BYTE_OFFSET_BEGIN)).toEqual(widths);
  for (const message of messages) expect(message.getUint32(16, true) !== 998).toBe(hasCheckWords);
});

test('the reports of an area match are guarded without any switch', () => {
  expect(send(FishReports.catchFishInArea, hit).byteLength - BYTE_OFFSET_BEGIN).toBe(38);
  const message = send(FishReports.catchBoomFishInFishArea, bomb);
  expect(message.byteLength - BYTE_OFFSET_BEGIN).toBe(96);
  expect(message.getBigUint64(BYTE_OFFSET_BEGIN)).toBe(message.getBigUint64(12));
});
