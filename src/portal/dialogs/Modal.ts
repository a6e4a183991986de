import type { Popup } from 'framework7/components/popup';
import { all } from './dom.ts';
import { dialogLayer, toolkit } from './toolkit.ts';

/** How long a closed dialog keeps its content, in milliseconds, so that it doesn't empty while it still fades. */
const FADE_TIME = 300;

const known = new Map<string, Modal>();

export function closeAllDialogs(): void {
  for (const modal of known.values()) modal.close();
}

/** One dialog element of the page, opened and closed by the toolkit. */
export class Modal {
  /** Takes the page out, or one that is shown in another dialog later would find its fields twice. */
  empty?: () => void;
  /** Runs each time the dialog has gone from the screen. */
  onHidden?: () => void;

  private _popup?: Popup.Popup;
  private _emptying?: ReturnType<typeof setTimeout>;

  private constructor(readonly id: string) {}

  static of(id: string): Modal {
    const modal = known.get(id) ?? new Modal(id);
    known.set(id, modal);
    return modal;
  }

  get element(): HTMLElement | null {
    return document.getElementById(this.id);
  }

  find(selector: string): HTMLElement | null {
    return this.element?.querySelector(selector) ?? null;
  }

  open(): void {
    clearTimeout(this._emptying);
    const { element } = this;
    if (!element) return;
    // The dialog shown last lies on top, but a renewed page leaves a notice or question where it is.
    const pages = all('.brisa__modal.modal-in:not(#brisa__md_small, #brisa__md_confirm)');
    if (pages.at(-1) !== element) dialogLayer().append(element);
    this._popup ??= this._create(element);
    this._popup.backdropEl = this._popup.$backdropEl[0]!;
    this._popup.open();
    // The keyboard of a form below would push it off the screen.
    const field = document.activeElement as HTMLElement | null;
    if (!element.contains(field)) field?.blur();
    // A page that takes the place of another begins at its top.
    this.find('.brisa__modal_body')?.scrollTo(0, 0);
  }

  close(): void {
    this._popup?.close();
  }

  private _create(el: HTMLElement): Popup.Popup {
    const closeByBackdropClick = el.dataset['backdrop'] !== 'static';
    const popup = toolkit().popup.create({ el, backdropUnique: true, closeByBackdropClick });
    // Many players hide the keyboard with a tap beside the form, which must not take what they have typed. The toolkit
    // closes the dialog for a tap on its `backdropEl`.
    el.addEventListener('beforeinput', () => (popup.backdropEl = el));
    popup.on('close', () => {
      this._emptying = setTimeout(() => this.empty?.(), FADE_TIME);
    });
    popup.on('closed', () => this.onHidden?.());
    return popup;
  }
}

/** The attribute carries the title too, for themes that lay a copy over the letters. */
export function setTitle(heading: Element | null, title: string, text = heading): void {
  heading?.setAttribute('data-text', title);
  text?.replaceChildren(title);
}
