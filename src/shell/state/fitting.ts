import { AppInfo } from '../../core/AppInfo.ts';
import type { FittingRecord } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { platform } from '../../platform/Platform.ts';
import { applyFit, fitToWindow, windowSize } from '../../start/screenFit.ts';
import { stage } from '../../ui/stage.ts';

declare module '../../core/AppInfo.ts' {
  interface AppInfoOperations extends FittingOperations {}
}

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Classes of the page's body by the way the phone is held. */
    SetupCssBody?: { enable: boolean; classHorizontal?: string; classVertical?: string };
  }
}

type FittingOperations = typeof fitting;

/** Debounces the resize events of a mobile browser. */
const CALM_DOWN = 100;

/** Milliseconds in which the keyboard closes. */
const CLOSING = 1000;

/** Pixels between the field in use and the edge of the window. */
const ROOM = 8;

let pending = 0;
/** The window that the picture was last fitted to. */
let fitted = { width: 0, height: 0 };

export const fitting = {
  /** Fits the canvas to the window: now on a phone and on a desktop, a moment later in a mobile browser. */
  scaleToScreen(): void {
    window.clearTimeout(pending);
    if (stage.isMobilePage && platform.isBrowser) pending = window.setTimeout(fitNow, CALM_DOWN);
    else fitNow();
  },

  /** A length on the stage as the page shows it. */
  getScaleHorizontal: (length: number): number => length * AppInfo.appScaleWidth,
  getScaleVertical: (length: number): number => length * AppInfo.appScaleHeight,
};

function fitNow(): void {
  const design = { width: AppInfo.appRealWidth, height: AppInfo.appRealHeight };
  fitted = windowSize();
  const fit = fitToWindow(fitted, design, stage.isMobilePage);
  applyFit(fit, design);
  stage.canvasRotation = fit.rotation;
  AppInfo.appScaleWidth = fit.scaleX;
  AppInfo.appScaleHeight = fit.scaleY;
  AppInfo.appScaleMin = Math.min(fit.scaleX, fit.scaleY);
  AppInfo.appScaleMax = Math.max(fit.scaleX, fit.scaleY);
  markBody(fit.rotation > 0);

  const record: FittingRecord = {
    isMobile: stage.isMobilePage,
    rotateTransform: `${fit.rotation}deg`,
    canvasRotation: fit.rotation,
    gameContainerW: fit.width,
    gameContainerH: fit.height,
    gameContainerScaleX: fit.scaleX,
    gameContainerScaleY: fit.scaleY,
  };
  for (const callback of AppInfo.listCallbackAfterScale) callback(record);
}

function markBody(isUpright: boolean): void {
  const { enable, classHorizontal, classVertical } = PreLoaderConfig.SetupCssBody ?? {};
  if (!enable) return;
  if (classHorizontal) document.body.classList.toggle(classHorizontal, !isUpright);
  if (classVertical) document.body.classList.toggle(classVertical, isUpright);
}

/** Turning the phone and resizing the window fit anew. The keyboard of a phone must not shrink the picture. */
export function fitOnResize(): void {
  window.addEventListener('resize', () => {
    if (isKeyboardOpen()) showField();
    else fitting.scaleToScreen();
  });
  window.addEventListener('focusin', () => {
    if (isKeyboardOpen()) showField();
  });
  // What is still missing after the keyboard has closed was taken by something else, such as a second app beside this.
  window.addEventListener('focusout', () => {
    window.setTimeout(() => {
      if (!isKeyboardOpen() && windowSize().height !== fitted.height) fitting.scaleToScreen();
    }, CLOSING);
  });
}

/** It takes height away while somebody types. Any other change is a turned phone or a keyboard that closes. */
function isKeyboardOpen(): boolean {
  const isTyping = document.activeElement?.matches('input, textarea, [contenteditable]');
  const { width, height } = windowSize();
  return Boolean(stage.isMobilePage && isTyping && width === fitted.width && height < fitted.height);
}

/** The picture is higher than the rest of the window now, and is moved until the field in use can be seen. */
function showField(): void {
  const box = document.getElementById('gameContainer');
  const field = document.activeElement;
  // What is typed into the canvas goes through a field in the page's corner.
  if (!field || !box?.contains(field)) return;
  field.scrollIntoView({ block: 'nearest' });
  const { top, bottom } = field.getBoundingClientRect();
  const below = Math.max(0, bottom + ROOM - windowSize().height);
  const above = Math.max(0, ROOM - top + below);
  box.style.top = `${Number.parseFloat(box.style.top) - below + above}px`;
}
