import { beforeEach, expect, test, vi } from 'vitest';
import { AppInfo, AppInfoState } from './AppInfo.ts';
import { PreLoaderConfig } from './PreLoaderConfig.ts';
import { StorageController } from './StorageController.ts';

const stored = new Map<string, string>();

beforeEach(() => {
  stored.clear();
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => stored.set(key, value),
  });
  AppInfo.gameSetting = new AppInfoState().gameSetting;
  const row = { name: '', displayText: '', defaultValue: true };
  Object.assign(PreLoaderConfig, {
    GameID: 500,
    ListTextConfig: { BanCa: 'BanCa' },
    GameSettingConfig: {
      listSetting: { enableWaveBG: row, enableFishShadow: row, enableBubbleBullet: row, FPS: row, enableSound: row },
    },
  });
});

test('settings survive a restart, and members of a newer version keep their defaults', () => {
  AppInfo.gameSetting.BanCa = { gun: 1, speed: 2 };
  const language = { key: 'km' };
  stored.set(
    '_gamePrefix_n',
    JSON.stringify({ IsMuteSound: true, EnableWave: false, BanCa: { gun: 3 }, language, old: 1 }),
  );

  new StorageController().LoadSetting();

  expect(AppInfo.gameSetting).toMatchObject({
    IsMuteSound: true,
    EnableWave: false,
    EnableShadow: true,
    BanCa: { gun: 3, speed: 2 },
    language,
    deleteFilesStorageVersion: 10000,
  });
  expect(JSON.parse(stored.get('_gamePrefix_n') ?? '')).not.toHaveProperty('old');
});

test('everything that is kept comes back at the next start', () => {
  const chosen = {
    MachineValue: 'phone',
    IsMuteSound: true,
    IsFirstJoinGame: false,
    IsResolutionFullHD: true,
    BanCa: { gun: 3 },
    EnableShadow: false,
    EnableWave: false,
    EnableBubble: false,
    FPS: false,
    ListChatContent: ['hello'],
    BlackList: [5],
    language: { key: 'km' },
    accpectTour: true,
    tourID: '77',
    userRegister: 4,
    IsFirstShowTutorialNewMember: false,
    reloadChangeLanguage: { isReload: true, isLoginFb: false, isLoginPlayNow: true, userId: 7 },
    account: 7,
    TienLenKhmer: { InterfaceStyle: { BoardType: 2, BoBaiID: 3 }, autoChooseCard: true },
    deleteFilesStorageVersion: 10002,
  };
  Object.assign(AppInfo.gameSetting, structuredClone(chosen));
  new StorageController().save();
  AppInfo.gameSetting = new AppInfoState().gameSetting;
  new StorageController().LoadSetting();
  expect(AppInfo.gameSetting).toEqual(chosen);
});

test('a stored setting of another kind than the app knows is replaced by the default', () => {
  const { ListChatContent, reloadChangeLanguage, IsMuteSound } = AppInfo.gameSetting;
  const stale = { ListChatContent: 'hello', reloadChangeLanguage: true, IsMuteSound: {}, tourID: 3 };
  stored.set('_gamePrefix_n', JSON.stringify(stale));
  new StorageController().LoadSetting();
  expect(AppInfo.gameSetting).toMatchObject({ ListChatContent, reloadChangeLanguage, IsMuteSound, tourID: 3 });
});

test.each(['null', '3', '[]', '{broken'])('what is no record (%s) is replaced by the defaults', (text) => {
  PreLoaderConfig.DomainConfig = { CurrentDomain: 'A' };
  stored.set('gamePrefix_bA', text);
  new StorageController().LoadSetting();
  delete PreLoaderConfig.DomainConfig;
  expect(JSON.parse(stored.get('gamePrefix_bA') ?? '')).toMatchObject({ IsMuteSound: false, FPS: true });
});

test('who has signed out stays so at the next start', () => {
  const { reloadChangeLanguage } = AppInfo.gameSetting;
  Object.assign(reloadChangeLanguage, { userId: 5, isReload: true });
  const storage = new StorageController();
  storage.save();
  storage.resetReloadChangeLanguage();
  AppInfo.gameSetting = new AppInfoState().gameSetting;
  new StorageController().LoadSetting();
  expect(AppInfo.gameSetting.reloadChangeLanguage).toMatchObject({ userId: 0, isReload: false });
});
