import { isBetType } from '../../../../rules/baccarat/BaccaratTypes.ts';
import type { BetType } from '../../../../rules/baccarat/BaccaratTypes.ts';
import { DECK_SIZE } from '../../../../rules/baccarat/hands.ts';

/** A message that is broken or comes at the wrong moment. */
export class BadMessage extends Error {}

/** A payload as it arrives: its keys are known, its values are not checked yet. */
export type Unchecked<T> = { [K in keyof T]?: unknown };

function bad(value: unknown, expected: string): never {
  throw new BadMessage(`${JSON.stringify(value)} is no ${expected}`);
}

export function readNumber(value: unknown, min = -Infinity, max = Infinity): number {
  const isValid = typeof value === 'number' && Number.isFinite(value) && value >= min && value <= max;
  return isValid ? value : bad(value, `number from ${min} to ${max}`);
}

export const readText = (value: unknown): string => (typeof value === 'string' ? value : '');

export const readBetType = (value: unknown): BetType => (isBetType(value) ? value : bad(value, 'bet type'));

/** An absent list is an empty one. */
export function readRecords<T>(value: unknown): Unchecked<T>[] {
  const list = value ?? [];
  const isValid = Array.isArray(list) && list.every((entry) => typeof entry === 'object' && entry !== null);
  return isValid ? (list as Unchecked<T>[]) : bad(value, 'list of records');
}

export function readHand(value: unknown): number[] {
  const isValid = Array.isArray(value) && [2, 3].includes(value.length) && value.every(Number.isInteger);
  return isValid ? value.map((id) => readNumber(id, 0, DECK_SIZE - 1)) : bad(value, 'hand');
}

export function readWinners(value: unknown): string {
  const types = String(value).split(',');
  return types.map((type) => readBetType(Number(type))).join(',');
}
