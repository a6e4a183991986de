/**
 * Markup that may go into the page: built with `html`, cleaned by `cleanMarkup`, or a page that came from the portal
 * itself. Whatever a player or a server says is a plain string until one of them has seen it.
 */
export class Markup {
  constructor(private readonly text: string) {}

  toString(): string {
    return this.text;
  }
}

type Value = string | number | Markup | readonly Markup[];

/** Builds markup: strings and numbers go in as text, markup as it is. */
export function html(parts: TemplateStringsArray, ...values: Value[]): Markup {
  return new Markup(parts.reduce((text, part, i) => text + insert(values[i - 1] as Value) + part));
}

function insert(value: Value): string {
  if (value instanceof Markup) return value.toString();
  if (Array.isArray(value)) return value.map(insert).join('');
  return String(value).replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);
}

/** Replaces an element's content. Pages of the portal bring scripts of their own, which run here. */
export function setMarkup(element: Element | null | undefined, markup: Markup): void {
  element?.replaceChildren(parse(element, markup));
}

export function appendMarkup(element: Element | null | undefined, markup: Markup): void {
  element?.append(parse(element, markup));
}

/** Read in the element's place, or table rows would lose their tags. */
function parse(place: Element, markup: Markup): DocumentFragment {
  const range = document.createRange();
  range.selectNodeContents(place);
  const fragment = range.createContextualFragment(String(markup));
  // Browsers don't run a script that was read this way, only a new one like it.
  for (const read of fragment.querySelectorAll('script')) {
    const script = document.createElement('script');
    for (const { name, value } of read.attributes) script.setAttribute(name, value);
    script.async = false;
    script.text = read.text;
    read.replaceWith(script);
  }
  return fragment;
}
