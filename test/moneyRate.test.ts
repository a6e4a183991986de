import { beforeAll, expect, test } from 'vitest';
import type { Shop } from '../sandbox/phone/page/store.ts';
import { PreLoaderConfig } from '../src/core/PreLoaderConfig.ts';
import { Coin } from '../src/core/utilities/coins.ts';
import { CordovaStore } from '../src/platform/CordovaStore.ts';
import { platform } from '../src/platform/Platform.ts';
import { page } from '../src/portal/page.ts';
import { PurchaseHelper } from '../src/shell/store/PurchaseHelper.ts';
import { shownTexts } from './benchParts.ts';
import { LobbyBench } from './lobbyBench.ts';
import { keepOnPhone, openPhoneStore } from './phoneStore.ts';
import { playedGames } from './playedGames.ts';
import { playerOf } from './seeds.ts';
import { sights } from './sights.ts';

/** In these, all servers send the coins that the player sees. */
const OTHERS = /^(lobby|fish|tienlen|luckyspin|mini.*)$/;
const STEPS = 30;
/** No bet is so many times another one. */
const DEAR = 1700;
const CLOSES = /close|overlay|agree|confirm/i;
const LEADS_OUT = /back|quit|leave|exit|home|refresh|mini|deposit|buy|chat|emo/i;
const AMOUNT = /: .*(\d\.\d{3}|\d[KM]\b)/;
/** The latest jackpots come from the web API, and a demonstration has a fixed text. */
const FIXED = /CompoTop|compoWaitingRoom/;

/** Opens whatever a game has to open, and returns the amounts that are shown then. */
async function amountsOf(bench: LobbyBench, name: string, MoneyRate: number): Promise<string[]> {
  const game = await playedGames[name]!();
  PreLoaderConfig.MoneyRate = bench.portal.overrides.app['MoneyRate'] = MoneyRate;
  bench.portal.wallet.set(bench.player, 5_000_000 * MoneyRate);
  playerOf(1);
  bench.portal.random.reseed(1);
  game.open(bench);
  await bench.passUntil(() => game.isOpen(bench));
  await bench.pass(6);
  const tapped = new Set<string>();
  const amounts: string[] = [];
  for (let step = 0; step < STEPS; step++) {
    const buttons = bench
      .touchables()
      .filter((node) => node.label && !LEADS_OUT.test(node.label) && bench.pointOn(node) !== undefined);
    const isNew = ({ label }: { label: string }): boolean => !tapped.has(label) && !CLOSES.test(label);
    const button = buttons.find(isNew) ?? buttons.find(({ label }) => CLOSES.test(label));
    if (!button) break;
    tapped.add(button.label);
    const { x, y } = bench.pointOn(button)!;
    bench.tapAt(x, y);
    await bench.pass(1);
    const seen = sights(bench.stage).filter((sight) => AMOUNT.test(sight) && !FIXED.test(sight));
    amounts.push(...seen.map((sight) => `${button.label}: ${sight}`));
  }
  bench.screens.showLobbyScreen();
  await bench.pass(2);
  return amounts;
}

test.each(Object.keys(playedGames).filter((name) => !OTHERS.test(name)))(
  '%s shows no amount as its server has sent it when coins are worth more',
  async (name) => {
    const bench = await LobbyBench.inLobby();
    const plain = await amountsOf(bench, name, 1);
    const dear = new Set(await amountsOf(bench, name, DEAR));
    expect(plain.length).toBeGreaterThan(0);
    expect(plain.filter((amount) => dear.has(amount))).toEqual([]);
  },
);

/** Whatever is ordered is paid at once. */
const shop: Shop = { askToPay: (_productId, onEnd) => onEnd('paid'), sells: () => true, state: () => 'open' };
beforeAll(async () => {
  for (const name of ['localStorage', 'sessionStorage'] as const) keepOnPhone(name);
  await openPhoneStore('android', shop);
});

const isMini = (name: string): boolean => name.startsWith('mini');

test.each([1, 1000])(
  'every screen shows the same coins, also those that are paid or bought while it is open, at a money rate of %i',
  async (MoneyRate) => {
    const bench = await LobbyBench.start({ MoneyRate });
    Object.assign(platform, { store: CordovaStore.find() });
    await bench.signIn();
    // The earlier visits had no store to tell of the packages.
    PurchaseHelper.askPackages();
    // The mini games stay open over the other screens. The tickets don't show the balance.
    const names = Object.keys(playedGames).toSorted((one, other) => +isMini(one) - +isMini(other));
    for (const name of names.filter((one) => one !== 'jackpot')) {
      const game = await playedGames[name]!();
      const showsBalance = async (when: string): Promise<void> => {
        await bench.pass(3);
        // It lies over the lobby's own amount. The other mini games show none.
        const screen = (name === 'minitaixiu' && bench.find('miniTaiXiu')) || bench.stage;
        const texts = (): string => shownTexts(screen).join(' | ');
        // A table keeps news to itself until it has shown a result.
        for (let waited = 0; waited < 40 && !texts().includes(Coin(bench.wallet)); waited++) await bench.pass(1);
        expect(texts(), `${name} ${when}`).toContain(Coin(bench.wallet));
      };
      // The mini games' icons unfold first.
      for (; !game.isOpen(bench); await bench.pass(8)) game.open(bench);
      await showsBalance('when it opens');
      bench.control({ do: 'recharge', userId: bench.player, amount: 1_234_567 });
      await showsBalance('after a payment');
      const before = bench.wallet;
      page.ClientHtmlGameHelper!.iapHelper.order('coins_1m');
      await showsBalance('after a purchase');
      expect(bench.wallet, `${name}: the purchase`).toBeGreaterThan(before);
      bench.screens.showLobbyScreen();
      await bench.pass(2);
    }
  },
);
