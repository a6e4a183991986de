import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { PreLoaderConfig } from '../core/PreLoaderConfig.ts';
import { addressOf, onApi, PortalAddresses, webAddressOf } from './addresses.ts';
import { avatarAddress } from './avatarAddress.ts';

beforeEach(() => void Object.assign(PortalAddresses, { ApiRoot: 'https://www.test', ApiRootUrl: 'https://api.test' }));
afterEach(() => void (PreLoaderConfig.PathToAvatar = undefined));

it.each([
  ['/a/b.png', undefined, 'https://www.test/a/b.png'],
  ['a b.png', undefined, 'https://www.test/a%20b.png'],
  ['my%20banner.webp', undefined, 'https://www.test/my%20banner.webp'],
  ['/a.png', 'https://api.test/Email/Detail?id=1', 'https://api.test/a.png'],
  ['//cdn.test/a.png', undefined, 'https://cdn.test/a.png'],
  ['https://cdn.test/a.png', undefined, 'https://cdn.test/a.png'],
  ['tel:012', undefined, 'tel:012'],
  ['', undefined, ''],
])('%j that %s has sent leads to %s', (written, sender, address) => {
  expect(addressOf(written, sender)).toBe(address);
});

it.each([
  ['https://api.test', '/Home/Login', 'https://api.test/Home/Login'],
  ['https://www.test/portal', '/Home/Login', 'https://www.test/portal/Home/Login'],
  ['https://www.test/portal', 'https://www.test/portal/Home/Login', 'https://www.test/portal/Home/Login'],
  ['https://www.test/portal', '//cdn.test/a', 'https://cdn.test/a'],
])('with the web API at %s, the page %s lies at %s', (ApiRootUrl, written, address) => {
  Object.assign(PortalAddresses, { ApiRootUrl });
  expect(onApi(written)).toBe(address);
});

it('only web pages are opened', () => {
  vi.stubGlobal('document', { baseURI: 'app://localhost/index.html' });
  const written = [
    '/home',
    'HTTPS://a.test',
    'javascript:alert()',
    ' java\nscript:alert()',
    'data:text/html,x',
    '#',
    '',
    7,
  ];
  expect(written.map((link) => webAddressOf(link)).filter(Boolean)).toEqual([
    'https://www.test/home',
    'https://a.test/',
  ]);
});

it.each([
  ['https://cdn.test/avatar/', '5.png', 'https://cdn.test/avatar/5.png'],
  ['https://cdn.test/avatar/', 'https://cdn.test/Avatar/5.png', 'https://cdn.test/Avatar/5.png'],
  ['https://cdn.test/avatar/', '/avatars/5.png', 'https://www.test/avatars/5.png'],
  ['https://cdn.test', '/avatars/5.png', 'https://cdn.test/avatars/5.png'],
  ['https://cdn.test', '//img.test/5.png', 'https://img.test/5.png'],
  ['/avatar/', '/avatar/5.png', '/avatar/5.png'],
  ['https://cdn.test/avatar/', '', ''],
  [undefined, '/avatars/5.png', 'https://www.test/avatars/5.png'],
])("with the players' pictures in %s, %s lies at %s", (PathToAvatar, picture, address) => {
  Object.assign(PreLoaderConfig, { PathToAvatar });
  expect(avatarAddress(picture)).toBe(address);
});
