import { shownText } from '../markup.ts';

/** The parts of a shown page are found by the names that the page gives them; one that is missing is skipped. */
export const one = <T extends HTMLElement = HTMLElement>(selector: string): T | null =>
  document.querySelector<T>(selector);

export const all = <T extends HTMLElement = HTMLElement>(selector: string): T[] => [
  ...document.querySelectorAll<T>(selector),
];

/** Selects by id or by class: portals' pages give some of their parts' names in either way. */
export const named = (name: string): string => `:is(#${name}, .${name})`;

type Field = HTMLInputElement | HTMLTextAreaElement | HTMLSelectElement;

export const valueOf = (selector: string): string => (one(selector) as Field | null)?.value ?? '';

export function setValue(selector: string, value: string): void {
  const field = one(selector) as Field | null;
  if (field) field.value = value;
}

export function setText(selector: string, text: string | number | undefined): void {
  for (const element of all(selector)) element.textContent = shownText(text);
}

export function showAll(selector: string, shown = true): void {
  for (const element of all(selector)) {
    element.hidden = !shown;
    // Pages hide their parts by a style of their own.
    element.style.display = shown ? '' : 'none';
    if (shown && getComputedStyle(element).display === 'none') element.style.display = 'block';
  }
}

export const focusOn = (selector: string): void => one(selector)?.focus();
