import { ownTexture } from '../MiniGameResources.ts';
import { MiniSpriteButton } from '../shared/MiniSpriteButton.ts';

/** A round button at the table's right edge. */
export class MiniTaiXiuSideButton extends MiniSpriteButton {
  static readonly NAME_CLOSE = 'btnClose';
  static readonly NAME_STATISRIC = 'btnStatistic';
  static readonly NAME_RANK = 'btnRank';
  static readonly NAME_GUIDE = 'btnHelp';

  constructor(private readonly _name: string) {
    super(ownTexture(`${_name}Side`), `miniTaiXiu_${_name}`);
  }

  addCallBackClick(callback: (name: string) => void, scope?: object): void {
    this.pointerTap(() => callback.call(scope, this._name));
  }
}
