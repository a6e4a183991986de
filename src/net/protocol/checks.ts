export const isText = (value: unknown): value is string => typeof value === 'string';
export const isNumber = (value: unknown): value is number => Number.isFinite(value);
/** A balance, a win, a count or an id: a finite number that is not negative. */
export const isAmount = (value: unknown): value is number => isNumber(value) && value >= 0;
