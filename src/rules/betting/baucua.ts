/** The faces of a die, which are also the ids of the bets on one animal. */
export const Animal = { BAU: 1, CUA: 2, TOM: 3, CA: 4, GA: 5, NAI: 6 } as const;

/** A pair's id is its smaller animal times ten plus the larger one. */
export const Pair = {
  BAU_CUA: 12,
  BAU_TOM: 13,
  BAU_CA: 14,
  BAU_GA: 15,
  BAU_NAI: 16,
  CUA_TOM: 23,
  CUA_CA: 24,
  CUA_GA: 25,
  CUA_NAI: 26,
  TOM_CA: 34,
  TOM_GA: 35,
  TOM_NAI: 36,
  CA_GA: 45,
  CA_NAI: 46,
  GA_NAI: 56,
} as const;

export const DICE = 3;
export const FACES: readonly number[] = Object.values(Animal);
export const BET_IDS: readonly number[] = [...FACES, ...Object.values(Pair)];

export type Dice = readonly number[];

export const isThrow = (dice: Dice): boolean => dice.length === DICE && dice.every((face) => FACES.includes(face));

export const animalsOf = (betId: number): number[] => (betId < 10 ? [betId] : [Math.floor(betId / 10), betId % 10]);

/** The winning bet ids in rising order. */
export const winnersOf = (dice: Dice): number[] =>
  BET_IDS.filter((id) => animalsOf(id).every((face) => dice.includes(face)));
