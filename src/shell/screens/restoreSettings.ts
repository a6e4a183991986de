import { AppInfo } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';

const rows = {
  enableWaveBG: 'EnableWave',
  enableFishShadow: 'EnableShadow',
  enableBubbleBullet: 'EnableBubble',
  FPS: 'FPS',
} as const;

/** What the player chose becomes the default that the settings popup shows. */
export function restoreSettings(): void {
  for (const name of Object.keys(rows) as (keyof typeof rows)[]) {
    const row = PreLoaderConfig.GameSettingConfig.listSetting[name];
    const saved = AppInfo.gameSetting[rows[name]];
    if (typeof saved === 'boolean') row.defaultValue = saved;
  }
}
