import { AppInfo } from '../core/AppInfo.ts';
import { Configs } from '../core/Configs.ts';
import { GlobalConstants } from '../core/GlobalConstants.ts';
import { PreLoaderConfig } from '../core/PreLoaderConfig.ts';
import { Utilities } from '../core/Utilities.ts';
import { stage } from '../ui/stage.ts';
import { PurchaseHelper } from './store/PurchaseHelper.ts';

/** Puts what the portal's pages read by name on the page's global object. */
export function publishGlobals(): void {
  const names = {
    AppInfo,
    PreLoaderConfig,
    GlobalConstants,
    Utilities,
    PurchaseHelper,
    Configs,
    isShowLoginPage: false,
  };
  Object.assign(globalThis, names);
  Object.defineProperties(globalThis, {
    isMobilePage: { get: () => stage.isMobilePage, configurable: true },
    canvasRotation: { get: () => stage.canvasRotation, configurable: true },
    rotateTransform: { get: () => `${stage.canvasRotation}deg`, configurable: true },
  });
}
