import { addressOf } from './addresses.ts';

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

const wholePath = /^()(\/.*)/;
const pathInStyle = /(url\(\s*["']?)(\/[^"')]+)/g;
/** How a path stands in each attribute that names addresses. */
const pathIn = {
  src: wholePath,
  'data-src': wholePath,
  href: wholePath,
  action: wholePath,
  poster: wholePath,
  // After a comma that ends a size or stands before a blank: one within `data:` belongs to the picture.
  srcset: /((?:^|\s[\d.]+[wx],|,\s)\s*)(\/\S*[^\s,])/g,
  style: pathInStyle,
};

/**
 * Markup that the portal has sent. The app may lie on another host, so addresses that name none get that of `sender`, or
 * else the portal's site.
 */
export function portalMarkup(text: string, sender?: string): Markup {
  const template = document.createElement('template');
  template.innerHTML = text;
  const withHost = (_found: string, before: string, path: string): string => before + addressOf(path, sender);
  for (const [name, path] of Object.entries(pathIn)) {
    for (const element of template.content.querySelectorAll(`[${name}*="/"]`)) {
      element.setAttribute(name, element.getAttribute(name)!.replace(path, withHost));
    }
  }
  for (const style of template.content.querySelectorAll('style')) {
    style.textContent = style.textContent.replace(pathInStyle, withHost);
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
