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

let pending = 0;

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
  const fit = fitToWindow(windowSize(), design, stage.isMobilePage);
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
    const isTyping = document.activeElement?.matches('input, textarea, [contenteditable]');
    if (!(stage.isMobilePage && isTyping)) fitting.scaleToScreen();
  });
}
