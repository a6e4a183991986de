import { expect, test } from 'vitest';
import { isShown } from '../../../../../test/benchParts.ts';
import { LobbyBench } from '../../../../../test/lobbyBench.ts';
import { GameId } from '../../../../net/protocol/gameIds.ts';
import { slot } from '../slot.ts';

test("a tap on a jackpot's treasure bowl that has just gone presses no button beneath it", async () => {
  const bench = await LobbyBench.inLobby();
  await bench.openGame(GameId.INDIAN);
  const { gameBoard } = slot();
  const stake = gameBoard.betMoney;
  const isBowlOpen = (): boolean => bench.stage.getChildrenByLabel('itemCoinWin', true).some(isShown);
  const stakeAfterTap = async (): Promise<number> => {
    bench.tapAt(680, 650);
    await bench.pass(0.5);
    return gameBoard.betMoney;
  };
  bench.control({ do: 'outcome', game: GameId.INDIAN, outcome: 'jackpot' });
  bench.tap('btnSpin');
  await bench.passUntil(isBowlOpen);
  await bench.passUntil(() => !isBowlOpen());
  expect(await stakeAfterTap()).toBe(stake);
  expect(await stakeAfterTap()).toBeGreaterThan(stake);
});
