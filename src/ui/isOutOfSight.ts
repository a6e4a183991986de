import type { Container, WebGLRenderer } from 'pixi.js';
import { recentSleep } from '../core/clock.ts';
import { isDialogOpen } from '../portal/loadDialogs.ts';
import { stage } from './stage.ts';

/**
 * Whether the player sees nothing of the game: a page of the portal covers it, the phone shows another app, behind
 * which this one may go on running, has just woken up, or has taken the graphics context away. Nothing that costs
 * coins may happen by itself then.
 */
export const isOutOfSight = (): boolean =>
  isDialogOpen() ||
  (stage.isMobilePage && document.hidden) ||
  recentSleep() !== undefined ||
  !!(stage.renderer as WebGLRenderer | undefined)?.context.isLost;

/** For a popup that opens pages of the portal: its frame would stick out behind theirs. */
export function hideBehindPages(popup: Container): void {
  popup.onRender = () => void (popup.renderable = !isDialogOpen());
}
