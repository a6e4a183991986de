import { expect, test } from 'vitest';
import { createEventCalendar } from './eventCalendar.ts';
import { khmerNames } from './khmerNames.ts';

test('the calendar writes its dates in Khmer, also where the browser has no Khmer names', () => {
  const container = document.body.appendChild(document.createElement('div'));
  createEventCalendar(container, 'km', [], () => undefined);
  const now = new Date();
  const month = `${khmerNames.monthNames[now.getMonth()]} ${now.getFullYear()}`;
  const title = (): string | null | undefined => container.querySelector('.fc-toolbar-title')?.textContent;
  expect(title()).toBe(month);
  expect(container.querySelector('.fc-col-header')?.textContent).toContain(khmerNames.dayNames[1]);

  container.querySelector<HTMLElement>('.fc-timeGridDay-button')?.click();
  expect(title()).toBe(`${now.getDate()} ${month}`);
});
