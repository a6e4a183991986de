import { expect, test } from 'vitest';
import { AppInfo } from '../src/core/AppInfo.ts';
import { FishEntry } from '../src/lobby/fish/FishEntry.ts';
import { GameId } from '../src/net/protocol/gameIds.ts';
import { LobbyBench } from './lobbyBench.ts';

test.each([0.1, 3])(
  'a network lost %s s after a fish room was chosen does not leave the player on the loading screen',
  async (seconds) => {
    const bench = await LobbyBench.inLobby();
    bench.network.delays.set('master', 5000);
    FishEntry.enter('RoomThuong');
    await bench.pass(seconds);
    bench.goOffline();
    await bench.pass(4);
    bench.network.delays.clear();
    bench.goOnline();
    await bench.pass(10);
    expect([bench.screens.isLoading(), bench.sees('popupNotify')]).toEqual([false, false]);
  },
);

test('only one music plays in the lobby, also when a tournament opens and ends', async () => {
  const bench = await LobbyBench.inLobby();
  const playing = (): string[] =>
    bench.sounds.filter(({ loop, paused }) => loop && !paused).map(({ address }) => /(\w+)\.\w+$/.exec(address)![1]!);
  bench.control({ do: 'holdTournament', join: 900 });
  await bench.pass(1);
  AppInfo.logout();
  bench.app.popUpController.hideAllPopup();
  await bench.pass(1);
  await bench.signIn();
  expect(playing()).toEqual(['DefLobby']);
});

test('who was in another game when the tournament began is not led into it after its end', async () => {
  const bench = await LobbyBench.inLobby();
  const { GameInfo } = AppInfo;
  const server = { host: 'fish', port: 1, rawPort: 2, roomName: '', nameID: 1, kindID: 1, roomID: 1 };
  await bench.openGame(GameId.LUCKY_DRAGONS);
  bench.control({ do: 'tournament', type: 'accepted', values: { seconds: 1 } });
  bench.control({ do: 'tournament', type: 'server', values: { ...server, tournament: true } });
  await bench.pass(10);
  bench.control({ do: 'tournament', type: 'playing', values: { users: 9, kind: 1 } });
  expect([GameInfo.accpectTournament, GameInfo.canConnectTour]).toEqual([true, true]);
  await bench.pass(60);
  expect([GameInfo.accpectTournament, GameInfo.canConnectTour]).toEqual([false, false]);
});
