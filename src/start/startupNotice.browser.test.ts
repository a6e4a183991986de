import { expect, test } from 'vitest';
import { fetchConfiguration } from './fetchConfiguration.ts';
import type { PageSettings } from './pageSettings.ts';
import { hideStartupNotice, showStartupNotice, startupProblem } from './startupNotice.ts';

test("a server that the page's security policy forbids is not taken for a lost connection", async () => {
  const settings = { configuration: 'https://forbidden.example/', portal: '', api: '' } as PageSettings;
  await fetch('https://measuring.example/').catch(() => undefined);
  await expect(fetchConfiguration(settings.configuration, 7)).rejects.toThrow();
  expect(startupProblem(settings)).toContain('https://forbidden.example/PreLoaderConfig.json');
  expect(startupProblem({ ...settings, configuration: '/content/config/' })).not.toContain('Policy');
});

test('a new notice takes the place of the last one', () => {
  for (const text of ['No connection', 'No picture']) showStartupNotice(text);
  expect(Array.from(document.querySelectorAll('#startupNotice'), ({ textContent }) => textContent)).toEqual([
    'No picture',
  ]);
  hideStartupNotice();
  expect(document.querySelector('#startupNotice')).toBeNull();
});
