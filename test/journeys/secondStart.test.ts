import type { Page } from 'playwright';
import { expect } from 'vitest';
import { journeyTest } from './driver.ts';

/** Names of the atlases and sounds that come from the content server. */
function watchDownloads(page: Page): string[] {
  const files: string[] = [];
  page.on('request', (request) => {
    const file = request.url().match(/\/content\/(?:atlas|sounds)\/.*?([^/]+)\.(?:json|mp3)$/)?.[1];
    if (file) files.push(file);
  });
  return files;
}

journeyTest(
  'the second start fetches only what the server has changed and what the first had no need of',
  async ({ journey }) => {
    const phone = '/?platform=android';
    const first = await journey.start(phone);
    const downloads = watchDownloads(first.page);
    // The list of versions is written last, and then renamed.
    const saved = first.page.waitForResponse(
      (response) => response.request().method() === 'POST' && response.url().endsWith('/LobbyConfig.json.part'),
    );
    await first.tap('btnAgree');
    await first.waitFor('btnPlayNow');
    expect(downloads).toContain('AtlasLobby');
    await saved;

    const second = await journey.start('about:blank');
    const changed = watchDownloads(second.page);
    await second.page.route('**/LobbyConfig.json?*', async (route) => {
      const response = await route.fetch();
      const list = (await response.json()) as { Atlas: { name: string; version: string }[] };
      for (const entry of list.Atlas) if (entry.name === 'AtlasLobby') entry.version = 'new';
      await route.fulfill({ json: list });
    });
    await second.open(journey.address(phone));
    await second.waitFor('btnPlayNow');
    // Pictures of rewards and tournaments stay on the phone once they have been shown.
    expect(changed.toSorted()).toEqual(['AtlasEffectReward', 'AtlasLobby', 'AtlasTournament']);
  },
);
