import { Sprite } from 'pixi.js';
import { TienLenWinType } from '../../../../net/protocol/tienlen/constants.ts';
import { Atlas } from '../../../../net/resources/Atlases.ts';
import { BADGES } from '../atlases.ts';
import { TienLenWinTypeEffect } from '../effects/TienLenWinTypeEffect.ts';
import { at } from '../widgets/pieces.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';
import { localPicture } from './localPicture.ts';

/** Another player's result: a picture for a plain loss, and the banner at half size for everything else. */
export class TienLenRankBadge extends TienLenCompo {
  private _lose?: Sprite;
  private _effect?: TienLenWinTypeEffect;

  constructor() {
    super({ label: 'rankBadge', eventMode: 'none' });
  }

  /** The finishing rank is not shown. */
  override show(winType: number, _finishRank?: number): void {
    this.visible = true;
    if (winType === TienLenWinType.LOSE) return this.showLoseRank();
    this._effect ??= this.addChild(at(0, -40, new TienLenWinTypeEffect()));
    this._effect.scale.set(0.5);
    this._effect.playAnimated(winType);
  }

  showLoseRank(): void {
    if (!Atlas.has(BADGES)) return;
    this._lose ??= this.addChild(new Sprite({ texture: localPicture('bg_thua'), anchor: 0.5 }));
    this._lose.visible = true;
  }

  clear(): void {
    this.visible = false;
    this._effect?.clear();
    if (this._lose) this._lose.visible = false;
  }
}
