import { html, setMarkup } from '../markup.ts';
import type { Markup } from '../markup.ts';
import { Modal, setTitle } from './Modal.ts';

type Then = () => void;

const empty = html``;

interface Parts {
  /** The heading; its `data-text` attribute carries the title too. */
  title?: string;
  /** Where the text of the title goes when that isn't the heading itself. */
  titleText?: string;
  /** Nothing means the whole dialog. */
  body?: string;
}

/** A dialog in the portal's theme: a title, a body that comes from the portal, and a close button. */
export class ThemedModal {
  readonly md: string;
  readonly header = '.brisa__modal_header';
  EventClose: Then | null = null;

  private readonly _modal: Modal;

  constructor(
    id: string,
    private readonly _parts: Parts,
  ) {
    this.md = `#${id}`;
    this._modal = Modal.of(id);
    this._modal.empty = () => this._fill('', empty);
    this._modal.onHidden = () => this._runEventClose();
  }

  /** The width and the spare values come from callers of the plain dialogs; the theme sizes itself. */
  Show(title: string, body: Markup, _width?: number, _spare?: unknown, onClose?: Then, _spare2?: unknown): void {
    this._fill(title, body);
    this.EventClose = onClose ?? null;
    this._modal.open();
  }

  Hide(then?: Then): void {
    this._modal.close();
    if (typeof then === 'function') then();
  }

  private _fill(title: string, body: Markup): void {
    const { title: heading, titleText = heading, body: place } = this._parts;
    if (heading && titleText) setTitle(this._modal.find(heading), title, this._modal.find(titleText));
    setMarkup(place ? this._modal.find(place) : this._modal.element, body);
  }

  private _runEventClose(): void {
    const onClose = this.EventClose;
    this.EventClose = null;
    if (typeof onClose === 'function') onClose();
  }
}
