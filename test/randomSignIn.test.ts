import { expect, test, vi } from 'vitest';
import type { Random } from '../sandbox/Random.ts';
import { AppInfo } from '../src/core/AppInfo.ts';
import { FishEntry } from '../src/lobby/fish/FishEntry.ts';
import { GameId } from '../src/net/protocol/gameIds.ts';
import { BenchSocial } from './BenchSocial.ts';
import { LobbyBench } from './lobbyBench.ts';
import { playerOf, seeds } from './seeds.ts';

const STEPS = 120;
/** Seconds after which everybody is back who can be. */
const REST = 400;
const REFUSAL = 'This token has ended';

/** What a player, the phone, the network and the servers do. */
const acts: Record<string, (bench: LobbyBench, social: BenchSocial, random: Random) => unknown> = {
  btnFacebook: (bench) => bench.sees('btnFacebook') && bench.tap('btnFacebook'),
  btnPlayNow: (bench) => bench.sees('btnPlayNow') && bench.tap('btnPlayNow'),
  'a tap beside the notice': (bench) => bench.tapAt(5, 715),
  'a purchase signs in': (bench) => void bench.app.signIn.enter(),
  'a slot': ({ screens }) => screens.isLobby() && screens.lobbyScreen.joinGame(GameId.CANDY),
  'a fish room': ({ screens }) => screens.isLobby() && FishEntry.enter('RoomThuong'),
  'back to the lobby': ({ player, screens }) => player && !screens.isLoading() && screens.showLobbyScreen(),
  'a sign-out': (bench) => bench.player && AppInfo.logout(),
  'another person': (_, social, random) => (social.person = random.pick(['anna', 'boris', undefined])),
  'no network': (bench) => bench.goOffline(),
  'a network': (bench) => bench.goOnline(),
  'the phone sleeps': (bench, _, random) => bench.sleep(random.between(1, 90)),
  'a cut': (bench) => bench.control({ do: 'cut', server: 'master' }),
  'a silent death': ({ network }) => network.dieSilently('master'),
  'a slow master server': ({ network }, _, random) => network.delays.set('master', random.between(0, 40_000)),
  'a slow portal': ({ network }, _, random) => network.delays.set('PlayNow', random.between(0, 20_000)),
  'fast servers': ({ network }) => network.delays.clear(),
  'a broken portal': ({ network }) => network.broken.add('PlayNow'),
  'a whole portal': ({ network }) => network.broken.clear(),
  'the session ends': ({ network }) => (network.cookie = '.XFORM_VENDRAL_WEB_BC_API=; Max-Age=0'),
};

test.each(seeds)('whatever happens, the same player comes back, or can sign in (seed %i)', async (seed) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const random = playerOf(seed);
  const social = new BenchSocial('anna');
  const bench = await LobbyBench.start({}, { social });
  const { network, screens } = bench;
  network.change = (method, reply) =>
    method === 'LoginOpenProviderMobile' && random.chance(0.3) ? { Code: 0, Message: REFUSAL } : reply;
  const steps: string[] = [];
  let player = 0;
  for (let step = 0; step < STEPS; step++) {
    const name = random.pick(Object.keys(acts));
    steps.push(name);
    // On the sign-in screen the player may choose another account.
    if (screens.isLogin()) player = 0;
    await acts[name]!(bench, social, random);
    await bench.pass(random.pick([0.1, 1, 4, 12]));
    if (player && bench.player) expect(bench.player, steps.join(', ')).toBe(player);
    ({ player } = bench);
  }
  network.delays.clear();
  network.broken.clear();
  bench.goOnline();
  await bench.pass(REST);
  expect(screens.isLoading(), steps.join(', ')).toBe(false);
  if (screens.isLogin()) {
    bench.app.popUpController.hideAllPopup();
    bench.app.connectionNotice.hidePopupNotify();
    await bench.signIn();
  } else {
    screens.showLobbyScreen();
    await bench.pass(20);
  }
  const isConnected = bench.app.socketController!.isConnected(AppInfo.socketConfig.socketKey);
  expect([screens.isLobby(), isConnected || bench.texts.includes(REFUSAL)], steps.join(', ')).toEqual([true, true]);
});
