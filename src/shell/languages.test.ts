import { expect, test, vi } from 'vitest';
import { AppInfo } from '../core/AppInfo.ts';
import type { LanguageOption } from '../core/AppInfo.ts';
import type { PreLoaderPort } from '../core/ports/shell.ts';
import { PreLoaderConfig } from '../core/PreLoaderConfig.ts';
import { knownLanguage, loadLanguages, switchLanguage } from './languages.ts';

const option = (key: string, path = key): LanguageOption => ({
  key,
  path,
  name: key,
  keyName: '',
  image: '',
  fileName: '',
});

test.each([
  ['the cookie before the stored one', 'th', option('en'), 'th'],
  ['the stored one, as the portal has it today', '', option('en', 'old'), 'en'],
  ['none, where the stored one is no longer offered', '', option('vi'), undefined],
  ['none, where an earlier version has stored an empty text', '', '', undefined],
  ["the portal's own, where the cookie's is no longer offered", 'vi', undefined, 'km'],
  ["none, where the portal's own isn't offered either", 'vi', undefined, undefined, 'lo'],
])('the language at the start is %s', (_name, cookie, stored, path, own = 'km') => {
  vi.stubGlobal('document', { cookie: cookie && `lang=${cookie}` });
  PreLoaderConfig.LanguageOptionConfig = ['km', 'en', 'th'].map((key) => option(key));
  PreLoaderConfig.DefaultLanguage = { enable: false, language: option(own) };
  AppInfo.gameSetting.language = stored as LanguageOption | undefined;
  expect(knownLanguage()?.path).toBe(path);
});

test("the portal's own language has its texts also where it isn't offered", async () => {
  vi.stubGlobal('document', { cookie: '' });
  vi.stubGlobal('fetch', async (address: string) => Response.json({ greeting: address.split('?')[0] }));
  const own = { ...option('lo'), fileName: 'lo.json' };
  Object.assign(PreLoaderConfig, { LanguageOptionConfig: [], DefaultLanguage: { enable: true, language: own } });
  PreLoaderConfig.PathToLanguage = '/lang/';
  AppInfo.preLoader = { storageController: { save() {} } } as unknown as PreLoaderPort;
  await loadLanguages(own);
  expect(PreLoaderConfig.languageConfig).toEqual({ greeting: '/lang/lo.json' });
});

test("a language without texts of its own in the configuration gets the common ones, not the former language's", async () => {
  vi.stubGlobal('document', { cookie: '' });
  vi.stubGlobal('fetch', async () => Response.json({}));
  AppInfo.preLoader = { storageController: { save() {} } } as unknown as PreLoaderPort;
  const [english, thai] = [option('en'), option('th')];
  PreLoaderConfig.LanguageOptionConfig = [english, thai];
  Object.assign(PreLoaderConfig, { currency: 'Coins', linkRequireConfigGame: { th: { currency: 'เหรียญ' } } });
  await loadLanguages(thai);
  expect(PreLoaderConfig.currency).toBe('เหรียญ');
  await switchLanguage('en');
  expect(PreLoaderConfig.currency).toBe('Coins');
});

test("whoever chose a language whose file is gone reads the portal's own", async () => {
  vi.stubGlobal('document', { cookie: '' });
  vi.stubGlobal('fetch', async (address: string) =>
    address.includes('fr.json') ? new Response('', { status: 404 }) : Response.json({ greeting: 'Hello' }),
  );
  AppInfo.preLoader = { storageController: { save() {} } } as unknown as PreLoaderPort;
  const [own, gone] = [option('vi'), { ...option('fr'), fileName: 'fr.json' }];
  PreLoaderConfig.LanguageOptionConfig = [own, gone];
  PreLoaderConfig.DefaultLanguage = { enable: false, language: own };
  await loadLanguages(gone);
  expect(AppInfo.gameSetting.language?.key).toBe('vi');
});
