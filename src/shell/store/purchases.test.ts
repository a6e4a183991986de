import { expect, test, vi } from 'vitest';
import type { Outcome } from '../../../sandbox/phone/page/store.ts';
import type { Player } from '../../../sandbox/Players.ts';
import type { Random } from '../../../sandbox/Random.ts';
import { PurchaseBench } from '../../../test/PurchaseBench.ts';
import { playerOf, seeds } from '../../../test/seeds.ts';

const PACKAGES = ['coins_1m', 'coins_3m'];
const STEPS = 40;

type Books = Record<'orders' | 'credited', string[]>;
const booksOf = ({ notes }: Player): Books => (notes['store'] ?? { orders: [], credited: [] }) as Books;

/** Two players with one phone, and everything that may come between a tap and its coins. */
class RandomBuyers {
  readonly steps: string[] = [];
  /** The token and the payload of whatever was paid. */
  private readonly _paid = new Map<string, string>();
  private readonly _bench: PurchaseBench;

  constructor(
    private readonly _phone: string,
    private readonly _chance: Random,
  ) {
    this._bench = new PurchaseBench(_phone);
    this._bench.network.change = (method, reply) => (method === this._faulty ? { Code: 9999, Message: 'Down' } : reply);
  }

  private _faulty = '';

  private readonly _events: Record<string, () => unknown> = {
    tap: () => this._tap(),
    'other player': () => this._signIn(),
    'sign out': () => this._bench.signOut(),
    'lobby again': () => this._bench.app.PurchaseHelper.updateStore(),
    'shop opened': () => this._bench.app.sellers[0]!.packages!.ask(() => {}),
    'page again': () => this._start('page'),
    'app killed': () => this._start(),
    'app installed anew': () => this._start('installed'),
    'answer lost': () => this._bench.portal.outcomes.order('store', 'lost'),
    'web session over': async () => {
      this._bench.endWebSession();
      // A refusal after the next sign-in is final.
      await this._pass(15);
    },
    'portal slow or quick': () => {
      const { delays } = this._bench.network;
      if (!delays.delete('PurchaseIapInstant')) delays.set('PurchaseIapInstant', 5000);
    },
    'portal consumes': () => {
      if (this._phone === 'ios') return;
      const credited = this._bench.players.flatMap((player) => booksOf(player).credited);
      this._bench.open = this._bench.open.filter(({ token }) => !credited.includes(token));
    },
    'portal down or up': () => (this._faulty = this._faulty ? '' : 'PurchaseIapInstant'),
    'network gone or back': () => (this._bench.network.isOnline = !this._bench.network.isOnline),
    'store changes': () => (this._bench.state = this._pick(['open', 'open', 'closed', 'silent'])),
    'package withdrawn or back': () => {
      const { withdrawn } = this._bench;
      const id = this._pick(PACKAGES);
      if (!withdrawn.delete(id)) withdrawn.add(id);
    },
    'paid at last': () => this._bench.payRest(),
  };

  async play(): Promise<void> {
    await this._start();
    for (let step = 0; step < STEPS; step++) {
      const name = this._chance.chance(0.3) ? 'tap' : this._pick(Object.keys(this._events));
      this.steps.push(name);
      await this._events[name]!();
      await this._pass(this._pick([0.1, 0.5, 1, 3, 15]));
    }
  }

  /** All is well again, and both players come back. */
  async settle(): Promise<void> {
    const bench = this._bench;
    Object.assign(bench, { state: 'open', withdrawn: new Set() });
    this._faulty = '';
    bench.network.isOnline = true;
    bench.network.delays.clear();
    while (bench.portal.outcomes.take('store'));
    bench.payRest();
    await this._pass(1);
    for (const player of [...bench.players, ...bench.players]) {
      await bench.start();
      bench.signIn(player);
      await this._pass(30);
    }
    const credited = bench.players.flatMap((player) => booksOf(player).credited);
    expect(credited.toSorted()).toEqual([...this._paid.keys()].toSorted());
    expect([bench.open, bench.kept]).toEqual([[], []]);
  }

  private _pick<T>(things: readonly T[]): T {
    return things[this._chance.between(0, things.length - 1)]!;
  }

  private async _start(how?: 'page' | 'installed'): Promise<void> {
    await this._bench.start(how);
    this._signIn();
  }

  private _signIn(): void {
    this._bench.signIn(this._pick(this._bench.players));
  }

  private async _tap(): Promise<void> {
    const bench = this._bench;
    if (!bench.player || bench.order) return this._pay();
    const seen = (): number => bench.notices.length + bench.balances.length;
    const before = seen();
    bench.app.PurchaseSession.createSession(this._pick(PACKAGES));
    await this._pass(20);
    expect(bench.order ?? seen(), 'nothing follows the tap').not.toBe(before);
    // The window may stay open for long.
    if (this._chance.chance(0.8)) this._pay();
  }

  private _pay(): void {
    const outcome = this._pick<Outcome>(['paid', 'paid', 'later', 'cancelled', 'declined']);
    if (this._bench.order) this.steps.push(outcome);
    this._bench.endOrder(outcome);
  }

  /** Nothing leaves the store's books before its coins are there. */
  private async _pass(seconds: number): Promise<void> {
    const { players } = this._bench;
    for (let left = seconds; left > 0; left -= 0.1) {
      const open = this._bench.open.filter(({ isPaid }) => isPaid);
      for (const { token, payload } of open) this._paid.set(token, payload);
      for (const [token, payload] of this._paid) {
        if (open.some((one) => one.token === token)) continue;
        const buyer = players.find((player) => booksOf(player).orders.includes(payload))!;
        expect(booksOf(buyer).credited, 'finished without its coins').toContain(token);
      }
      await this._bench.pass(Math.min(left, 0.1));
    }
  }
}

test.each(['android', 'ios'].flatMap((phone) => seeds.map((seed) => [phone, seed] as const)))(
  'on %s each payment is credited once to who has paid, whatever comes between (seed %i)',
  async (phone, seed) => {
    for (const kind of ['log', 'warn', 'error'] as const) vi.spyOn(console, kind).mockReturnValue();
    const buyers = new RandomBuyers(phone, playerOf(seed));
    try {
      await buyers.play();
      await buyers.settle();
    } catch (error) {
      throw new Error(`After: ${buyers.steps.join(', ')}`, { cause: error });
    }
  },
);

test('a package that the portal refuses opens no window of the store, and tells why', async () => {
  const bench = new PurchaseBench('android');
  await bench.start();
  bench.signIn(bench.players[0]);
  await bench.pass(1);
  const refusal = { Code: -5, Message: 'Only for VIP players' };
  bench.network.change = (method, reply) => (method === 'InitIapInstant' ? refusal : reply);
  bench.app.PurchaseSession.createSession('coins_1m');
  await bench.pass(3);
  expect([bench.order, bench.notices]).toEqual([undefined, ['Only for VIP players']]);
});
