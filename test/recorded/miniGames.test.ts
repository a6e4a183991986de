import { GameId } from '../../src/net/protocol/gameIds.ts';
import { Animations } from './Animations.ts';
import { playSteps } from './playSteps.ts';
import { Recorder } from './Recorder.ts';
import { miniSubjects } from './subjects.ts';
import { visitTest } from './visitTest.ts';

const { MINI_SLOT, MINI_POKER, MINI_TAI_XIU } = GameId;

/** The lobby around the games, but for the balance, and what it asks for. */
const NOISE = /\/Lobby\/(?!.*containerCoin)|iconMiniGame\d|web (?!GetSocketKey)|master/;

async function openGame(icon: string): Promise<Recorder> {
  const visit = await Recorder.inLobby({ noise: NOISE });
  await visit.tapAll('miniGameButton', `mini_${icon}`);
  return visit;
}

async function readPages(visit: Recorder, buttons: readonly string[]): Promise<void> {
  for (const button of buttons) {
    await visit.tap(button, 2);
    if (visit.bench.sees('miniPageNext')) await visit.tap('miniPageNext', 2);
    await visit.tap('miniPopupClose');
  }
}

for (const { icon, game, id, results, pages } of [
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
]) {
  visitTest(`${game}: bets, automatic spins and pages`, `${game}.txt`, miniSubjects, async () => {
    const visit = await openGame(icon);
    const { portal } = visit.bench;
    for (const [i, result] of results.entries()) {
      if (i < 3) await visit.tap(`${game}Bet${[1000, 10_000, 100][i]}`);
      portal.outcomes.order(String(id), result);
      await visit.tap(`${game}Spin`, game === 'miniSlot' ? 11 : 5);
    }
    await readPages(visit, pages);
    if (game === 'miniSlot') {
      await visit.tap('miniSlotLineBet');
      for (const choice of ['Even', 'Deselect', 'Odd', 'Line2', 'Line1']) await visit.tap(`miniSlot${choice}`, 2);
      await visit.tap('miniPopupClose');
    }
    await visit.tap(`${game}Auto`);
    for (const result of ['nothing', results[1]]) portal.outcomes.order(String(id), result);
    await visit.tap(`${game}Spin`, 14);
    await visit.tap(`${game}Auto`, 6);
    await visit.step('I have few coins', () => portal.wallet.set(visit.bench.player, 5000), 2);
    await visit.tap(`${game}Auto`);
    for (const bet of [10_000, 100]) {
      await visit.tap(`${game}Bet${bet}`);
      await visit.tap(`${game}Spin`, 9);
    }
    await visit.step('the connection is lost', () => visit.bench.control({ do: 'cut', server: game }), 2);
    await visit.tap(`${game}Spin`, 3);
    await visit.tap(`${game}Close`, 2);
    await visit.tapAll('miniGameButton', `mini_${icon}`);
    portal.outcomes.order(String(id), results[1]);
    await visit.tap(`${game}Spin`, 11);
    return visit;
  });
}

visitTest(
  'miniTaiXiu: bets on both sides, pages, and a panel that is moved',
  'miniTaiXiu.txt',
  miniSubjects,
  async () => {
    const visit = await openGame('iconBigSmall');
    const animations = new Animations();
    const { bench } = visit;
    const order = (what: string): unknown => bench.control({ do: 'betting', game: MINI_TAI_XIU, order: what });
    for (const [taps, result] of [
      ['BigField Amount5 BigPlus SmallField', 'big'],
      ['SmallPlus SmallField Amount5 SmallPlus BigField', 'big'],
      ['BigField Amount5 BigPlus SmallField', 'refund'],
      // The amounts are still open when the time is over.
      ['SmallField', 'small'],
    ] as const) {
      await visit.step('the next round', () => order('next'), 3);
      for (const name of taps.split(' ')) await visit.tap(`miniTaiXiu${name}`);
      bench.portal.outcomes.order(String(MINI_TAI_XIU), result);
      await visit.step(`it ends with ${result}`, () => order('close'), 12);
    }
    await readPages(visit, ['miniTaiXiu_btnStatistic', 'miniTaiXiu_btnRank', 'miniTaiXiu_btnHelp']);
    await playSteps(visit, MINI_TAI_XIU, [
      { order: 'next' },
      { drag: ['miniTaiXiu_btnClose', -700, 300] },
      'miniTaiXiu_btnClose',
      { drag: ['miniGameButton', -900, 500] },
      'miniGameButton',
      2,
    ]);
    visit.write('all animations', animations.lines);
    return visit;
  },
);
