import { html, Markup } from '../markup.ts';
import { pageText } from '../pageText.ts';

const closeButtons = '[data-dismiss="modal"], [data-hide], [onclick$="Hide()"], [onclick$="Hide();"]';

/**
 * For dialogs whose pages bring their own heading and close button: a page without that button gets the usual ones.
 * `frame` is what such a dialog lacks around them.
 */
export function closable(title: string, page: Markup, frame = (parts: Markup): Markup => parts): Markup {
  // The portal's scripts hand it over as a string.
  const text = String(page);
  if (new DOMParser().parseFromString(text, 'text/html').querySelector(closeButtons)) return page;
  const heading = title || pageText('NotificationTitle');
  return frame(
    html`<div class="brisa__modal_header"><h4 class="brisa__modal_title" data-text="${heading}">${heading}</h4></div>
      <button type="button" class="brisa__close" data-dismiss="modal" aria-label="Close"></button>
      <div class="brisa__modal_body">${new Markup(text)}</div>`,
  );
}
