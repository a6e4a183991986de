import type { Player } from '../Players.ts';
import { bookTopUp } from '../site/topUp.ts';
import { Refusal } from './ApiMethod.ts';
import type { ApiCall, ApiMethods } from './ApiMethod.ts';
import { textArgument } from './arguments.ts';
import { signedIn } from './player.ts';

/** Coins of each package in the phone's store. */
export const packages: Record<string, number> = {
  coins_1m: 1_000_000,
  coins_3m: 3_200_000,
  coins_6m: 6_600_000,
  coins_15m: 17_000_000,
  coins_30m: 36_000_000,
  coins_60m: 75_000_000,
};

/** The purchases already credited, so that one sent twice pays once. */
function credited(player: Player): Set<string> {
  const notes = player.notes as { credited?: Set<string> };
  return (notes.credited ??= new Set());
}

/**
 * Books a paid purchase. A test orders what becomes of the next answer by the control
 * `{ do: "outcome", game: "store", outcome: "lost" }`, or "late" or "refused".
 */
async function purchase(call: ApiCall) {
  const { portal } = call;
  const player = signedIn(call);
  const order = portal.outcomes.take('store');
  if (order === 'refused') throw new Refusal(5, 'The store does not know this purchase');
  const amount = packages[textArgument(call, 'ProductID')];
  // On iOS the token travels in the header only.
  const token = String(call.headers?.['tokeniap']);
  const payload = token.slice(0, token.indexOf('.'));
  if (!amount || portal.tokens.check(payload, 'store') !== player.id) throw new Refusal(6, 'This is not your purchase');
  if (!credited(player).has(token)) {
    credited(player).add(token);
    portal.wallet.pay(player.id, amount);
    bookTopUp(player, amount);
  }
  if (order === 'lost') throw new Error('the answer was lost, as ordered');
  if (order === 'late') await new Promise((resolve) => setTimeout(resolve, 3000));
  return { GoldReal: portal.wallet.balance(player.id) };
}

export const storeApi = {
  GetProductIapInstant: () => Object.entries(packages).map(([ProductID, Amount]) => ({ ProductID, Amount })),
  InitIapInstant: (call) => ({ Payload: call.portal.tokens.issue(signedIn(call).id, 'store') }),
  PurchaseIapInstant: purchase,
} satisfies ApiMethods;
