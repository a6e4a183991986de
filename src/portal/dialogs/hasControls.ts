import type { Markup } from '../markup.ts';

const controls = 'a, button, input, script, [onclick], [data-dismiss], [data-hide], .close, .close-popup, #close-popup';

/** Whether the player can close a page that fills its dialog: one that asks to sign in has nothing to tap. */
export const hasControls = (page: Markup): boolean =>
  new DOMParser().parseFromString(String(page), 'text/html').querySelector(controls) !== null;
