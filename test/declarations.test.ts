import { afterEach, expect, test, vi } from 'vitest';
import { declarations, fieldsOf, recordsIn, sampleOf, zeroOf } from './declarations.ts';
import type { Declaration, Json } from './declarations.ts';

const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
afterEach(() => void warn.mockClear());

/** In other forms: numbers as text, and flags as 1. */
function asText(value: unknown): unknown {
  if (typeof value === 'number') return String(value);
  if (value === true) return '1';
  if (typeof value !== 'object' || value === null) return value;
  const entries = Object.entries(value).map(([name, own]) => [name, asText(own)] as const);
  return Array.isArray(value) ? entries.map(([, own]) => own) : Object.fromEntries(entries);
}

/** What becomes of a record. One that needs the field is lost in either case. */
function outcome({ read }: Declaration, value: unknown): unknown {
  try {
    return read(value, 'record');
  } catch {
    return 'lost';
  }
}

test.each(declarations)('%s means the same with null, zeros or texts in place of nothing and numbers', (_, field) => {
  const sample = sampleOf(field);
  const whole = field.read(sample, 'sample');
  expect(field.read(asText(sample), 'as text')).toEqual(whole);
  for (const record of recordsIn(field)) {
    const full = sampleOf(record) as Json;
    const fields = fieldsOf(record);
    for (const [name, own] of fields) {
      // One that is needed, or that a second field reads as it came.
      if (fields.some(([other, { none }]) => other === name && !none)) continue;
      const { [name]: _own, ...without } = full;
      for (const nothing of [null, '', [], zeroOf(own)]) {
        const what = `${name}: ${JSON.stringify(nothing)}`;
        expect(outcome(record, { ...without, [name]: nothing }), what).toEqual(outcome(record, without));
      }
    }
  }
  expect(warn.mock.calls.filter(([line]) => String(line).startsWith('Ignored'))).toEqual([]);
});
