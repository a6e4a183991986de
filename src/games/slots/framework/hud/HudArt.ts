import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';

/** The atlases in which a game keeps the pictures of its bars. */
export interface HudArt {
  background: string;
  top: string;
  button: string;
}

export const hudFont = (fontSize: number, more: TextStyleRecord = {}): TextStyleRecord => ({
  fontFamily: fontName('fontAlberta'),
  fontSize,
  fill: 'white',
  ...more,
});
