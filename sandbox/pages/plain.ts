import { coins } from '../site/say.ts';
import { html } from './html.ts';
import type { Html } from './html.ts';
import type { Page, PageCall } from './Page.ts';
import { initial, speak, titleOf } from './parts.ts';

const button = (text: string, onclick: string): Html =>
  html`<button type="button" class="btn btn-primary" onclick="${onclick}">${text}</button>`;

/** Any player, as the others see him. */
function profile(call: PageCall): Html {
  const id = Number(call.query.get('userID') ?? call.query.get('userId')) || call.signIn.player?.id;
  const player = id === undefined ? undefined : call.portal.players.get(id);
  if (!player) return html`<p class="text-center">${speak(call)('nothing_yet')}</p>`;
  return html`<div class="card">
    ${initial(player.displayName)}
    <span class="grow"><b>${player.displayName}</b><br /><small class="dim">ID ${player.id}</small></span>
    <b class="gold">${coins(call.portal.wallet.balance(player.id))}</b>
  </div>`;
}

/** What the older, plain dialogs show. */
export const plainPages: Record<string, Page> = {
  '/Account/UserInfo': profile,
  '/Account/Profile': profile,
  '/quen-mat-khau': (call) => html`<p class="text-center">${speak(call)('forgot_password')}</p>`,
  '/DoiThuong/PopupExchangeDeposit': (call) =>
    html`<div class="brisa__buttons">
      ${button(titleOf(call, 'PaymentCoinTitle'), 'Popup.Hide(); ClientWebHelper.showDeposit()')}
      ${button(titleOf(call, 'CashOutTitle'), 'Popup.Hide(); ClientWebHelper.showExchange()')}
    </div>`,
  '/Event/ShareSocial': (call) =>
    html`<p class="text-center">${speak(call)('share_text')}</p>
      <div class="brisa__buttons">${button('Facebook', 'ClientWebHelper.facebook.share()')}</div>`,
};
