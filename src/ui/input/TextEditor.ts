import { Point } from 'pixi.js';
import type { Bounds, Container, FederatedPointerEvent } from 'pixi.js';
import { DragEvent } from '../kit/Interaction/DragEvent.ts';
import type { UIScrolling } from '../kit/UIScrolling.ts';
import { TAP_SLIP } from '../press/PressState.ts';
import { PageInput } from './PageInput.ts';
import type { TypingTarget } from './PageInput.ts';
import type { TextView } from './TextView.ts';

/** What a field on the canvas decides about its text. */
export interface EditorOwner {
  readonly multiLine: boolean;
  readonly readOnly: boolean;
  readonly numeric: boolean;
  /** What may stay of a text that was typed. */
  accept(text: string): string;
  onTyped(text: string): void;
  onKeyDown(event: KeyboardEvent): void;
  onKeyUp(event: KeyboardEvent): void;
  onClipboard(event: ClipboardEvent): void;
  onLeave(): void;
}

/** Presses this quick (ms) select a word, and then everything. */
const QUICK_PRESS = 250;

/** Joins a text on the canvas with the page's text field: typing, caret and selection, by key and by finger. */
export class TextEditor implements TypingTarget {
  text = '';
  start = 0;
  end = 0;
  isOpen = false;

  private readonly _drag: DragEvent;
  private readonly _point = new Point();
  private _anchor = 0;
  private _lastPress = -Infinity;
  private _quickPresses = 0;

  constructor(
    private readonly _host: Container,
    private readonly _view: TextView,
    private readonly _scroll: UIScrolling,
    private readonly _owner: EditorOwner,
  ) {
    this._drag = new DragEvent(_host);
    this._drag.onPress = (event, pressed) => pressed && this._onPress(event);
    this._drag.onDragMove = (event, { x, y }) => {
      // A tap would select a letter, and the next one replace it.
      if (!this.isOpen || Math.hypot(x, y) < TAP_SLIP) return;
      const index = this._indexAt(event);
      this.select(Math.min(this._anchor, index), Math.max(this._anchor, index), index < this._anchor);
    };
  }

  get multiLine(): boolean {
    return this._owner.multiLine;
  }
  get readOnly(): boolean {
    return this._owner.readOnly;
  }
  get numeric(): boolean {
    return this._owner.numeric;
  }

  get bounds(): Bounds {
    return this._host.getBounds();
  }

  setText(text: string): void {
    this.text = text;
    this._view.setText(text);
    if (this.isOpen) PageInput.setText(text);
  }

  open(): void {
    if (this.isOpen) return;
    this.isOpen = true;
    PageInput.open(this, this.text);
    this.select(this.text.length, this.text.length);
  }

  close(): void {
    if (!this.isOpen) return;
    this.isOpen = false;
    PageInput.close(this);
    this._view.hideCaret();
    this._view.clearSelection();
    this._scroll.focusPosition({ x: 0, y: 0 });
  }

  select(start: number, end: number, backwards = false): void {
    PageInput.select(start, end, backwards);
  }

  stop(): void {
    this.close();
    this._drag.stopEvent();
  }

  onInput(typed: string, composing: boolean): void {
    // The text must not be changed during IME composition.
    const text = composing ? typed : this._owner.accept(this.multiLine ? typed : typed.replaceAll('\n', ''));
    if (text !== typed) PageInput.setText(text);
    if (text === this.text) return;
    this.text = text;
    this._view.setText(text);
    this._owner.onTyped(text);
  }

  onSelection(start: number, end: number, caret: number): void {
    if (!this.isOpen) return;
    this.start = start;
    this.end = end;
    if (start !== end) this._view.showSelection(start, end);
    else if (!this.readOnly) this._view.showCaret(caret);
    else this._view.clearSelection();
    const { x, y } = this._view.placeOf(caret);
    this._scroll.focusPosition({ x: x + 2, y });
    this._scroll.focusPosition({ x, y: y + this._view.lineHeight });
  }

  onKeyDown(event: KeyboardEvent): void {
    this._owner.onKeyDown(event);
  }
  onKeyUp(event: KeyboardEvent): void {
    this._owner.onKeyUp(event);
  }
  onClipboard(event: ClipboardEvent): void {
    this._owner.onClipboard(event);
  }
  onLeave(): void {
    this._owner.onLeave();
  }

  private _onPress(event: FederatedPointerEvent): void {
    const now = performance.now();
    this._quickPresses = now - this._lastPress < QUICK_PRESS ? this._quickPresses + 1 : 0;
    this._lastPress = now;
    if (!this.isOpen) return;
    const index = this._indexAt(event);
    this._anchor = index;
    if (this._quickPresses === 0) this.select(index, index);
    else if (this._quickPresses > 1) this.select(0, this.text.length);
    else this.select(...wordAt(this.text, index));
  }

  private _indexAt(event: FederatedPointerEvent): number {
    return this._view.indexAt(event.getLocalPosition(this._view, this._point));
  }
}

function wordAt(text: string, index: number): [start: number, end: number] {
  // Firefox has no segmenter before version 125.
  if (!Intl.Segmenter) return [0, text.length];
  for (const { segment, index: start } of new Intl.Segmenter(undefined, { granularity: 'word' }).segment(text)) {
    if (index < start + segment.length) return [start, start + segment.length];
  }
  return [text.length, text.length];
}
