import '../../src/ui/extensions/display.ts';
import { gsap } from 'gsap';
import { Application, Ticker } from 'pixi.js';
import { Configs } from '../../src/core/Configs.ts';
import { PreLoaderConfig } from '../../src/core/PreLoaderConfig.ts';
import { ResourceManager } from '../../src/net/resources/ResourceManager.ts';
import { loadPageFonts } from '../../src/net/resources/pageFonts.ts';
import { setupRenderer } from '../../src/ui/stage.ts';

async function readJson(path: string): Promise<object> {
  return (await (await fetch(path)).json()) as object;
}

/** An empty stage of 1280×720 with the texts, settings and pictures of the app, but without the app. */
export async function openStage(language = 'en'): Promise<Application> {
  const [config, miniConfig, languageConfig] = await Promise.all([
    readJson('/content/config/PreLoaderConfig.json'),
    readJson('/content/config/mini/GeneralConfig.json'),
    readJson(`/content/lang/${language}.json`),
    loadPageFonts(),
  ]);
  Object.assign(PreLoaderConfig, config, {
    languageConfig,
    PathToAtlas: '/resources/ombrel/atlas/',
    isSupportWebP: true,
  });
  Object.assign(Configs, miniConfig);

  const app = new Application();
  await app.init({ width: 1280, height: 720, background: '#12062e', autoStart: false, sharedTicker: false });
  document.body.append(app.canvas);
  setupRenderer(app.renderer);
  gsap.ticker.lagSmoothing(0);
  gsap.ticker.add(() => {
    Ticker.shared.update();
    app.render();
  });
  await ResourceManager.loadResourceLoading();
  await ResourceManager.loadResourceGeneral();
  return app;
}
