import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Message } from '../../../src/net/protocol/Message.ts';
import { FormationReplies } from '../../../src/net/protocol/fish/formationReplies.ts';
import type { BinaryPeer } from '../../master/BinaryPeer.ts';
import { Portal } from '../../Portal.ts';
import { FishPlayer } from './FishPlayer.ts';
import { findTable } from './fishTables.ts';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('no formation comes while the apps still show the boss of the last scene', () => {
  const portal = new Portal(1);
  const told: Message<never>[] = [];
  const peer = { send: (message: Message<never>) => told.push(message) } as unknown as BinaryPeer;
  const table = findTable(portal, 1001)!;
  const player = new FishPlayer(portal, portal.players.create(), peer, 0);
  table.play('boss-57');
  table.enter(player);
  vi.advanceTimersByTime(6000);
  table.play('formation-0');
  vi.advanceTimersByTime(45_000);
  expect(told).not.toContain(FormationReplies.start);
  vi.advanceTimersByTime(60_000);
  expect(told).toContain(FormationReplies.start);
  table.leave(player);
});
