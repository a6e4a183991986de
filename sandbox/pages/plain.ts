import { html } from './html.ts';
import type { Html } from './html.ts';
import type { Page } from './Page.ts';
import { speak, dialogText } from './parts.ts';

const button = (text: string, onclick: string): Html =>
  html`<button type="button" class="btn btn-primary" onclick="${onclick}">${text}</button>`;

/** What the older, plain dialogs show. */
export const plainPages: Record<string, Page> = {
  '/quen-mat-khau': (call) => html`<p class="text-center">${speak(call)('forgot_password')}</p>`,
  '/DoiThuong/PopupExchangeDeposit': (call) =>
    html`<div class="brisa__buttons">
      ${button(dialogText(call, 'PaymentCoinTitle'), 'Popup.Hide(); ClientWebHelper.showDeposit()')}
      ${button(dialogText(call, 'CashOutTitle'), 'Popup.Hide(); ClientWebHelper.showExchange()')}
    </div>`,
  '/Event/ShareSocial': (call) =>
    html`<p class="text-center"><img src="/content/images/event/gift.png" width="180" alt="" /></p>
      <p class="text-center">${speak(call)('share_text')}</p>
      <div class="brisa__buttons">${button('Facebook', 'ClientWebHelper.facebook.share()')}</div>`,
};
