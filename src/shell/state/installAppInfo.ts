import { AppInfo } from '../../core/AppInfo.ts';
import { environment } from './environment.ts';
import { fitting } from './fitting.ts';

/** Attaches the operations to the central state; from here on everybody may call them. */
export function installAppInfo(): void {
  for (const operations of [environment, fitting]) {
    Object.defineProperties(AppInfo, Object.getOwnPropertyDescriptors(operations));
  }
}
