import { Text } from 'pixi.js';
import type { DestroyOptions } from 'pixi.js';
import { plainDigits } from '../../core/utilities/plainDigits.ts';
import { textStart } from '../../core/utilities/textStart.ts';
import { toTextStyle } from '../extensions/text.ts';
import type { TextStyleRecord } from '../extensions/text.ts';
import { isEnter } from '../input/isEnter.ts';
import { outliveTouch, PageInput } from '../input/PageInput.ts';
import { TextEditor } from '../input/TextEditor.ts';
import type { EditorOwner } from '../input/TextEditor.ts';
import { TextView } from '../input/TextView.ts';
import { InputManager } from '../kit/Interaction/InputManager.ts';
import { UIScrolling } from '../kit/UIScrolling.ts';
import { Control } from './Control.ts';
import { Theme } from './Theme.ts';

const MARGIN = 6;

/** A text field of one line. */
export class TextInput extends Control implements EditorOwner {
  static readonly BACKGROUND = 'background';

  /** The maximum length; 0 for no limit. */
  maxChars = 0;
  /** Letters that are taken out of what is typed. */
  retrict?: RegExp;
  formatText?: (text: string) => string;
  isToUpperCase = false;
  onlyNumber = false;
  /** Without it the field only shows its text, which can still be selected, and is copied by a tap. */
  isUpdateText = true;

  /** Called when the player has changed the text, and when Enter is pressed. */
  onChange?: (text: string) => void;
  onSubmit?: (text: string) => void;
  /** For owners that look at single keys; a cancelled key types nothing. */
  keyDown?: (event: KeyboardEvent) => void;
  keyUp?: (event: KeyboardEvent) => void;

  readonly multiLine = false;
  readonly _tabIndex = 0;
  readonly pixiText: TextView;

  private readonly _scroll: UIScrolling;
  private readonly _editor: TextEditor;
  private _hintText?: Text;
  private _isEnabled = true;

  constructor(theme?: Theme, style: TextStyleRecord = (theme ?? Theme.global).textStyle, selectionColor?: number) {
    super(theme, 'text_input', [TextInput.BACKGROUND]);
    this.pixiText = new TextView({ style, caretWidth: 2, selectedBackgroundColor: selectionColor });
    this._scroll = this.addChild(new UIScrolling({ scrollX: true, scrollY: false, dragScrolling: false }));
    this._scroll.addChildToInner(this.pixiText);
    this._editor = new TextEditor(this, this.pixiText, this._scroll, this);
    this.updateDimensions();
    this.interactive = true;
    this.cursor = 'text';
    this.on('pointerdown', () => this.focus());
    this.pointerTap(() => this.readOnly && this._copy());
  }

  get text(): string {
    return this._editor.text;
  }
  set text(text: string) {
    this._editor.setText(text);
    this._showHint();
  }

  /** Grey words that stand in the empty field. */
  get hint(): string {
    return this._hintText?.text ?? '';
  }
  set hint(hint: string) {
    const style = toTextStyle({ fontFamily: 'Myriad Pro', fontSize: this.theme.textStyle.fontSize, fill: 0x777777 });
    this._hintText ??= this.addChild(new Text({ style }));
    this._hintText.text = hint;
    this._hintText.position.set(MARGIN, (this.layoutHeight - this._hintText.height) / 2);
    this._showHint();
  }

  get hasFocus(): boolean {
    return this._editor.isOpen;
  }
  get readOnly(): boolean {
    return !this.isUpdateText;
  }
  get numeric(): boolean {
    return this.onlyNumber;
  }

  get enabled(): boolean {
    return this._isEnabled;
  }
  set enabled(value: boolean) {
    this._isEnabled = value;
    this.interactive = value;
    this.interactiveChildren = value;
    this.alpha = value ? 1 : 0.8;
    if (!value) this.blur();
  }

  focus(): void {
    if (this.hasFocus) return outliveTouch();
    InputManager.set(this);
    this._editor.open();
    this._showHint();
  }

  selectAll(): void {
    this.focus();
    this._editor.select(0, this.text.length);
  }

  blur(): void {
    if (!this.hasFocus) return;
    InputManager.clear();
    this._editor.close();
    this._showHint();
  }

  accept(typed: string): string {
    let text = this.onlyNumber ? plainDigits(typed).replace(/\D/g, '') : typed;
    if (this.retrict) text = text.replace(new RegExp(this.retrict, 'g'), '');
    if (this.isToUpperCase) text = text.toUpperCase();
    if (this.maxChars) text = textStart(text, this.maxChars);
    return this.formatText?.(text) ?? text;
  }

  onTyped(text: string): void {
    this._showHint();
    this.onChange?.(text);
  }

  onKeyDown(event: KeyboardEvent): void {
    this.keyDown?.(event);
    if (event.defaultPrevented) return;
    if (event.key === 'Escape') this.blur();
    if (!isEnter(event)) return;
    event.preventDefault();
    this.onSubmit?.(this.text);
  }

  onKeyUp(event: KeyboardEvent): void {
    this.keyUp?.(event);
  }

  onClipboard(): void {}

  onLeave(): void {
    this.blur();
  }

  override updateDimensions(): void {
    super.updateDimensions();
    this._scroll?.resize(this.layoutWidth - 2 * MARGIN, this.layoutHeight);
    this._scroll?.position.set(MARGIN, 0);
    if (this.pixiText) this.pixiText.y = (this.layoutHeight - this.pixiText.textHeight) / 2;
  }

  override destroy(options?: DestroyOptions): void {
    this._editor.stop();
    super.destroy(options);
  }

  /** A phone has no key for it. A part may have been selected before. */
  private _copy(): void {
    if (this._editor.start === this._editor.end) this.selectAll();
    PageInput.copy();
  }

  private _showHint(): void {
    if (this._hintText) this._hintText.visible = !this.text;
  }
}
