/*
 * Draws the table's backdrop and keeps two texts on it up to date, the round's number and the
 * balance. Its hit area follows the drawn shapes instead of the bounding box, so taps beside them
 * pass through.
 */
import { Container, Rectangle, RoundedRectangle } from 'pixi.js';
import { Coin } from '../../core/utilities/coins.ts';
import { miniText, ownTexture } from '../MiniGameResources.ts';
import { centred, GOLD, label, mirroredHalves, setFitted, SHADOW, YELLOW } from '../shared/looks.ts';

/** What the picture shows. Around it the player taps the game below. */
const DRAWN = [new RoundedRectangle(-300, -161, 600, 326, 112), new Rectangle(-145, -195, 290, 56)];
const COIN = { y: -104, fontSize: 18, width: 108 };

/** The table with its title, the round's number and the player's balance. */
export class MiniTaiXiuBackground extends Container {
  private _picture = mirroredHalves(ownTexture('bgTaiXiu'));
  private readonly _match = label('', { fontSize: 15, fill: 0xffe9c4 }, 0, -133);
  private readonly _coin = label('', { fill: YELLOW }, 11, COIN.y);

  constructor() {
    super();
    const style = { fill: GOLD, stroke: 0x3d0610, strokeThickness: 7, ...SHADOW };
    const title = label('', style, 0, -167);
    setFitted(title, miniText('key_big_small').toUpperCase(), 30, 200);
    this._coin.label = 'miniTaiXiuCoin';
    this.hitArea = { contains: (x, y) => DRAWN.some((part) => part.contains(x, y)) };
    this.addChild(this._picture, title, this._match, centred(ownTexture('bgBalance'), 0, COIN.y), this._coin);
  }

  /**
   * 0 stands for no round and empties the text.
   */
  updateMatch(matchId: number): void {
    this._match.text = matchId ? `#${matchId}` : '';
  }

  updateCoin(coin: number): void {
    // Long balances get a smaller font, so that they stay within 108 pixels.
    setFitted(this._coin, Coin(coin), COIN.fontSize, COIN.width);
  }

  updateSkinOmbrel(): void {
    // The new picture goes in at index 0, since at the end of the list it would cover the title
    // and texts. The halves are destroyed along with their container.
    this._picture.destroy({ children: true });
    this._picture = this.addChildAt(mirroredHalves(ownTexture('bgTaiXiuOmbrel')), 0);
  }
}
