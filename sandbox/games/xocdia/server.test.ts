import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { WebSocket } from 'ws';
import { orderTable } from '../../gameServer/betting/tableOrders.ts';
import type { Body } from '../../gameServer/Game.ts';
import { GamePlayer } from '../../gameServer/GamePlayer.ts';
import { GameRoom } from '../../gameServer/GameRoom.ts';
import type { BinaryPeer } from '../../master/BinaryPeer.ts';
import { enter } from '../../master/signedIn.ts';
import { Portal } from '../../Portal.ts';
import { xocDia } from './server.ts';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

function sitDown(balance: number, orders: Body[] = [], portal = new Portal(1)) {
  for (const order of [{ order: 'quiet' }, ...orders]) orderTable({ game: xocDia.id, ...order }, portal);
  const room = new GameRoom(1, xocDia, portal);
  const received: Body[] = [];
  const socket = { send: (data: Buffer) => received.push(JSON.parse(data.subarray(2).toString())['p'] ?? {}) };
  const player = new GamePlayer(portal.players.create(), socket as unknown as WebSocket, portal);
  portal.wallet.set(player.id, balance);
  room.enter(player);
  const send = (body: Body): void => room.table.commands[body['cmd'] as number]!(player, body);
  return { room, player, received, send };
}

const bet = (cid: unknown, bco: unknown): Body => ({ cmd: 0, cid, bco });

test.each<[string, Body[], Body[]?]>([
  ['an unknown door', [bet(7, 100)]],
  ['a hidden door', [bet(1, 100)], [{ order: 'room', kind: 'default', rules: '0,0' }]],
  ['a stake below the minimum', [bet(5, 99)]],
  ['a negative stake', [bet(5, -100)]],
  ['a part of a coin', [bet(5, 100.5)]],
  ['stakes that add up to more than the maximum of a door', [bet(5, 50_000), bet(5, 100)]],
  ['a stake above the balance', [bet(5, 50_000), bet(6, 50_000)]],
  ['a result from the app', [{ cmd: 1000, or: 4 }]],
])('the table refuses %s and takes nothing for it', (_, bodies, orders = []) => {
  const { player, received, send } = sitDown(60_000, orders);
  for (const body of bodies.slice(0, -1)) send(body);
  const before = player.balance;
  send(bodies.at(-1)!);
  expect([received.at(-1)?.['cmd'], player.balance]).toEqual([-1, before]);
});

test('the range cannot be changed after a bet of the round', () => {
  const { room, player, received, send } = sitDown(60_000);
  send(bet(5, 100));
  room.table.extensions![21]!(player, { brid: 2 });
  expect(received.at(-1)).toMatchObject({ cmd: -1, ecmd: 21 });
});

test('a banker who has left banks only to the end of the round', () => {
  const { room, player } = sitDown(100_000, [{ order: 'room', kind: 'mine' }]);
  const portal = room.portal;
  const guest = new GamePlayer(portal.players.create(), { send: () => {} } as unknown as WebSocket, portal);
  portal.wallet.set(guest.id, 1000);
  room.enter(guest);
  room.leave(player);
  const coins = [player.balance];
  for (let round = 0; round < 2; round++) {
    room.table.commands[0]!(guest, bet(5, 100));
    portal.outcomes.order(String(xocDia.id), 'oneRed');
    orderTable({ game: xocDia.id, order: 'close' }, portal);
    vi.advanceTimersByTime(15_000);
    coins.push(player.balance);
  }
  expect(coins).toEqual([100_000, 100_100, 100_100]);
});

test('an unknown result is refused when it is ordered, and written down if the table was not open yet', () => {
  const portal = new Portal(1);
  portal.outcomes.order(String(xocDia.id), 'threeGreen');
  const { received } = sitDown(0, [], portal);
  expect(portal.unknown.map(({ what }) => what)).toEqual(['Error: Xoc Dia has no outcome "threeGreen"']);

  expect(() => portal.outcomes.order(String(xocDia.id), 'fiveRed')).toThrow('Xoc Dia has no outcome "fiveRed"');
  vi.advanceTimersByTime(60_000);
  expect(received.filter(({ cmd }) => cmd === 3).length).toBeGreaterThan(1);
});

test('neither result nor key is sent before betting has closed', () => {
  const { received } = sitDown(0);
  vi.advanceTimersByTime(100_000);
  const secrets = received.flatMap((body, index) =>
    'ek' in body || 'or' in body ? [received[index - 1]?.['cmd']] : [],
  );
  expect(new Set(secrets)).toEqual(new Set([3, 1000]));
});

test('an empty room plays its round to the end and then stops its clocks', () => {
  const { room, player, send } = sitDown(1000);
  send(bet(5, 100));
  send(bet(6, 100));
  room.leave(player);
  vi.advanceTimersByTime(60_000);
  expect([player.balance, vi.getTimerCount()]).toEqual([1000, 0]);
});

test('a player who has left before the result gets the new balance from the master server', () => {
  const { room, player, send } = sitDown(1000);
  const master = { send: vi.fn<BinaryPeer['send']>() };
  enter(room.portal, player.id, master as unknown as BinaryPeer);
  send(bet(5, 100));
  send(bet(6, 100));
  room.leave(player);
  vi.advanceTimersByTime(60_000);
  expect(master.send.mock.calls.map(([, values]) => values)).toEqual([{ balance: 1000 }]);
});
