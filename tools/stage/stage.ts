import '../../src/ui/extensions/display.ts';
import { gsap } from 'gsap';
import { Application, Container, Ticker } from 'pixi.js';
import { Configs } from '../../src/core/Configs.ts';
import { PreLoaderConfig } from '../../src/core/PreLoaderConfig.ts';
import { ResourceManager } from '../../src/net/resources/ResourceManager.ts';
import { loadPageFonts } from '../../src/start/pageFonts.ts';
import { setupRenderer } from '../../src/ui/stage.ts';

/** What a module exports to be seen here: it puts something on the 1280×720 stage. */
export type Show = (stage: Container) => void | Promise<void>;

// A bare stage for one module, without the app around it:
// /tools/stage/?show=/src/gallery/gallery.ts&lang=km
const asked = new URLSearchParams(location.search);

async function readJson(path: string): Promise<object> {
  return (await (await fetch(path)).json()) as object;
}

async function open(): Promise<void> {
  const language = asked.get('lang') ?? 'en';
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

  const module = (await import(/* @vite-ignore */ asked.get('show') ?? '')) as { show: Show };
  await module.show(app.stage);
  Object.assign(globalThis, { __PIXI_DEVTOOLS__: { stage: app.stage, renderer: app.renderer } });
}

await open();
