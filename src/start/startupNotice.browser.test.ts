import { expect, test } from 'vitest';
import { fetchConfiguration } from './fetchConfiguration.ts';
import type { PageSettings } from './pageSettings.ts';
import { startupProblem } from './startupNotice.ts';

test("a server that the page's security policy forbids is not taken for a lost connection", async () => {
  const settings = { configuration: 'https://forbidden.example/', portal: '', api: '' } as PageSettings;
  await fetch('https://measuring.example/').catch(() => undefined);
  await expect(fetchConfiguration(settings.configuration, 7)).rejects.toThrow();
  expect(startupProblem(settings)).toContain('https://forbidden.example/PreLoaderConfig.json');
  expect(startupProblem({ ...settings, configuration: '/content/config/' })).not.toContain('Policy');
});
