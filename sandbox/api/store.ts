import { randomUUID } from 'node:crypto';
import type { Player } from '../Players.ts';
import { bookTopUp } from '../site/topUp.ts';
import { argument, Refusal } from './ApiMethod.ts';
import type { ApiCall, ApiMethods } from './ApiMethod.ts';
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

interface Customer {
  /** The payloads of all orders. */
  orders: string[];
  /** Tokens of the purchases already credited, so that one sent twice pays once. */
  credited: string[];
}

const customer = ({ notes }: Player): Customer => (notes['store'] ??= { orders: [], credited: [] }) as Customer;

/** A payment as the store has written it down: for which package, and with the payload of which order. */
interface Bill {
  productId?: string;
  payload?: string;
}

/** Looks the payment up. A real portal asks Google or Apple about the token, and believes no receipt from a phone. */
function billOf(call: ApiCall, token: string): Bill {
  const { transaction = {} } = argument(call, 'Transaction') as { transaction?: Record<string, string> };
  if (transaction['receipt']) {
    const bill = JSON.parse(transaction['receipt']) as Record<string, string>;
    if (bill['purchaseToken'] === token) return { productId: bill['productId'], payload: bill['obfuscatedAccountId'] };
  }
  const receipt = JSON.parse(atob(transaction['appStoreReceipt'] ?? '') || '{}') as {
    in_app?: Record<string, string>[];
  };
  const bill = receipt.in_app?.find((one) => one['transaction_id'] === token);
  return { productId: bill?.['product_id'], payload: bill?.['app_account_token'] };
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
  const { orders, credited } = customer(player);
  // On iOS the token travels in the header only.
  const token = String(call.headers?.['tokeniap']);
  const { productId = '', payload = '' } = billOf(call, token);
  const amount = packages[productId];
  if (!amount || !orders.includes(payload)) throw new Refusal(6, 'This is not your purchase');
  if (!credited.includes(token)) {
    credited.push(token);
    portal.wallet.pay(player.id, amount);
    bookTopUp(player, amount);
  }
  if (order === 'lost') throw new Error('the answer was lost, as ordered');
  if (order === 'late') await new Promise((resolve) => setTimeout(resolve, 3000));
  return { GoldReal: portal.wallet.balance(player.id) };
}

export const storeApi = {
  GetProductIapInstant: () => Object.entries(packages).map(([ProductID, Amount]) => ({ ProductID, Amount })),
  InitIapInstant(call) {
    const Payload = randomUUID();
    customer(signedIn(call)).orders.push(Payload);
    return { Payload };
  },
  PurchaseIapInstant: purchase,
} satisfies ApiMethods;
