import { expect, test } from 'vitest';
import { fetchConfiguration } from './fetchConfiguration.ts';
import { startupProblem } from './startupNotice.ts';

test("a server that the page's security policy forbids is not taken for a lost connection", async () => {
  await expect(fetchConfiguration('https://forbidden.example/', 7)).rejects.toThrow();
  expect(startupProblem()).toContain('https://forbidden.example/PreLoaderConfig.json');
});
