import { addressOf } from '../addresses.ts';
import { html, setMarkup } from '../markup.ts';
import type { Markup } from '../markup.ts';
import { ownText } from '../ownTexts.ts';
import type { OwnText } from '../ownTexts.ts';
import { page } from '../page.ts';
import { callPage } from '../pageFunctions.ts';
import { pageText } from '../pageText.ts';
import { loadPage } from '../portalPage.ts';
import { PortalSettings } from '../portalSettings.ts';
import { one } from './dom.ts';
import { Modal } from './Modal.ts';
import { PlainModal } from './PlainModal.ts';
import { Popup } from './Popup.ts';

/** The text with markup in its places {0} and {1}. */
const filled = (key: OwnText, ...values: Markup[]): Markup =>
  html`${ownText(key)
    .split(/\{(\d)\}/)
    .map((part, index) => (index % 2 ? (values[Number(part)] ?? html``) : html`${part}`))}`;

/** The welcome after a registration. */
export const RegisterSuccess = {
  ShowPopupEvent(gold: string | number, bonusGold: string | number, headerFlag?: number): void {
    const { name, address } = PortalSettings.community;
    const title = html`${name || document.title}`;
    const community = address ? html`<a href="${address}">${title}</a>` : title;
    const bonus = bonusGold ? html`<p>${filled('WelcomeProfile', html`<span>${bonusGold}</span>`)}</p>` : '';
    Modal.of('modalPopup').element?.classList.add('register_success');
    Popup.Show(
      '',
      html`<div class="bg_regsucc text-center">
        <h3>${ownText('WelcomeTitle')}</h3>
        <p>${filled('WelcomeGift', community, html`<span>${gold}</span>`)}</p>
        ${bonus}
        <a class="btn btn-primary" href="${addressOf('/ca-nhan/cai-dat#menucanhan')}">${ownText('Ok')}</a>
      </div>`,
      830,
      headerFlag,
    );
  },

  HidePopupEvent(): void {
    Modal.of('modalPopup').element?.classList.remove('register_success');
    Popup.Hide();
  },
};

/** Slides that come with the page, shown one after the other. */
export const PopupEvent = {
  count: 0,
  index: 0,

  Show(): void {
    PopupEvent.count = slides().length;
    if (PopupEvent.count === 0) return leave();
    document.body.classList.add('modal-open');
    const box = one('#popupEvent');
    if (box) box.style.display = 'block';
    PopupEvent.Next();
  },

  Next(): void {
    const { index, count } = PopupEvent;
    if (index >= count) return leave();
    slideAcross(slides()[index - 1], '0', '-100%');
    slideAcross(slides()[index], '100%', '0');
    PopupEvent.index++;
  },
};

const leave = (): void => location.assign(addressOf(PortalSettings.afterEvents.trim() || '/'));

const slides = (): HTMLElement[] => [...(one('#popupEvent .relative')?.children ?? [])] as HTMLElement[];

function slideAcross(slide: HTMLElement | undefined, from: string, to: string): void {
  if (!slide) return;
  slide.style.display = 'block';
  const move = slide.animate({ transform: [`translateX(${from})`, `translateX(${to})`] }, 200);
  if (to !== '0') move.onfinish = () => (slide.style.display = 'none');
}

const loginModal = new PlainModal('popupLogin', { label: '#popupLoginLabel', body: '#form_popup_login' });

/** The sign-in dialog of pages that a visitor may read without an account. */
export const PopupLogin = {
  Show(): void {
    const loading = html`<div class="text-center">
      <img src="${addressOf('/Content/Images/loading.gif')}" alt="" />
    </div>`;
    loginModal.Show(pageText('LoginTitle'), loading);
    loadPage('/Account/PopupLogin', { onReply: (fragment) => setMarkup(one('#form_popup_login'), fragment) });
  },

  Hide(): void {
    loginModal.Hide();
    document.body.classList.remove('modal-open');
  },
};

/** The exchange of stars for coins, whose dialog comes with the page. */
export const DoiThuong = {
  Show(): void {
    callPage('loadInfoStar');
    Modal.of('modalDoiThuong').open();
  },
  Hide: (): void => Modal.of('modalDoiThuong').close(),
};

/** Keeps the number of stars within what the player has, and writes it out beside the field. */
export function FormatSao(): void {
  const input = one<HTMLInputElement>('#InputDoiSao');
  const label = one('#textInputDoiSao');
  const entered = input?.value.trim() ?? '';
  if (!input || !label) return;
  if (entered === '' || entered === '0') {
    label.textContent = '';
    return;
  }
  if (parseInt(entered, 10) > page.CURRENT_SAO) input.value = String(page.CURRENT_SAO);
  label.textContent = `${String(callPage('NumberToText', input.value))} Gold`;
}
