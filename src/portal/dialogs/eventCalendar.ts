import { Calendar } from '@fullcalendar/core';
import type { CalendarOptions, EventInput } from '@fullcalendar/core';
import km from '@fullcalendar/core/locales/km';
import th from '@fullcalendar/core/locales/th';
import dayGrid from '@fullcalendar/daygrid';
import list from '@fullcalendar/list';
import timeGrid from '@fullcalendar/timegrid';
import { khmerNames } from './khmerNames.ts';

interface Entry extends EventInput {
  title: string;
  /** Id of the event's article. */
  link?: number | undefined;
}

/** From this window width on, a day shows all its events. */
const wideWindow = 1024;

type Day = Record<'day' | 'month' | 'year', number>;

const khmerMonth = ({ month, year }: Day): string => `${khmerNames.monthNames[month]} ${year}`;
const khmerDay = (date: Day): string => `${date.day} ${khmerMonth(date)}`;
const khmerWeekday = (date: Date): string => khmerNames.dayNames[date.getUTCDay()]!;

const khmerHours = { hour: '2-digit', minute: '2-digit', hourCycle: 'h23' } as const;

const khmerDates: CalendarOptions = {
  views: { dayGridMonth: { titleFormat: ({ start }) => khmerMonth(start) } },
  titleFormat: ({ start, end = start }) => [...new Set([khmerDay(start), khmerDay(end)])].join(' – '),
  dayHeaderFormat: ({ date }) => khmerWeekday(date.marker),
  listDayFormat: ({ date }) => khmerWeekday(date.marker),
  listDaySideFormat: ({ date }) => khmerDay(date),
  slotLabelFormat: khmerHours,
  eventTimeFormat: khmerHours,
};

export function createEventCalendar(
  container: HTMLElement,
  language: string,
  events: Entry[],
  onOpen: (title: string, article: number) => void,
): void {
  const isWide = window.innerWidth >= wideWindow;
  new Calendar(container, {
    plugins: [dayGrid, timeGrid, list],
    locales: [km, th],
    locale: language,
    ...(language === 'km' ? khmerDates : {}),
    headerToolbar: { left: 'prev,next today', center: 'title', right: 'dayGridMonth,timeGridDay,listWeek' },
    events,
    editable: false,
    eventDurationEditable: true,
    // Some dialogs grow with their content, and have no height to fill.
    height: isWide && container.clientHeight > 0 ? '100%' : 'auto',
    dayMaxEvents: isWide ? false : 2,
    fixedWeekCount: false,
    eventClick: ({ event }) => {
      const { link } = event.extendedProps as Entry;
      if (link !== undefined) onOpen(event.title, link);
    },
  }).render();
}
