import { Sprite, Texture } from 'pixi.js';
import type { Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { countAmount } from '../../../../core/utilities/countAmount.ts';
import { tweenCoin } from '../../../../core/utilities/textEffects.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { centredSprite, centredText } from '../../../shared/sceneParts.ts';
import { SlotButton } from '../../framework/bar/SlotButton.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { whiteStyle } from '../textStyles.ts';

const PICTURES = {
  atlas: atlas.button,
  up: 'Vovarodu88RankUp',
  hover: 'Vovarodu88RankHover',
  down: 'Vovarodu88RankDown',
};

/** Shows the player's rank and gold over the gold of the whole hour. A press asks for the top list. */
export class V88GoldHourButton extends SlotButton {
  /** The player's gold as far as it has been counted. */
  myGold = 0;

  private readonly _txtMyCoinGold: Text;
  private readonly _txtTotalCoinGold: Text;
  private readonly _txtRank: Text;
  private readonly _line = new Sprite({ texture: Texture.WHITE, height: 1, anchor: { x: 0.5, y: 0 } });

  constructor() {
    super(PICTURES, 'btnGoldHour');
    const { width, height } = this.upSprite;
    this._txtMyCoinGold = this._addText('txtMyCoinGold', 16, width / 2, height / 4 - 3);
    this._txtMyCoinGold.anchor.y = 0.25;
    this._txtTotalCoinGold = this._addText('txtTotalCoinGold', 20, width / 2, (3 * height) / 4 + 3);
    this._txtTotalCoinGold.anchor.y = 0.75;
    this._line.position.set(width / 2, this._txtMyCoinGold.y + this._txtMyCoinGold.height);
    const iconRank = centredSprite(texture(atlas.button, 'Vovarodu88TopIcon'), 5, 15);
    const iconWatch = centredSprite(texture(atlas.button, 'Vovarodu88RankIcon'), width, 20);
    for (const picture of [this._line, iconRank, iconWatch]) this.addChild(picture).eventMode = 'none';
    this._txtRank = this._addText('txtRank', 16, iconRank.x, iconRank.y);
    this._showMyGold(0);
  }

  private _addText(label: string, fontSize: number, x: number, y: number): Text {
    return Object.assign(this.addChild(centredText('0', whiteStyle(fontSize, 'normal'), x, y)), { label });
  }

  protected act(): void {
    game().requestController.sendListGoldHour();
  }

  /** Both amounts are in server units. */
  parseDataEventGold(rank: string, myGold: number, totalGold: number): void {
    this._txtRank.text = rank;
    tweenCoin(this._txtTotalCoinGold, this.board.setBetRate(totalGold));
    const seconds = PreLoaderConfig.TimingTweenTextCoinInJackpot;
    const count = { from: this.myGold, to: this.board.setBetRate(myGold), seconds };
    countAmount(this, count, (gold) => this._showMyGold(gold));
  }

  /** The line under the amount keeps the width of its text. */
  private _showMyGold(gold: number): void {
    this.myGold = gold;
    this._txtMyCoinGold.text = Coin(gold);
    this._line.width = this._txtMyCoinGold.width;
  }
}
