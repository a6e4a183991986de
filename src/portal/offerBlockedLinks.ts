import { withDialogs } from './loadDialogs.ts';
import { html } from './markup.ts';
import { ownText } from './ownTexts.ts';
import { pageText } from './pageText.ts';

/** Windows of chat apps open no second one, and browsers block some. The player gets the link itself then. */
export function offerBlockedLinks(): void {
  const open = window.open.bind(window);
  window.open = (address = '', target, features = '') => {
    const opened = open(address, target, features);
    // Whoever wants no ties to the new window never gets it.
    if (address && (!opened || opened.closed) && !features.includes('noopener'))
      offer(new URL(address, document.baseURI));
    return opened;
  };
}

const offer = ({ href, host }: URL): void =>
  withDialogs(({ Popup2 }) =>
    Popup2.Show(
      pageText('NotificationTitle'),
      html`${ownText('PopupBlocked')}<br /><br /><a href="${href}">${host}</a>`,
    ),
  );
