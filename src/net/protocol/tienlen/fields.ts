import { layoutOf, readFields, sizeOf, u8, writeFields } from '../fields.ts';
import type { Field, Fields, Values } from '../fields.ts';

const DECK = 52;

export const bool: Field<boolean> = {
  type: 'bool',
  size: () => 1,
  write: (view, at, value) => u8.write(view, at, value ? 1 : 0),
  read: (bytes) => u8.read(bytes) === 1,
};

/** Signed amounts and rates. A value that is not finite makes the message unreadable. */
export const f64: Field<number> = {
  type: 'f64',
  size: () => 8,
  write: (view, at, value) => view.setFloat64(at, value, true),
  read(bytes) {
    const value = bytes.view.getFloat64(bytes.take(8), true);
    if (!Number.isFinite(value)) throw new RangeError('not a number');
    return value;
  },
};

/** Card ids behind a one-byte count. */
export const cardList: Field<readonly number[]> = {
  type: 'cards',
  size: (value) => 1 + value.length,
  write: (view, at, value) => [value.length, ...value].forEach((byte, i) => u8.write(view, at + i, byte)),
  read: (bytes) => Array.from({ length: u8.read(bytes) }, () => u8.read(bytes)),
};

/**
 * Cards that lie face up. Backs of cards, which some servers send with them, are left out. The table has one sprite for
 * each card, so a list with a repeated card can't be shown.
 */
export const faces: Field<readonly number[]> = {
  ...cardList,
  read(bytes) {
    const ids = cardList.read(bytes).filter((id) => id < DECK);
    if (new Set(ids).size < ids.length) throw new RangeError('not a set of cards');
    return ids;
  },
};

export function record<F extends Fields>(fields: F): Field<Values<F>> {
  return {
    type: `(${layoutOf(fields)})`,
    size: (value) => sizeOf(fields, value),
    write: (view, at, value) => writeFields(fields, value, view, at),
    read: (bytes) => readFields(fields, bytes),
  };
}

/** A value behind a bool that says whether it is present. */
export function optional<T>(field: Field<T>): Field<T | undefined> {
  return {
    type: `bool, with 1 followed by ${field.type}`,
    size: (value) => 1 + (value === undefined ? 0 : field.size(value)),
    write(view, at, value) {
      bool.write(view, at, value !== undefined);
      if (value !== undefined) field.write(view, at + 1, value);
    },
    read: (bytes) => (bool.read(bytes) ? field.read(bytes) : undefined),
  };
}

/** A value that is absent when the message ends before it. */
export function trailing<T>(field: Field<T>): Field<T | undefined> {
  return {
    type: `${field.type} or nothing`,
    size: (value) => (value === undefined ? 0 : field.size(value)),
    write(view, at, value) {
      if (value !== undefined) field.write(view, at, value);
    },
    read: (bytes) => (bytes.left > 0 ? field.read(bytes) : undefined),
  };
}
