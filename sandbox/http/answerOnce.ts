import type { Player } from '../Players.ts';

const answers = new WeakMap<Player, Map<string, unknown>>();

/** Carries out an order once, and gives the same answer when it comes again because that was lost. */
export async function answerOnce<T>(player: Player | undefined, form: URLSearchParams, answer: () => T): Promise<T> {
  if (!player || !form.has('Order')) return answer();
  const known = answers.get(player) ?? new Map<string, unknown>();
  answers.set(player, known);
  const order = String(form);
  if (!known.has(order)) known.set(order, answer());
  return known.get(order) as T;
}
