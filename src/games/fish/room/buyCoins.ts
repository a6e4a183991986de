import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { ClientWebHelper } from '../../../portal/ClientWebHelper.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Coins are bought in the app's own popup, not on the portal's page. */
    isUseWS?: boolean;
  }
}

export function buyCoins(): void {
  if (PreLoaderConfig.isUseWS) AppInfo.preLoader.popUpController.showPopupNapXu();
  else ClientWebHelper.showDeposit();
}
