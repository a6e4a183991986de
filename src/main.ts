import './start/polyfills.ts';
import { isPageThere } from './core/utilities/reloadPage.ts';
import { askForQuestion } from './lobby/language/askForQuestion.ts';
import { BrowserPlatform } from './platform/BrowserPlatform.ts';
import { CordovaPlatform, hasCordova } from './platform/CordovaPlatform.ts';
import { platform, usePlatform } from './platform/Platform.ts';
import { loadPageFonts } from './net/resources/pageFonts.ts';
import { fetchConfiguration } from './start/fetchConfiguration.ts';
import { loadBuyCoin, markPlatform, movePolicy, startAnalytics } from './start/pageExtras.ts';
import { pageSettings } from './start/pageSettings.ts';
import { applyFit, fitToWindow, windowSize } from './start/screenFit.ts';
import { hideStartupNotice, showStartupNotice, startupProblem } from './start/startupNotice.ts';

const design = { width: 1280, height: 720 };
/** Milliseconds after which a new try is offered. A slow connection still gets in meanwhile. */
const patience = 15_000;
const startTime = Date.now();
const settings = pageSettings();

// The phone's ready event fires only once, so the listener is added first.
usePlatform(hasCordova() ? new CordovaPlatform() : new BrowserPlatform());
applyFit(fitToWindow(windowSize(), design, true), design);
markPlatform();
movePolicy();
startAnalytics(settings, startTime);
loadBuyCoin(settings, startTime);
// The page has counted its vain tries for this script there.
history.replaceState(null, '');
void start();

async function start(): Promise<void> {
  const offerRetry = (): void => showStartupNotice(startupProblem(settings), () => void beginAnew());
  const beginAnew = async (): Promise<void> => {
    if (await isPageThere()) location.reload();
    else offerRetry();
  };
  const waiting = setTimeout(offerRetry, patience);
  try {
    const [{ bootstrapApp }] = await Promise.all([
      import('./shell/bootstrapApp.ts'),
      fetchConfiguration(settings.configuration, startTime).then(() => void askForQuestion().catch(() => undefined)),
      loadPageFonts(true),
      platform.ready,
    ]);
    clearTimeout(waiting);
    hideStartupNotice();
    await bootstrapApp(settings);
  } catch (error) {
    console.error('The app could not start', error);
    clearTimeout(waiting);
    offerRetry();
    // Until it is ready, a phone tells of a network that was never lost.
    await platform.ready;
    platform.network.onOnline(() => void beginAnew());
  }
}
