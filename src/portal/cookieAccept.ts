import { browserStore, keepInBrowser } from '../core/utilities/browserStore.ts';

const key = 'acept_cookie_vendral';
const accepted = '1';

const banner = (): Element | null => document.querySelector('#brisa_cookie_accepted');

/** The cookie banner. Where the page may store nothing, it is hidden for good. */
export const cookie_accept = {
  init(): void {
    if (!browserStore('localStorage') || cookie_accept.check_accepted()) return cookie_accept.hide();
    cookie_accept.show();
    for (const button of document.querySelectorAll('.brisa_cookie_accept')) {
      button.addEventListener('click', () => cookie_accept.hide());
    }
  },

  show: (): void => banner()?.classList.remove('hide'),

  hide(): void {
    const element = banner();
    element?.classList.add('hide');
    keepInBrowser(key, accepted);
    setTimeout(() => element?.remove(), 500);
  },

  check_accepted(): boolean {
    const isAccepted = cookie_accept.check_value(cookie_accept.get_value());
    if (isAccepted) cookie_accept.set_value();
    return isAccepted;
  },

  set_value(): void {
    if (browserStore('localStorage')) keepInBrowser(key, accepted);
    else hideWithoutStore();
  },

  get_value(): string | null {
    const store = browserStore('localStorage');
    if (store) return store.getItem(key);
    hideWithoutStore();
    return null;
  },

  check_value: (value: unknown): boolean => value === accepted,
  denied(): void {},
};

function hideWithoutStore(): void {
  console.error("The device's local store cannot be used");
  cookie_accept.hide();
}
