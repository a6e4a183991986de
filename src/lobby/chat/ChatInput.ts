import type { TextStyleRecord } from '../../ui/extensions/text.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { TextInput } from '../../ui/themed/TextInput.ts';
import { Theme } from '../../ui/themed/Theme.ts';

const WIDTH = 190;
const HEIGHT = 20;

const style: TextStyleRecord = { fontFamily: 'Arial', fontSize: '9pt', fill: 0xffffff };

/** The chat draws the box around its field itself. */
function bareTheme(): Theme {
  const theme = new Theme();
  return theme.setSkin('text_input', TextInput.BACKGROUND, () => Graphics.Rectangle(0, 0, WIDTH, HEIGHT, 0, 0));
}

/** Where the player writes. It tells when the phone's keyboard comes and goes. */
export class ChatInput extends TextInput {
  onFocusChange?: () => void;

  constructor(maxChars: number) {
    super(bareTheme(), style);
    this.name = 'txtInput';
    this.maxChars = maxChars;
  }

  override focus(): void {
    if (this.hasFocus) return;
    super.focus();
    this.onFocusChange?.();
  }

  override blur(): void {
    if (!this.hasFocus) return;
    super.blur();
    this.onFocusChange?.();
  }
}
