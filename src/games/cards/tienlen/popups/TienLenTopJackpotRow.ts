import { Sprite } from 'pixi.js';
import { Coin } from '../../../../core/utilities/coins.ts';
import type { TienLenTopJackpotEntry } from '../../../../net/protocol/tienlen/messages.ts';
import { textures } from '../../../../net/resources/Atlases.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import { TOP_JACKPOT } from '../atlases.ts';
import { root } from '../game.ts';
import { caption, GOLD, LINE, plain } from '../widgets/pieces.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';

const MEDALS = 3;
const NAME_WIDTH = 280;

export class TienLenTopJackpotRow extends TienLenCompo {
  private readonly _medal = this.addChild(new Sprite({ anchor: 0.5 }));
  private readonly _rank = this.addChild(caption('', plain(18, GOLD)));
  private readonly _name = this.addChild(caption('', plain(18, GOLD)));
  private readonly _winType = this.addChild(caption('', plain(18, GOLD)));
  private readonly _coins = this.addChild(caption('', plain(18, GOLD)));
  private readonly _separator: Graphics;

  constructor(columns: readonly [number, number, number, number], width: number) {
    super();
    [this._rank.x, this._name.x, this._winType.x, this._coins.x] = columns;
    this._medal.x = this._rank.x;
    this._separator = this.addChild(Graphics.Rectangle(0, 25, width, 3, LINE));
  }

  updateData({ index, nickName, typeWin, winCoin }: TienLenTopJackpotEntry, isLast: boolean): void {
    const medal = index < MEDALS ? textures(TOP_JACKPOT, 'Top')[index] : undefined;
    if (medal) this._medal.texture = medal;
    this._medal.visible = medal !== undefined;
    this._rank.visible = medal === undefined;
    this._rank.text = index + 1;
    this._name.text = nickName;
    fitWidth(this._name, NAME_WIDTH);
    this._winType.text = root().getValueTypeWin(typeWin);
    this._coins.text = Coin(winCoin);
    this._separator.visible = !isLast;
  }
}
