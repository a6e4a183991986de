import type { Text } from 'pixi.js';
import { describe, expect, test, vi } from 'vitest';
import { findTable } from '../sandbox/games/fish/fishTables.ts';
import { AppInfo } from '../src/core/AppInfo.ts';
import { FishEntry } from '../src/lobby/fish/FishEntry.ts';
import { GameId } from '../src/net/protocol/gameIds.ts';
import { ResourceManager } from '../src/net/resources/ResourceManager.ts';
import { LobbyBench } from './lobbyBench.ts';

/** In the lobby, where a tournament invites that begins in so many seconds. */
async function invited(join: number): Promise<LobbyBench> {
  const bench = await LobbyBench.inLobby();
  bench.control({ do: 'holdTournament', join });
  await bench.pass(2);
  return bench;
}

/** The portal's cookie stays, as on a page that is loaded again. */
async function startAnew(bench: LobbyBench): Promise<void> {
  AppInfo.logout();
  bench.app.popUpController.hideAllPopup();
  await bench.pass(1);
}

describe('a tournament', () => {
  test('is open to the next player after somebody who registered has signed out', async () => {
    const bench = await invited(75);
    bench.tap('btnRoomThuong');
    await bench.pass(2);
    expect(bench.sees('waitingClock')).toBe(true);
    expect(bench.sees('btnRoomThuong')).toBe(false);
    await bench.signOut();
    expect(bench.sees('tourInfoLobby')).toBe(false);
    await bench.signIn();
    expect(bench.sees('waitingClock')).toBe(false);
    expect(bench.sees('btnRoomThuong')).toBe(true);
  });

  test('still takes a registered player along who has started the app anew', async () => {
    const bench = await invited(30);
    const { player } = bench;
    bench.tap('btnRoomThuong');
    await bench.pass(2);
    await startAnew(bench);
    await bench.signIn();
    expect([bench.player, bench.sees('waitingClock')]).toEqual([player, true]);
    await bench.passUntil(() => bench.screens.isGame());
    expect(AppInfo.GameInfo.tournamentRoom).toBe(true);
  });

  test.each([
    ['begun', 25, 'Starts in'],
    ['ended', 90, 'tournament began'],
  ])('that has %s without a registered player takes him along, or is told to him', async (_what, seconds, sees) => {
    const bench = await invited(20);
    bench.tap('btnRoomThuong');
    await bench.pass(2);
    bench.goOffline();
    await bench.pass(seconds);
    bench.goOnline();
    await bench.pass(5);
    expect(bench.texts).toContain(sees);
  });

  test('takes a player back who has started the app anew in the middle, with his points', async () => {
    const bench = await invited(10);
    bench.tap('btnRoomThuong');
    await bench.passUntil(() => bench.screens.isGame());
    await bench.pass(20);
    const { match, players } = findTable(bench.portal, 2001)!;
    match!.earn(players[0]!, 700);
    await startAnew(bench);
    bench.tap('btnPlayNow');
    await bench.passUntil(() => bench.screens.isGame());
    await bench.pass(5);
    expect(bench.texts).toContain('10.700');
  });

  test('can soon be joined again by a player whose registration was lost on a dead line', async () => {
    const bench = await invited(60);
    await bench.pass(3);
    bench.network.dieSilently('master');
    bench.tap('btnRoomThuong');
    await bench.pass(20);
    bench.tap('btnRoomThuong');
    await bench.pass(1);
    expect(bench.sees('waitingClock')).toBe(true);
  });

  test('shows the time that is left after the phone has slept', async () => {
    const bench = await invited(60);
    await bench.pass(8);
    await bench.sleep(20);
    await bench.pass(1);
    expect((bench.find('playEvent') as Text).text).toBe('00:29');
  });

  test('has its pictures when it begins, as they load while a registered player waits', async () => {
    const bench = await invited(60);
    const load = vi.spyOn(ResourceManager, 'loadSet');
    bench.tap('btnRoomThuong');
    await bench.pass(2);
    const loaded = load.mock.calls.flatMap(([{ lists }]) => lists.flatMap(({ entries = [] }) => entries));
    expect([bench.screens.isLobby(), loaded.join()]).toEqual([true, expect.stringContaining('AtlasFish')]);
  });

  test('registers a player in a fish room once, however often the button is tapped', async () => {
    const bench = await LobbyBench.inLobby();
    await bench.openFishRoom();
    bench.control({ do: 'holdTournament', join: 60 });
    await bench.pass(2);
    const register = vi.spyOn(bench.app.requestController!, 'userSendResultTournament');
    for (let taps = 0; taps < 3; taps++) {
      bench.tap('btnPlayNow');
      await bench.pass(0.1);
    }
    expect(register).toHaveBeenCalledOnce();
  });

  test('invites when the rewards on the screen have been collected', async () => {
    const bench = await LobbyBench.inLobby();
    bench.control({ do: 'award', rewards: [{ Type: 0, Value: 500 }] });
    bench.screens.showLobbyScreen();
    await bench.pass(2);
    bench.control({ do: 'holdTournament', join: 60 });
    await bench.pass(2);
    expect([bench.sees('groupReward'), bench.sees('tourInfoLobby')]).toEqual([true, false]);
    bench.tap('COLLECT');
    await bench.pass(2);
    expect([bench.sees('groupReward'), bench.sees('tourInfoLobby')]).toEqual([false, true]);
  });

  test('opens its ranking from the invitation, and tells why the portal refuses it', async () => {
    const bench = await invited(60);
    const Message = 'No ranking today';
    bench.network.change = (method, reply) => (method.startsWith('GetTopPoket') ? { Code: 0, Message } : reply);
    bench.tap('btnRank');
    await bench.pass(1);
    expect([bench.sees('popupRankDefender'), bench.texts.includes(Message)]).toEqual([true, true]);
  });

  test('no longer calls a player who has given up waiting for it and opens a game', async () => {
    const bench = await invited(10);
    bench.tap('btnRoomThuong');
    await bench.pass(1);
    await bench.openGame(GameId.CANDY);
    await bench.pass(10);
    AppInfo.onRequestBackToLobby();
    FishEntry.enter('RoomThuong');
    await bench.pass(3);
    bench.screens.showLobbyScreen();
    bench.network.delays.set('games', 4000);
    await bench.openGame(GameId.CANDY);
    expect(bench.sees('btnSpin')).toBe(true);
  });

  test('takes its invitation away when nobody can join any more', async () => {
    const bench = await invited(20);
    await bench.pass(13);
    expect(bench.sees('tourInfoLobby')).toBe(true);
    await bench.pass(8);
    expect(bench.sees('tourInfoLobby')).toBe(false);
  });
});
