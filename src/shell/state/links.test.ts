import { expect, test, vi } from 'vitest';
import { AppInfo } from '../../core/AppInfo.ts';
import type { PreLoaderPort } from '../../core/ports/shell.ts';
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

test('the app stands still only while a page lies above it', () => {
  const seen: string[] = [];
  const [startRender, stopRender] = ['drawn', 'still'].map((state) => () => void seen.push(state));
  AppInfo.preLoader = { startRender, stopRender } as unknown as PreLoaderPort;
  const hooks: Record<string, () => void> = {};
  const window = { on: (event: string, hook: () => void) => (hooks[event] = hook), close() {} };
  usePlatform({ openWindow: () => window } as unknown as Platform);
  // The phone may hand any link to another app. Its plugin gives a window all the same, which tells nothing.
  links.openLink('https://itunes.apple.com/app/id1');
  expect(seen).toEqual([]);
  hooks['loadstart']!();
  hooks['exit']!();
  expect(seen).toEqual(['still', 'drawn']);
});
