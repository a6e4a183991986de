import { expect, test } from 'vitest';
import { html } from './markup.ts';

test('texts inside a list are escaped, and markup inside it is kept', () => {
  const fromServer = ['<img src=x>'] as never;
  expect(String(html`${fromServer}${[html`<br />`]}`)).toBe('&#60;img src=x&#62;<br />');
});
