import { AppInfo } from '../../core/AppInfo.ts';
import type { PreLoader } from '../PreLoader.ts';
import { backgrounds } from './backgrounds.ts';
import { device } from './device.ts';
import { environment } from './environment.ts';
import { fitting } from './fitting.ts';
import { links } from './links.ts';
import { pictures } from './pictures.ts';
import { playerOperations } from './player.ts';
import { playTime } from './playTime.ts';
import { signInOperations } from './signIn.ts';
import { table } from './table.ts';
import { visibility, watchVisibility } from './visibility.ts';

function attach(...groups: object[]): void {
  for (const operations of groups) {
    Object.defineProperties(AppInfo, Object.getOwnPropertyDescriptors(operations));
  }
}

/** Attaches the operations that need nothing but the page. */
export function installAppInfo(): void {
  attach(environment, fitting, backgrounds, device, links, visibility, pictures, table, playTime);
  watchVisibility();
}

/** From here on everybody may call all of them. */
export function installPlayerOperations(preLoader: PreLoader): void {
  attach(signInOperations(preLoader), playerOperations(preLoader));
}
