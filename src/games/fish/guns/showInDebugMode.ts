import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import type { Shot } from './Shot.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    isDebug?: boolean;
  }
}

/** In debug mode a shot leaves its layer, so that nothing in the app hides it. */
export function showInDebugMode(shot: Shot): void {
  if (PreLoaderConfig.isDebug) AppInfo.preLoader.addChild(shot);
}
