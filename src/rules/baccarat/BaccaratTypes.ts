/**
 * Gives the five baccarat bets one set of numeric ids and derives from it the key and id types and
 * the lookups between id and name. The lookups search the shared key list, so a new id also needs
 * an entry under NAME, and an unknown name or id yields undefined.
 */
const ids = { PLAYER: 1, BANKER: 2, TIE: 3, PLAYER_PAIR: 4, BANKER_PAIR: 5 } as const;

/** Bets and results share one numbering. */
export const BaccaratTypes = {
  RESULT: ids,
  TYPE: ids,
  NAME: { PLAYER: 'player', BANKER: 'banker', TIE: 'tie', PLAYER_PAIR: 'playerPair', BANKER_PAIR: 'bankerPair' },
  BEAD_ROAD_TYPE: { PLAYER: 1, BANKER: 2, TIE: 3 },
  ROAD_TYPE: { RED: 1, BLUE: 2 },
} as const;

export type AreaKey = keyof typeof ids;
export type BetType = (typeof ids)[AreaKey];
export type AreaName = (typeof BaccaratTypes.NAME)[AreaKey];

const keys = Object.keys(ids) as AreaKey[];

export const betTypes: readonly BetType[] = Object.values(ids);

/**
 * The comparison is strict: 3 passes, while 6 and the string '3' do not.
 */
export const isBetType = (value: unknown): value is BetType => betTypes.includes(value as BetType);

export function betTypeOf(name: string): BetType | undefined {
  const key = keys.find((one) => BaccaratTypes.NAME[one] === name);
  return key && ids[key];
}

export function areaNameOf(type: number): AreaName | undefined {
  const key = keys.find((one) => ids[one] === type);
  return key && BaccaratTypes.NAME[key];
}
