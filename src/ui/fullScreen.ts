import { AppInfo } from '../core/AppInfo.ts';

const CHANGE = 'fullscreenchange';

/** Not every browser lets a page turn the screen. */
type Orientation = Partial<ScreenOrientation> & { lock?(way: string): Promise<void> };

/** Into full screen or out of it. A page that may not do it stays as it is. */
export function toggleFullScreen(): void {
  const change = AppInfo.isFullScreen ? document.exitFullscreen() : document.documentElement.requestFullscreen();
  change.catch(() => undefined);
}

/** Phones turn with it where they can. Gives what ends the watch. */
export function watchFullScreen(onChange: () => void): () => void {
  const follow = (): void => {
    const { isFullScreen } = AppInfo;
    document.documentElement.style.overflow = isFullScreen ? 'hidden' : '';
    const fit = (): void => AppInfo.scaleToScreen();
    const orientation = screen.orientation as Orientation | undefined;
    if (isFullScreen && orientation?.lock) orientation.lock('landscape').then(fit, fit);
    else {
      if (!isFullScreen) orientation?.unlock?.();
      fit();
    }
    onChange();
  };
  document.addEventListener(CHANGE, follow);
  return () => document.removeEventListener(CHANGE, follow);
}
