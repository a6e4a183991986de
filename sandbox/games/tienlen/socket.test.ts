import { EventEmitter } from 'node:events';
import { expect, test, vi } from 'vitest';
import type { WebSocket } from 'ws';
import { BinaryReader } from '../../../src/net/protocol/tienlen/BinaryReader.ts';
import { TienLenReplies as Replies, TienLenRequests as Requests } from '../../../src/net/protocol/tienlen/messages.ts';
import { Portal } from '../../Portal.ts';
import { siteOf } from '../../site/Site.ts';
import { Hand } from './server/Hand.ts';
import { tienLenSocket } from './socket.ts';

function connect(portal: Portal) {
  const replies: Uint8Array[] = [];
  const socket = Object.assign(new EventEmitter(), { send: (bytes: Uint8Array) => replies.push(bytes), close() {} });
  tienLenSocket(socket as unknown as WebSocket, portal);
  return {
    send: ({ buffer }: DataView<ArrayBuffer>, ...extra: number[]) =>
      socket.emit('message', Buffer.from([...new Uint8Array(buffer), ...extra])),
    loginCode: () => Replies.login.read(new BinaryReader(new DataView(replies[0]!.buffer, 8))).code,
  };
}

test.each([
  ['secret', 1],
  ['guess', 0],
])('the developer login with the password "%s" gets the code %i', (password, code) => {
  const portal = new Portal(1);
  siteOf(portal).accounts.add('dev', 'secret', portal.players.create());
  const app = connect(portal);
  app.send(Requests.loginDev.encode({ email: 'dev', password, language: 'en' }));
  expect(app.loginCode()).toBe(code);
});

test('a request before the login or of another length is reported without its bytes', () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const portal = new Portal(1);
  const app = connect(portal);
  app.send(Requests.pass.encode({}));
  app.send(Requests.login.encode({ token: 'secret', language: 'en', flag: true }), 0);
  expect(portal.unknown.map(({ what }) => what)).toEqual(['tienlen: 1002/3, 8 bytes', 'tienlen: 1000/2, 512 bytes']);
});

test('a player who has passed is skipped until the round ends, and then the last player leads', () => {
  const hands = new Map([0, 1, 3].map((seat) => [seat, [seat, 20 + seat, 40 + seat]]));
  const hand = new Hand({ hands, first: 0, mustContain: 0 });
  expect([[20], [1], [0]].map((cards) => hand.allows(cards))).toEqual([false, false, true]);
  const turns = [[0], [], [3], [20], [23], []].map((cards) => {
    if (cards.length > 0) hand.play(cards);
    else hand.pass();
    return hand.turn;
  });
  expect([turns, hand.isLeading]).toEqual([[1, 3, 0, 3, 0, 3], true]);
});
