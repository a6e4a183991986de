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
  element?.replaceChildren();
  appendMarkup(element, markup);
}

export function appendMarkup(element: Element | null | undefined, markup: Markup): void {
  if (!element) return;
  // Parsed in the element's context, or table rows would lose their tags.
  const range = document.createRange();
  range.selectNodeContents(element);
  const fragment = range.createContextualFragment(String(markup));
  // Some browsers run scripts that are inserted this way, others don't, so each is replaced by a new element.
  const scripts = [...fragment.querySelectorAll('script')].map((read) => {
    const place = document.createComment('');
    read.replaceWith(place);
    return { read, place };
  });
  element.append(fragment);
  if (scripts.length > 0) scriptsRun = runScripts(scripts);
}

let scriptsRun = Promise.resolve();
/** Ends when the page that was shown last has all that its scripts bring. */
export const whenScriptsRun = (): Promise<void> => scriptsRun;

/** Milliseconds for which the scripts of a page wait for a file before them. Hosts of statistics may be dead. */
const FILE_PATIENCE = 3000;

/** One after the other, as in a page that the browser itself has loaded. Those before the first file run at once. */
async function runScripts(scripts: { read: HTMLScriptElement; place: Comment }[]): Promise<void> {
  for (const { read, place } of scripts) {
    const script = document.createElement('script');
    for (const { name, value } of read.attributes) script.setAttribute(name, value);
    script.text = read.text;
    place.replaceWith(script);
    // In newer browsers the property is true for every script that is inserted later.
    if (read.src && !read.hasAttribute('async')) await hasEnded(script);
  }
}

const hasEnded = (script: HTMLScriptElement): Promise<unknown> =>
  new Promise((resolve) => {
    script.onload = script.onerror = resolve;
    setTimeout(resolve, FILE_PATIENCE);
  });
