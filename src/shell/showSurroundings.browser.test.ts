import { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import { AppInfo } from '../core/AppInfo.ts';
import { showSurroundings } from './showSurroundings.ts';

test('a window wider than the stage shows the colours of the edges beside it', async () => {
  document.body.innerHTML = '<div id="surroundings" hidden><canvas></canvas></div>';
  const stage = Object.assign(document.createElement('canvas'), { width: 320, height: 180 });
  const context = stage.getContext('2d')!;
  for (const [index, color] of ['#ff0000', '#00ff00', '#0000ff'].entries()) {
    context.fillStyle = color;
    context.fillRect(index * 110, 0, 110, 180);
  }
  Object.assign(AppInfo, { appScaleWidth: 1.2, appScaleHeight: 1 });
  showSurroundings(stage, new Container());

  const canvas = document.querySelector<HTMLCanvasElement>('#surroundings canvas')!;
  const colorAt = (x: number): string =>
    canvas
      .getContext('2d')!
      .getImageData(x, canvas.height / 2, 1, 1)
      .data.join();
  await expect.poll(() => colorAt(0)).toBe('255,0,0,255');
  expect(colorAt(canvas.width - 1)).toBe('0,0,255,255');
  expect(document.getElementById('surroundings')!.hidden).toBe(false);
});
