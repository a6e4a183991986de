import { GameId } from '../../src/net/protocol/gameIds.ts';
import { Recorder } from './Recorder.ts';
import { lobbySubjects } from './subjects.ts';
import { visitTest } from './visitTest.ts';

const visits: Record<string, (visit: Recorder) => Promise<void>> = {
  async lobby(visit) {
    const { bench } = visit;
    const { network } = bench;
    for (const time of [1, 2]) {
      await visit.step('the master server restarts', () => bench.control({ do: 'cut', server: 'master' }), 4);
      await visit.step('no network', () => bench.goOffline(), 6 * time);
      await visit.step('a network', () => bench.goOnline(), 6);
    }
    network.broken.add('PlayNow');
    await visit.step('the portal is gone', () => bench.control({ do: 'cut', server: 'master' }), 50);
    network.broken.clear();
    await visit.watch(20);
    await visit.step('the line dies', () => network.dieSilently(), 70);
    await visit.step('the phone sleeps', () => bench.sleep(100), 5);
    // For half a minute the server may still hold the lost connection.
    for (let time = 0; time < 4; time++) bench.control({ do: 'refuse', server: 'master' });
    await visit.step('the account is refused', () => bench.control({ do: 'cut', server: 'master' }), 40);
    await visit.tap('btnClose', 2);
    await visit.step('signs in', () => bench.signIn(), 2);
    bench.control({ do: 'refuse', server: 'games' });
    await visit.step('a game that refuses', () => bench.screens.lobbyScreen.joinGame(GameId.LUCKY_DRAGONS), 5);
    await visit.tap('btnClose', 2);
    await visit.step('opened elsewhere', () => bench.control({ do: 'kick' }), 3);
    await visit.tap('btnClose', 2);
  },

  async game(visit) {
    const { bench } = visit;
    const { network } = bench;
    await bench.openGame(GameId.LUCKY_DRAGONS);
    await visit.waitUntil(20);
    await visit.startHere();
    for (const time of [1, 2]) {
      await visit.step("the game's server restarts", () => bench.control({ do: 'cut', server: 'games' }), 4);
      await visit.step('no network', () => bench.goOffline(), 10 * time);
      await visit.step('a network', () => bench.goOnline(), 6);
      await visit.step('the master server restarts', () => bench.control({ do: 'cut', server: 'master' }), 4);
    }
    network.delays.set('games', 60_000);
    await visit.step('a silent server', () => bench.control({ do: 'cut', server: 'games' }), 40);
    network.delays.clear();
    await visit.watch(10);
    await visit.step('back', () => bench.screens.showLobbyScreen(), 3);
    network.broken.add('GetSocketKey');
    await visit.step('no key', () => bench.screens.lobbyScreen.joinGame(GameId.LUCKY_DRAGONS), 5);
    await visit.tap('btnClose', 2);
    network.broken.clear();
    await visit.step('opens the game', () => bench.screens.lobbyScreen.joinGame(GameId.LUCKY_DRAGONS), 1);
    await visit.step('no network', () => bench.goOffline(), 20);
    await visit.step('a network', () => bench.goOnline(), 10);
  },
};

for (const [name, play] of Object.entries(visits)) {
  visitTest(`lost connections in the ${name}`, `connections-${name}.txt`, lobbySubjects, async () => {
    const noise = /bannerCarousel|layerWaitingRoom|typeJackpot|toastWin/;
    const visit = await Recorder.inLobby({ noise });
    await play(visit);
    return visit;
  });
}
