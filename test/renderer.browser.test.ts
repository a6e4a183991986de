import 'pixi.js/unsafe-eval';
import { Application, Graphics } from 'pixi.js';
import { expect, test } from 'vitest';

test('the test browser draws and reaches the local portal', async () => {
  const app = new Application();
  await app.init({ width: 64, height: 64, autoStart: false, sharedTicker: false });
  app.stage.addChild(new Graphics().rect(0, 0, 64, 64).fill(0xff8800));
  expect(Array.from(app.renderer.extract.pixels(app.stage).pixels.slice(0, 4))).toEqual([255, 136, 0, 255]);
  app.destroy(true);

  const config = await fetch('/content/config/PreLoaderConfig.json');
  expect(await config.json()).toMatchObject({ AppRealWidth: 1280 });
});
