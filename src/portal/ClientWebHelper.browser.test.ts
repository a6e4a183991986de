import { expect, test } from 'vitest';
import { ClientWebHelper } from './ClientWebHelper.ts';

test("the page's support button, which floats over the page, hides and comes back", () => {
  const button = document.body.appendChild(document.createElement('div'));
  button.className = 'ButtonZopimChat';
  button.style.position = 'fixed';
  const displays = [1, 2].map(() => {
    ClientWebHelper.ToggleButtonSupport();
    return button.style.display;
  });
  button.remove();
  expect(displays).toEqual(['none', 'block']);
});
