import type { Calendar } from 'framework7/components/calendar';
import { AppInfo } from '../../core/AppInfo.ts';
import { html } from '../markup.ts';
import type { Markup } from '../markup.ts';
import { khmerNames } from './khmerNames.ts';
import { toolkit } from './toolkit.ts';

const FIRST_YEAR = 1900;
/** How many years after this one can be chosen. */
const YEARS_AHEAD = 20;

/** A field that asks for a day; it is written day, month, year. */
export function pickDate(inputEl: HTMLInputElement): void {
  const [day, month, year] = inputEl.value.split('/').map(Number);
  toolkit().calendar.create({
    ...calendarParts(),
    inputEl,
    value: day && month && year ? [new Date(year, month - 1, day)] : undefined,
    dateFormat: 'dd/mm/yyyy',
    openIn: 'customModal',
    closeOnSelect: true,
    backdrop: true,
  });
}

/** A calendar that stays in the page, with a time of day beside it. */
export function showCalendar(containerEl: HTMLElement): void {
  const calendar = toolkit().calendar.create({ ...calendarParts(), containerEl, timePicker: true });
  const time = document.createElement('input');
  Object.assign(time, { type: 'time', className: 'form-control' });
  time.addEventListener('change', () => {
    const [hours = 0, minutes = 0] = time.value.split(':').map(Number);
    const date = new Date(calendar.getValue()?.[0] ?? Date.now());
    date.setHours(hours, minutes, 0, 0);
    calendar.setValue([date]);
  });
  calendar.$el.find('.calendar-time-selector')[0]?.replaceChildren(time);
}

function calendarParts(): Calendar.Parameters {
  const { key = 'km' } = AppInfo.gameSetting.language ?? {};
  // The years are counted in the same way in every language.
  const locale = `${key}-u-ca-gregory`;
  const lastYear = new Date().getFullYear() + YEARS_AHEAD;
  return {
    locale,
    ...(key === 'km' ? khmerNames : {}),
    minDate: new Date(FIRST_YEAR, 0),
    maxDate: new Date(lastYear, 11, 31),
    // A drag would go the wrong way while the phone is upright.
    touchMove: false,
    renderToolbar: () => String(toolbar(monthNames(locale), lastYear)),
    on: { open: wireLists, monthYearChangeStart: showMonth },
  };
}

function monthNames(locale: string): string[] {
  if (locale.startsWith('km')) return khmerNames.monthNames;
  const names = new Intl.DateTimeFormat(locale, { month: 'long' });
  return Array.from({ length: 12 }, (_, month) => names.format(new Date(FIRST_YEAR, month)));
}

/** The phone's own lists: a birthday is hundreds of months away, and they also work while the page is turned. */
function toolbar(months: string[], lastYear: number): Markup {
  const years = Array.from({ length: lastYear - FIRST_YEAR + 1 }, (_, i) => FIRST_YEAR + i);
  return html`<div class="toolbar">
    <a class="link calendar-prev-month-button"><i class="icon icon-prev"></i></a>
    <select class="form-control" data-part="month">
      ${months.map((name, month) => html`<option value="${month}">${name}</option>`)}
    </select>
    <select class="form-control" data-part="year">
      ${years.map((year) => html`<option>${year}</option>`)}
    </select>
    <a class="link calendar-next-month-button"><i class="icon icon-next"></i></a>
  </div>`;
}

const listOf = ({ $el }: Calendar.Calendar, part: 'month' | 'year'): HTMLSelectElement =>
  $el.find(`[data-part="${part}"]`)[0] as HTMLSelectElement;

function wireLists(calendar: Calendar.Calendar): void {
  // A field that was typed into keeps the focus, and its keyboard would cover the days.
  (document.activeElement as HTMLElement | null)?.blur();
  showMonth(calendar);
  const [month, year] = [listOf(calendar, 'month'), listOf(calendar, 'year')];
  for (const list of [month, year]) {
    list.addEventListener('change', () => calendar.setYearMonth(Number(year.value), Number(month.value), 0));
  }
}

function showMonth(calendar: Calendar.Calendar): void {
  listOf(calendar, 'month').value = String(calendar.currentMonth);
  listOf(calendar, 'year').value = String(calendar.currentYear);
}
