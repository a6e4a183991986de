import type { Texture } from 'pixi.js';
import { Coin } from '../../../core/utilities/coins.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { threeLooks } from '../framework/bar/SlotButton.ts';
import type { ButtonPictures } from '../framework/bar/SlotButton.ts';
import { atlas } from './atlases.ts';
import { game } from './game.ts';

/** `font` is a key of the configuration's fonts. */
export const lettering = (
  font: string,
  fontSize: number,
  fill: TextStyleRecord['fill'] = '#ffffff',
): TextStyleRecord => ({
  fontFamily: fontName(font),
  fontSize,
  fill,
  align: 'center',
  // Khmer and Thai letters reach far up and down.
  padding: 10,
});

/** A server amount as the player reads it. */
export const coinText = (amount: number): string => Coin(game().gameBoard.setBetRate(amount));

/** A centred animation that plays in a loop. `speed` is in frames for each tick of the screen. */
export function centredMovie(frames: Texture[], speed: number, x = 0, y = 0): MovieClip {
  return new MovieClip(frames, { anchor: 0.5, x, y, animationSpeed: speed, eventMode: 'none', autoPlay: true });
}

/** The frames `nameUp`, `nameHover` and `nameDown` of the buttons' atlas. */
export const buttonPictures = (name: string): ButtonPictures => threeLooks(atlas.button, name);
