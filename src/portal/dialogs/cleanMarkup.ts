import createDOMPurify from 'dompurify';
import { onSite } from '../addresses.ts';
import { Markup, shownText } from '../markup.ts';
import { isWebAddress } from '../webAddress.ts';

const purifier = createDOMPurify(window);

const allowedStyles = ['color', 'background-color', 'text-align', 'font-weight', 'font-size', 'margin-top'];

purifier.addHook('uponSanitizeAttribute', (element, attribute) => {
  // A mail may colour its words, but not lay itself over the game.
  if (attribute.attrName !== 'style' || !(element instanceof HTMLElement)) return;
  attribute.attrValue = allowedStyles
    .map((name) => [name, element.style.getPropertyValue(name)])
    .filter(([, value]) => value)
    .map(([name, value]) => `${name}:${value}`)
    .join(';');
});

purifier.addHook('afterSanitizeAttributes', (element) => {
  for (const name of ['src', 'href']) {
    const address = element.getAttribute(name);
    if (address) element.setAttribute(name, onSite(address));
  }
  if (element.tagName !== 'A') return;
  if (!isWebAddress(element.getAttribute('href') ?? '')) element.removeAttribute('href');
  // A link that opened in place would end the game.
  element.setAttribute('target', '_blank');
  element.setAttribute('rel', 'noopener noreferrer');
});

/**
 * Sanitizes markup from a player or a server: simple tags, pictures and web links stay; scripts and input controls are
 * removed.
 */
export function cleanMarkup(text: string | null | undefined): Markup {
  return new Markup(
    purifier.sanitize(shownText(text), {
      USE_PROFILES: { html: true },
      ALLOW_DATA_ATTR: false,
      FORBID_TAGS: ['style', 'form', 'input', 'button', 'select', 'textarea', 'audio', 'video', 'dialog'],
      FORBID_ATTR: ['id', 'name', 'class', 'popover', 'popovertarget'],
    }),
  );
}
