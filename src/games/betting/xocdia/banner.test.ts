import { expect, test } from 'vitest';
import { openRoom } from '../../../../test/everyGame.ts';
import { RoundPhase } from '../../../net/protocol/betting.ts';
import type { XocDiaGameMovie } from './XocDiaGameMovie.ts';
import { XocDiaConstants } from './XocDiaConstants.ts';

test('who comes back reads the phase of the round, and nothing while none is played', async () => {
  const bench = await openRoom('xocdia');
  const { gameBoard, displayController } = bench.scene as XocDiaGameMovie;
  const { WAITING_BET_TIME_OUT, FINISH_GAME, NOT_PLAYING } = RoundPhase;
  const read = [WAITING_BET_TIME_OUT, FINISH_GAME, NOT_PLAYING, WAITING_BET_TIME_OUT].map((phase) => {
    gameBoard.gameState = phase;
    displayController.showHieuUngChu(XocDiaConstants.HU_TEXT_DOIVANMOI);
    return bench.texts('hieuUngChu').join();
  });
  expect(read).toEqual(['PLACE YOUR BETS', 'NEXT ROUND SOON', '', 'PLACE YOUR BETS']);
});
