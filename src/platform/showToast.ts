import { platform } from './Platform.ts';

export const ToastPlace = { TOP: 1, CENTER: 2, BOT: 3 } as const;
export const ToastTime = { SHORT: 1, LONG: 2 } as const;

/** The phone's own short message over the app. What the last value does is up to the phone's service. */
export function showToast(text: string, place = 0, time = 0, extra = 0): void {
  platform.call?.('ToastGame', 'show', [text, place || ToastPlace.BOT, time || ToastTime.SHORT, extra || 50]);
}
