import type { Random } from '../sandbox/Random.ts';
import type { LobbyBench } from './lobbyBench.ts';
import { changeServers, othernesses, SILENT } from './otherServers.ts';
import type { Otherness } from './otherServers.ts';

/** Where and how somebody plays. */
export interface Conditions {
  /** A slow one draws few frames, a stalling one stands still now and then, and a sleeping one is often put away. */
  phone: 'steady' | 'slow' | 'stalling' | 'sleeping';
  MoneyRate: number;
  /** What they do otherwise than the local portal. */
  servers: Otherness[];
  /** Milliseconds that the master server's answers take in addition. */
  masterDelay: number;
}

const PHONES = ['steady', 'slow', 'stalling', 'sleeping'] as const;
/** Seconds for which the phone may do nothing. */
export const LONGEST_PAUSE = { steady: 0, slow: 0.2, stalling: 3, sleeping: 120 };

const MASTER_DELAYS = [0, 3000, 8000, 20_000];

/** Nobody could tell the balance where the first goes with the second. */
const UNCLEAR: readonly [Otherness, RegExp][] = [
  // Does the first balance after a payment hold the win?
  [SILENT, /^tell the balance.* without the win/],
  // Who tells of a payment? A balance beside the win of a spin isn't read.
  [SILENT, /^tell the balance only in the result/],
  // Is a repeated bet another one?
  ['say everything twice', /^tell the balance before a bet/],
];

/** A mixture, as any operator's are. */
function othernessesOf(random: Random): Otherness[] {
  const servers = [
    ...othernesses.speakers.filter(() => random.chance(0.3)),
    ...othernesses.choices.filter(() => random.chance(0.7)).map((names) => random.pick(names)),
  ];
  const unclear = UNCLEAR.filter(([first]) => servers.includes(first));
  return servers.filter((name) => !unclear.some(([, second]) => second.test(name)));
}

/** The usual ones are as frequent as all others together. */
export function conditionsOf(random: Random): Conditions {
  const special = <T>(usual: T, others: readonly T[]): T => (random.chance(0.5) ? random.pick(others) : usual);
  return {
    phone: special('steady', PHONES),
    MoneyRate: special(1000, [1]),
    servers: random.chance(0.5) ? othernessesOf(random) : [],
    masterDelay: random.pick(MASTER_DELAYS),
  };
}

/** Begins them. A sleeping phone is put away by its player. */
export function meet({ phone, servers }: Conditions, bench: LobbyBench, random: Random): void {
  if (phone === 'slow') bench.frameLength = () => random.between(2, 4);
  if (phone === 'stalling') bench.frameLength = () => (random.chance(0.03) ? random.between(20, 60) : 1);
  if (servers.length > 0) changeServers(bench, servers);
}
