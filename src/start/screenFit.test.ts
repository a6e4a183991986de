import { expect, test } from 'vitest';
import { fitToWindow } from './screenFit.ts';

const design = { width: 1280, height: 720 };

test.each([
  ['just as large', 1280, 720, { scaleX: 1, scaleY: 1, height: 720, rotation: 0, turnScale: 1 }],
  ['wide', 2560, 1080, { scaleX: 2, scaleY: 1.5, height: 1080, rotation: 0, turnScale: 1 }],
  [
    'that of a tall tablet held across',
    1024,
    768,
    { scaleX: 0.8, scaleY: 768 / 720, height: 576, rotation: 0, turnScale: 1 },
  ],
  [
    'that of a phone held upright, which turns it',
    412,
    915,
    { scaleX: 0.321875, height: expect.closeTo(231.75), rotation: 90, turnScale: expect.closeTo(412 / 231.75) },
  ],
])('the app fills a window that is %s', (_name, width, height, expected) => {
  expect(fitToWindow({ width, height }, design, true)).toMatchObject(expected);
});

test('the turned box lies inside the window', () => {
  for (const [width, height] of [
    [412, 915],
    [768, 1024],
    [700, 720],
  ] as const) {
    const fit = fitToWindow({ width, height }, design, true);
    const scale = Math.min(fit.scaleX, fit.scaleY) * fit.turnScale;
    expect(design.width * scale).toBeLessThanOrEqual(height + 0.001);
    expect(design.height * scale).toBeLessThanOrEqual(width + 0.001);
  }
});
