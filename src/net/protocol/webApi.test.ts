import { readFileSync } from 'node:fs';
import { expect, test, vi } from 'vitest';
import type { JsonField } from './json.ts';
import { webReplies } from './webApi.ts';

/** The fields of a record, or of the records in a list, as its reader asks for them. */
function fieldsOf(reply: JsonField<unknown, unknown>): string[] {
  const asked = new Set<string>();
  const get = (_body: object, name: string): string => {
    asked.add(name);
    return '1';
  };
  reply.read(new Proxy({}, { get: get as never }), '');
  return [...asked];
}

test("the manual has each method with its reply's fields", () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const rows = readFileSync(`${import.meta.dirname}/web-api.md`, 'utf8')
    .split('\n')
    .filter((line) => line.startsWith('|'));
  const replies: [string, JsonField<unknown, unknown>][] = Object.entries(webReplies);
  const missing = replies.flatMap(([method, reply]) => {
    const ownRows = rows.filter((row) => row.includes(`\`${method}\``));
    if (ownRows.length === 0) return method;
    // "The same" stands where another method has the same reply.
    const isFirst = replies.find(([, other]) => other === reply)![0] === method;
    const isRecord = !['EventBonusInHall', 'NoReadMessageCount'].includes(method);
    const fields = isFirst && isRecord ? fieldsOf(reply) : [];
    return fields.filter((field) => !ownRows.join('').includes(`\`${field}\``)).map((field) => `${method}.${field}`);
  });
  expect(missing).toEqual([]);
  vi.restoreAllMocks();
});
