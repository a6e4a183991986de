import { plainDigits } from '../../core/utilities/plainDigits.ts';
import { ownText } from '../ownTexts.ts';
import { page } from '../page.ts';
import { callPage } from '../pageFunctions.ts';
import { loadPage, withQuery } from '../portalPage.ts';
import { PortalSettings } from '../portalSettings.ts';
import { sendDeclaredForms } from './sendDeclaredForms.ts';
import { all, focusOn, named, one, showAll } from './dom.ts';
import { formLoginPartial, submitPopupLogin } from './login.ts';
import { Modal } from './Modal.ts';
import { Logout } from './pageFunctions.ts';
import { DoiThuong, PopupEvent, PopupLogin } from './pageDialogs.ts';
import { Popup } from './Popup.ts';
import { slideDown, slideUp } from './smallHelpers.ts';

/** Milliseconds before a captcha that didn't arrive is asked for again. */
const CAPTCHA_PAUSE = 2000;

type OnTap = (target: HTMLElement) => void;

/** Controls of the portal's pages whose own action doesn't run. */
const taps: Record<string, OnTap> = {
  'a[href="#"]': () => undefined,
  '.support_online': openSupportChat,
  '.dg_login': () => PopupLogin.Show(),
  [named('back-to-top')]: () => window.scrollTo({ top: 0, behavior: 'smooth' }),
  [named('close-event')]: () => PopupEvent.Next(),
  [named('popup-doi-thuong')]: () => DoiThuong.Show(),
  [named('close-popup')]: () => Popup.Hide(),
  '[data-toggle="tab"]': showTab,
  [`${named('mytabdt')} .nav a`]: showCardTab,
  [named('a_huongdan')]: () => {
    hideCards();
    one(named('dt_huongdan'))?.classList.remove('hidden');
  },
  '.quen-mat-khau': () =>
    loadPage('/quen-mat-khau', { onReply: (fragment) => Popup.Show(ownText('ForgotPasswordLink'), fragment, 500) }),
  [`${named('agentlist')} .name a`]: (link) => {
    const detail = link.closest(`li, ${named('agentlist')}`)?.querySelector<HTMLElement>('.detail');
    if (detail) (detail.offsetParent ? slideUp : slideDown)(detail, 600);
  },
  // Those in somebody's letter open another page.
  'a[href$="/home/logout" i]:not([target="_blank"])': Logout,
  '[data-dismiss="modal"]': (button) => {
    const dialog = button.closest('.brisa__modal');
    if (dialog) Modal.of(dialog.id).close();
  },
  '[data-hide]': (button) => void callPage(`${button.dataset['hide']}.Hide`),
  '[data-return]': (button) => void callPage(button.dataset['return']!),
};

function onClick(event: MouseEvent): void {
  for (const [selector, onTap] of Object.entries(taps)) {
    const target = (event.target as Element).closest<HTMLElement>(selector);
    if (!target || (selector === '.dg_login' && page._ISLOGIN)) continue;
    event.preventDefault();
    onTap(target);
  }
}

/** Nobody can go on without it, and the line that lost a form's answer often loses the next captcha too. */
function loadCaptchaAgain({ target }: Event): void {
  if (!(target instanceof HTMLImageElement) || !target.matches('[id*="captcha" i], [class*="captcha" i]')) return;
  const { src } = target;
  setTimeout(() => {
    const isWanted = target.isConnected && !target.closest('.brisa__modal:not(.modal-in)');
    if (isWanted && target.src === src) target.src = src;
  }, CAPTCHA_PAUSE);
}

function openSupportChat(): void {
  if (!PortalSettings.supportChat) return;
  const plain = (address: string): string => address.replace(/^https?:\/\//, '');
  const address = withQuery(PortalSettings.supportChat, {
    name: 'visitor',
    locale: 'en',
    style: 'simplicity',
    url: plain(location.href),
    referrer: plain(document.referrer),
  });
  const features = 'toolbar=0,scrollbars=0,location=0,status=1,menubar=0,width=640,height=480,resizable=1';
  window.open(address, 'webim', features)?.focus();
}

function hideCards(): void {
  for (const block of all(`${named('box_doi_the_cao')} > div`)) block.classList.add('hidden');
}

/** Marks the link or its list item, and shows what it names. */
function showTab(link: HTMLElement): void {
  const pane = document.getElementById(link.getAttribute('aria-controls') ?? link.getAttribute('href')?.slice(1) ?? '');
  for (const chosen of [link.closest('li') ?? link, pane]) {
    for (const one of chosen?.parentElement?.children ?? []) one.classList.toggle('active', one === chosen);
  }
}

function showCardTab(link: HTMLElement): void {
  for (const pane of all(`${named('mytabdt')} .tab-pane`)) pane.classList.remove('active');
  document.getElementById(link.getAttribute('aria-controls') ?? '')?.classList.add('active');
  hideCards();
  one(named('list_card'))?.classList.remove('hidden');
}

/** Fields for amounts take digits and a full stop; keys that write nothing pass. */
function keepNumeric(event: KeyboardEvent): void {
  const { key, ctrlKey, metaKey } = event;
  const isField = (event.target as Element).matches('.allownumericwithdecimal');
  if (isField && key.length === 1 && !ctrlKey && !metaKey && !/[\d.]/.test(plainDigits(key))) event.preventDefault();
}

/** Marks without a width come with names from the contacts, and from the space key of Khmer keyboards. */
const toPlain = (text: string): string => plainDigits(text).replace(/[\u200B\u200E\u200F\u202A-\u202E\uFEFF]/g, '');

/**
 * A password stays as it was typed elsewhere, also while it is shown, and a word that the keyboard still composes until it
 * is done or Enter sends the form.
 */
function writePlain(event: Event): void {
  const { target } = event;
  if (!(target instanceof HTMLInputElement) || target.matches('[type="password"], .password')) return;
  if (event instanceof InputEvent && event.isComposing) return;
  const { value, selectionStart } = target;
  const plain = toPlain(value);
  if (plain === value) return;
  target.value = plain;
  // A field for an email address has no selection, and refuses one.
  if (selectionStart === null) return;
  const caret = toPlain(value.slice(0, selectionStart)).length;
  target.setSelectionRange(caret, caret);
}

/** One set of listeners for all pages that will ever be shown. */
export function wirePageControls(): void {
  document.addEventListener('click', onClick);
  document.addEventListener('error', loadCaptchaAgain, true);
  document.addEventListener('keydown', keepNumeric);
  for (const type of ['input', 'compositionend']) document.addEventListener(type, writePlain, true);
  document.addEventListener('keydown', (event) => event.key === 'Enter' && writePlain(event), true);
  document.addEventListener('keyup', ({ key, target }) => {
    if (key === 'Enter' && (target as Element).matches(`${named('myformleftlogin')} input`)) formLoginPartial();
  });
  document.addEventListener('submit', (event) => {
    if ((event.target as Element).id !== 'formPopupLogin') return;
    event.preventDefault();
    submitPopupLogin();
  });
  sendDeclaredForms();
  showAll(`${named('popupxoay')} .btn-ok`);
  focusOn('input[tabindex="1"]');
}
