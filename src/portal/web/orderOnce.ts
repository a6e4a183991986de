import { AppInfo } from '../../core/AppInfo.ts';
import { page } from '../page.ts';

/** Milliseconds after which the same request is a new order: tomorrow's gift isn't today's. */
const LIFE = 300_000;

/** The orders that have no answer yet, by player, address and body. */
const open = new Map<string, { number: number; time: number }>();
const running = new Set<string>();

let lastNumber = 0;
/** The time, which is new after a restart too, or the next number while the clock stands still or has been set back. */
const newNumber = (): number => (lastNumber = Math.max(Date.now(), lastNumber + 1));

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
  const last = open.get(order);
  const isRepeated = last !== undefined && Date.now() - last.time < LIFE;
  const { number, time } = isRepeated ? last : { number: newNumber(), time: Date.now() };
  // A page may have a field of this name.
  if (!form.has('Order')) form.set('Order', String(number));
  open.set(order, { number, time });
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
