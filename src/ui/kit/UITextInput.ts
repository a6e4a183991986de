import { Sprite, Text } from 'pixi.js';
import type { Container, DestroyOptions, Renderer } from 'pixi.js';
import { textStart } from '../../core/utilities/textStart.ts';
import { toTextStyle } from '../extensions/text.ts';
import type { TextStyleRecord } from '../extensions/text.ts';
import { PageInput } from '../input/PageInput.ts';
import { TextEditor } from '../input/TextEditor.ts';
import type { EditorOwner } from '../input/TextEditor.ts';
import { TextView } from '../input/TextView.ts';
import { UIInputBase } from './UIInputBase.ts';
import { UIScrolling } from './UIScrolling.ts';

export interface TextInputOptions {
  value?: string;
  /** The maximum length; 0 for no limit. */
  maxLength?: number;
  /** Shown while there is no text. */
  hintValue?: { value: string };
  style?: TextStyleRecord;
  multiLine?: boolean;
  selectedColor?: number;
  selectedBackgroundColor?: number;
  lineHeight?: number;
  caretWidth?: number;
  /** Its width is also that of the text. */
  background?: Container;
  /** The text can be selected and copied, not changed. */
  onlyCopy?: boolean;
  padding?: number;
  paddingLeft?: number;
  paddingRight?: number;
  width?: number;
  height?: number;
  cursorText?: boolean;
  tabIndex?: number;
  tabGroup?: string | number;
}

/** A text field on the canvas. */
export class UITextInput extends UIInputBase implements EditorOwner {
  readonly maxLength: number;
  readonly onlyCopy: boolean;
  readonly multiLine: boolean;
  readonly numeric = false;
  readonly background?: Container;
  readonly hintText?: Text;
  readonly textContainer: UIScrolling;

  private readonly _editor: TextEditor;

  constructor(options: TextInputOptions = {}, renderer?: Renderer) {
    super(options.tabIndex, options.tabGroup || 0, renderer);
    const { width = 100, height = 100, padding = 3, style = {}, background } = options;
    this.maxLength = options.maxLength ?? 0;
    this.onlyCopy = options.onlyCopy ?? false;
    this.multiLine = options.multiLine ?? false;
    this.background = background && this.addChild(background);

    const fullWidth = background instanceof Sprite ? background.width : width;
    const left = options.paddingLeft ?? padding;
    const wrapWidth = this.multiLine ? fullWidth - left - (options.paddingRight ?? padding) : undefined;
    const view = new TextView({ ...options, style, wrapWidth });
    this.textContainer = this.addChild(
      new UIScrolling({
        width,
        height,
        scrollX: !this.multiLine,
        scrollY: this.multiLine,
        dragScrolling: false,
        expandMask: 2,
        softness: 0.2,
      }),
    );
    this.textContainer.addChildToInner(view);
    this._editor = new TextEditor(this, view, this.textContainer, this);
    this.value = options.value ?? '';
    if (options.cursorText === true) this.cursor = 'text';
    if (options.hintValue) this.hintText = this._makeHint(options.hintValue.value, style, width, height);
    this.on('focusChanged', () => this._showHint());
  }

  get readOnly(): boolean {
    return this.onlyCopy;
  }

  /** Setting it emits no event. */
  get value(): string {
    return this._editor.text;
  }
  set value(value: string) {
    this._editor.setText(this.accept(value));
    this._showHint();
  }
  get text(): string {
    return this.value;
  }
  set text(value: string) {
    this.value = value;
  }
  /** The value; writing it emits "change", as typing does. */
  get valueEvent(): string {
    return this.value;
  }
  set valueEvent(value: string) {
    if (this.accept(value) === this.value) return;
    this.value = value;
    this.emit('change');
  }

  override focus(): void {
    super.focus();
    this._editor.open();
  }

  override blur(): void {
    super.blur();
    this._editor?.close();
  }

  /** Selects the letters from one index to another, both included, in either order. */
  selectRange(a: number, b: number): void {
    if (a < 0 || b < 0) return this.clearSelection();
    this.focus();
    this._editor.select(Math.min(a, b), Math.min(Math.max(a, b) + 1, this.value.length));
  }

  select(): void {
    this.selectRange(0, this.value.length);
  }

  /** Words are counted from 0; blanks part them. */
  selectWord(index: number): void {
    const word = [...this.value.matchAll(/\S+/g)][index];
    if (word) this.selectRange(word.index, word.index + word[0].length - 1);
  }

  /** Types a text at the caret, in place of what is selected. */
  insertTextAtCaret(text: string): void {
    if (this.onlyCopy) return;
    this.focus();
    PageInput.insert(text);
  }

  /** False when nothing is selected. */
  deleteSelection(): boolean {
    if (this.onlyCopy || !this._editor.isOpen || this._editor.start === this._editor.end) return false;
    PageInput.insert('');
    return true;
  }

  clearSelection(): void {
    this._editor.select(this._editor.end, this._editor.end);
  }

  setCaretIndex(index: number): void {
    this._editor.select(index, index);
  }

  /** Puts a part of the text on the clipboard; all of it without an argument. */
  copy(start = 0, end = this.value.length - 1): void {
    this.selectRange(start, end);
    PageInput.copy();
    this.blur();
  }

  accept(text: string): string {
    return this.maxLength ? textStart(text, this.maxLength) : text;
  }

  onTyped(): void {
    this._showHint();
    this.emit('change');
  }

  onKeyDown(event: KeyboardEvent): void {
    this.emit('keydown', event);
    if (event.key !== 'Enter' || event.defaultPrevented) return;
    event.preventDefault();
    // A new line needs Control, so that Enter stays free for the owner.
    if (event.ctrlKey && this.multiLine && !this.onlyCopy) PageInput.insert('\n');
  }

  onKeyUp(event: KeyboardEvent): void {
    this.emit('keyup', event);
  }

  onClipboard(event: ClipboardEvent): void {
    this.emit(event.type, event);
  }

  onLeave(): void {
    this.blur();
  }

  /** The page's field takes the keys: none of them leads to another control. */
  override keyDownEvent(): void {}

  override destroy(options?: DestroyOptions): void {
    this._editor.stop();
    super.destroy(typeof options === 'object' ? { ...options, children: true } : options || { children: true });
  }

  private _makeHint(value: string, style: TextStyleRecord, width: number, height: number): Text {
    const hint = this.addChild(new Text({ text: value, style: toTextStyle(style), anchor: 0.5, alpha: 0.5 }));
    hint.position.set(width / 2, height / 2);
    hint.visible = !this.value;
    return hint;
  }

  private _showHint(): void {
    if (this.hintText) this.hintText.visible = !this.value && !this.focused;
  }
}
