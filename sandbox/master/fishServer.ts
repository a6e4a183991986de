import type { Values } from '../../src/net/protocol/fields.ts';
import type { MasterReplies } from '../../src/net/protocol/masterMessages.ts';
import type { Portal } from '../Portal.ts';

/** Kind of the room behind each boss id, as the app's configuration numbers them. */
const bossKinds: Record<number, number> = { 101: 7, 102: 8, 103: 9, 105: 11 };

/** Where a fish room is. An unknown boss leads to the normal room. */
export function fishServer(
  portal: Portal,
  kind: number,
  boss = 0,
): Values<(typeof MasterReplies)['roomServer']['fields']> {
  const [host = '', port = ''] = portal.addresses.fish.split(':');
  const kindID = kind || (bossKinds[boss] ?? 1);
  return {
    nameID: 1000 + kindID,
    kindID,
    roomID: kindID,
    port: Number(port),
    rawPort: Number(port),
    tournament: false,
    host,
    roomName: boss ? `Boss ${boss}` : `Room ${kindID}`,
  };
}
