import { Sprite } from 'pixi.js';
import { Coin } from '../../../../core/utilities/coins.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { textures } from '../../../../net/resources/Atlases.ts';
import { TOURNAMENT } from '../atlases.ts';
import { caption, columnCentres, plain, YELLOW } from '../widgets/pieces.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';

export class TienLenTourUserRow extends TienLenCompo {
  private readonly _rank = this.addChild(caption('', plain(20)));
  private readonly _icon = this.addChild(new Sprite({ anchor: 0.5 }));
  private readonly _name = this.addChild(caption('', plain(20, 0x7dff6a)));
  private readonly _coins = this.addChild(caption('', plain(20, YELLOW)));
  private readonly _widestName: number;

  constructor(columnWidths: readonly number[]) {
    super();
    const columns = [[this._rank, this._icon], [this._name], [this._coins]];
    columnCentres(columnWidths).forEach((x, i) => columns[i]?.forEach((part) => part.position.set(x, 0)));
    this._widestName = columnWidths[1]! - 35;
  }

  /** A place beyond the last icon shows its number. */
  updateInfo(index: number, name: string, coins: number, useIcon: boolean): void {
    const icon = useIcon ? textures(TOURNAMENT, 'Rank')[index] : undefined;
    if (icon) this._icon.texture = icon;
    this._icon.visible = icon !== undefined;
    this._rank.visible = icon === undefined;
    this._rank.text = index + 1;
    StringUtils.formatTextByWidth(this._name, name, this._widestName);
    this._coins.text = Coin(coins);
  }
}
