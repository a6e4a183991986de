import { AppInfo } from '../../core/AppInfo.ts';
import { platform } from '../../platform/Platform.ts';
import { environment } from './environment.ts';

declare module '../../core/AppInfo.ts' {
  interface AppInfoOperations extends DeviceOperations {}
}

type DeviceOperations = typeof device;

export interface DeviceInfo {
  DeviceInfo: string;
  version: string;
  deviceID: string;
  token: string;
}

/** Any constant will do: the portal only has to see that it is no phone. */
const NO_PHONE = 'browser-000000';

let uniqueId = '';
let deviceData: DeviceInfo | undefined;

function describe(): string {
  const { manufacturer, version, platform: os, model } = platform.device ?? {};
  if (platform.isBrowser) return 'Adobe Windows|WIN 12,0,0,38|Android 7|Adobe Windows';
  return [manufacturer, version, os, model, environment.VERSION].join('|');
}

/** How the portal's servers tell the phones apart. */
export const device = {
  getUniqueId(): string {
    uniqueId ||= (!platform.isBrowser && platform.device?.uuid) || NO_PHONE;
    return uniqueId;
  },
  setUniqueID(id: string): void {
    uniqueId = id;
  },

  getDeviceInfo(): DeviceInfo {
    deviceData ??= { DeviceInfo: describe(), version: environment.VERSION, deviceID: device.getUniqueId(), token: '' };
    deviceData.token = AppInfo.myInfo.loginToken;
    return deviceData;
  },
  get DeviceID(): string {
    return (deviceData ?? device.getDeviceInfo()).deviceID;
  },

  get loginToken(): string {
    return AppInfo.myInfo.loginToken;
  },
  set loginToken(token: string) {
    AppInfo.myInfo.loginToken = token || '';
  },
};
