import { AppInfo } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';

/** One row of the settings, as the configuration lists it. */
export type SettingEntry = PreLoaderConfig['GameSettingConfig']['listSetting'][string] & {
  SwitchTextOn?: string;
  SwitchTextOff?: string;
};

/** The settings that are kept under a name of their own, by their key in the configuration. */
const KEPT = {
  enableWaveBG: 'EnableWave',
  enableFishShadow: 'EnableShadow',
  enableBubbleBullet: 'EnableBubble',
  FPS: 'FPS',
} as const;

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
  } else if (key in KEPT) {
    entry.defaultValue = !entry.defaultValue;
    AppInfo.gameSetting[KEPT[key as keyof typeof KEPT]] = entry.defaultValue;
  }
  if (key === 'FPS') AppInfo.changeFPS();
  storageController.save();
}
