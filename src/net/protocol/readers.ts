import { StringUtils } from '../../core/utilities/StringUtils.ts';
import { isAmount, isNumber, isRecord, isText } from './checks.ts';
import type { Check } from './checks.ts';

/**
 * Takes a value from a reply whose sender may leave fields out, and nothing where it isn't what it should be. So a
 * broken field costs only itself.
 */
export type Reader<T> = (value: unknown) => T | undefined;

type Read<R> = R extends Reader<infer T> ? T : never;
type ReadRecord<Fields, Needed extends keyof Fields> = { [Name in keyof Fields]?: Read<Fields[Name]> } & {
  [Name in Needed]: Read<Fields[Name]>;
};

export const reading =
  <T>(check: Check<T>): Reader<T> =>
  (value) =>
    check(value) ? value : undefined;

export const readText = reading(isText);

/** Some portals send 0 and 1, or write flags as text. */
export const readFlag: Reader<boolean> = (value) =>
  ['boolean', 'number', 'string'].includes(typeof value) ? StringUtils.parseToBool(value) : undefined;

/** A finite number. Some servers send it as text. */
export function readNumber(value: unknown): number | undefined {
  const number = isText(value) && value.trim() !== '' ? Number(value) : value;
  return isNumber(number) ? number : undefined;
}

export const readAmount: Reader<number> = (value) => reading(isAmount)(readNumber(value));

/**
 * The same message with numbers in place of the texts that hold one, for servers that write amounts so. A field that is
 * meant as text turns back into the same one.
 */
export function withNumbers<T>(value: T): T;
export function withNumbers(value: unknown): unknown {
  if (isText(value)) return isPlainNumber(value) ? Number(value) : value;
  if (Array.isArray(value)) return value.map(withNumbers);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([key, field]) => [key, withNumbers(field)]));
}

/** Decimals may end in zeros, as databases write them. */
function isPlainNumber(text: string): boolean {
  const shortest = text.includes('.') ? text.replace(/\.?0+$/, '') : text;
  return isNumber(Number(text)) && String(Number(text)) === shortest;
}

/** A list as it is. Some portals have none where it would be empty. */
export const readItems = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/** Without the items that can't be read. */
export const readList =
  <T>(readItem: Reader<T>): Reader<T[]> =>
  (value) =>
    Array.isArray(value) ? value.map(readItem).filter((item) => item !== undefined) : undefined;

/** Nothing where a needed field is missing. Fields beside the listed ones stay as they are. */
export const readRecord =
  <Fields extends Record<string, Reader<unknown>>, Needed extends keyof Fields = never>(
    fields: Fields,
    ...needed: Needed[]
  ): Reader<ReadRecord<Fields, Needed>> =>
  (value) => {
    if (!isRecord({})(value) || Array.isArray(value)) return undefined;
    const read = Object.entries(fields).map(([name, readField]) => [name, readField((value as never)[name])]);
    const record = { ...value, ...Object.fromEntries(read) } as ReadRecord<Fields, Needed>;
    return needed.some((name) => record[name] === undefined) ? undefined : record;
  };

/** For a reply that may come without data. */
export const readOptional =
  <T>(read: Reader<T>): Reader<T | null> =>
  (value) =>
    value === undefined || value === null ? null : read(value);
