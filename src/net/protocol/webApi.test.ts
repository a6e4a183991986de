import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import type { JsonField } from './json.ts';
import { webReplies } from './webApi.ts';

test("the manual has each method with its reply's fields", () => {
  const rows = readFileSync(`${import.meta.dirname}/web-api.md`, 'utf8')
    .split('\n')
    .filter((line) => line.startsWith('|'));
  const replies: [string, JsonField<unknown, unknown>][] = Object.entries(webReplies);
  const missing = replies.flatMap(([method, reply]) => {
    const ownRows = rows.filter((row) => row.includes(`\`${method}\``));
    if (ownRows.length === 0) return method;
    // "The same" stands where another method has the same reply.
    if (replies.find(([, other]) => other === reply)![0] !== method) return [];
    const fields = Object.keys(reply.fields ?? reply.entry?.fields ?? {});
    return fields.filter((field) => !ownRows.join('').includes(`\`${field}\``)).map((field) => `${method}.${field}`);
  });
  expect(missing).toEqual([]);
});
