import { html, setMarkup } from '../markup.ts';
import type { Markup } from '../markup.ts';
import { pageText } from '../pageText.ts';
import { cleanMarkup } from './cleanMarkup.ts';
import { Modal, setTitle } from './Modal.ts';

type Then = () => void;

/** The portal's pages pass their markup as plain strings. */
const asMarkup = (text: Markup | string): Markup => (typeof text === 'string' ? cleanMarkup(text) : text);

/** A question with two answers; each call builds new buttons, so the answers of an earlier one never run again. */
export const Confirm = {
  YesNo(
    title: string,
    text: Markup | string,
    yes: string,
    no: string,
    width?: number,
    onYes?: Then,
    onClose?: Then,
  ): void {
    const modal = Modal.of('modalConfirm');
    setTitle(modal.find('#modalConfirmLabel'), title);
    setMarkup(
      modal.find('#Confirm_bodymodal'),
      html`${asMarkup(text)}
        <div class="modal-footer brisa__buttons">
          <button type="button" class="btn btn-primary" id="btnConfirmYes" data-dismiss="modal">${yes}</button>
          <button type="button" class="btn btn-danger" data-dismiss="modal">${no}</button>
        </div>`,
    );
    const dialog = modal.find('.modal-dialog');
    if (dialog) dialog.style.width = width ? `${width}px` : 'auto';
    if (onYes) modal.find('#btnConfirmYes')?.addEventListener('click', onYes);
    modal.onHidden = () => {
      modal.onHidden = undefined;
      onClose?.();
    };
    modal.open();
  },
};

/** The same question in the theme of the guild pages. */
export const PopupBrisaConfirm = {
  YesNo(title: string, text: Markup | string, yes: string, no: string, onYes?: Then, onNo?: Then): void {
    const modal = Modal.of('brisa__md_confirm');
    setTitle(modal.find('.brisa__modal_title'), title);
    const body = modal.find('.brisa__modal_body');
    setMarkup(
      body,
      html`<div class="text-center">
        <label class="brisa__color-white">${asMarkup(text)}</label>
        <div class="brisa__buttons">
          <button type="button" class="btn btn-primary" id="btnbrisaConfirmYes">${yes.toUpperCase()}</button>
          <button type="button" class="btn btn-danger" id="btnbrisaConfirm">${no.toUpperCase()}</button>
        </div>
      </div>`,
    );
    const answer = (id: string, then?: Then): void => {
      modal.find(id)?.addEventListener('click', () => {
        modal.close();
        then?.();
      });
    };
    answer('#btnbrisaConfirmYes', onYes);
    answer('#btnbrisaConfirm', onNo);
    modal.open();
  },
};

export function askPlayer(question: string, onYes: Then): void {
  PopupBrisaConfirm.YesNo(pageText('NotificationTitle'), question, pageText('Ok'), pageText('Cancel'), onYes);
}
