import { appendMarkup, html, setMarkup } from '../markup.ts';
import type { Markup } from '../markup.ts';
import { dialogLayer } from './toolkit.ts';
import { Modal, setTitle } from './Modal.ts';

type Then = () => void;

interface Parts {
  label: string;
  body: string;
}

const tabHeader = html`<div class="header-top-tab"></div>`;
const closeButton = html`<button type="button" class="close" data-dismiss="modal" aria-label="Close">×</button>`;

const px = (value: number | undefined): string => (value && value > 0 ? `${value}px` : 'auto');

/** A dialog with a label, a body and the size that its caller gives it. */
export class PlainModal {
  /** The close function of the last `Show`. */
  EventClose: Then | '' = '';

  protected readonly modal: Modal;

  constructor(
    id: string,
    private readonly _parts: Parts,
  ) {
    this.modal = Modal.of(id);
    this.modal.empty = () => this.modal.find(this._parts.body)?.replaceChildren();
    this.modal.onHidden = () => {
      this.modal.element?.classList.remove('confirm');
      this._runEventClose();
    };
  }

  /** With the no-header flag 1 the page keeps its dialog headers hidden until the next dialog with one. */
  Show(title: string, content: Markup, width?: number, noHeader?: number, onClose?: Then, height?: number): void {
    showHeaders(noHeader !== 1);
    if (noHeader !== 1) setTitle(this.modal.find(this._parts.label), title);
    const body = this.modal.find(this._parts.body);
    setMarkup(body, content);
    if (noHeader === 1) this.addHeaderParts(body);
    const dialog = this.modal.find('.modal-dialog');
    if (dialog) dialog.style.width = px(width);
    if (body) body.style.height = px(height);
    this.EventClose = onClose ?? '';
    this.modal.open();
  }

  Hide(then?: Then): void {
    this.modal.close();
    this.modal.empty?.();
    if (typeof then === 'function') then();
  }

  /** What stands in for the header: a strip for tabs and a close button. */
  protected addHeaderParts(body: Element | null): void {
    appendMarkup(body, tabHeader);
    appendMarkup(body, closeButton);
  }

  private _runEventClose(): void {
    const onClose = this.EventClose;
    this.EventClose = '';
    if (typeof onClose === 'function') onClose();
  }
}

function showHeaders(shown: boolean): void {
  for (const header of dialogLayer().querySelectorAll<HTMLElement>('.modal-header')) header.hidden = !shown;
}
