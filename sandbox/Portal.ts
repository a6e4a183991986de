import type { MasterCoins } from '../src/core/money.ts';
import type { ConfigRecord } from './config/ConfigPart.ts';
import { Outcomes } from './Outcomes.ts';
import { Players } from './Players.ts';
import { Random } from './Random.ts';
import { Tokens } from './Tokens.ts';
import { Wallet } from './Wallet.ts';
import type { SocketName } from './sockets/index.ts';

export interface Unknown {
  kind: 'file' | 'page' | 'api' | 'frame' | 'order';
  what: string;
  at: string;
}

/** What every server of the sandbox shares. */
export class Portal {
  readonly players = new Players();
  readonly wallet = new Wallet();
  readonly tokens = new Tokens();
  readonly outcomes = new Outcomes();
  readonly random: Random;
  /** What the app asked for and a test ordered, and nobody knows. A journey fails on each entry. */
  readonly unknown: Unknown[] = [];
  /** Where each socket server listens, as "127.0.0.1:port". */
  readonly addresses = {} as Record<SocketName, string>;
  /** Keys that replace those of the served configuration: the app's and the mini games'. */
  readonly overrides: Record<'app' | 'mini', ConfigRecord> = { app: {}, mini: {} };

  /** The same seed deals the same. */
  constructor(readonly seed = Date.now()) {
    this.random = new Random(seed);
  }

  /** One coin of a game server is this many for the player, and one for the player this many of the master server. */
  get moneyRate(): number {
    return Number(this.overrides.app['MoneyRate'] ?? 1);
  }

  /** The player's balance as the master server and the pages tell it. */
  masterBalance(userId: number): MasterCoins {
    return this.wallet.balance(userId) * this.moneyRate;
  }

  reportUnknown(kind: Unknown['kind'], what: string): void {
    this.unknown.push({ kind, what, at: new Date().toISOString() });
    console.warn(`sandbox: unknown ${kind}: ${what}`);
  }
}
