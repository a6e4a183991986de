import { expect } from 'vitest';
import { Coin } from '../../src/core/utilities/coins.ts';
import type { AppPage } from '../../tools/AppPage.ts';
import { journeyTest } from './driver.ts';
import type { Journey } from './Journey.ts';

async function openLobby(app: AppPage): Promise<AppPage> {
  await app.signInAsGuest();
  await app.openGame('tienLen');
  await app.waitFor('table101');
  return app;
}

const order = ({ portal }: Journey, ...hands: unknown[]): void =>
  hands.forEach((hand) => portal.outcomes.order('444', hand));

/** Waits until a coin text of the first player shows the wallet's balance. */
async function settled({ portal }: Journey, app: AppPage, where: string): Promise<void> {
  const { id } = portal.players.all()[0]!;
  await app.waitFor(`${where} > ${Coin(portal.wallet.balance(id))}`);
}

async function play(app: AppPage, card: number): Promise<void> {
  await app.waitFor('btnHint');
  await app.tap(`myHand > card${card}`);
  await app.tap('btnPlay');
}

journeyTest('a hand with a chop and a lost connection, between two phones', async ({ journey }) => {
  await journey.control({ do: 'tienLenPace', start: 0.5, turn: 900, quiet: true });
  const first = await openLobby(await journey.start());
  const second = await openLobby(await journey.startAnother());
  order(journey, { hands: { 0: [4, 48], 1: [20, 36, 37, 38, 39] }, first: 0 });

  for (const name of ['btnNewTable', 'cbSolo', 'btnCreate', 'btnPositionInvite']) await first.tap(name);
  await first.drag('lobbyUser4440007', { dx: 0, dy: -300 });
  await first.drag('lobbyUser4440010', { dx: 0, dy: -300 });
  await first.tap(`lobbyUser${journey.portal.players.all()[1]!.id} > btnInvite`);
  await first.tap('tienLenNotify > btnClose');
  await first.tap('popupInvite > btnClose');
  await second.tap('btnAccept');

  await play(first, 48);
  await play(second, 36);
  await expect.poll(() => journey.portal.wallet.balance(journey.portal.players.all()[0]!.id)).toBe(4_999_000);
  await first.tap('btnPass');

  await second.waitFor('btnHint');
  await journey.control({ do: 'cut', server: 'tienlen' });
  for (const app of [first, second]) await app.waitUntilGone('connectionStatus');
  await play(second, 20);
  await first.waitFor('banner > LOST');
  await settled(journey, first, 'seat0');
  await first.tap('btnBackToLobby');
  await first.tap('btnBack');
  await first.waitFor('lobbyCenter');
});

journeyTest('a tournament of three rounds, then an invitation to another server', async ({ journey }) => {
  await journey.control({ do: 'tienLenPace', start: 0, pause: 1, think: 0, turn: 900, quiet: true });
  const app = await openLobby(await journey.start());
  order(journey, 'quickWin', 'quickWin', 'quickWin');
  await journey.control({ do: 'tienLenTour', join: 0, round: 3, pause: 1, ranks: [1, 1, 1] });
  for (let round = 0; round < 3; round++) {
    await play(app, 44);
    await app.waitFor('tourResult');
    if (round < 2) await app.tapAt(100, 400);
  }
  await settled(journey, app, 'tienLenLobby');
  await app.tap('btnRank');
  await app.waitFor('round3 > User1001');
  await app.tap('popupInfoTour > btnClose');

  await journey.control({ do: 'tienLenPush', what: 'inviteOtherServer' });
  await app.tap('btnAccept');
  await app.waitFor('seat3');
});
