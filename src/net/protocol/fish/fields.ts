import { i32, layoutOf, list, readFields, sizeOf, writeFields } from '../fields.ts';
import type { Field, Fields, Values } from '../fields.ts';

/** A field with ignored bytes before and after it. */
export const padded = <T>(field: Field<T>, before: number, after = 0): Field<T> => ({
  type: [before && `(${before} bytes)`, field.type, after && `(${after} bytes)`].filter(Boolean).join(' '),
  size: (value) => before + field.size(value) + after,
  write: (view, at, value) => field.write(view, at + before, value),
  read(bytes) {
    bytes.take(before);
    const value = field.read(bytes);
    bytes.take(after);
    return value;
  },
});

/** A fixed number of lists, one after another. Missing ones are written as zeros. */
export const rows = (count: number, row: Field<readonly number[]>): Field<readonly (readonly number[])[]> => ({
  type: `${count} × (${row.type})`,
  size: () => count * row.size([]),
  write(view, at, value) {
    for (let i = 0; i < count; i++) row.write(view, at + i * row.size([]), value[i] ?? []);
  },
  read: (bytes) => Array.from({ length: count }, () => row.read(bytes)),
});

/** Records one after another until the message ends. An incomplete last one is left out. */
export function records<F extends Fields>(fields: F): Field<readonly Values<F>[]> {
  return {
    type: `(${layoutOf(fields)}) until the end`,
    size: (value) => value.reduce((sum, record) => sum + sizeOf(fields, record), 0),
    write(view, at, value) {
      let next = at;
      for (const record of value) {
        writeFields(fields, record, view, next);
        next += sizeOf(fields, record);
      }
    },
    read(bytes) {
      const found: Values<F>[] = [];
      while (bytes.left > 0) {
        const start = bytes.at;
        try {
          found.push(readFields(fields, bytes));
        } catch (error) {
          if (!(error instanceof RangeError)) throw error;
          bytes.take(bytes.left);
        }
        if (bytes.at === start) break;
      }
      return found;
    },
  };
}

/** Fields at the end that only some messages carry; a part of them counts as none. */
export function tail<F extends Fields>(fields: F): Field<Values<F> | undefined> {
  return {
    type: `(${layoutOf(fields)}) or nothing`,
    size: (value) => (value ? sizeOf(fields, value) : 0),
    write(view, at, value) {
      if (value) writeFields(fields, value, view, at);
    },
    read(bytes) {
      try {
        return bytes.left > 0 ? readFields(fields, bytes) : undefined;
      } catch (error) {
        if (!(error instanceof RangeError)) throw error;
        return undefined;
      }
    },
  };
}

/** Records preceded by their count and an ignored word. */
export function countedRecords<F extends Fields>(fields: F): Field<readonly Values<F>[]> {
  const plain = list(fields);
  return {
    type: `i32 count, (4 bytes), then as often (${layoutOf(fields)})`,
    size: (value) => 4 + plain.size(value),
    write(view, at, value) {
      plain.write(view, at + 4, value);
      view.setInt32(at, value.length, true);
    },
    read(bytes) {
      const count = i32.read(bytes);
      bytes.take(4);
      const found: Values<F>[] = [];
      while (found.length < count) found.push(readFields(fields, bytes));
      return found;
    },
  };
}
