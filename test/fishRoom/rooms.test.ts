import { expect, test } from 'vitest';
import { openTables } from '../../sandbox/games/fish/fishTables.ts';
import { AppInfo } from '../../src/core/AppInfo.ts';
import type { BanCa } from '../../src/games/fish/room/BanCa.ts';
import { FishEntry } from '../../src/lobby/fish/FishEntry.ts';
import { bossRooms } from '../../src/lobby/fish/fishRooms.ts';
import { LobbyBench } from '../lobbyBench.ts';
import { seedChance } from '../seeds.ts';
import { sights } from '../sights.ts';

const ROOMS = ['RoomThuong', 'RoomVip', ...bossRooms];
const [SMALL, RED] = [1, 20];

/** My seat with the guns that I can take and a stronger one, and how fish move. */
async function visit(bench: LobbyBench, room: string): Promise<string> {
  seedChance(1);
  FishEntry.enter(room);
  await bench.passUntil(() => bench.screens.isGame());
  await bench.pass(1);
  const { gameBoard, seats } = AppInfo.gameMovie as BanCa;
  const table = openTables(bench.portal).find(({ players }) => players.length > 0)!;
  const way = [200, 900, 1600].map((x) => ({ x, y: 300 })) as never;
  const ids = [SMALL, RED].map((type) => table.addFish(type, way, type === RED));
  bench.tap('gunPlate');
  await bench.pass(1);
  const fish = ids.map((id) => {
    const { x, movie } = gameBoard.getFishByID(id)!;
    return `fish at ${Math.round(x)}, fins at ${movie.animationSpeed}`;
  });
  const looks = sights(seats.myBaseStation!, true);
  bench.tap('BtnPlus');
  await bench.pass(1);
  looks.push(...sights(seats.myBaseStation!, true));
  AppInfo.outGameFishing();
  await bench.pass(1);
  return [...fish, ...looks].join('\n');
}

test('each room has its own guns, prices and sea, whichever room I come from', async () => {
  const bench = await LobbyBench.inLobby();
  bench.control({ do: 'scene', scene: 'empty' });
  bench.portal.wallet.set(bench.player, 5_000_000);
  const first = new Map<string, string>();
  for (const room of ROOMS) first.set(room, await visit(bench, room));
  // The other way round, and into the usual room out of the sea that differs most.
  for (const room of ['RoomLifeOfPi', 'RoomThuong', 'RoomCerberus', 'RoomCentaur', 'RoomMedusa', 'RoomVip'])
    expect(await visit(bench, room), room).toBe(first.get(room));
  const kinds = ROOMS.map((room) => ROOMS.find((other) => first.get(other) === first.get(room)));
  expect(kinds).toEqual(['RoomThuong', 'RoomVip', 'RoomMedusa', 'RoomThuong', 'RoomLifeOfPi', 'RoomThuong']);
});
