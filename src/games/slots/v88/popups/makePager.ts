import { AppInfo } from '../../../../core/AppInfo.ts';
import { Pager } from '../../framework/tutorial/Pager.ts';

const MARGIN = 80;

/** Pages as large as the stage, seen inside a margin and turned by swiping only. */
export function makePager(): Pager {
  const { appRealWidth: width, appRealHeight: height } = AppInfo;
  const window = { x: MARGIN, y: MARGIN, width: width - 2 * MARGIN, height: height - 2 * MARGIN };
  return Object.assign(new Pager({ x: 0, y: 0, width, height, window, ease: 'power2.out' }), { label: 'pager' });
}
