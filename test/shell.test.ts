import { describe, expect, test } from 'vitest';
import { Coin } from '../src/core/utilities/coins.ts';
import { AppInfo } from '../src/core/AppInfo.ts';
import { messageText } from '../src/core/texts.ts';
import { CompoMapOcean } from '../src/lobby/fish/CompoMapOcean.ts';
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

test('who chooses a fish room when the tournament no longer takes him gets into the room', async () => {
  const bench = await LobbyBench.inLobby();
  const server = { host: 'fish', port: 1, rawPort: 2, roomName: '', nameID: 1, kindID: 1, roomID: 1 };
  await bench.openGame(GameId.LUCKY_DRAGONS);
  bench.control({ do: 'tournament', type: 'accepted', values: { seconds: 1 } });
  bench.control({ do: 'tournament', type: 'server', values: { ...server, tournament: true } });
  await bench.pass(57);
  AppInfo.onRequestBackToLobby();
  await bench.pass(0.1);
  FishEntry.enter('RoomThuong');
  await bench.passUntil(() => bench.screens.isGame());
});

/** Who has registered for a tournament is taken there instead. */
function waitForTournament(): void {
  Object.assign(AppInfo.GameInfo, { accpectTournament: true, canConnectTour: true });
  FishEntry.enter('RoomThuong');
}

const openSlot = (bench: LobbyBench): void => bench.screens.lobbyScreen.joinGame(GameId.LUCKY_DRAGONS);

test.each([
  ['a slot', openSlot, 8],
  ['a slot that loads', openSlot, 0.1],
  ['a fish room', () => FishEntry.enter('RoomThuong'), 8],
  ['a fish room that loads', () => FishEntry.enter('RoomThuong'), 0.1],
  ['the way to a tournament', waitForTournament, 3],
  ['the choice of a boss room', () => void CompoMapOcean.open((room) => FishEntry.enter(room)), 2],
])('another phone that takes the account over ends %s for good', async (_name, open, seconds) => {
  const bench = await LobbyBench.inLobby();
  open(bench);
  await bench.pass(seconds);
  bench.control({ do: 'kick' });
  await bench.pass(10);
  expect([bench.screens.isLogin(), AppInfo.gameMovie, AppInfo.myInfo.userID]).toEqual([true, undefined, 0]);
  expect(bench.texts).toContain(messageText('LoginOtherSessionMessage'));
  bench.app.popUpController.hideAllPopup();
  await bench.signIn();
});

describe('who comes back from a game whose connection to the lobby was lost', () => {
  const comeBack = async (): Promise<LobbyBench> => {
    const bench = await LobbyBench.inLobby();
    await bench.openGame(GameId.LUCKY_DRAGONS);
    bench.control({ do: 'cut', server: 'master' });
    await bench.pass(1);
    bench.network.broken.add('PlayNow');
    AppInfo.onRequestBackToLobby();
    await bench.pass(3);
    bench.network.broken.clear();
    return bench;
  };

  test('is connected again, also when the first try fails', async () => {
    const bench = await comeBack();
    await bench.pass(15);
    const isConnected = bench.app.socketController?.isConnected(AppInfo.socketConfig.socketKey);
    expect([isConnected, bench.sees('popupNotify')]).toEqual([true, false]);
  });

  test('stays in the fish room that is chosen at once', async () => {
    const bench = await comeBack();
    bench.network.delays.set('master', 1000);
    while (!bench.screens.isLoading()) {
      bench.tap(bench.sees('btnRoomThuong') ? 'btnRoomThuong' : 'game_fish');
      await bench.pass(0.5);
    }
    await bench.passUntil(() => bench.screens.isGame());
    await bench.pass(5);
    expect(bench.screens.isGame()).toBe(true);
  });
});

test.each([
  ['the network', (bench: LobbyBench) => bench.goOffline()],
  ['the lobby', (bench: LobbyBench) => void bench.control({ do: 'cut', server: 'master' })],
])('the prize wheel shows coins that come after its connection to %s was lost', async (_name, lose) => {
  const bench = await LobbyBench.inLobby();
  await bench.openGame(GameId.LUCKY_SPIN);
  await bench.pass(2);
  lose(bench);
  await bench.pass(3);
  bench.goOnline();
  await bench.pass(3);
  bench.control({ do: 'recharge', userId: bench.player, amount: 7000 });
  await bench.pass(1);
  expect([bench.sees('popupNotify'), AppInfo.gameMovie !== undefined]).toEqual([false, true]);
  expect(bench.texts).toContain(Coin(bench.wallet));
});

test('turns for the prize wheel that are ordered again after a lost answer are paid once', async () => {
  const bench = await LobbyBench.inLobby();
  await bench.openGame(GameId.LUCKY_SPIN);
  await bench.pass(2);
  const buy = async (): Promise<void> => {
    for (const button of ['btnBuy1', 'btnAgree']) {
      bench.tap(button);
      await bench.pass(0.5);
    }
  };
  bench.network.delays.set('BuySpin', 2000);
  await buy();
  const paid = bench.wallet;
  bench.goOffline();
  await bench.pass(3);
  bench.network.delays.clear();
  bench.goOnline();
  await bench.pass(3);
  while (bench.sees('btnClose')) {
    bench.tap('btnClose');
    await bench.pass(1);
  }
  bench.control({ do: 'recharge', userId: bench.player, amount: 7000 });
  await buy();
  await bench.pass(2);
  expect(bench.network.requests.filter((name) => name === 'BuySpin')).toHaveLength(2);
  expect(bench.wallet).toBe(paid + 7000);
  expect(bench.texts).toContain(Coin(bench.wallet));
});

describe('a game that is opened while the lobby still signs in again', () => {
  const openGame = async (masterDelay: number): Promise<LobbyBench> => {
    const bench = await LobbyBench.inLobby();
    bench.network.delays.set('master', masterDelay);
    bench.control({ do: 'cut', server: 'master' });
    // The notice takes 2 s to come, and a tap beside it closes it.
    await bench.pass(3);
    bench.tap('overlay');
    await bench.openGame(GameId.LUCKY_DRAGONS);
    return bench;
  };

  test('is covered by no notice', async () => {
    const bench = await openGame(60_000);
    await bench.pass(40);
    expect([AppInfo.gameMovie !== undefined, bench.sees('popupNotify')]).toEqual([true, false]);
  });

  test('has the mini games', async () => {
    const bench = await openGame(8000);
    await bench.pass(10);
    expect([AppInfo.gameMovie !== undefined, bench.sees('miniGameButton')]).toEqual([true, true]);
  });
});

describe('a lost connection to the lobby that could not be restored', () => {
  const loseLobby = async (): Promise<LobbyBench> => {
    const bench = await LobbyBench.inLobby();
    bench.network.broken.add('PlayNow');
    bench.control({ do: 'cut', server: 'master' });
    await bench.pass(3);
    return bench;
  };

  test('is no matter of whoever signs in after a sign-out', async () => {
    const bench = await loseLobby();
    await bench.signOut();
    await bench.pass(40);
    expect(bench.sees('popupNotify')).toBe(false);
  });

  test("signs nobody in again who signs out while the portal's pages are asked", async () => {
    const bench = await LobbyBench.inLobby();
    AppInfo.MyInfo.isLoginPlayNow = false;
    bench.network.delays.set('GetFlashVar', 3000);
    bench.control({ do: 'cut', server: 'master' });
    await bench.pass(1);
    await bench.signOut();
    await bench.pass(5);
    expect([bench.screens.isLogin(), AppInfo.myInfo.userID]).toEqual([true, 0]);
  });

  test('is restored after the next game', async () => {
    const bench = await loseLobby();
    await bench.pass(40);
    bench.network.broken.clear();
    await bench.openGame(GameId.LUCKY_DRAGONS);
    AppInfo.onRequestBackToLobby();
    // At the latest with the next attempt to sign in.
    await bench.pass(11);
    expect(bench.app.socketController?.isConnected(AppInfo.socketConfig.socketKey)).toBe(true);
  });
});
