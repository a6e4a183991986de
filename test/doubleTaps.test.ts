import { expect, test, vi } from 'vitest';
import { LobbyBench } from './lobbyBench.ts';
import { AppInfo } from '../src/core/AppInfo.ts';
import { lastTap } from '../src/core/awaitSecondTap.ts';
import type { BanCa } from '../src/games/fish/room/BanCa.ts';
import type { SlotGameMovieBase } from '../src/games/slots/framework/SlotGameMovieBase.ts';
import { playedGames } from './playedGames.ts';

async function doubleTap(bench: LobbyBench, name: string, pause = 0.25): Promise<void> {
  const { x, y } = bench.pointOn(bench.find(name)!)!;
  for (let taps = 0; taps < 2; taps++) {
    Object.assign(lastTap, { x, y, at: performance.now() });
    bench.tapAt(x, y);
    await bench.pass(pause);
  }
  lastTap.at = -Infinity;
}

async function openGame(name: string): Promise<LobbyBench> {
  const bench = await LobbyBench.inLobby();
  const game = await playedGames[name]!();
  game.open(bench);
  await bench.passUntil(() => game.isOpen(bench));
  await bench.pass(4);
  return bench;
}

test.each([
  ['lobby', 'btnBack', 'game_fish', 'game_fish'],
  ['v88', 'machine3', 'btnSpin'],
  ['dedozir', 'btnPlay', 'btnSpin'],
  ['dedozir', 'btnExit', 'btnSpin', 'btnPlay', 'btnTutorial'],
  ['goldenfang', 'btnTutorial', 'popupTutorial'],
  ['diamond', 'btnGameSetting', 'switchSound'],
  ['mono', 'btnListBetRow', 'row 10'],
  ['jackpot', 'btnTopUser', 'compoTopUser'],
  ['xocdia', 'btnMenu', 'btnQuit', 'btnConfirmChoiceBet'],
  ['baucua', 'btnMenu', 'btnReport', 'betRange1'],
  ['baucua', 'btnEmotion', 'compoEmoticonList', 'betRange1'],
  ['baccarat', 'btnRoadMap', 'btnCardHistory', 'btnChooseRate', 'btnCloseTips', 'agree'],
  ['fish', 'btnMenuInGame', 'overlayInGame'],
  ['fish', 'btnBag', 'itemSheet'],
  ['tienlen', 'btnBackToLobby', 'tienLenLobby', 'btnPlayNow'],
])('%s: a double tap on %s leads to %s, not further, and costs nothing', async (name, button, end, ...way) => {
  const bench = await openGame(name);
  for (const step of way) {
    bench.tap(step);
    await bench.pass(2);
  }
  const { wallet } = bench;
  await doubleTap(bench, button);
  await bench.pass(2);
  const shown = bench.find(end);
  expect([shown && bench.pointOn(shown), bench.wallet]).toEqual([expect.anything(), wallet]);
});

test('fish: the first shot closes the choice of guns, and the second one counts too', async () => {
  const bench = await openGame('fish');
  bench.tap('gunPlate');
  await bench.pass(2);
  const fire = vi.spyOn((AppInfo.gameMovie as BanCa).requestController, 'userFire');
  await doubleTap(bench, 'layerFish');
  expect(fire).toHaveBeenCalledTimes(2);
});

test('dedozir: the spin button answers as soon as the guide above it has gone', async () => {
  const bench = await openGame('dedozir');
  for (const step of ['btnPlay', 'btnTutorial']) {
    bench.tap(step);
    await bench.pass(2);
  }
  await doubleTap(bench, 'btnExit', 0.7);
  expect((AppInfo.gameMovie as SlotGameMovieBase).gameBoard.isInScroll).toBe(true);
});
