import type { Bounds } from 'pixi.js';

/** A field on the canvas that takes what is typed into the page. */
export interface TypingTarget {
  readonly multiLine: boolean;
  readonly readOnly: boolean;
  readonly numeric: boolean;
  /** Where it lies on the stage. */
  readonly bounds: Bounds;
  /** `composing` is true during IME composition. */
  onInput(text: string, composing: boolean): void;
  onSelection(start: number, end: number, caret: number): void;
  onKeyDown(event: KeyboardEvent): void;
  onKeyUp(event: KeyboardEvent): void;
  onClipboard(event: ClipboardEvent): void;
  /** The focus has moved elsewhere on the page. */
  onLeave(): void;
}

let element: HTMLTextAreaElement | undefined;
let target: TypingTarget | undefined;

/**
 * The one text field of the page, too small to be seen. It holds the text of the focused canvas field,
 * so that the phone's keyboard, composed letters, selection, undo and the clipboard work as everywhere.
 */
export const PageInput = {
  /** Those of the field that is in use. */
  get bounds(): Bounds | undefined {
    return target?.bounds;
  },

  open(next: TypingTarget, text: string): void {
    const field = (element ??= makeElement());
    target = next;
    field.readOnly = next.readOnly;
    field.inputMode = next.numeric ? 'numeric' : 'text';
    field.enterKeyHint = next.multiLine ? 'enter' : 'done';
    field.value = text;
    field.focus({ preventScroll: true });
    outliveTouch();
  },

  close(last: TypingTarget): void {
    if (target !== last) return;
    target = undefined;
    element?.blur();
  },

  /** Replaces the text; the caret keeps its distance from the end. */
  setText(text: string): void {
    if (!element || element.value === text) return;
    const fromEnd = element.value.length - element.selectionEnd;
    element.value = text;
    const caret = Math.max(0, text.length - fromEnd);
    this.select(caret, caret);
  },

  select(start: number, end: number, backwards = false): void {
    element?.setSelectionRange(start, end, backwards ? 'backward' : 'forward');
    reportSelection();
  },

  /** Types for the player. */
  insert(text: string): void {
    if (!element || !target) return;
    element.setRangeText(text, element.selectionStart, element.selectionEnd, 'end');
    target.onInput(element.value, false);
    reportSelection();
  },

  /** Puts the selected text on the clipboard. */
  copy(): void {
    // The Clipboard API needs a permission that a phone's web view doesn't grant.
    document.execCommand('copy');
  },
};

/** After a touch the browser sends mouse events too, which would take the keyboard from the field at once. */
export function outliveTouch(): void {
  const untilNextPress = new AbortController();
  const options = { capture: true, signal: untilNextPress.signal };
  addEventListener('mousedown', (event) => event.preventDefault(), options);
  addEventListener('pointerdown', () => untilNextPress.abort(), options);
}

function makeElement(): HTMLTextAreaElement {
  const field = document.createElement('textarea');
  field.setAttribute('aria-hidden', 'true');
  field.autocomplete = 'off';
  field.spellcheck = false;
  // 16 pixels: phones zoom the page into fields with smaller letters. If they were wrapped, Home, End and the arrows up and
  // down would take each letter for a line.
  field.style.cssText =
    'position:fixed;left:0;top:0;width:1px;height:1px;padding:0;border:0;opacity:0;font-size:16px;white-space:pre;pointer-events:none;resize:none';
  document.body.append(field);

  field.addEventListener('input', (event) => target?.onInput(field.value, (event as InputEvent).isComposing));
  field.addEventListener('compositionend', () => target?.onInput(field.value, false));
  field.addEventListener('keydown', (event) => target?.onKeyDown(event));
  field.addEventListener('keyup', (event) => target?.onKeyUp(event));
  for (const name of ['copy', 'cut', 'paste'] as const) {
    field.addEventListener(name, (event) => target?.onClipboard(event));
  }
  field.addEventListener('blur', () => {
    // While another window is in front the field stays the active one and gets the keyboard back.
    if (document.activeElement !== field) target?.onLeave();
  });
  document.addEventListener('selectionchange', reportSelection);
  return field;
}

function reportSelection(): void {
  if (!element || !target) return;
  const { selectionStart: start, selectionEnd: end, selectionDirection } = element;
  target.onSelection(start, end, selectionDirection === 'backward' ? start : end);
}
