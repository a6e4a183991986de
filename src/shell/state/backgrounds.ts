import { gsap } from 'gsap';
import { AppInfo } from '../../core/AppInfo.ts';

declare module '../../core/AppInfo.ts' {
  interface AppInfoOperations extends BackgroundOperations {}
}

type BackgroundOperations = typeof backgrounds;

/** Lies behind the lobby and the sign-in screen. */
export const GENERAL_BACKGROUND = 'BackgroundGeneral';

/** Seconds for a change of the background. */
const CHANGE = 5;

/** The page's pictures behind the canvas: elements of its box, each found by its id. A missing one is no fault. */
export const backgrounds = {
  tweenShowBG(number: number): void {
    const background = find(`BG${number}`);
    if (!background) return;
    gsap.fromTo(background, { opacity: 0 }, { opacity: 1, duration: CHANGE });
  },
  /** The next one fades in over it meanwhile. */
  tweenHideBG(number: number): void {
    const id = `BG${number}`;
    gsap.delayedCall(CHANGE, () => backgrounds.removeBackground(id));
  },

  showBackground(id: string): void {
    const background = find(id);
    if (background) background.style.display = 'block';
  },
  hideBackground(id: string): void {
    const background = find(id);
    if (background) background.style.display = 'none';
  },
  removeBackground(id: string, then?: () => void): void {
    const background = find(id);
    gsap.killTweensOf(background ?? []);
    background?.remove();
    then?.();
  },

  /** Keeps the pictures in step with a canvas that a game has scaled. */
  setBackGroundScale(scaleX: number, scaleY: number): void {
    const box = document.getElementById('gameContainer');
    const canvas = box?.querySelector('canvas');
    const margin = ((box?.clientWidth ?? 0) - (canvas?.clientWidth ?? 0)) / 2;
    for (const picture of box?.querySelectorAll<HTMLElement>(':scope > div > img:first-child') ?? []) {
      placePicture(picture, scaleX, scaleY, margin);
    }
  },
};

function find(id: string): HTMLElement | undefined {
  return document.querySelector<HTMLElement>(`#gameContainer > #${CSS.escape(id)}`) ?? undefined;
}

/** The element shows a part of its picture: both carry their places on the unscaled stage as data attributes. */
function placePicture(picture: HTMLElement, scaleX: number, scaleY: number, margin: number): void {
  const at = (name: string): number => Number(picture.dataset[name]) || 0;
  if (!at('cropWidth') || !at('originalTextureWidth')) return;
  Object.assign(picture.parentElement!.style, {
    width: `${at('cropWidth') * scaleX}px`,
    height: `${at('cropHeight') * scaleY}px`,
    left: `${Math.floor(at('originalX') * scaleX + margin)}px`,
    top: `${at('originalY') * scaleY}px`,
  });
  const fill = Math.max(
    AppInfo.appRealWidth / at('originalTextureWidth'),
    AppInfo.appRealHeight / at('originalTextureHeight'),
  );
  Object.assign(picture.style, {
    width: `${at('originalWidth') * scaleX * fill}px`,
    height: `${at('originalHeight') * scaleY * fill}px`,
    left: `${-at('cropX') * scaleX * fill}px`,
    top: `${-at('cropY') * scaleY * fill}px`,
  });
}
