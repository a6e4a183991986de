import { expect, test, vi } from 'vitest';
import { siteOf } from '../sandbox/site/Site.ts';
import { AppInfo } from '../src/core/AppInfo.ts';
import { Coin } from '../src/core/utilities/coins.ts';
import { FishEntry } from '../src/lobby/fish/FishEntry.ts';
import { GameId } from '../src/net/protocol/gameIds.ts';
import { withPassword } from '../src/lobby/signIn/ways.ts';
import { LobbyBench } from './lobbyBench.ts';

/** Connections to the master server in ten minutes. */
async function countSignIns(bench: LobbyBench, minutes = 10): Promise<number> {
  const connect = vi.spyOn(bench.app.requestController!, 'connectToServerMaster');
  await bench.pass(60 * minutes);
  return connect.mock.calls.length;
}

test.each([5, 13, 25])(
  'a master server that answers after %i s keeps its players and gets no more work',
  async (seconds) => {
    const bench = await LobbyBench.inLobby();
    bench.network.delays.set('master', 1000 * seconds);
    // As whoever comes back from a game.
    bench.screens.lobbyScreen.refreshUserInfo();
    expect(await countSignIns(bench)).toBe(0);
    bench.control({ do: 'cut', server: 'master' });
    expect(await countSignIns(bench)).toBe(1);
    expect(bench.sees('popupNotify')).toBe(false);
  },
);

test.each([5, 13, 25])(
  "a game's server that answers after %i s loses nobody, and each spin is shown",
  async (seconds) => {
    const bench = await LobbyBench.inLobby();
    bench.network.delays.set('games', 1000 * seconds);
    await bench.openGame(GameId.CANDY);
    const connect = vi.spyOn(bench.app.socketController!, 'initSocket');
    for (let spins = 0; spins < 4; spins++) {
      const before = bench.wallet;
      bench.portal.outcomes.order(String(GameId.CANDY), 'no win');
      await bench.passUntil(() => bench.sees('btnSpin'));
      bench.tap('btnSpin');
      await bench.pass(seconds + 10);
      expect(bench.wallet).toBeLessThan(before);
      expect(bench.texts).toContain(Coin(bench.wallet));
    }
    expect(connect).not.toHaveBeenCalled();
  },
);

test.each([
  [25, 60],
  [45, 120],
])("a game's server that needs %i s for a login lets players back into an open game", async (seconds, longest) => {
  const bench = await LobbyBench.inLobby();
  await bench.openGame(GameId.CANDY);
  await bench.pass(25);
  bench.network.delays.set('games', 1000 * seconds);
  bench.control({ do: 'cut', server: 'games' });
  await bench.pass(longest);
  expect(bench.texts).not.toMatch(/connection was lost|Connecting again/);
});

test.each([
  ['master', 5],
  ['master', 13],
  ['master', 25],
  ['fish', 5],
  ['fish', 13],
  ['fish', 25],
] as const)('a fish room opens when the %s server answers after %i s', async (name, seconds) => {
  const bench = await LobbyBench.inLobby();
  bench.network.delays.set(name, 1000 * seconds);
  FishEntry.enter('RoomThuong');
  await bench.pass(2 * seconds + 30);
  expect([bench.screens.isGame(), bench.sees('popupNotify')]).toEqual([true, false]);
});

test('whoever has signed in with a password waits for a slow master server, and sees that', async () => {
  const bench = await LobbyBench.start();
  const account = { userName: 'dara', password: 'secret12' };
  siteOf(bench.portal).accounts.add(
    account.userName,
    account.password,
    bench.portal.players.create({ displayName: 'Dara' }),
  );
  bench.network.delays.set('master', 8000);
  void bench.app.signIn.enter(withPassword(account));
  await bench.pass(4);
  expect([bench.isBusy, bench.screens.loginScreen.interactiveChildren]).toEqual([true, false]);
  await bench.passUntil(() => bench.screens.isLobby());
  expect(bench.isBusy).toBe(false);
});

test('no busy sign covers the notices when a first sign-in loses the network, and then meets a slow server', async () => {
  const bench = await LobbyBench.start();
  bench.network.delays.set('master', 8000);
  bench.tap('btnPlayNow');
  await bench.pass(2);
  bench.goOffline();
  await bench.pass(1);
  expect(bench.isBusy).toBe(false);
  await bench.pass(20);
  expect(bench.texts).toContain('No network. Connecting again');
  bench.goOnline();
  await bench.pass(4);
  expect([bench.texts.includes('Connecting again'), bench.isBusy]).toEqual([true, false]);
  await bench.passUntil(() => bench.screens.isLobby());
});

test('who finds no master server at the first sign-in is told so until there is one', async () => {
  const bench = await LobbyBench.start();
  const connect = bench.network.connect.bind(bench.network);
  const spy = vi.spyOn(bench.network, 'connect');
  spy.mockImplementation((address) => connect(address.replace('master', 'nobody')));
  bench.tap('btnPlayNow');
  await bench.pass(50);
  // Beside the notice.
  bench.tapAt(5, 715);
  await bench.pass(1);
  expect([bench.sees('btnRefresh'), bench.isBusy]).toEqual([true, false]);
  spy.mockRestore();
  await bench.passUntil(() => bench.screens.isLobby());
});

test('a slot whose server has nothing to say gets a new connection ever more rarely', async () => {
  const bench = await LobbyBench.inLobby();
  await bench.openGame(GameId.CANDY);
  await bench.pass(3);
  const connect = bench.network.connect.bind(bench.network);
  const connections = [Date.now()];
  vi.spyOn(bench.network, 'connect').mockImplementation((address) => {
    if (address.includes('games')) connections.push(Date.now());
    return connect(address);
  });
  // Only the login is answered.
  bench.network.rewrite = (name, message) =>
    name === 'games' && Date.now() - connections.at(-1)! > 3000 ? [] : [message];
  await bench.pass(600);
  expect(connections.length - 1).toBeLessThan(5);
});

test.each([13, 25])('a portal that answers a sign-in after %i s is asked once', async (seconds) => {
  const bench = await LobbyBench.inLobby();
  bench.network.delays.set('PlayNow', 1000 * seconds);
  bench.network.requests.length = 0;
  bench.control({ do: 'cut', server: 'master' });
  await bench.pass(60);
  expect(bench.network.requests.filter((name) => name === 'PlayNow')).toHaveLength(1);
  expect(bench.sees('popupNotify')).toBe(false);
});

/** As a server does that ends the session by itself. */
function endSession({ app: { socketController } }: LobbyBench): void {
  const url = AppInfo.socketConfig.socketKey;
  socketController!.closeSocket(url);
  socketController!.onClosedObservable.notifyObservers({ url, hasError: false });
}

test('a master server that ends a long session and is gone for 15 s costs the player nothing but a wait', async () => {
  const bench = await LobbyBench.inLobby();
  await bench.pass(70);
  bench.network.isOnline = false;
  endSession(bench);
  await bench.pass(15);
  expect(bench.sees('btnRefresh')).toBe(false);
  bench.network.isOnline = true;
  await bench.pass(10);
  expect(bench.sees('popupNotify')).toBe(false);
});

test('a master server that ends every session soon is asked ever more rarely', async () => {
  const bench = await LobbyBench.inLobby();
  bench.app.receiveController!.onLoginMasterObservable.add(() => setTimeout(() => endSession(bench), 3000));
  bench.control({ do: 'cut', server: 'master' });
  expect(await countSignIns(bench)).toBeLessThan(10);
});

test('who is refused while the app connects again reads why, and the portal is asked no more', async () => {
  const bench = await LobbyBench.inLobby();
  const Message = 'Too many players. Please come back in ten minutes.';
  bench.network.change = (method, reply) => (method === 'PlayNow' ? { Code: 0, Message } : reply);
  bench.network.requests.length = 0;
  bench.control({ do: 'cut', server: 'master' });
  await bench.pass(120);
  expect(bench.texts).toContain(Message);
  expect(bench.sees('btnRefresh')).toBe(true);
  expect(bench.network.requests.filter((name) => name === 'PlayNow')).toHaveLength(1);
});

test('who is refused while a fish room loads reads why in the lobby', async () => {
  const bench = await LobbyBench.inLobby();
  const Message = 'Your account is closed.';
  bench.network.change = (method, reply) => (method === 'PlayNow' ? { Code: 77, Message } : reply);
  bench.control({ do: 'cut', server: 'master' });
  FishEntry.enter('RoomThuong');
  await bench.pass(5);
  expect([bench.screens.isLobby(), bench.texts.includes(Message), bench.sees('btnRefresh')]).toEqual([
    true,
    true,
    true,
  ]);
});

test('a maintenance that a game announces is told with its minutes, and is over with the next login', async () => {
  const bench = await LobbyBench.inLobby();
  await bench.openGame(GameId.CANDY);
  bench.app.kingReceiveController!.onMessage({ controllerId: 1, requestId: 0, content: '{"c":"mt","p":{"ttm":"10"}}' });
  await bench.pass(1);
  expect([bench.texts.includes('maintenance in 10 minutes'), AppInfo.isCanPlay]).toEqual([true, false]);
  AppInfo.onRequestBackToLobby();
  await bench.pass(1);
  await bench.openGame(GameId.CANDY);
  expect(AppInfo.isCanPlay).toBe(true);
});

test('a tap in the lobby counts also right after the portal has cut the line', async () => {
  const bench = await LobbyBench.inLobby();
  await bench.pass(30);
  bench.control({ do: 'cut', server: 'master' });
  await bench.pass(0.05);
  bench.tap('setting');
  await bench.pass(1);
  expect([bench.sees('btnLogout'), bench.texts.includes('Connecting again')]).toEqual([true, false]);
});
