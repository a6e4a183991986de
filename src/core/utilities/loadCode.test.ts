import { expect, test, vi } from 'vitest';
import { loadCode } from './loadCode.ts';

test('code whose download broke off twice can still be had, and is the same from then on', async () => {
  vi.stubGlobal('failures', 1);
  const address = 'data:text/javascript,if(failures-->0)throw(Error());export{}//';
  const load = (): Promise<object> =>
    Promise.reject(new TypeError(`Failed to fetch dynamically imported module: ${address}`));
  await expect(loadCode(load)).rejects.toThrow();
  const code = await loadCode(load);
  expect(await loadCode(load)).toBe(code);
});
