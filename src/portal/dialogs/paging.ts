import { html, setMarkup } from '../markup.ts';
import type { Markup } from '../markup.ts';
import { one } from './dom.ts';

/** Each link runs a function of the page, given by name. */
const call = (functionName: string | undefined, value: number): string =>
  functionName ? `${functionName}(${value})` : '';

type Argument = (page: number) => number;

function pagingBar(
  listClass: string,
  argument: Argument,
  page: number,
  total: number,
  pageSize: number,
  span: number | string | undefined,
  functionName?: string,
): string {
  if (page <= 0 || total <= 0 || pageSize <= 1) return '';
  const pages = Math.ceil(total / pageSize);
  if (pages < 2) return '';
  const half = Math.floor((Number(span) || 5) / 2);
  const first = Math.max(1, page - half);
  const last = Math.min(pages, first + 2 * half);

  const link = (target: number, content: Markup | number, label = ''): Markup =>
    html`<a
      href="javascript:;"
      datapage="${target}"
      aria-label="${label}"
      onclick="${call(functionName, argument(target))}"
      >${content}</a
    >`;
  const arrow = (target: number, label: string, glyph: string): Markup =>
    html`<li>${link(target, html`<span aria-hidden="true">${glyph}</span>`, label)}</li>`;

  const items = range(first, last).map(
    (target) => html`<li class="${target === page ? 'active' : ''}">${link(target, target)}</li>`,
  );
  if (page > 1) items.unshift(arrow(page - 1, 'Previous', '‹'));
  if (page < last) items.push(arrow(page + 1, 'Next', '›'));
  return String(
    html`<ul class="${listClass}">
      ${items}
    </ul>`,
  );
}

type Bar = [page: number, total: number, pageSize: number, span?: number | string, functionName?: string];

export const CreatePaging = (...bar: Bar): string => pagingBar('pagination ', (page) => page, ...bar);

/** For lists that count records: five to a page, whatever the page size. */
export const CreatePaging1 = (...bar: Bar): string =>
  pagingBar('phantrang list-inline ', (page) => 5 * (page - 1), ...bar);

interface Look {
  prefix: string;
  previous: string;
  next: string;
  /** Only the arrows beside the window, no links to the first and last page. */
  arrowsOnly?: boolean;
  item: (id: string, text: string | number, click: string, active: boolean) => Markup;
}

export const listLook: Look = {
  prefix: 'phanTrang',
  previous: ' < ',
  next: ' > ',
  item: (id, text, click, active) =>
    html`<li id="${id}" class="${active ? 'active' : ''}" onclick="${click}"><a href="#">${text}</a></li>`,
};

const themedLook: Look = {
  prefix: 'paggingHtml',
  previous: '\u00a0<\u00a0',
  next: '\u00a0>\u00a0',
  item: (id, text, click, active) =>
    html`<a
      href="javascript:;"
      id="${id}"
      class="brisa__pagging--item brisa__pagging--blue${active ? ' active' : ''}"
      onclick="${click}"
      ><span>${text}</span></a
    >`,
};

/** A window of links that begins one page before the current one, with ways to both ends of the list. */
export function windowBar(
  look: Look,
  page: number,
  pageSize: number,
  total: number,
  span: number,
  functionName: string,
): Markup {
  const pages = Math.ceil(total / pageSize);
  const last = Math.min(page + span - 1, pages);
  const first = last >= span ? Math.max(1, last - span) : 1;
  const { prefix, arrowsOnly } = look;
  const link = (name: string, target: number, text: string | number = target): Markup =>
    look.item(prefix + name, text, call(functionName, target), name === String(page));
  const dots = (name: string): Markup => look.item(prefix + name, '...', '', false);

  const items: Markup[] = [];
  if (page > 1 && span < pages) {
    items.push(link('Pre', page - 1, look.previous));
    if (first > 2 && !arrowsOnly) items.push(link('Begin', 1), dots('DotBegin'));
  }
  items.push(...range(first, last).map((target) => link(String(target), target)));
  if (page < last && last < pages) {
    if (last < pages - 2 && !arrowsOnly) items.push(dots('DotEnd'));
    if (!arrowsOnly) items.push(link('End', pages));
    items.push(link('Next', page + 1, look.next));
  }
  return html`${items}`;
}

const fillWith =
  (look: Look) =>
  (page: number, pageSize: number, total: number, span: number, elementId: string, functionName: string): void =>
    setMarkup(one(`#${elementId}`), windowBar(look, page, pageSize, total, span, functionName));

export const PhanTrangPopup = fillWith(listLook);
export const PhanTrangPopupMobile = fillWith({ ...listLook, arrowsOnly: true });
export const PhanTrangPopupBrisa = fillWith(themedLook);

const range = (first: number, last: number): number[] =>
  Array.from({ length: Math.max(0, last - first + 1) }, (_, i) => first + i);
