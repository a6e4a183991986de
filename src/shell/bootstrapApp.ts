// Before anything that draws: it extends the scene graph.
import '../ui/extensions/display.ts';
import { gsap } from 'gsap';
import { AppInfo } from '../core/AppInfo.ts';
import { PreLoaderConfig } from '../core/PreLoaderConfig.ts';
import { Browser } from '../core/utilities/Browser.ts';
import { deviceLog, saveInfoDevice } from '../core/utilities/deviceLog.ts';
import { platform } from '../platform/Platform.ts';
import { PortalAddresses } from '../portal/addresses.ts';
import { ClientWebHelper } from '../portal/ClientWebHelper.ts';
import { resetPageValues } from '../portal/page.ts';
import type { PageSettings } from '../start/pageSettings.ts';
import { stage as stageInfo } from '../ui/stage.ts';
import { createRenderer } from './createRenderer.ts';
import { PreLoader } from './PreLoader.ts';
import { fitOnResize } from './state/fitting.ts';
import { installAppInfo } from './state/installAppInfo.ts';
import { setupSupportPath } from './state/supportPaths.ts';
import { updateBundle } from './updateBundle.ts';

/** From the fetched configuration to the application object, which runs the rest of the start. */
export async function bootstrapApp(settings: PageSettings): Promise<void> {
  installAppInfo();
  PortalAddresses.ApiRoot = settings.portal;
  PortalAddresses.ApiRootUrl = settings.api;
  resetPageValues();
  deviceLog.send = (line) => ClientWebHelper.LogInfoAppUser(line);

  await platform.ready;
  stageInfo.isMobilePage = Browser.isMobile || !platform.isBrowser;
  if (!platform.isBrowser) await updateBundle();
  document.getElementById('updateProgress')?.remove();
  PreLoaderConfig.PathToResourceLocalApp = platform.app.folder;
  PreLoaderConfig.isSupportWebP = true;
  setupSupportPath();
  saveInfoDevice('The update check is done');

  platform.hideStatusBar();
  platform.keepAwake();
  await startDrawing();
}

async function startDrawing(): Promise<void> {
  const box = document.getElementById('gameContainer')!;
  Object.assign(box.style, { position: 'relative', overflow: 'visible' });
  const canvas = document.getElementById('canvasRenderer') as HTMLCanvasElement;
  const { renderer, stage } = await createRenderer(canvas, box);
  AppInfo.scaleToScreen();
  fitOnResize();
  gsap.ticker.lagSmoothing(0);
  AppInfo.changeFPS();
  const preLoader = stage.addChild(new PreLoader(renderer, stage));
  await preLoader.init();
}
