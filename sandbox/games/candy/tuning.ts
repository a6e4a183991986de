export const levels = [5, 10, 25, 50, 100, 250, 500, 1000];

/** A spin costs the level times this, and each candy that goes pays one level. */
export const STAKE_FACTOR = 20;

/** Wins of so many stakes are medium and big ones. */
export const winLimits = { medium: 3, big: 5 };

/** A cascade of this many rounds wins free spins. */
export const FREE_SPIN_ROUNDS = 6;
export const FREE_SPINS = 7;

/** A combination in a paid spin wins bonus turns, in which each candy pays more. */
export const BONUS_TURNS = 3;
export const BONUS_FACTOR = 3;

/** The chance that a paid spin is dealt the three colour bombs that win the jackpot. */
export const JACKPOT_CHANCE = 1 / 50_000;

export const jackpots = {
  stakes: [levels[0]! * STAKE_FACTOR, 1000, 5000, 20_000],
  amounts: [20_000, 200_000, 1_000_000, 5_000_000],
};
