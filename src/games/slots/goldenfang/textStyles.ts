import { outline } from '../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';

const outlined = outline('#4a0808', 4);
export const shadow = { dropShadow: true, dropShadowDistance: 2 } as const;

/** `font` is a key of `FontResource`. */
export const whiteStyle = (fontSize: number, font = 'fontHanzel'): TextStyleRecord => ({
  ...outlined,
  fontFamily: fontName(font),
  fontSize,
  fontWeight: 'bold',
  fill: '#ffffff',
});

export const goldStyle = (fontSize: number, font?: string): TextStyleRecord => ({
  ...whiteStyle(fontSize, font),
  ...shadow,
  fill: ['#ffffff', '#ffe27a', '#ffb42a'],
});

export const titleStyle = (fontSize: number): TextStyleRecord => goldStyle(fontSize, 'fontColossalis');
