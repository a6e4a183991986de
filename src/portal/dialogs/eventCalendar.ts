import { Calendar } from '@fullcalendar/core';
import type { EventInput } from '@fullcalendar/core';
import km from '@fullcalendar/core/locales/km';
import th from '@fullcalendar/core/locales/th';
import dayGrid from '@fullcalendar/daygrid';
import list from '@fullcalendar/list';
import timeGrid from '@fullcalendar/timegrid';

interface Entry extends EventInput {
  title: string;
  link: number;
}

/** From this window width on, a day shows all its events. */
const wideWindow = 1024;

export function createEventCalendar(
  container: HTMLElement,
  language: string,
  events: Entry[],
  onOpen: (entry: Entry) => void,
): void {
  const isWide = window.innerWidth >= wideWindow;
  new Calendar(container, {
    plugins: [dayGrid, timeGrid, list],
    locales: [km, th],
    locale: language,
    headerToolbar: { left: 'prev,next today', center: 'title', right: 'dayGridMonth,timeGridDay,listWeek' },
    events,
    editable: false,
    eventDurationEditable: true,
    // Some dialogs grow with their content, and have no height to fill.
    height: isWide && container.clientHeight > 0 ? '100%' : 'auto',
    dayMaxEvents: isWide ? false : 2,
    eventClick: ({ event }) => onOpen({ title: event.title, link: Number(event.extendedProps['link']) }),
  }).render();
}
