import { expect, test } from 'vitest';
import { AppInfo } from '../src/core/AppInfo.ts';
import { FishEntry } from '../src/lobby/fish/FishEntry.ts';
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
