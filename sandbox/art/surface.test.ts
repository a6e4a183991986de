import { GlobalFonts } from '@napi-rs/canvas';
import { expect, it, vi } from 'vitest';

it('registers the fonts once for all threads', async () => {
  const register = vi.spyOn(GlobalFonts, 'registerFromPath');
  (await import('./surface.ts')).surface(1, 1);
  const count = register.mock.calls.length;
  vi.resetModules();
  // A painter's thread has its own copy of the module.
  (await import('./surface.ts')).surface(1, 1);
  expect(count).toBeGreaterThan(0);
  expect(register).toHaveBeenCalledTimes(count);
});
