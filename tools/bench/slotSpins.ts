import type { Journey } from '../../test/journeys/Journey.ts';
import type { AppPage } from '../AppPage.ts';
import { countAlive } from './pageCounts.ts';
import type { Alive } from './pageCounts.ts';

/** Most spins win nothing or little; now and then there is more to show. */
const results = 'no win,small win,no win,no win,small win,no win,medium win,no win,small win,big win'.split(',');
/** Warm-up spins, which build the cached objects, such as each line's picture. */
const firstSpins = 200;

/** What a slot holds before and after so many spins. Everything that they have opened is closed again. */
export async function countAfterSpins(journey: Journey, app: AppPage, spins: number): Promise<[Alive, Alive]> {
  for (const { id } of journey.portal.players.all()) journey.portal.wallet.set(id, 1_000_000_000);
  await app.tap('game_luckyDragons');
  await app.tap('btnPlay');
  await app.tap('btnAutoSpin');
  await app.playAt(120);
  await playAutomatically(journey, app, firstSpins);
  const before = await countAlive(app.page);
  await playAutomatically(journey, app, spins);
  const after = await countAlive(app.page);
  await app.playAt(1);
  await app.tap('btnBackToLobby');
  await app.waitFor('lobbyCenter');
  return [before, after];
}

async function playAutomatically({ portal }: Journey, app: AppPage, spins: number): Promise<void> {
  for (let i = 0; i < spins; i++) portal.outcomes.order('416', results[i % results.length]);
  // Only this ends the automatic spins.
  portal.outcomes.order('416', 'refused');
  await app.tap('btnSpin');
  // At this speed the app also tells at once that a server is slow, in a notice without this button.
  await app.waitFor('popupNotify > btnClose', 1_800_000);
  await app.tap('popupNotify > btnClose');
  await app.page.waitForTimeout(2_000);
}
