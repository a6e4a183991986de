import './start/polyfills.ts';
import { BrowserPlatform } from './platform/BrowserPlatform.ts';
import { CordovaPlatform, hasCordova } from './platform/CordovaPlatform.ts';
import { usePlatform } from './platform/Platform.ts';
import { fetchConfiguration } from './start/fetchConfiguration.ts';
import { loadBuyCoin, markPlatform, movePolicy, startAnalytics } from './start/pageExtras.ts';
import { loadPageFonts } from './start/pageFonts.ts';
import { pageSettings } from './start/pageSettings.ts';
import { applyFit, fitToWindow, windowSize } from './start/screenFit.ts';
import { showStartupNotice, startupTexts } from './start/startupNotice.ts';

const design = { width: 1280, height: 720 };
const startTime = Date.now();
const settings = pageSettings();

// The phone's ready event fires only once, so the listener is added first.
usePlatform(hasCordova() ? new CordovaPlatform() : new BrowserPlatform());
applyFit(fitToWindow(windowSize(), design, true), design);
markPlatform();
movePolicy();
startAnalytics(settings, startTime);
loadBuyCoin(settings, startTime);
void start();

async function start(): Promise<void> {
  try {
    const [{ bootstrapApp }] = await Promise.all([
      import('./shell/bootstrapApp.ts'),
      fetchConfiguration(settings.configuration, startTime),
      loadPageFonts(),
    ]);
    await bootstrapApp(settings);
  } catch (error) {
    console.error('The app could not start', error);
    showStartupNotice(startupTexts().unreachable, () => location.reload());
  }
}
