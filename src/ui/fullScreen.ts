import { AppInfo } from '../core/AppInfo.ts';
import { Browser } from '../core/utilities/Browser.ts';
import { stage } from './stage.ts';

/** The standard names come first; older web views know only a prefixed one. */
const REQUESTS = [
  'requestFullscreen',
  'msRequestFullscreen',
  'mozRequestFullScreen',
  'webkitRequestFullscreen',
  'webkitRequestFullScreen',
];
const EXITS = [
  'exitFullscreen',
  'msExitFullscreen',
  'mozCancelFullScreen',
  'webkitCancelFullScreen',
  'webkitExitFullscreen',
];
const CHANGES = ['fullscreenchange', 'mozfullscreenchange', 'MSFullscreenChange', 'webkitfullscreenchange'];

/** Milliseconds that a phone needs to finish its own change to full screen. */
const PHONE_DELAY = 500;

/** Not every browser lets a page turn the screen. */
type Orientation = Partial<ScreenOrientation> & { lock?(way: string): Promise<void> };

/** No page can on an iPhone. */
export const canBeFullScreen = (): boolean =>
  !Browser.isIOS || REQUESTS.some((name) => name in document.documentElement);

/** Enters or leaves full screen. A page that isn't allowed to stays as it is. */
export function toggleFullScreen(): void {
  const change = AppInfo.isFullScreen ? callFirst(document, EXITS) : callFirst(document.documentElement, REQUESTS);
  change.catch(() => undefined);
}

/** Refits the stage at each change and turns a phone to landscape. Returns the function that ends the watch. */
export function watchFullScreen(onChange: () => void): () => void {
  const follow = (): void => {
    const { isFullScreen } = AppInfo;
    document.documentElement.style.overflow = isFullScreen ? 'hidden' : '';
    if (isFullScreen && stage.isMobilePage) setTimeout(() => void turnAndFit(), PHONE_DELAY);
    else void turnAndFit();
    onChange();
  };
  for (const change of CHANGES) document.addEventListener(change, follow);
  return () => CHANGES.forEach((change) => document.removeEventListener(change, follow));
}

async function callFirst(target: object, names: string[]): Promise<void> {
  const methods = target as Record<string, (() => Promise<void> | void) | undefined>;
  const name = names.find((candidate) => methods[candidate]);
  if (name) await methods[name]?.();
}

async function turnAndFit(): Promise<void> {
  const orientation = screen.orientation as Orientation | undefined;
  try {
    if (AppInfo.isFullScreen) await orientation?.lock?.('landscape');
    else orientation?.unlock?.();
  } catch {
    // Desktop browsers refuse; the stage must be fitted all the same.
  }
  AppInfo.scaleToScreen();
}
