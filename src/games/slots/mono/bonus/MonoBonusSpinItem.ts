import { Container } from 'pixi.js';
import { goldStyle } from '../../../../lobby/textStyles.ts';
import { MonoItemIds } from '../../../../net/protocol/mono.ts';
import { textures } from '../../../../net/resources/Atlases.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { writeSized } from '../../framework/fontSizeByLength.ts';
import type { SizesByLength } from '../../framework/fontSizeByLength.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { centredMovie, coinText } from '../looks.ts';

const MOVIES: Readonly<Record<number, string>> = {
  [MonoItemIds.TIEN_50]: 'item2BonusSpin',
  [MonoItemIds.TIEN_100]: 'item3BonusSpin',
  [MonoItemIds.TIEN_200]: 'item4BonusSpin',
  [MonoItemIds.TIEN_500]: 'item5BonusSpin',
  [MonoItemIds.TIEN_TOTAL]: 'item7BonusSpin',
  [MonoItemIds.BONUS_UTILITY]: 'item8BonusSpin',
  [MonoItemIds.BONUS_FREESPIN]: 'item9BonusSpin',
};
const USUAL_MOVIE = 'item1BonusSpin';
const AMOUNT_SIZES: SizesByLength = { 0: 50, 10: 48, 13: 40 };

export const isMoneyPrize = (id: number): boolean =>
  id !== MonoItemIds.BONUS_UTILITY && id !== MonoItemIds.BONUS_FREESPIN;

/** A cell of the wheel: a prize, and the coins collected for it. */
export class MonoBonusSpinItem extends Container {
  private readonly _movie = this.addChild(centredMovie([], 0.4));
  private readonly _amount = this.addChild(centredText('', goldStyle(50, fontName('RozivovoBonusNumber')), 105, 0));

  constructor(public id: number) {
    super();
    this.changeItemRoll(id);
    this.x = this._movie.width / 2;
  }

  changeItemRoll(id: number): void {
    this.id = id;
    this._movie.textures = textures(atlas.wheel, MOVIES[id] ?? USUAL_MOVIE);
    this._movie.gotoAndStop(0);
    this.updateValueMoney();
  }

  updateValueMoney(): void {
    const { id } = this;
    const coins = game().gameBoard.listMoneyCollected[id] ?? 0;
    writeSized(this._amount, isMoneyPrize(id) ? coinText(coins) : '', AMOUNT_SIZES);
  }

  playEffect(): void {
    this._movie.gotoAndPlay(0);
  }

  stopEffect(): void {
    this._movie.gotoAndStop(0);
  }
}
