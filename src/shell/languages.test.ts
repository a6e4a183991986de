import { expect, test, vi } from 'vitest';
import { AppInfo } from '../core/AppInfo.ts';
import type { LanguageOption } from '../core/AppInfo.ts';
import { PreLoaderConfig } from '../core/PreLoaderConfig.ts';
import { knownLanguage } from './languages.ts';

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
])('the language at the start is %s', (_name, cookie, stored, path) => {
  vi.stubGlobal('document', { cookie: cookie && `lang=${cookie}` });
  PreLoaderConfig.LanguageOptionConfig = ['km', 'en', 'th'].map((key) => option(key));
  PreLoaderConfig.DefaultLanguage = { enable: false, language: option('km') };
  AppInfo.gameSetting.language = stored as LanguageOption | undefined;
  expect(knownLanguage()?.path).toBe(path);
});
