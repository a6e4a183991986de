import { expect } from 'vitest';
import { openTables } from '../../sandbox/games/fish/fishTables.ts';
import { Tournament, tournamentPrizes } from '../../sandbox/master/Tournament.ts';
import { Coin } from '../../src/core/utilities/coins.ts';
import { journeyTest } from './driver.ts';

journeyTest('a tournament, from the invitation in the lobby to the prize', async ({ journey }) => {
  const { wallet, players } = journey.portal;
  const app = await journey.start();
  await app.tap('English');
  await app.tap('OK');
  await app.tap('btnPlayNow');
  await app.waitFor('game_fish');
  const tournament = Tournament.of(journey.portal);
  tournament.announce({ join: 600, ready: 1, play: 2, shown: 2 });
  await app.tap('btnRoomThuong');
  await app.waitFor('waitingClock');
  // Reads a letter until it begins.
  await app.tap('btnClose');
  await app.tap('lobbyHeader > mail');
  const dialog = app.page.locator('.brisa__modal.modal-in');
  await dialog.waitFor();
  tournament.begin();
  await app.waitFor('baseStation0');
  expect(await dialog.isVisible()).toBe(false);

  const table = openTables(journey.portal).find(({ isTournament }) => isTournament)!;
  await expect.poll(() => table.match?.isPlaying).toBe(true);
  // Nobody else catches as much in this time.
  table.match?.earn(table.players[0]!, 5_000);
  const { id } = players.all()[0]!;
  const balance = wallet.balance(id);
  await app.waitFor('The result');
  expect(wallet.balance(id)).toBe(balance + tournamentPrizes[1]!);
  await app.waitFor('game_fish');
  await app.waitFor(Coin(wallet.balance(id)));
});
