import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { addCompo } from '../../../shared/sceneParts.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { lanternTexture, treeTexture } from './ornaments.ts';
import { ThanTaiSakuraEffect } from './ThanTaiSakuraEffect.ts';

const TREE_OVERHANG = 4;
const GOD = { x: 30, y: 346, height: 260, speed: 0.12 };
/** The top left corners of the lanterns' areas, and when each starts to swing. */
const LANTERNS = [
  { x: 69, y: 47, delay: 0 },
  { x: 985, y: 47, delay: 0.3 },
];
const LANTERN_AREA_WIDTH = 226;
const LANTERN_SWING = 0.06;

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
    this._addGod();
    this._addSidePanels();
    this._frame = this._addPicture('BgScroll', 131, 3);
    this._addLanterns();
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
    const tree = { texture: treeTexture(), y: -TREE_OVERHANG };
    this.addChild(new Sprite({ ...tree, x: -TREE_OVERHANG }));
    this.addChild(new Sprite({ ...tree, x: AppInfo.appRealWidth + TREE_OVERHANG, scale: { x: -1, y: 1 } }));
  }

  private _addGod(): void {
    const god = this.addChild(new MovieClip(textures(atlas.god, 'thanTai')));
    god.position.set(GOD.x, GOD.y);
    god.scale.set(GOD.height / god.height);
    god.animationSpeed = GOD.speed;
    god.play();
  }

  private _addSidePanels(): void {
    const [left, right] = [this._addPicture('BackGroundLeft', 0, 0), this._addPicture('BackGroundRight', 0, 0)];
    right.x = AppInfo.appRealWidth - right.width;
    left.alpha = right.alpha = 0.85;
    this._sidePanels = [left, right];
  }

  private _addLanterns(): void {
    for (const { x, y, delay } of LANTERNS) {
      const place = { x: x + LANTERN_AREA_WIDTH / 2, y, anchor: { x: 0.5, y: 0 }, rotation: -LANTERN_SWING };
      const lantern = this.addChild(new Sprite({ texture: lanternTexture(), ...place }));
      gsap.to(lantern, { rotation: LANTERN_SWING, delay, duration: 1.6, ease: 'sine.inOut', yoyo: true, repeat: -1 });
    }
  }
}
