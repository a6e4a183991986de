import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { createEventCalendar } from './eventCalendar.ts';
import { khmerNames } from './khmerNames.ts';
import './theme/index.css';

test('the calendar writes its dates and hours as in Cambodia, also where the browser has no Khmer names', () => {
  const container = document.body.appendChild(document.createElement('div'));
  createEventCalendar(container, 'km', [], () => undefined);
  const now = new Date();
  const month = `${khmerNames.monthNames[now.getMonth()]} ${now.getFullYear()}`;
  const title = (): string | null | undefined => container.querySelector('.fc-toolbar-title')?.textContent;
  expect(title()).toBe(month);
  expect(container.querySelector('.fc-col-header')?.textContent).toContain(khmerNames.dayNames[1]);
  // No week of the next month follows.
  expect(container.querySelector('.fc-daygrid-body tr:last-child .fc-day:not(.fc-day-other)')).not.toBeNull();

  container.querySelector<HTMLElement>('.fc-timeGridDay-button')?.click();
  expect(title()).toBe(`${now.getDate()} ${month}`);
  const hours = [...container.querySelectorAll('.fc-timegrid-slot-label-cushion')].map((label) => label.textContent);
  expect(hours.slice(0, 2)).toEqual(['00:00', '01:00']);
});

test('an event that gets the focus while it is tapped stays under the finger', () => {
  const container = document.createElement('div');
  container.id = 'portalDialogs';
  container.style.pointerEvents = 'auto';
  document.body.replaceChildren(container);
  createEventCalendar(container, 'en', [{ title: 'Golden hour', start: new Date(), link: 7 }], () => undefined);
  const event = container.querySelector<HTMLElement>('.fc-event')!;
  const { x, y, width, height } = event.getBoundingClientRect();
  const underFinger = (): Element | null => document.elementFromPoint(x + width / 2, y + height / 2);
  const touched = underFinger();
  event.focus();
  expect(event.contains(touched)).toBe(true);
  expect(underFinger()).toBe(touched);
});

test('the days that scroll under the names of the weekdays are hidden by them', () => {
  const container = document.createElement('div');
  container.id = 'portalDialogs';
  document.body.replaceChildren(container);
  createEventCalendar(container, 'en', [], () => undefined);
  const names = container.querySelector('.fc-scrollgrid-section-sticky > *')!;
  expect(getComputedStyle(names).backgroundColor).toMatch(/^rgb\(/);
});

test('the arrow that was tapped last, which a phone takes for hovered, looks like the other one', async () => {
  const dialogs = document.createElement('div');
  dialogs.id = 'portalDialogs';
  dialogs.style.pointerEvents = 'auto';
  document.body.replaceChildren(dialogs);
  createEventCalendar(dialogs.appendChild(document.createElement('div')), 'en', [], () => undefined);
  const [tapped, other] = dialogs.querySelectorAll('.fc-button-group .fc-button');
  await userEvent.hover(tapped!);
  expect(tapped!.matches(':hover')).toBe(true);
  expect(getComputedStyle(tapped!).backgroundColor).toBe(getComputedStyle(other!).backgroundColor);
});
