import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { plugins } from './phoneScript.ts';

test('the simulated phone runs the plugins that the manual names, in the same versions', () => {
  const rows = readFileSync('docs/operating.md', 'utf8').matchAll(/^\| `(\S*plugin\S*)` +\| ([\d.]+) /gm);
  const named = Object.fromEntries([...rows].map(([, name, version]) => [name, version]));
  expect(named).toEqual(Object.fromEntries(plugins));
});
