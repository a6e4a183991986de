import type { Control } from '../../control/index.ts';
import type { Portal } from '../../Portal.ts';
import type { Body } from '../Game.ts';
import type { GameRoom } from '../GameRoom.ts';

/** By name; each gets the whole order with its values. */
export type TableOrders = Record<string, (order: Body) => unknown>;

const tables = new WeakMap<Portal, Map<string, () => TableOrders>>();

/** The queue in `portal.outcomes` of orders for a table that nobody has opened yet. */
const earlyQueue = (game: string): string => `betting ${game}`;

function run(orders: TableOrders, order: Body): void {
  const name = String(order['order']);
  if (!Object.hasOwn(orders, name)) throw new Error(`No order "${name}"; there are ${Object.keys(orders).join(', ')}`);
  orders[name]!(order);
}

/** Lets the control reach a table. The returned function runs the orders that came before the table was opened. */
export function registerTable({ portal, game }: GameRoom, orders: () => TableOrders): () => void {
  const id = String(game.id);
  tables.set(portal, (tables.get(portal) ?? new Map<string, () => TableOrders>()).set(id, orders));
  return () => {
    let order: unknown;
    while ((order = portal.outcomes.take(earlyQueue(id)))) {
      try {
        run(orders(), order as Body);
      } catch (error) {
        // Who gave it got an answer long ago.
        console.error('An early order failed:', error);
      }
    }
  };
}

export function orderTable(order: Body, portal: Portal): void {
  const game = String(order['game']);
  const orders = tables.get(portal)?.get(game);
  if (orders) run(orders(), order);
  else portal.outcomes.order(earlyQueue(game), order);
}

export const bettingControls = {
  /** `{ do: "betting", game: 209, order: "close" }`; the orders are those of the table's `orders()`. */
  betting: orderTable,
} satisfies Record<string, Control>;
