import { html } from '../markup.ts';
import type { Markup } from '../markup.ts';
import { closable } from './closable.ts';
import { Modal } from './Modal.ts';
import { ThemedModal } from './ThemedModal.ts';

const titled = { title: '.brisa__modal_title', body: '.brisa__modal_body' };

/** Without header; its selectors name the parts of the whole family. */
export const PopupBrisa = Object.assign(new ThemedModal('brisa__md_large', { body: '.modal-body' }), {
  title: '.brisa__modal_title',
  subtitle: '.brisa__subtitle',
  body: '.brisa__modal_body',
  content: '.brisa__modal_content',
  dialog: '.brisa__modal_dialog',
  small: '.brisa__modal_dialog--small',
  tiny: '.brisa__modal_dialog--tiny',
});

/** The small notice. */
export const PopupBrisa2 = Object.assign(
  new ThemedModal('brisa__md_small', { title: '.brisa__subtitle', body: '#brisa__md_small__text' }),
  { small_text: '#brisa__md_small__text' },
);

export const PopupBrisa3 = new ThemedModal('brisa__md_bg', titled);
export const PopupBrisaNormal = new ThemedModal('brisa__md_normal', titled);
export const PopupBrisaInfo = new ThemedModal('brisa__md_info', titled);
/** The sign-in forms. */
export const PopupBrisaTiny = new ThemedModal('brisa__md_tiny', titled);

export const PopupBrisaTab = new ThemedModal('brisa__md_modal_tab', {
  title: '.brisa__modal_title',
  titleText: '.brisa__modal_title-custombind',
  body: '.brisa__modal_body-custombind',
});

/** The guild's overview brings its own heading and buttons. */
class GuildModal extends ThemedModal {
  override Show(title: string, page: Markup, width?: number, spare?: unknown, onClose?: () => void): void {
    super.Show(title, closable(title, page), width, spare, onClose);
  }
}

export const PopupBrisaGuild = new GuildModal('brisa__md_manageguild', { body: '.brisa__modal_content-custombind' });
export const PopupBrisaGuildDetail = new ThemedModal('brisa__md_manageguild_detail', {
  title: '.brisa__modal_title-custombind',
  titleText: '.brisa__modal_title-custombind-span',
  body: '.brisa__modal_body-custombind',
});
export const PopupBrisaSm = new ThemedModal('brisa__md_sm_guild', titled);
export const PopupBrisaPolicy = new ThemedModal('brisa__md_guild_policy', titled);
export const PopupBrisaProfileUser = new ThemedModal('brisa__md_guildProfileUser', titled);

const coinModal = new ThemedModal('brisa__md_bg_coin', {});
const coinFrame = (parts: Markup): Markup =>
  html`<div class="brisa__modal_dialog brisa__modal_dialog--small">
    <div class="brisa__modal_content">${parts}</div>
  </div>`;

/** The deposit and withdrawal pages, which bring their own dialog. */
export const PopupCoinV2 = {
  md: coinModal.md,
  EventClose: null,
  Show: (page: Markup, title = ''): void => coinModal.Show('', closable(title, page, coinFrame)),
  Hide: (): void => coinModal.Hide(),
};

/** Closes any themed dialog by its id and empties it at once. */
export function HidePopUpBrisa(id: string, then?: () => void): void {
  const modal = Modal.of(id);
  modal.close();
  modal.find('.brisa__modal_body')?.replaceChildren();
  if (typeof then === 'function') then();
}
