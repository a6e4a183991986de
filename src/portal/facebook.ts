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
    if (page.isMobilePage) window.open(`https://m.me/${facebook.fanpageid}`);
    else withDialogs((dialogs) => dialogs.toggleLiveChat());
  },

  /** Opens Messenger with a link to send: the app on a phone, the web dialog elsewhere. */
  sendLink(link: string): void {
    const query = new URLSearchParams({ link, app_id: facebook.appid }).toString();
    const back = encodeURIComponent(facebook.url || link);
    if (page.isMobilePage) window.open(`fb-messenger://share/?${query}`);
    else openDialog(`https://www.facebook.com/dialog/send?${query}&redirect_uri=${back}`);
  },

  share: (): void => void openFeed(facebook.url),

  ShareLink(link: string, onOpened?: () => void): void {
    if (openFeed(link)) onOpened?.();
  },

  ShareCapture: (link: string, returnAddress: string): void => void openFeed(link, `&redirect_uri=${returnAddress}`),
};

/** The network wants the addresses as they are. */
function openFeed(link: string, more = ''): boolean {
  return openDialog(`https://www.facebook.com/dialog/feed?app_id=${facebook.appid}&link=${link}${more}`);
}

function openDialog(address: string): boolean {
  const { width, height } = facebook;
  const left = (screen.width - width) / 2;
  const opened = window.open(address, 'popup', `width=${width},height=${height},top=0,left=${left}`);
  return opened?.closed === false;
}
