import { Sprite } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { addCompo } from '../../../shared/sceneParts.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { ThanTaiBackgroundLantern, ThanTaiBackgroundTree } from './ornaments.ts';
import { ThanTaiBackgroundFigure } from './ThanTaiBackgroundFigure.ts';
import { ThanTaiSakuraEffect } from './ThanTaiSakuraEffect.ts';

const TREE_OVERHANG = 4;
const GOD = { x: 30, y: 346 };
/** The lanterns' places, and the seconds until each starts to swing. */
const LANTERNS = [
  { x: 69, y: 47, delay: 0 },
  { x: 985, y: 47, delay: 0.3 },
];

/** The scenery around the reels, with a second look for free spins. */
export class ThanTaiEffectBackground extends SlotCompo {
  private _frame!: Sprite;
  private _sidePanels: Sprite[] = [];

  protected build(): void {
    this.eventMode = 'none';
    this._addTrees();
    addCompo(this, new ThanTaiSakuraEffect());
    this._addPicture('CotPhai', 1079, 284);
    this._addPicture('CotTrai', -14, 292);
    this.addChild(new ThanTaiBackgroundFigure()).position.copyFrom(GOD);
    this._addSidePanels();
    this._frame = this._addPicture('BgScroll', 131, 3);
    for (const { x, y, delay } of LANTERNS) this.addChild(new ThanTaiBackgroundLantern(delay)).position.set(x, y);
    this.changeBgFree(false);
  }

  changeBgFree(isFree: boolean): void {
    this._frame.texture = texture(atlas.background, isFree ? 'BgScrollFree' : 'BgScroll');
    for (const panel of this._sidePanels) panel.visible = isFree;
  }

  private _addPicture(frame: string, x: number, y: number): Sprite {
    return this.addChild(new Sprite({ texture: texture(atlas.background, frame), x, y, label: frame }));
  }

  private _addTrees(): void {
    this.addChild(new ThanTaiBackgroundTree(true)).position.set(-TREE_OVERHANG);
    const right = this.addChild(new ThanTaiBackgroundTree(false));
    right.position.set(AppInfo.appRealWidth - right.width + TREE_OVERHANG, -TREE_OVERHANG);
  }

  private _addSidePanels(): void {
    const [left, right] = [this._addPicture('BackGroundLeft', 0, 0), this._addPicture('BackGroundRight', 0, 0)];
    right.x = AppInfo.appRealWidth - right.width;
    left.alpha = right.alpha = 0.85;
    this._sidePanels = [left, right];
  }
}
