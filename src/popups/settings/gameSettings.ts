import { AppInfo } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { listedSettings } from '../../core/StorageController.ts';

/** One row of the settings, as the configuration lists it. */
export type SettingEntry = PreLoaderConfig['GameSettingConfig']['listSetting'][string] & {
  SwitchTextOn?: string;
  SwitchTextOff?: string;
};

export const settingEntries = (): [key: string, entry: SettingEntry][] =>
  Object.entries(PreLoaderConfig.GameSettingConfig?.listSetting ?? {});

export function isSettingOn(key: string, entry: SettingEntry): boolean {
  return key === 'enableSound' ? !AppInfo.preLoader.soundController.IsMuteAll : entry.defaultValue;
}

/** Toggles a setting and saves it. Unknown settings only change their switch. */
export function toggleSetting(key: string, entry: SettingEntry): void {
  const { soundController, storageController } = AppInfo.preLoader;
  if (key === 'enableSound') {
    soundController.IsMuteAll = !soundController.IsMuteAll;
    soundController.playButtonClick();
  } else if (key in listedSettings) {
    entry.defaultValue = !entry.defaultValue;
    AppInfo.gameSetting[listedSettings[key as keyof typeof listedSettings]] = entry.defaultValue;
  }
  if (key === 'FPS') AppInfo.changeFPS();
  storageController.save();
}
