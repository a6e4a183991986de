import { Sprite } from 'pixi.js';
import { Coin } from '../../../core/utilities/coins.ts';
import type { TopWinner } from '../../../net/protocol/jackpot.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { centredText, cutName } from '../../shared/sceneParts.ts';
import { tierOfId } from '../tiers.ts';
import { PANEL_ATLAS } from './SlidingPanel.ts';

const COLUMNS = { name: 25, tier: 225, amount: 480 };

export class JackpotTopWinnerRow extends Sprite {
  /** The winner's `coin` is the amount to show. */
  constructor({ nickName, type, coin, date }: TopWinner) {
    super(texture(PANEL_ATLAS, 'BGOfRow'));
    const tier = tierOfId(type);
    if (tier) this.addChild(new Sprite({ texture: texture(PANEL_ATLAS, `Txt${tier}`), x: COLUMNS.tier }));
    this._addText(cutName(String(nickName ?? '')), COLUMNS.name, 0);
    this._addText(Coin(coin), COLUMNS.amount, 0.5, 'yellow');
    this._addText(date, this.width, 1);
  }

  private _addText(text: string, x: number, anchorX: number, fill = 'white'): void {
    const style = { fontFamily: fontName('fontHelvetins'), fontSize: 25, fill };
    this.addChild(centredText(text, style, x, this.height / 2)).anchor.x = anchorX;
  }
}
