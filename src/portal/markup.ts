import { PortalAddresses } from './addresses.ts';

/**
 * Trusted markup: built with `html`, sanitized by `cleanMarkup`, or a page served by the portal. Text from players and
 * servers stays a plain string until it has passed one of these.
 */
export class Markup {
  constructor(private readonly _text: string) {}

  toString(): string {
    return this._text;
  }
}

/** How a value from a server is shown. One that is missing, or no text and no number, leaves its place empty. */
export const shownText = (value: unknown): string =>
  typeof value === 'string' || Number.isFinite(value) ? String(value) : '';

type Value = string | number | undefined | Markup | readonly Markup[];

/** Builds markup: strings and numbers go in as text, markup as it is. */
export function html(parts: TemplateStringsArray, ...values: Value[]): Markup {
  return new Markup(parts.reduce((text, part, i) => text + insert(values[i - 1]) + part));
}

function insert(value: Value): string {
  if (value instanceof Markup) return value.toString();
  if (Array.isArray(value)) return value.map(insert).join('');
  return shownText(value).replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);
}

/**
 * Markup that the portal has sent. The app may lie on another host, so pictures and links that name none get the one of
 * `address`, or else the portal's site.
 */
export function portalMarkup(text: string, address = PortalAddresses.ApiRoot): Markup {
  const host = new URL(address, document.baseURI);
  const template = document.createElement('template');
  template.innerHTML = text;
  for (const name of ['src', 'data-src', 'href']) {
    for (const element of template.content.querySelectorAll(`[${name}^="/"]`)) {
      element.setAttribute(name, new URL(element.getAttribute(name)!, host).href);
    }
  }
  return new Markup(template.innerHTML);
}

/** Replaces an element's content. Pages of the portal bring scripts of their own, which run here. */
export function setMarkup(element: Element | null | undefined, markup: Markup): void {
  element?.replaceChildren(parse(element, markup));
}

export function appendMarkup(element: Element | null | undefined, markup: Markup): void {
  element?.append(parse(element, markup));
}

/** Parsed in the element's context, or table rows would lose their tags. */
function parse(place: Element, markup: Markup): DocumentFragment {
  const range = document.createRange();
  range.selectNodeContents(place);
  const fragment = range.createContextualFragment(String(markup));
  // Browsers don't run scripts inserted this way, so each is replaced by a new element.
  for (const read of fragment.querySelectorAll('script')) {
    const script = document.createElement('script');
    for (const { name, value } of read.attributes) script.setAttribute(name, value);
    script.async = false;
    script.text = read.text;
    read.replaceWith(script);
  }
  return fragment;
}
