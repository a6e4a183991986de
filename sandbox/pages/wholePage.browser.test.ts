import { expect, test } from 'vitest';

test('on a phone the picture of a promotion stays inside its frame', async () => {
  const page = document.createElement('iframe');
  Object.assign(page, { width: '844', height: '340', src: '/promotion?name=fish' });
  const loaded = new Promise((resolve) => page.addEventListener('load', resolve));
  document.body.append(page);
  await loaded;
  const box = (name: string): DOMRect => page.contentDocument!.querySelector(name)!.getBoundingClientRect();
  expect(box('img').width).toBeGreaterThan(0);
  expect(box('img').right).toBeLessThan(box('main').right);
});
