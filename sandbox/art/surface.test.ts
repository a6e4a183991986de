import { GlobalFonts } from '@napi-rs/canvas';
import { expect, it, vi } from 'vitest';
import { surface } from './surface.ts';

it('registers the fonts once for all threads', async () => {
  surface(1, 1);
  const register = vi.spyOn(GlobalFonts, 'registerFromPath');
  // A painter's thread has its own copy of the module.
  const copy = (await import(/* @vite-ignore */ `./surface.ts?copy=${1}`)) as { surface: typeof surface };
  expect(copy.surface).not.toBe(surface);
  copy.surface(1, 1);
  expect(register).not.toHaveBeenCalled();
});
