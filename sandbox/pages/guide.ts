import type { dialogTexts } from '../lang/dialogs.ts';
import type { Player } from '../Players.ts';
import { siteOf } from '../site/Site.ts';
import { html } from './html.ts';
import type { Html } from './html.ts';
import type { Page, PageCall } from './Page.ts';
import { dialogText, playerCard, sign, speak } from './parts.ts';
import { tabs } from './tabs.ts';

/** The dialogs of an account, by the members of the page's helper that open them. */
const guestDoors = [
  ['RegisterTitle', 'ClientWebHelper.showRegisterBrisa()'],
  ['LoginTitle', 'PopupLogin.Show()'],
] as const;
const passwordDoors = [['ChangePassWordTitle', 'ClientWebHelper.showPopupChangePass()']] as const;
const doors = [
  ['UpdateInfoTitle', 'ClientWebHelper.showPopupUpdateProfile()'],
  ['TransferCoinTitle', 'ClientWebHelper.showTransferGold()'],
  ['GiftBoxTitle', 'ClientWebHelper.showHistoryMiniBossReward()'],
  ['GuildTitle', 'GuildClientWebHelper.GetInfoGuild()'],
] as const;

function account(call: PageCall, player: Player): Html {
  const t = speak(call);
  const button = ([title, onclick]: readonly [keyof typeof dialogTexts, string]): Html =>
    html`<button type="button" class="btn" onclick="PopupBrisaNormal.Hide(); ${onclick}">
      ${dialogText(call, title)}
    </button>`;
  const hasPassword = siteOf(call.portal).accounts.nameOf(player) !== undefined;
  const own = player.guest ? guestDoors : hasPassword ? passwordDoors : [];
  return html`${playerCard(call, player)} ${player.guest ? html`<p class="dim">${t('guest_hint')}</p>` : ''}
    <div class="doors">${[...own, ...doors].map(button)}</div>`;
}

/** The guide also leads to the dialogs that the canvas has no button for. */
const guide: Page = (call) => {
  const t = speak(call);
  const { player } = call.signIn;
  const tips = (
    [
      ['play', 'guide_text'],
      ['coins', 'guide_coins'],
      ['connection', 'guide_connection'],
    ] as const
  ).map(([name, tip]) => html`<div class="card">${sign(`guide/${name}`)}<span class="grow">${t(tip)}</span></div>`);
  const playing = { name: 'play', label: t('how_to_play'), body: html`${tips}` };
  return tabs(player ? [playing, { name: 'account', label: t('my_account'), body: account(call, player) }] : [playing]);
};

export const guidePages: Record<string, Page> = {
  '/Home/ShowPopupGuide': guide,
};
