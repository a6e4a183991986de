import { Calendar } from '@fullcalendar/core';
import type { EventInput } from '@fullcalendar/core';
import km from '@fullcalendar/core/locales/km';
import th from '@fullcalendar/core/locales/th';
import dayGrid from '@fullcalendar/daygrid';
import list from '@fullcalendar/list';
import timeGrid from '@fullcalendar/timegrid';
import { isNumber } from '../../net/protocol/checks.ts';

interface Entry extends EventInput {
  title: string;
  /** Id of the event's article. */
  link?: number | undefined;
}

/** From this window width on, a day shows all its events. */
const wideWindow = 1024;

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
    headerToolbar: { left: 'prev,next today', center: 'title', right: 'dayGridMonth,timeGridDay,listWeek' },
    events,
    editable: false,
    eventDurationEditable: true,
    // Some dialogs grow with their content, and have no height to fill.
    height: isWide && container.clientHeight > 0 ? '100%' : 'auto',
    dayMaxEvents: isWide ? false : 2,
    eventClick: ({ event }) => {
      const link: unknown = event.extendedProps['link'];
      if (isNumber(link)) onOpen(event.title, link);
    },
  }).render();
}
