import { StringUtils } from '../../core/utilities/StringUtils.ts';

/**
 * What a value of a JSON message means. Servers write it differently: a missing field, null, '' and [] say the same,
 * and a number or a flag may be a text. `T` is what the app gets, `Sent` what a server may write.
 */
export interface JsonField<T, Sent = T | undefined> {
  /** Throws where the value has no meaning. */
  read: (value: unknown, at: string) => T;
  /** What counts where there is nothing, or nothing that can be read. Without it the message is lost. */
  none?: () => T;
  /** Never there: it only tells the compiler the type. */
  sent?: () => Sent;
}

type AnyField = JsonField<unknown, unknown>;
type Fields = Record<string, AnyField>;

/** Fields that may be undefined may also be left out. */
type Loose<T> = { [K in keyof T as undefined extends T[K] ? never : K]: T[K] } & {
  [K in keyof T as undefined extends T[K] ? K : never]?: T[K];
};
/** What the app gets of a declared value or message. */
export type Read<F> = F extends { read: (value: unknown, at: string) => infer T } ? T : never;
/** What a server may write for it. */
export type Written<F> = F extends JsonField<unknown, infer Sent> ? Sent : never;
type ReadFields<F> = Loose<{ [K in keyof F]: Read<F[K]> }>;
type WrittenFields<F> = Loose<{ [K in keyof F]: Written<F[K]> }>;

function unreadable(value: unknown, at: string): never {
  throw new TypeError(`${at} can't be ${JSON.stringify(value)}`);
}

const hasContent = (value: unknown): boolean => (Array.isArray(value) ? value.length > 0 : Boolean(value));

const isNothing = (value: unknown): boolean => !hasContent(value) && value !== 0 && value !== false;

/** Reads a value or a whole message. `at` names it in the log. */
export function readJson<T>(field: JsonField<T, unknown>, value: unknown, at: string): T {
  if (field.none && isNothing(value)) return field.none();
  try {
    return field.read(value, at);
  } catch (error) {
    if (!field.none) throw error;
    console.warn(`Ignored: ${(error as Error).message}`);
    return field.none();
  }
}

// Single values

export const number: JsonField<number> = {
  none: () => 0,
  read(value, at) {
    const number = typeof value === 'string' && value.trim() ? Number(value) : value;
    return Number.isFinite(number) ? (number as number) : unreadable(value, at);
  },
};

/** Another meaning of a field: only values that pass the test. */
export const only = <T, Sent>(field: JsonField<T, Sent>, test: (value: T) => boolean): JsonField<T, Sent> => ({
  ...field,
  read(value, at) {
    const result = field.read(value, at);
    return test(result) ? result : unreadable(value, at);
  },
});

/** Coins, or a count: never negative. */
export const amount = only(number, (value) => value >= 0);
export const id = only(number, Number.isInteger);

export const flag: JsonField<boolean> = {
  none: () => false,
  read: (value, at) => (typeof value === 'object' ? unreadable(value, at) : StringUtils.parseToBool(value)),
};

/** Some languages write a text of digits as a number. */
export const text: JsonField<string> = {
  none: () => '',
  read: (value, at) => (['string', 'number'].includes(typeof value) ? String(value) : unreadable(value, at)),
};

export const anything: JsonField<unknown> = { none: () => undefined, read: (value) => value };

// Whether it may be left out

/** A record without it is lost. */
export const must = <T, Sent>(field: JsonField<T, Sent>): JsonField<T, NonNullable<Sent>> => ({
  read: (value, at) => (isNothing(value) ? unreadable(value, at) : field.read(value, at)),
});

/** Undefined where there is nothing, instead of 0, false, '' or []. */
export const maybe = <T, Sent>({ read }: JsonField<T, Sent>): JsonField<T | undefined, Sent | undefined> => ({
  none: () => undefined,
  read,
});

// Lists and records

/** A list with a single entry may be written as that entry. */
const entriesOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : [value]);

/** Each entry counts: if one can't be read, the list can't. */
export const list = <T, Sent>(entry: JsonField<T, Sent>): JsonField<T[], readonly Sent[] | undefined> => ({
  none: () => [],
  read: (value, at) =>
    entriesOf(value).map((one, i) => (entry.none && isNothing(one) ? entry.none() : entry.read(one, `${at}.${i}`))),
});

/** A list without the entries that can't be read. */
export const some = <T, Sent>(entry: JsonField<T, Sent>): JsonField<T[], readonly Sent[] | undefined> => ({
  none: () => [],
  read: (value, at) =>
    entriesOf(value)
      .map((one, i) => readJson(maybe(entry), one, `${at}.${i}`))
      .filter((one) => one !== undefined),
});

/** Values by their place in a list. */
export const tuple = <F extends AnyField[]>(
  ...fields: F
): JsonField<{ [I in keyof F]: Read<F[I]> }, { readonly [I in keyof F]: Read<F[I]> }> => ({
  read(value, at) {
    if (!Array.isArray(value)) unreadable(value, at);
    return fields.map((field, i) => readJson(field, value[i], `${at}.${i}`)) as { [I in keyof F]: Read<F[I]> };
  },
});

/** Needed, unless all its fields may be left out. Other fields are dropped. */
export const record = <F extends Fields>(fields: F): JsonField<ReadFields<F>, WrittenFields<F>> => ({
  read(value, at) {
    const body = (isNothing(value) ? {} : value) as Record<string, unknown>;
    if (typeof body !== 'object' || Array.isArray(body)) unreadable(value, at);
    const read = Object.entries(fields).map(([name, field]) => [name, readJson(field, body[name], `${at}.${name}`)]);
    return Object.fromEntries(read) as ReadFields<F>;
  },
});

/** Undefined also where these fields, or else all, are 0, false or empty: many servers always write the record. */
export const unlessZero = <F extends Fields>(
  fields: F,
  ...names: (keyof F)[]
): JsonField<ReadFields<F> | undefined, WrittenFields<F> | undefined> => ({
  none: () => undefined,
  read(value, at) {
    const result = record(fields).read(value, at);
    const counting = names.length > 0 ? names : Object.keys(fields);
    return counting.some((name) => hasContent(result[name as keyof typeof result])) ? result : undefined;
  },
});
