import { expect, test, vi } from 'vitest';
import { usePlatform } from '../../platform/Platform.ts';
import type { Platform } from '../../platform/Platform.ts';
import { links } from './links.ts';

test.each([
  ['tel:+85512345678', ['_system']],
  ['tg://resolve?domain=support', ['_system']],
  ['javascript:alert(1)', []],
  ['java\nscript:alert(1)', []],
  ['file:///etc/hosts', []],
])('the link %j opens in %j, and the app goes on', (link, targets) => {
  vi.stubGlobal('document', { baseURI: 'https://app.example/' });
  const openWindow = vi.fn();
  usePlatform({ openWindow } as unknown as Platform);
  const onClose = vi.fn();
  links.openLink(link, undefined, onClose);
  expect(openWindow.mock.calls.map(([, target]) => target as string)).toEqual(targets);
  expect(onClose).toHaveBeenCalledOnce();
});
