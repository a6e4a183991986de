import { html } from '../markup.ts';
import { pickDate, showCalendar } from './datePicker.ts';
import { all, one } from './dom.ts';
import { Modal } from './Modal.ts';
import { dialogLayer, toolkit } from './toolkit.ts';

const breakLength = 20;

/** A theme table by selector, or all of them. */
const themeTables = (selector?: string): HTMLElement[] =>
  selector ? all(`${selector}.brisa__table`) : all('.brisa__table');

const itemsOf = (table: HTMLElement): HTMLInputElement[] => [
  ...table.querySelectorAll<HTMLInputElement>('.brisa__table--tbody .brisa__chk-item'),
];

/** What the portal's theme does with the controls of a page; a page calls `init` once its markup is there. */
export const brisaApp = {
  test__btn: '#brisa__btn_test',
  test__md: 'brisa__md_test',
  brisa__md_updateinfo: 'brisa__md_updateinfo',
  brisa__md_guild: 'brisa__md_guild',
  brisa__md_guild_notloggined: 'brisa__md_guild_notloggined',
  brisa__md_mail: 'brisa__md_mail',
  brisa__md_manageguild: 'brisa__md_manageguild',
  prj_name: '.brisa',
  break_space_cls: '.break-space',
  break_space_length: breakLength,

  open: (dialogId: string): void => Modal.of(dialogId).open(),

  init(): void {
    brisaApp.test__only();
    brisaApp.datePicker();
    for (const table of ['#table1', '#table2', '#table3']) brisaApp.checkBox(table);
    brisaApp.breakSpace();
    brisaApp.tooltip('.tooltips');
  },

  /** The buttons of the theme's demonstration page. */
  test__only(): void {
    const onTap = (selector: string, action: () => void): void => one(selector)?.addEventListener('click', action);
    onTap(brisaApp.test__btn, () => brisaApp.open(brisaApp.test__md));
    onTap('#brisa__btn_test_small', () => brisaApp.open('brisa__md_small'));
    onTap('#btnAgreetest', () => brisaApp.log(brisaApp.getCheckBoxSelected('#table3').join()));
  },

  log: (text: string): void => console.info(`brisa App: ${text}`),

  findInputLabel: (input: HTMLElement): HTMLElement | null => one(`label[for="${CSS.escape(input.id)}"]`),

  /** Labels that float above a field while it is filled or in use. */
  input(): void {
    for (const input of all<HTMLInputElement>('.brisa__form_input-float')) {
      const show = (shown: boolean): void => {
        const label = brisaApp.findInputLabel(input);
        if (label) label.style.opacity = shown ? '1' : '0';
      };
      input.addEventListener('focus', () => show(true));
      input.addEventListener('blur', () => show(input.value !== ''));
      if (input.value) show(true);
    }
  },

  datePicker(): void {
    for (const inputEl of all<HTMLInputElement>('.brisa__datepicker')) pickDate(inputEl);
    const inline = one('#datetimepicker12');
    if (inline && !inline.firstElementChild) showCalendar(inline);
  },

  /** The box in the table's head ticks all rows, and is ticked while all rows are. */
  checkBox(selector?: string): void {
    for (const table of themeTables(selector)) {
      const head = table.querySelector<HTMLInputElement>('.brisa__table--thead .brisa__chk-all');
      const items = itemsOf(table);
      if (!head || items.length === 0) continue;
      head.addEventListener('change', () => {
        for (const item of items) item.checked = head.checked;
      });
      for (const item of items) {
        item.addEventListener('click', () => {
          head.checked = itemsOf(table).filter(({ checked }) => checked).length === items.length;
        });
      }
    }
  },

  getCheckBoxSelected: (selector?: string): string[] =>
    themeTables(selector)
      .flatMap(itemsOf)
      .filter(({ checked }) => checked)
      .map((item) => item.dataset['value'] ?? ''),

  breakSpace(): void {
    for (const element of all(brisaApp.break_space_cls)) {
      const text = element.textContent;
      if (element.offsetWidth <= (element.parentElement?.clientWidth ?? 0)) continue;
      element.replaceChildren(text.slice(0, breakLength), document.createElement('br'), text.slice(breakLength));
    }
  },

  tooltip(selector: string): void {
    for (const targetEl of all(selector)) {
      const text = targetEl.dataset['tooltip'] ?? targetEl.title;
      if (!text) continue;
      // Or the browser would show it a second time.
      targetEl.removeAttribute('title');
      const tooltip = toolkit().tooltip.create({ targetEl, text: String(html`${text}`) });
      tooltip.on('show', ({ el }) => placeAbove(el, targetEl));
    }
  },
};

/** The toolkit measures on the screen, where the dialogs are scaled and may be turned. */
function placeAbove(tooltip: HTMLElement, target: HTMLElement): void {
  const layer = dialogLayer();
  let [left, top] = [target.offsetWidth / 2 - tooltip.offsetWidth / 2, -tooltip.offsetHeight - 4];
  for (let part: HTMLElement | null = target; part && part !== layer; part = part.offsetParent as HTMLElement | null) {
    left += part.offsetLeft;
    top += part.offsetTop - (part === target ? 0 : part.scrollTop);
  }
  Object.assign(tooltip.style, { left: `${Math.max(4, left)}px`, top: `${Math.max(4, top)}px` });
}
