import { expect, test, vi } from 'vitest';
import { TienLenLoginMessageBuilder as logins } from './TienLenLoginMessageBuilder.ts';
import { TienLenMessageBuilder as build } from './TienLenMessageBuilder.ts';

const hex = ({ buffer }: DataView): string => Buffer.from(buffer).toString('hex');

test.each([
  ['ping', build.ping(), '01000000'],
  ['pass', build.pass(), 'ea030000 03000000'],
  ['downCard', build.downCard([0, 51]), 'ea030000 02000000 02 00 33'],
  ['createTable', build.createTable(1000, 2, 15_000, -1), 'e9030000 0d000000 e8030000 02 983a0000 ffffffff'],
  ['joiningRoom for any table', build.joiningRoom(1, 500), 'e9030000 05000000 01 f4010000'],
  ['joiningRoom for a seat', build.joiningRoom(1, 500, 7, 3), 'e9030000 05000000 01 f4010000 07000000 03'],
  ['joiningRoomById', build.joiningRoomById(7, 500, 4), 'e9030000 20000000 07000000 f4010000 04'],
  ['sit', build.sit(2), 'e9030000 09000000 02'],
  ['stand', build.stand(true), 'e9030000 0a000000 01'],
  ['inviteAnswer', build.inviteAnswer(true, 9), 'e9030000 13000000 01 09000000'],
  ['sendChatEmoticon', build.sendChatEmoticon(150, 9), 'e9030000 38000000 96 09000000'],
  ['clearAccDev', build.clearAccDev(), 'e9030000 c8000000 00000000'],
  ['sendGetInfoTour', build.sendGetInfoTour(), 'eb030000 04000000'],
])('%s is written byte for byte', (_name, message, bytes) => {
  expect(hex(message)).toBe(bytes.replaceAll(' ', ''));
});

test('the logins cut their texts at the width of each field', () => {
  vi.stubGlobal('document', { cookie: 'lang=km' });
  expect(hex(logins.login('ab\u0141')).slice(16)).toBe(`616241${'00'.repeat(497)}6b6d01`);
  expect(hex(logins.loginDev('e'.repeat(25), 'p')).slice(16)).toBe(`${'65'.repeat(20)}70${'00'.repeat(99)}6b6d`);
});
