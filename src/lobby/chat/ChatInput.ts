import { Graphics } from '../../ui/extensions/Graphics.ts';
import { TextInput } from '../../ui/themed/TextInput.ts';
import { Theme } from '../../ui/themed/Theme.ts';

/** Pixels. */
const SMALL_FIELD = { width: 190, height: 20, fontSize: 12 };

/** The chat draws the box around its field itself. */
function bareTheme(width: number, height: number): Theme {
  const theme = new Theme();
  return theme.setSkin('text_input', TextInput.BACKGROUND, () => Graphics.Rectangle(0, 0, width, height, 0, 0));
}

/** Where the player writes. */
export class ChatInput extends TextInput {
  constructor(maxChars: number, { width, height, fontSize } = SMALL_FIELD) {
    super(bareTheme(width, height), { fontFamily: 'Arial', fontSize, fill: 0xffffff });
    this.name = 'txtInput';
    this.maxChars = maxChars;
  }
}
