import { expect, test, vi } from 'vitest';
import { bookTopUp } from '../sandbox/site/topUp.ts';
import { GameId } from '../src/net/protocol/gameIds.ts';
import { LobbyBench } from './lobbyBench.ts';

const closing = ['btnClose', 'guideChoose', 'guideClick'];

test.each([
  {
    what: 'a ticket',
    game: GameId.JACKPOT,
    prepare: (bench: LobbyBench) => bookTopUp(bench.portal.players.get(bench.player)!, 0),
    async open(bench: LobbyBench) {
      await bench.pass(8);
      for (const cover of closing) if (bench.sees(cover)) bench.tap(cover);
      await bench.pass(1);
      // The first coin asks for a confirmation.
      bench.tap('coin1');
      await bench.pass(1);
      bench.tap('btnAgree');
      await bench.pass(3);
    },
    tapped: 'coin4',
  },
  {
    what: 'the peach game',
    game: GameId.THAN_TAI,
    prepare: (bench: LobbyBench) => bench.portal.outcomes.order('417', 'bonus'),
    async open(bench: LobbyBench) {
      await bench.pass(2);
      bench.tap('btnPlay');
      await bench.pass(1);
      bench.tap('btnSpin');
      await bench.passUntil(() => bench.sees('CompoBonusGame'), 30);
      await bench.pass(2);
    },
    tapped: 'traiDao4',
  },
])('a tap in $what that was lost with its connection counts, so nobody is told of a loss', async (round) => {
  const bench = await LobbyBench.inLobby();
  round.prepare(bench);
  await bench.openGame(round.game);
  await round.open(bench);
  const tell = vi.spyOn(bench.app.globalCompoController.compoToast, 'addMessage');
  bench.network.dieSilently('games');
  bench.tap(round.tapped);
  await bench.passUntil(() => !bench.sees(round.tapped), 40);
  expect(tell).not.toHaveBeenCalled();
});
