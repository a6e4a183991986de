import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';

/** Opens the portal's page on the social network, if the configuration names one. */
export function openFanPage(): void {
  const { PathToFanpage } = PreLoaderConfig;
  if (PathToFanpage) AppInfo.openAppAvailability(PathToFanpage);
}
