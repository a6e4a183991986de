/** One record for each tier, Mini first. Its id is also the value of its coins on the board. */
export const tiers = [
  { id: 1, picks: 7, vip: 0, startPot: 500_000, growth: 6, wheelTurns: 0 },
  { id: 2, picks: 5, vip: 0, startPot: 5_000_000, growth: 10, wheelTurns: 0 },
  { id: 3, picks: 4, vip: 1, startPot: 50_000_000, growth: 15, wheelTurns: 5 },
  { id: 4, picks: 3, vip: 3, startPot: 500_000_000, growth: 20, wheelTurns: 20 },
] as const;

/** `growth` is in coins a second; `wheelTurns` are won together with the pot. */
export type Tier = (typeof tiers)[number];

/** A board holds this many coins of each tier, and finding all of the chosen tier's wins. */
export const COINS_PER_TIER = 3;
export const FIRST_TICKETS = 3;

/** An ordered draw. */
export interface Script {
  /** The tier that the next tier request is answered with, whichever it asks for. */
  tier?: number;
  /** How many tier coins are found before all further picks miss. */
  hits: number;
  wheelTurns?: number;
}

export const scripts: Record<string, Script> = {
  winMini: { tier: 1, hits: 3 },
  winMinor: { tier: 2, hits: 3 },
  winMajor: { tier: 3, hits: 3 },
  winGrand: { tier: 4, hits: 3 },
  winWithSpins: { hits: 3, wheelTurns: 5 },
  lose: { hits: 2 },
  loseEarly: { hits: 0 },
};
