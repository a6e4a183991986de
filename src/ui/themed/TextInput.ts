import { Text } from 'pixi.js';
import type { DestroyOptions } from 'pixi.js';
import { plainDigits } from '../../core/utilities/plainDigits.ts';
import { toTextStyle } from '../extensions/text.ts';
import type { TextStyleRecord } from '../extensions/text.ts';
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
  /** Without it the field only shows its text, which can still be selected and copied. */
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

  private readonly scroll: UIScrolling;
  private readonly editor: TextEditor;
  private hintText?: Text;
  private isEnabled = true;

  constructor(theme?: Theme, style: TextStyleRecord = (theme ?? Theme.global).textStyle, selectionColor?: number) {
    super(theme, 'text_input', [TextInput.BACKGROUND]);
    this.pixiText = new TextView({ style, caretWidth: 2, selectedBackgroundColor: selectionColor });
    this.scroll = this.addChild(new UIScrolling({ scrollX: true, scrollY: false, dragScrolling: false }));
    this.scroll.addChildToInner(this.pixiText);
    this.editor = new TextEditor(this, this.pixiText, this.scroll, this);
    this.updateDimensions();
    this.interactive = true;
    this.cursor = 'text';
    this.on('pointerdown', () => this.focus());
  }

  get text(): string {
    return this.editor.text;
  }
  set text(text: string) {
    this.editor.setText(text);
    this.showHint();
  }

  /** Grey words that stand in the empty field. */
  get hint(): string {
    return this.hintText?.text ?? '';
  }
  set hint(hint: string) {
    const style = toTextStyle({ fontFamily: 'Myriad Pro', fontSize: this.theme.textStyle.fontSize, fill: 0x777777 });
    this.hintText ??= this.addChild(new Text({ style }));
    this.hintText.text = hint;
    this.hintText.position.set(MARGIN, (this.layoutHeight - this.hintText.height) / 2);
    this.showHint();
  }

  get hasFocus(): boolean {
    return this.editor.isOpen;
  }
  get readOnly(): boolean {
    return !this.isUpdateText;
  }
  get numeric(): boolean {
    return this.onlyNumber;
  }

  get enabled(): boolean {
    return this.isEnabled;
  }
  set enabled(value: boolean) {
    this.isEnabled = value;
    this.interactive = value;
    this.interactiveChildren = value;
    this.alpha = value ? 1 : 0.8;
    if (!value) this.blur();
  }

  focus(): void {
    if (this.hasFocus) return;
    InputManager.set(this);
    this.editor.open();
    this.showHint();
  }

  selectAll(): void {
    this.focus();
    this.editor.select(0, this.text.length);
  }

  blur(): void {
    if (!this.hasFocus) return;
    InputManager.clear();
    this.editor.close();
    this.showHint();
  }

  accept(typed: string): string {
    let text = this.onlyNumber ? plainDigits(typed).replace(/\D/g, '') : typed;
    if (this.retrict) text = text.replace(new RegExp(this.retrict, 'g'), '');
    if (this.isToUpperCase) text = text.toUpperCase();
    if (this.maxChars) text = text.slice(0, this.maxChars);
    return this.formatText?.(text) ?? text;
  }

  onTyped(text: string): void {
    this.showHint();
    this.onChange?.(text);
  }

  onKeyDown(event: KeyboardEvent): void {
    this.keyDown?.(event);
    if (event.defaultPrevented) return;
    if (event.key === 'Escape') this.blur();
    if (event.key !== 'Enter' || event.isComposing) return;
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
    this.scroll?.resize(this.layoutWidth - 2 * MARGIN, this.layoutHeight);
    this.scroll?.position.set(MARGIN, 0);
    if (this.pixiText) this.pixiText.y = (this.layoutHeight - this.pixiText.textHeight) / 2;
  }

  override destroy(options?: DestroyOptions): void {
    this.editor.stop();
    super.destroy(options);
  }

  private showHint(): void {
    if (this.hintText) this.hintText.visible = !this.text;
  }
}
