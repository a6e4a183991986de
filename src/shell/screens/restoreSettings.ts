import { AppInfo } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { listedSettings } from '../../core/StorageController.ts';

/** What the player chose becomes the default that the settings popup shows. */
export function restoreSettings(): void {
  const { listSetting } = PreLoaderConfig.GameSettingConfig;
  for (const [key, name] of Object.entries(listedSettings)) {
    const saved = AppInfo.gameSetting[name];
    if (listSetting[key] && typeof saved === 'boolean') listSetting[key].defaultValue = saved;
  }
}
