import { Container, Sprite } from 'pixi.js';
import { messageText } from '../../../core/texts.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { coinText } from '../framework/amounts.ts';
import { makeText } from '../framework/makeText.ts';
import { tablePicture } from './game.ts';

const GAP = 5;

/** The room's title with match id and betting time, and under it the minimum bet. */
export class XocDiaHeader extends Container {
  private readonly _style = { fontFamily: fontName('UTMFACEBOOK'), fontSize: 18 };
  private readonly _idMatch = this.addChild(makeText('', this._style, GAP, GAP));
  private readonly _textTimeGame = this.addChild(makeText('', this._style, GAP, GAP));
  private readonly _textMinBet = this.addChild(makeText('', this._style));

  constructor() {
    super({ label: 'header' });
    const y = 2 * GAP + this._idMatch.height;
    const icon = this.addChild(new Sprite({ texture: tablePicture('CoinGoldMatchInfo'), x: GAP, y }));
    this._textMinBet.position.set(icon.x + icon.width + GAP, y);
  }

  set matchId(id: number) {
    this._idMatch.text = `${messageText('txtRoomVip')} (${id})`;
    this._textTimeGame.x = this._idMatch.x + this._idMatch.width;
  }

  set bettingSeconds(seconds: number) {
    this._textTimeGame.text = ` - ${seconds}s`;
  }

  set minBet(coin: number) {
    this._textMinBet.text = coinText(coin);
  }
}
