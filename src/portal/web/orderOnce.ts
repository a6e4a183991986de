import { AppInfo } from '../../core/AppInfo.ts';
import { page } from '../page.ts';

/** Milliseconds after which the same request is a new order: tomorrow's gift isn't today's. */
const LIFE = 300_000;

/** The numbers of the orders that have no answer yet, by player, address and body. */
const open = new Map<string, number>();
const running = new Set<string>();

/**
 * For what spends, pays or founds: the same request is dropped while the first still runs, and keeps its number until the
 * portal has answered. So the portal knows it when a browser sends it again by itself, or a player who has waited in vain.
 */
export async function orderOnce(
  address: string,
  form: URLSearchParams,
  send: (onAnswered: () => void) => Promise<void>,
): Promise<void> {
  const order = `${AppInfo.myInfo.userID} ${address} ${form}`;
  if (running.has(order)) return;
  const last = open.get(order) ?? -Infinity;
  const isRepeated = Date.now() - last < LIFE;
  // A page may take several awards in the same millisecond.
  const number = isRepeated ? last : Date.now() + open.size;
  // A page may have a field of this name.
  if (!form.has('Order')) form.set('Order', String(number));
  open.set(order, number);
  running.add(order);
  try {
    await send(() => open.delete(order));
  } finally {
    running.delete(order);
    // The portal has repeated its first answer, and the balance in it may be an old one.
    if (isRepeated && !open.has(order)) page.ClientHtmlGameHelper?.updateCoin(0);
  }
}

export const forgetOrders = (): void => open.clear();
