import Framework7, { Dom7 } from 'framework7/lite';
import Calendar from 'framework7/components/calendar';
import Popup from 'framework7/components/popup';
import Swiper from 'framework7/components/swiper';
import TextEditor from 'framework7/components/text-editor';
import Tooltip from 'framework7/components/tooltip';
import { createDialogLayer } from './createDialogLayer.ts';

let app: Framework7 | undefined;

/** The page toolkit, started with the first dialog. */
export function toolkit(): Framework7 {
  if (app) return app;
  Framework7.use([Popup, Calendar, Swiper, TextEditor, Tooltip]);
  app = new Framework7({
    el: `#${createDialogLayer().id}`,
    theme: 'md',
    darkMode: true,
    initOnDeviceReady: false,
    // The pages handle their own links; there is no router.
    clicks: { externalLinks: 'a' },
    touch: { touchRipple: false, activeState: false },
  });
  return app;
}

export function dialogLayer(): HTMLElement {
  return toolkit().el;
}

/** The toolkit's element sets, for the scripts of the portal's pages. */
export const $ = Dom7;

Object.assign(Dom7.fn as object, {
  /** Enter in a field does what its button does. */
  onEnterKey(this: ReturnType<typeof Dom7>, action: () => void) {
    return this.on('keypress', (event: Event) => {
      if ((event as KeyboardEvent).key !== 'Enter') return;
      event.preventDefault();
      action();
    });
  },
});
