import { bettingControls } from '../gameServer/betting/tableOrders.ts';
import { games } from '../games/index.ts';
import { masterControls } from '../master/masterControls.ts';
import type { Portal } from '../Portal.ts';
import type { SocketServers } from '../sockets/SocketServers.ts';
import { siteControls } from '../site/siteControls.ts';
import { coreControls } from './core.ts';
import { overlayControls } from './overlays.ts';

/** A control command that a test sends to POST /sandbox/control as `{ do: "name", … }`; what it returns is the reply. */
export type Control = (order: Record<string, unknown>, portal: Portal, sockets: SocketServers) => unknown;

/** Each area adds its own table: `...masterControls`. */
export const controls: Record<string, Control> = {
  ...coreControls,
  ...masterControls,
  ...siteControls,
  ...overlayControls,
  ...bettingControls,
  ...Object.fromEntries(games.flatMap((game) => Object.entries(game.controls ?? {}))),
};
