import { html } from '../markup.ts';
import type { Markup } from '../markup.ts';

interface Frame {
  size?: 'small' | 'tiny' | 'notice' | 'large';
  /** A tap beside the dialog doesn't close it. */
  isStatic?: boolean;
  /** The page object whose `Hide` the close button calls; without it the button only dismisses the dialog. */
  owner?: string;
  /** The page function behind a return button: it opens the dialog from which this one is usually reached. */
  back?: string;
  /** Classes of the heading and, when it has one, of the span that holds its text. */
  title?: string;
  titleSpan?: string;
  body?: string;
}

const closeButton = (owner?: string): Markup =>
  owner
    ? html`<button type="button" class="brisa__close" data-hide="${owner}" aria-label="Close"></button>`
    : html`<button type="button" class="brisa__close" data-dismiss="modal" aria-label="Close"></button>`;

const returnButton = (owner: string, back: string): Markup =>
  html`<button
    type="button"
    class="brisa__close brisa__return"
    data-hide="${owner}"
    data-return="${back}"
    aria-label="Return"
  ></button>`;

const open = (id: string, { isStatic }: Frame): Markup =>
  html`<div
    class="popup brisa__modal"
    id="${id}"
    role="dialog"
    aria-modal="true"
    data-backdrop="${isStatic ? 'static' : ''}"
  >`;

function themed(id: string, frame: Frame): Markup {
  const { size = 'standard', owner, back, title = 'brisa__modal_title', titleSpan, body = 'brisa__modal_body' } = frame;
  const text = titleSpan ? html`<span class="${titleSpan}"></span>` : '';
  return html`${open(id, frame)}
    <div class="brisa__modal_dialog brisa__modal_dialog--${size}">
      <div class="brisa__modal_content">
        <div class="brisa__modal_header"><h4 class="${title}">${text}</h4></div>
        ${owner && back ? returnButton(owner, back) : ''} ${closeButton(owner)}
        <div class="${body}"></div>
      </div>
    </div>
  </div>`;
}

/** The plain dialogs: their parts are found by id. */
function plain(id: string, bodyId: string, icon: Markup | string = ''): Markup {
  return html`${open(id, {})}
    <div class="modal-dialog brisa__modal_dialog">
      <div class="modal-content brisa__modal_content">
        <div class="modal-header brisa__modal_header">${icon}<h4 class="modal-title brisa__modal_title" id="${id}Label"></h4></div>
        ${closeButton()}
        <div class="modal-body brisa__modal_body" id="${bodyId}"></div>
      </div>
    </div>
  </div>`;
}

/** Every dialog that the scripts and the portal's pages know by name. */
export const dialogElements: Markup[] = [
  html`${open('brisa__md_large', { isStatic: true })}
    <div class="brisa__modal_dialog brisa__modal_dialog--small">
      <div class="brisa__modal_content"><div class="modal-body brisa__modal_body"></div></div>
    </div>
  </div>`,
  html`${open('brisa__md_small', { isStatic: true })}
    <div class="brisa__modal_dialog brisa__modal_dialog--notice">
      <div class="brisa__modal_content">
        ${closeButton('PopupBrisa2')}
        <div class="brisa__modal_header"><h4 class="brisa__subtitle"></h4></div>
        <div class="brisa__modal_body"><div id="brisa__md_small__text"></div></div>
      </div>
    </div>
  </div>`,
  themed('brisa__md_bg', { size: 'small', isStatic: true, owner: 'PopupBrisa3' }),
  themed('brisa__md_normal', { size: 'large' }),
  themed('brisa__md_modal_tab', {
    size: 'large',
    titleSpan: 'brisa__modal_title-custombind',
    body: 'brisa__modal_body brisa__modal_body-custombind',
  }),
  themed('brisa__md_info', { isStatic: true, owner: 'PopupBrisaInfo' }),
  themed('brisa__md_tiny', { size: 'tiny', owner: 'PopupBrisaTiny' }),
  html`<div
    class="popup brisa__modal buy-modal buy-coins"
    id="brisa__md_bg_coin"
    role="dialog"
    aria-modal="true"
    data-backdrop="static"
  ></div>`,

  html`${open('brisa__md_manageguild', { isStatic: true })}
    <div class="brisa__modal_dialog brisa__modal_dialog--large">
      <div class="brisa__modal_content brisa__modal_content-custombind"></div>
    </div>
  </div>`,
  themed('brisa__md_manageguild_detail', {
    size: 'large',
    owner: 'PopupBrisaGuildDetail',
    back: 'GuildClientWebHelper.GetInfoGuild',
    title: 'brisa__modal_title brisa__modal_title-custombind',
    titleSpan: 'brisa__modal_title-custombind-span',
    body: 'brisa__modal_body brisa__modal_body-custombind',
  }),
  themed('brisa__md_sm_guild', { size: 'tiny', owner: 'PopupBrisaSm' }),
  themed('brisa__md_guild_policy', { size: 'small', owner: 'PopupBrisaPolicy' }),
  themed('brisa__md_guildProfileUser', { size: 'tiny', owner: 'PopupBrisaProfileUser' }),
  html`${open('brisa__md_confirm', { isStatic: true })}
    <div class="brisa__modal_dialog brisa__modal_dialog--notice">
      <div class="brisa__modal_content">
        <div class="brisa__modal_header"><h4 class="brisa__modal_title"></h4></div>
        <div class="brisa__modal_body"></div>
      </div>
    </div>
  </div>`,

  html`<div
    class="popup brisa__modal"
    id="modal-adv-first"
    role="dialog"
    aria-modal="true"
    data-backdrop="static"
    data-time="15"
    data-autoclose="true"
  >
    <div class="brisa__modal_dialog brisa__modal_dialog--small">
      <div class="brisa__modal_content">
        ${closeButton()}
        <div class="swiper" id="adv-first-slide">
          <div class="swiper-wrapper"></div>
          <div class="swiper-pagination brisa__slider-pagination"></div>
        </div>
        <span id="adv-modal-time"></span>
      </div>
    </div>
  </div>`,

  plain('modalPopup', 'popup_bodymodal'),
  plain('modalPopupInfo', 'popupInfo_bodymodal', html`<i id="modalPopupInfoLabelIcon"></i>`),
  plain('modalPopupMessage', 'popup_bodymodalMessage'),
  plain('modalConfirm', 'Confirm_bodymodal'),
  plain('popupLogin', 'form_popup_login'),

  html`<div id="popupEvent" style="display: none"><div class="relative"></div></div>`,
];
