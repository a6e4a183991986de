import { test } from 'vitest';
import { GameId } from '../../src/net/protocol/gameIds.ts';
import { Recorder } from './Recorder.ts';

const { MINI_SLOT, MINI_POKER, MINI_TAI_XIU } = GameId;

/** The lobby around the games, but for the balance, and what it asks for. */
const NOISE = /\/Lobby\/(?!.*containerCoin)|iconMiniGame\d|web (?!GetSocketKey)|master/;

async function openGame(icon: string): Promise<Recorder> {
  const visit = await Recorder.inLobby();
  visit.noise = NOISE;
  await visit.watch(2);
  visit.startHere();
  await visit.tap('miniGameButton', 2);
  await visit.tap(`mini_${icon}`, 2);
  return visit;
}

async function readPages(visit: Recorder, buttons: readonly string[]): Promise<void> {
  for (const button of buttons) {
    await visit.tap(button, 2);
    if (visit.bench.sees('miniPageNext')) await visit.tap('miniPageNext', 2);
    await visit.tap('miniPopupClose');
  }
}

test.each([
  {
    icon: 'iconSlot',
    game: 'miniSlot',
    id: MINI_SLOT,
    results: ['nothing', 'type1', 'type8', 'manyLines', 'kWildK', 'jackpot'],
    pages: ['miniSlot_btnHelp', 'miniSlot_btnRank', 'miniSlot_btnHistory'],
  },
  {
    icon: 'iconPoker',
    game: 'miniPoker',
    id: MINI_POKER,
    results: ['nothing', 'PAIR_BETTER_JACK', 'FULL_HOUSE', 'FOUR_KIND', 'ROYAL_STRAIGHT_FLUSH'],
    pages: ['miniPoker_btnHelp', 'miniPoker_btnRank', 'miniPoker_btnHistory'],
  },
])('$game: bets, results, automatic play and pages', async ({ icon, game, id, results, pages }) => {
  const visit = await openGame(icon);
  const { portal } = visit.bench;
  for (const [i, result] of results.entries()) {
    if (i < 3) await visit.tap(`${game}Bet${[1000, 10_000, 100][i]}`);
    portal.outcomes.order(String(id), result);
    await visit.tap(`${game}Spin`, game === 'miniSlot' ? 9 : 5);
  }
  await readPages(visit, pages);
  if (game === 'miniSlot') {
    await visit.tap('miniSlotLineBet');
    for (const choice of ['Odd', 'Line2', 'Line1']) await visit.tap(`miniSlot${choice}`);
    await visit.tap('miniPopupClose');
  }
  await visit.tap(`${game}Auto`);
  for (const result of ['nothing', results[1]]) portal.outcomes.order(String(id), result);
  await visit.tap(`${game}Spin`, 14);
  await visit.tap(`${game}Auto`, 6);
  await visit.step('the connection is lost', () => visit.bench.control({ do: 'cut', server: game }), 2);
  await visit.tap(`${game}Spin`, 3);
  await visit.step('I have few coins', () => portal.wallet.set(visit.bench.player, 30), 2);
  await visit.tap(`${game}Spin`, 3);
  await visit.tap(`${game}Close`, 2);
  await visit.end(`${game}.txt`);
});

test('mini tai xiu: bets on both sides, three results and pages', async () => {
  const visit = await openGame('iconBigSmall');
  const { bench } = visit;
  const order = (what: string): unknown => bench.control({ do: 'betting', game: MINI_TAI_XIU, order: what });
  for (const [side, other, result] of [
    ['Big', 'Small', 'big'],
    ['Small', 'Big', 'big'],
    ['Big', 'Small', 'refund'],
  ] as const) {
    await visit.step('the next round', () => order('next'), 3);
    await visit.tap(`miniTaiXiu${side}Field`);
    await visit.tap('miniTaiXiuAmount5');
    await visit.tap(`miniTaiXiu${side}Plus`, 2);
    await visit.tap(`miniTaiXiu${other}Field`);
    bench.portal.outcomes.order(String(MINI_TAI_XIU), result);
    await visit.step(`it ends with ${result}`, () => order('close'), 12);
  }
  await readPages(visit, ['miniTaiXiu_btnStatistic', 'miniTaiXiu_btnRank', 'miniTaiXiu_btnHelp']);
  await visit.tap('miniTaiXiu_btnClose', 2);
  await visit.end('miniTaiXiu.txt');
});
