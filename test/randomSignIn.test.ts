import { expect, test, vi } from 'vitest';
import type { Random } from '../sandbox/Random.ts';
import { siteOf } from '../sandbox/site/Site.ts';
import { AppInfo } from '../src/core/AppInfo.ts';
import { FishEntry } from '../src/lobby/fish/FishEntry.ts';
import { withPassword } from '../src/lobby/signIn/ways.ts';
import { GameId } from '../src/net/protocol/gameIds.ts';
import { UserInfoClientWebHelper } from '../src/portal/features/UserInfoClientWebHelper.ts';
import { page } from '../src/portal/page.ts';
import { BenchSocial } from './BenchSocial.ts';
import { LobbyBench } from './lobbyBench.ts';
import { playerOf, seeds } from './seeds.ts';

const STEPS = 120;
/** Seconds after which everybody is back who can be. */
const REST = 400;
const REFUSAL = 'This token has ended';
const account = { userName: 'dara', password: 'secret12' };
/** It tells the portal who its guest is, as a browser can't. */
const phone = { platform: 'Android', manufacturer: '', model: '', version: '', uuid: 'a phone' };

/** What a player, the phone, the network and the servers do. */
const acts: Record<string, (bench: LobbyBench, social: BenchSocial, random: Random) => unknown> = {
  btnFacebook: (bench) => bench.sees('btnFacebook') && bench.tap('btnFacebook'),
  btnPlayNow: (bench) => bench.sees('btnPlayNow') && bench.tap('btnPlayNow'),
  'the form for an account': ({ app, screens }) => screens.isLogin() && void app.signIn.enter(withPassword(account)),
  'a tap beside the notice': (bench) => bench.tapAt(5, 715),
  'a question to the portal': ({ player }) => player && UserInfoClientWebHelper.LoadInfo(() => {}),
  'a page that may have signed in somebody': ({ player }) => player && page.ClientHtmlGameHelper?.reLogin(),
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
  'a slow portal': ({ network }, _, random) =>
    network.delays.set(random.pick(['PlayNow', 'GetFlashVar']), random.between(0, 20_000)),
  'fast servers': ({ network }) => network.delays.clear(),
  'a broken portal': ({ network }) => network.broken.add('PlayNow'),
  'a whole portal': ({ network }) => network.broken.clear(),
  'the session ends': ({ network }) => (network.cookie = '.XFORM_VENDRAL_WEB_BC_API=; Max-Age=0'),
};

test.each(seeds)('whatever happens, the same player comes back, or can sign in (seed %i)', async (seed) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const random = playerOf(seed);
  const social = new BenchSocial('anna');
  const bench = await LobbyBench.start({}, { social, ...(random.chance(0.5) && { device: phone }) });
  const site = siteOf(bench.portal);
  site.accounts.add(account.userName, account.password, site.welcome({ guest: false }));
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
    const isInSlot = player !== 0 && bench.sees('btnSpin');
    await acts[name]!(bench, social, random);
    await bench.pass(random.pick([0.1, 1, 4, 12]));
    const mayEnd = !isInSlot || ['back to the lobby', 'a sign-out'].includes(name);
    if (player && (bench.player || !mayEnd)) expect(bench.player, steps.join(', ')).toBe(player);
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
