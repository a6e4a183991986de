import { expect, test, vi } from 'vitest';
import { Configs } from '../core/Configs.ts';
import { PreLoaderConfig } from '../core/PreLoaderConfig.ts';
import { loadLists } from '../net/resources/loadLists.ts';
import { MiniGameResourceLoader } from './MiniGameResourceLoader.ts';
import { miniText } from './MiniGameResources.ts';
import { MiniGameState } from './MiniGameState.ts';

vi.mock('../net/resources/loadLists.ts', () => ({ loadLists: vi.fn(() => Promise.resolve()), Textures: new Map() }));

test('a game without given lists loads the configured ones once, and its texts win over the general ones', async () => {
  PreLoaderConfig.PathToResourceLocalApp = '/';
  Object.assign(MiniGameState, { isSupportWebp: true, keyLanguage: 'th' });
  Object.assign(Configs, {
    GeneralConfig: { PathToResource: 'cdn/', PathLanguage: 'lang/' },
    ResourceConfig: { GAME: { GENERAL: 0, MINI_SLOT: 2 } },
    MiniSlotConfig: { GameID: 2, PathLanguage: 'slot/' },
    MiniSlotResources: { Atlas: ['mini/Reels.json'] },
    UrlVersion: { resourceArgs: 'v=7' },
  });
  // The general file is the slower one.
  vi.stubGlobal('fetch', async (address: string) => {
    if (address.includes('lang/')) await new Promise((resolve) => setTimeout(resolve, 5));
    return Response.json({ key_spin: address });
  });
  const loader = new MiniGameResourceLoader();
  await new Promise<void>((resolve) => loader.loadResourcesGame(2, {}, vi.fn(), resolve));

  expect(miniText('key_spin')).toBe('cdn/slot/th.json?v=7');
  expect(vi.mocked(loadLists).mock.lastCall?.[0][0]).toMatchObject({
    entries: ['cdn/mini/webp/Reels.json'],
    query: 'v=7',
  });
  const onComplete = vi.fn();
  loader.loadResourcesGame(2, {}, vi.fn(), onComplete);
  expect([onComplete.mock.calls.length, vi.mocked(loadLists).mock.calls.length]).toEqual([1, 2]);
});

test('a language that only the general folder has speaks there, and English in the games', async () => {
  MiniGameState.keyLanguage = 'fr';
  vi.stubGlobal('fetch', async (address: string) => {
    if (address.includes('slot/fr')) return new Response('', { status: 404 });
    return Response.json({ [address.includes('slot/') ? 'key_spin' : 'key_close']: address });
  });
  await new MiniGameResourceLoader().addLoadAllResources({ 0: {}, 2: {} });
  expect([miniText('key_close'), miniText('key_spin')]).toEqual(['cdn/lang/fr.json?v=7', 'cdn/slot/en.json?v=7']);
});

test('texts that could not be loaded at the start come with the next game that connects', async () => {
  MiniGameState.keyLanguage = 'en';
  const answer = vi.fn(async () => new Response('', { status: 404 }));
  vi.stubGlobal('fetch', answer);
  const loader = new MiniGameResourceLoader();
  await loader.addLoadAllResources({ 0: {}, 2: {} });
  answer.mockImplementation(async () => Response.json({ key_late: 'Late' }));
  await new Promise<void>((resolve) => loader.loadResourcesGame(2, {}, vi.fn(), resolve));
  expect(miniText('key_late')).toBe('Late');
});

test('a server that was too busy to give the texts of a language is asked for them again', async () => {
  MiniGameState.keyLanguage = 'km';
  let isBusy = true;
  vi.stubGlobal('fetch', async (address: string) =>
    isBusy && address.includes('km') ? new Response('', { status: 503 }) : Response.json({ key_close: address }),
  );
  const loader = new MiniGameResourceLoader();
  await loader.addLoadAllResources({ 0: {} });
  expect(miniText('key_close')).toContain('en.json');
  isBusy = false;
  await new Promise<void>((resolve) => loader.loadResourcesGame(2, {}, vi.fn(), resolve));
  expect(miniText('key_close')).toContain('km.json');
});

test('the progress of several games at once counts up to a hundred', async () => {
  vi.stubGlobal('fetch', async () => Response.json({}));
  vi.mocked(loadLists).mockImplementation(async (_lists, _place, onProgress) => {
    for (const percent of [50, 100]) onProgress?.(percent);
    return [];
  });
  const percents: number[] = [];
  await new MiniGameResourceLoader().addLoadAllResources({ 2: {}, 3: {} }, (percent) => percents.push(percent));
  expect(percents).toEqual([25, 50, 75, 100]);
});
