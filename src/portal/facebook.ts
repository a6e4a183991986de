import { ownText } from './ownTexts.ts';
import { withDialogs } from './loadDialogs.ts';
import { page } from './page.ts';

/** Sharing on the social network; the three ids and addresses are settings of the page. */
export const facebook = {
  appid: '',
  fanpageid: '',
  url: '',
  width: 300,
  height: 300,

  /** A phone opens the messenger app, a desktop page its own live chat. */
  send(): void {
    if (page.isMobilePage) window.open(`fb-messenger://user-thread/${facebook.fanpageid}`);
    else withDialogs((dialogs) => dialogs.toggleLiveChat());
  },

  share: (): void => void openFeed(facebook.url),

  ShareLink(link: string, onOpened?: () => void): void {
    if (openFeed(link)) onOpened?.();
  },

  ShareCapture: (link: string, returnAddress: string): void => void openFeed(link, `&redirect_uri=${returnAddress}`),
};

/** The network wants the addresses as they are. */
function openFeed(link: string, more = ''): boolean {
  const { appid, width, height } = facebook;
  const address = `https://www.facebook.com/dialog/feed?app_id=${appid}&link=${link}${more}`;
  const left = (screen.width - width) / 2;
  const opened = window.open(address, 'popup', `width=${width},height=${height},top=0,left=${left}`);
  const isOpen = opened?.closed === false;
  if (!isOpen) withDialogs((dialogs) => dialogs.notify(ownText('PopupBlocked')));
  return isOpen;
}
