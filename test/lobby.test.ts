import { expect, test, vi } from 'vitest';
import { AppInfo } from '../src/core/AppInfo.ts';
import { EnterFrameInfo } from '../src/core/frames.ts';
import { PreLoaderConfig } from '../src/core/PreLoaderConfig.ts';
import { FishEntry } from '../src/lobby/fish/FishEntry.ts';
import { GameId } from '../src/net/protocol/gameIds.ts';
import { Atlas } from '../src/net/resources/Atlases.ts';
import { ClientHelper } from '../src/portal/ClientHelper.ts';
import { LobbyBench } from './lobbyBench.ts';

test('the music plays on from the sign-in screen into the lobby and back from a game that was given up', async () => {
  const bench = await LobbyBench.inLobby();
  const music = bench.sound('Sanh_bgmusic')!;
  bench.network.broken.add('GetSocketKey');
  bench.screens.lobbyScreen.joinGame(GameId.LUCKY_DRAGONS);
  await bench.passUntil(() => bench.texts.includes('connection was lost'));
  expect([bench.screens.isLobby(), music.paused, music.starts]).toEqual([true, false, 1]);
});

test('a sound that is first played while the sound is off stays silent until it is on again', async () => {
  const bench = await LobbyBench.inLobby();
  const { soundController } = bench.app;
  soundController.IsMuteAll = true;
  soundController.playButtonClick();
  expect(bench.sound('ButtonClick')?.muted).toBe(true);
  soundController.IsMuteAll = false;
  expect(bench.sound('ButtonClick')?.muted).toBe(false);
});

test("a game's notices don't run in the lobby, the portal's do", async () => {
  const bench = await LobbyBench.inLobby();
  bench.control({ do: 'notice', message: 'Somebody won in a game', isGameMessage: true });
  bench.control({ do: 'notice', message: 'Welcome to the portal' });
  await bench.pass(1);
  expect(bench.texts).toContain('Welcome to the portal');
  expect(bench.texts).not.toContain('Somebody won');
});

test('a picture of 5 MB can be uploaded, a larger one is refused', async () => {
  const bench = await LobbyBench.inLobby();
  const picture = (bytes: number): string => 'data:image/png;base64,'.padEnd((bytes * 4) / 3, 'A');
  const answers: number[] = [];
  for (const megabytes of [4.9, 5.1]) {
    ClientHelper.UploadUserAvatar(picture(megabytes * 1024 * 1024), bench.player, ({ code }) => answers.push(code));
    await bench.pass(1);
  }
  expect(answers).toEqual([1, -2]);
});

test('a late answer of the server opens no fish room that was given up', async () => {
  const bench = await LobbyBench.inLobby();
  bench.network.delays.set('master', 5000);
  FishEntry.enter('RoomThuong');
  await bench.pass(3);
  FishEntry.abandon();
  await bench.pass(10);
  expect([bench.screens.isLobby(), AppInfo.gameMovie]).toEqual([true, undefined]);
});

test('the lobby gets its own frame rate back after the fish game', async () => {
  const bench = await LobbyBench.inLobby();
  PreLoaderConfig.FPS = { Default: 60, BanCa: 30 };
  FishEntry.enter('RoomThuong');
  await bench.passUntil(() => bench.screens.isGame());
  expect(EnterFrameInfo.fps).toBe(30);
  AppInfo.outGameFishing();
  expect(EnterFrameInfo.fps).toBe(60);
});

test("a game's receive side goes with it", async () => {
  const bench = await LobbyBench.inLobby();
  await bench.openGame(GameId.LUCKY_DRAGONS);
  const receive = bench.app.kingReceiveController!.receiveController!;
  const dispose = vi.spyOn(receive, 'dispose');
  bench.screens.showLobbyScreen();
  expect(dispose).toHaveBeenCalledTimes(1);
});

test('a game that is left and opened again while it loads has its pictures', async () => {
  const bench = await LobbyBench.inLobby();
  const { lobbyScreen } = bench.screens;
  const atlas = '/content/atlas/webP/luckydragons/AtlasLuckyDragonButton.json';
  bench.network.delays.set(atlas, 2000);
  lobbyScreen.joinGame(GameId.LUCKY_DRAGONS);
  await bench.passUntil(() => bench.network.requests.includes(atlas));
  bench.screens.showLobbyScreen();
  await bench.pass(0.1);
  await bench.openGame(GameId.LUCKY_DRAGONS);
  await bench.pass(3);
  expect([...Atlas.keys()]).toContain('AtlasLuckyDragonButton');
});
