import { Container, Sprite } from 'pixi.js';
import type { Text, Texture } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { atlas } from '../atlases.ts';
import { symbolFrames } from '../reels/reelLook.ts';
import { bold } from '../textStyles.ts';

/** Stands for coins in the list of prizes. */
const COIN_ID = 99;
const ICON_FRAME = 29;

function iconOf(symbol: number): Texture {
  if (symbol === COIN_ID) return texture(atlas.bonusGame, 'CoinWin');
  const frames = symbolFrames(symbol);
  return frames[ICON_FRAME] ?? frames.at(-1)!;
}

/** One prize of the bonus game: its icon and what has been won of it. */
export class IndianBonusResultItem extends Container {
  readonly txtResult: Text;

  constructor(symbol = 5) {
    super();
    const middle = this.addChild(new Sprite(texture(atlas.bonusGame, 'itemResult'))).height / 2;
    this.addChild(new Sprite({ texture: iconOf(symbol), anchor: 0.5, scale: 0.4, x: 170, y: middle + 10 }));
    this.txtResult = this.addChild(centredText('0', bold('fontHelvetins', 28, '#0a1a44'), 90, middle + 5));
  }
}
