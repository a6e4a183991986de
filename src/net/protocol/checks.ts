/** Tests a value of a JSON message and tells the compiler its type. */
export type Check<T> = (value: unknown) => value is T;

export type Checked<C> = C extends Check<infer T> ? T : never;

export const isText: Check<string> = (value) => typeof value === 'string';
export const isNumber: Check<number> = (value): value is number => Number.isFinite(value);
/** A balance, a win, a count or an id: a finite number that is not negative. */
export const isAmount: Check<number> = (value): value is number => isNumber(value) && value >= 0;

export const isWithin =
  (lowest: number, highest: number): Check<number> =>
  (value): value is number =>
    isNumber(value) && Number.isInteger(value) && value >= lowest && value <= highest;

export const isMatching =
  (pattern: RegExp): Check<string> =>
  (value): value is string =>
    isText(value) && pattern.test(value);

export const isEither =
  <A, B>(first: Check<A>, second: Check<B>): Check<A | B> =>
  (value) =>
    first(value) || second(value);

export const isOptional =
  <T>(check: Check<T>): Check<T | null | undefined> =>
  (value) =>
    value === undefined || value === null || check(value);

export const isList =
  <T>(check: Check<T>, shortest = 0, longest = Infinity): Check<T[]> =>
  (value): value is T[] =>
    Array.isArray(value) && value.length >= shortest && value.length <= longest && value.every(check);

/** Fields beside the listed ones are allowed. */
export const isRecord =
  <Fields extends Record<string, Check<unknown>>>(fields: Fields) =>
  (value: unknown): value is { [Name in keyof Fields]: Checked<Fields[Name]> } =>
    typeof value === 'object' &&
    value !== null &&
    Object.entries(fields).every(([name, check]) => check((value as Record<string, unknown>)[name]));
