import { expect, test, vi } from 'vitest';
import type { ConfigRecord } from '../sandbox/config/ConfigPart.ts';
import { AppInfo } from '../src/core/AppInfo.ts';
import { PreLoaderConfig } from '../src/core/PreLoaderConfig.ts';
import { fileController } from '../src/net/files/FileController.ts';
import { GameId } from '../src/net/protocol/gameIds.ts';
import { ClientWebHelper } from '../src/portal/ClientWebHelper.ts';
import { LobbyBench } from './lobbyBench.ts';
import { keepOnPhone } from './phoneStore.ts';

test('a portal that never asks for the language and has no texts in its configuration uses the language file', async () => {
  const bench = await LobbyBench.start({ enableCompoLanguage: false });
  expect(bench.texts).toContain('PLAY NOW');
});

test('the texts of a configuration that has them are used as they stand', async () => {
  const bench = await LobbyBench.start({ enableCompoLanguage: false, languageConfig: { key_text_play_now: 'Go' } });
  expect(bench.texts).toContain('GO');
});

const openFishRooms = (bench: LobbyBench): void => bench.tap('game_fish');
const leaveGame = async (bench: LobbyBench): Promise<void> => {
  await bench.openGame(GameId.LUCKY_DRAGONS);
  AppInfo.onRequestBackToLobby();
};
const enterVipRoom = async (bench: LobbyBench): Promise<void> => {
  vi.spyOn(ClientWebHelper, 'TrackPageView').mockImplementation((path) => void bench.network.said.push(path));
  openFishRooms(bench);
  await bench.pass(2);
  bench.tap('btnRoomVip');
};
const languages = { km: ['Khmer', 'English', 'Thai'], en: ['a Khmer', 'b English', 'c Thai'], th: ['1', '2', '3'] };
const footer = (visible: boolean): ConfigRecord => ({
  FooterOmbrel: [{ name: 'guide', textures: 'FTGuide', text: 'key_guide', visible }],
});

const storeButton = (IDAppChPlay: string): ConfigRecord => ({
  HeaderOmbrel: [{ name: 'android', texture: 'HDEvent' }],
  IDAppChPlay,
});

/** What an operator can switch off, what the player does, and what is seen, heard or asked only while it is on. */
const switches: [name: string, on: ConfigRecord, off: ConfigRecord, (bench: LobbyBench) => unknown, seen: string][] = [
  ['a fish room', { RoomConfig: { RoomVip: true } }, { RoomConfig: { RoomVip: false } }, openFishRooms, 'VIP room'],
  ['a button of the footer', footer(true), footer(false), () => {}, 'How to play'],
  [
    "the app's page in the phone's store",
    storeButton('an.app'),
    storeButton(''),
    (bench) => bench.tap('android'),
    'details?id=an.app',
  ],
  ['the question before a game is left', { ConfirmBackLobby: true }, { ConfirmBackLobby: false }, leaveGame, 'CANCEL'],
  [
    'the count of opened rooms',
    { TrackingUserAction: { enable: true, actionJoin: { roomVip: '/vip-room' } } },
    { TrackingUserAction: { enable: false, actionJoin: { roomVip: '/vip-room' } } },
    enterVipRoom,
    '/vip-room',
  ],
  [
    "the languages' names in the language that is looked at",
    { ChangeTextLanguage: true, TextPopupLanguage: languages },
    { ChangeTextLanguage: false, TextPopupLanguage: languages },
    (bench) => bench.app.popUpController.showPopupLanguageSetting(),
    'b English',
  ],
];

test.each(switches)('%s is there only where the operator wants it', async (_name, on, off, act, seen) => {
  const found: boolean[] = [];
  for (const config of [on, off]) {
    const bench = await LobbyBench.inLobby(config);
    bench.network.said.length = 0;
    await act(bench);
    await bench.pass(2);
    found.push(`${bench.texts} ${bench.network.said.join(' ')}`.includes(seen));
    await bench.signOut();
  }
  expect(found).toEqual([true, false]);
});

test('the phone throws its files away once for each version that the operator sets', async () => {
  keepOnPhone('localStorage');
  const empty = vi.spyOn(fileController, 'deleteRootDirectory').mockResolvedValue(true);
  const { app } = await LobbyBench.start({ DeleteFilesStorageVersion: 10001 });
  const times = [empty.mock.calls.length];
  const phone = app as unknown as { _checkVersionFilesStorage(): Promise<void> };
  for (const version of [10001, 10002, 10002]) {
    // The next start knows only what was saved.
    AppInfo.gameSetting.deleteFilesStorageVersion = 10000;
    app.storageController.LoadSetting();
    PreLoaderConfig.DeleteFilesStorageVersion = version;
    await phone._checkVersionFilesStorage();
    times.push(empty.mock.calls.length);
  }
  expect(times).toEqual([1, 1, 2, 2]);
});
