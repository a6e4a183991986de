import { Container, Texture } from 'pixi.js';
import { textures } from '../../../../net/resources/Atlases.ts';
import { centredSprite, centredText } from '../../../shared/sceneParts.ts';
import { atlas } from '../atlases.ts';
import { coinText, lettering } from '../looks.ts';

const MOST_SYMBOLS = 5;
const SYMBOL_Y = 28;

/** One win step on the bar: its coins, and its symbol once for each reel that it covers. */
export class MonoLineWinDisplay extends Container {
  private readonly _coins = this.addChild(centredText('', lettering('fontHelvetins', 18, '#ffe27a')));
  private readonly _symbols = Array.from({ length: MOST_SYMBOLS }, () => this.addChild(centredSprite(Texture.EMPTY)));

  constructor() {
    super({ label: 'itemResult', visible: false, eventMode: 'none' });
  }

  show(coins: number, symbol: number, count: number): void {
    const picture = textures(atlas.item, 'itemWin')[symbol] ?? Texture.EMPTY;
    const shown = Math.min(count, MOST_SYMBOLS);
    this.visible = true;
    this._coins.text = coinText(coins);
    this._symbols.forEach((sprite, index) => {
      sprite.visible = index < shown;
      sprite.texture = picture;
      sprite.position.set((index - (shown - 1) / 2) * picture.width, SYMBOL_Y);
    });
  }

  hide(): void {
    this.visible = false;
  }
}
