import { maybe, otherwise, readJson, record } from './json.ts';
import type { JsonField, JsonFields, Read, Written } from './json.ts';

const missed = new Set<string>();

/** What each portal sends, and the player sees. Where it is missing, the log says so once. */
export function expected<T, Sent>(field: JsonField<T, Sent>): JsonField<T | undefined, NonNullable<Sent>> {
  const known = maybe(field) as JsonField<T | undefined, NonNullable<Sent>>;
  return {
    ...known,
    none: undefined,
    read(value, at) {
      const place = at.replaceAll(/\.\d+/g, '');
      if (value === undefined && !missed.has(place)) {
        missed.add(place);
        console.warn(`Missing: ${place}`);
      }
      return readJson(known, value, at);
    },
  };
}

/** The portal's pages ask for these replies too, so they keep the fields that only the pages know. */
export function open<F extends JsonFields>(fields: F): JsonField<Read<F>, Written<F>> {
  const known = record(fields);
  return { ...known, read: (value, at) => ({ ...(value as object), ...known.read(value, at) }) };
}

/** Data that a successful reply may leave out: then they are null. */
export const orNull = <T, Sent>(field: JsonField<T, Sent>): JsonField<T | null, Sent | null | undefined> =>
  otherwise<T | null, Sent | null>(field, null);

/** A part of a reply whose fields differ from portal to portal. Where it is missing, all of them are empty. */
export const orEmpty = <T, Sent>(field: JsonField<T, Sent>): JsonField<T, Sent | undefined> => ({
  ...field,
  none: () => field.read({}, ''),
});
