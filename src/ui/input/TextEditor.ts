import { Point } from 'pixi.js';
import type { Container, FederatedPointerEvent } from 'pixi.js';
import { DragEvent } from '../kit/Interaction/DragEvent.ts';
import type { UIScrolling } from '../kit/UIScrolling.ts';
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

  private readonly drag: DragEvent;
  private readonly point = new Point();
  private anchor = 0;
  private lastPress = -Infinity;
  private quickPresses = 0;

  constructor(
    host: Container,
    private readonly view: TextView,
    private readonly scroll: UIScrolling,
    private readonly owner: EditorOwner,
  ) {
    this.drag = new DragEvent(host);
    this.drag.onPress = (event, pressed) => pressed && this.onPress(event);
    this.drag.onDragMove = (event) => {
      if (!this.isOpen) return;
      const index = this.indexAt(event);
      this.select(Math.min(this.anchor, index), Math.max(this.anchor, index), index < this.anchor);
    };
  }

  get multiLine(): boolean {
    return this.owner.multiLine;
  }
  get readOnly(): boolean {
    return this.owner.readOnly;
  }
  get numeric(): boolean {
    return this.owner.numeric;
  }

  setText(text: string): void {
    this.text = text;
    this.view.setText(text);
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
    this.view.hideCaret();
    this.view.clearSelection();
    this.scroll.focusPosition({ x: 0, y: 0 });
  }

  select(start: number, end: number, backwards = false): void {
    PageInput.select(start, end, backwards);
  }

  stop(): void {
    this.close();
    this.drag.stopEvent();
  }

  onInput(typed: string, composing: boolean): void {
    // The text must not be changed during IME composition.
    const text = composing ? typed : this.owner.accept(this.multiLine ? typed : typed.replaceAll('\n', ''));
    if (text !== typed) PageInput.setText(text);
    if (text === this.text) return;
    this.text = text;
    this.view.setText(text);
    this.owner.onTyped(text);
  }

  onSelection(start: number, end: number, caret: number): void {
    if (!this.isOpen) return;
    this.start = start;
    this.end = end;
    if (start !== end) this.view.showSelection(start, end);
    else if (!this.readOnly) this.view.showCaret(caret);
    else this.view.clearSelection();
    const { x, y } = this.view.placeOf(caret);
    this.scroll.focusPosition({ x: x + 2, y });
    this.scroll.focusPosition({ x, y: y + this.view.lineHeight });
  }

  onKeyDown(event: KeyboardEvent): void {
    this.owner.onKeyDown(event);
  }
  onKeyUp(event: KeyboardEvent): void {
    this.owner.onKeyUp(event);
  }
  onClipboard(event: ClipboardEvent): void {
    this.owner.onClipboard(event);
  }
  onLeave(): void {
    this.owner.onLeave();
  }

  private onPress(event: FederatedPointerEvent): void {
    const now = performance.now();
    this.quickPresses = now - this.lastPress < QUICK_PRESS ? this.quickPresses + 1 : 0;
    this.lastPress = now;
    if (!this.isOpen) return;
    const index = this.indexAt(event);
    this.anchor = index;
    if (this.quickPresses === 0) this.select(index, index);
    else if (this.quickPresses > 1) this.select(0, this.text.length);
    else this.select(...wordAt(this.text, index));
  }

  private indexAt(event: FederatedPointerEvent): number {
    return this.view.indexAt(event.getLocalPosition(this.view, this.point));
  }
}

function wordAt(text: string, index: number): [start: number, end: number] {
  for (const { segment, index: start } of new Intl.Segmenter(undefined, { granularity: 'word' }).segment(text)) {
    if (index < start + segment.length) return [start, start + segment.length];
  }
  return [text.length, text.length];
}
