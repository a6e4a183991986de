import type { PointData } from 'pixi.js';
import { gameToShown } from '../../../../core/money.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { setNonEvent } from '../../../../ui/touch.ts';
import { makeNineSlice, makeSprite, makeText, TablePart, TIMES } from '../parts.ts';

const BORDER = { wide: 120, narrow: 5 };

/** The player's own stake on the area that is pointed at. */
export class BaccaratBetTooltip extends TablePart {
  private readonly _background = this.addChild(
    makeNineSlice('AtlasBaccaratCommon', 'BGTooltip', BORDER.wide, 5, BORDER.narrow, 30),
  );
  private readonly _amount = makeText(
    '',
    { fontFamily: TIMES, fontSize: 25, fontWeight: 'bold' },
    { anchor: { x: 0, y: 0.5 }, x: 40 },
  );
  private _toLeft = false;

  constructor() {
    super({ label: 'betTooltip', visible: false });
    setNonEvent(this);
    const icon = makeSprite('AtlasBaccaratProfile', 'IconCoin', { anchor: 0.5, scale: 0.8 });
    icon.position.set(icon.texture.width / 2, icon.texture.height / 2 + 8);
    this._amount.y = icon.y - 1;
    this.addChild(icon, this._amount);
  }

  show(coin: number, point: PointData, toLeft: boolean, alpha: number): void {
    this.visible = true;
    this._toLeft = toLeft;
    this._background.leftWidth = toLeft ? BORDER.narrow : BORDER.wide;
    this._background.rightWidth = toLeft ? BORDER.wide : BORDER.narrow;
    this.position.copyFrom(point);
    this.updateCoin(coin, alpha);
  }

  updateCoin(coin: number, alpha = 1): void {
    if (!this.visible) return;
    this.alpha = alpha;
    this._amount.text = Coin(gameToShown(coin));
    this._background.width = this._amount.width + 60;
    this.pivot.x = this._toLeft ? this._background.width : 0;
  }

  hide(): void {
    this.updateCoin(0);
    this.visible = false;
  }
}
