import type { Markup } from '../markup.ts';

const closeButtons =
  '[data-dismiss], [data-hide], [onclick$="Hide()"], [onclick$="Hide();"], .close, .close-popup, #close-popup';

/** Whether a page that fills its dialog has a button that closes it. */
export const canBeClosed = (page: Markup): boolean =>
  new DOMParser().parseFromString(String(page), 'text/html').querySelector(closeButtons) !== null;
