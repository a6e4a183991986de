import { AppInfo } from '../../core/AppInfo.ts';
import { awaitSecondTap, DOUBLE_TAP, REACH } from '../../core/awaitSecondTap.ts';
import { dialogLayer } from './toolkit.ts';

/** A dialog has opened or closed, and the second tap of a double tap must do nothing. */
export function takeSecondTap(): void {
  awaitSecondTap((x, y) => {
    const { appRealWidth: width, appRealHeight: height } = AppInfo;
    const taker = document.createElement('div');
    taker.className = 'second-tap';
    // The layer lies over the whole stage.
    taker.style.left = `${((x - REACH) / width) * 100}%`;
    taker.style.top = `${((y - REACH) / height) * 100}%`;
    taker.style.width = `${((2 * REACH) / width) * 100}%`;
    dialogLayer().append(taker);
    setTimeout(() => taker.remove(), DOUBLE_TAP);
  });
}
