import type { Text } from 'pixi.js';
import { PopupFrame } from '../../../../ui/widgets/PopupFrame.ts';
import { at, caption, outlined, plain } from '../widgets/pieces.ts';

/** The title of the card game's two plain popup bases. */
export function titleText(title: string, width: number): Text {
  const style = { ...outlined(plain(20), 2, 0xb815c7), lineHeight: 40 };
  return at(width / 2, PopupFrame.TITLE_HEIGHT / 2 + 8, caption(title, style));
}
