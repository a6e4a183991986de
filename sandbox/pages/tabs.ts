import { html, script } from './html.ts';
import type { Html } from './html.ts';

interface Tab {
  name: string;
  label: string;
  body: Html;
  /** Code of the page that runs each time the tab opens. */
  onShow?: string;
}

/** Runs in the page. */
function showTab(inside: Element | null, name: string): void {
  for (const part of inside?.closest('.tabs')?.querySelectorAll<HTMLElement>('[data-tab]') ?? []) {
    part.classList.toggle('active', part.dataset['tab'] === name);
  }
}

export function tabs(list: Tab[]): Html {
  const active = (i: number): string => (i === 0 ? 'active' : '');
  const links = list.map(
    ({ name, label, onShow = '' }, i) =>
      html`<li class="${active(i)}" data-tab="${name}">
        <a href="javascript:;" onclick="showTab(this, '${name}');${onShow}">${label}</a>
      </li>`,
  );
  const panes = list.map(
    ({ name, body }, i) => html`<div class="tab-pane ${active(i)}" data-tab="${name}">${body}</div>`,
  );
  return html`<div class="tabs">
    <ul class="nav-tabs">
      ${links}
    </ul>
    ${panes} ${script({ showTab })}
  </div>`;
}
