import { gsap } from 'gsap';
import { Container, Rectangle, Sprite } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { stopTweensOf } from '../../../../core/tweens.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { centredMovie } from '../looks.ts';

const FACE_Y = 20;
/** The picked card's banknote jumps up and falls into its place. */
const FACE_JUMP = [-30, -40, FACE_Y];

/** A face-down card with a banknote under it. */
export class MonoFreeSpinCard extends Container {
  isChoose = false;
  readonly positionDefault: PointData;
  private readonly _item = this.addChild(centredMovie(textures(atlas.free, 'ItemChooseFree'), 0.3));
  private readonly _itemMoney = this.addChild(
    new Sprite({ anchor: 0.5, y: FACE_Y, visible: false, eventMode: 'none' }),
  );
  private _isShowItem = false;

  constructor(index: number, onTap: () => void) {
    super({ label: `card${index}`, hitArea: new Rectangle(-65, -26, 125, 125) });
    this.positionDefault = { x: 360 + 140 * index, y: 620 };
    this.position.copyFrom(this.positionDefault);
    this._item.anchor.y = 0.6;
    this.mouseclick = onTap;
    const growTo = (scale: number) => (): void =>
      void gsap.to(this._item, { scaleX: scale, scaleY: scale, duration: 0.4, ease: 'back.out(3)' });
    this.pointerOver(growTo(1.05));
    this.pointerOut(growTo(1));
    this.enabledItem(false);
  }

  enabledItem(enabled: boolean): void {
    this.interactButtonMode = enabled;
    if (!enabled) this._item.gotoAndStop(0);
  }

  /** Animates the card as long as it can be picked. */
  gotoAndPlay(): void {
    if (this.interactive) this._item.gotoAndPlay(0);
  }

  /** `value` is a position in the board's `listValueMoney`, from 1. */
  showValueItem(value: number): void {
    const note = game().gameBoard.listValueMoney[value - 1];
    if (this._isShowItem || note === undefined) return;
    const { _itemMoney: face } = this;
    stopTweensOf(face);
    this._isShowItem = face.visible = true;
    face.alpha = 1;
    face.texture = texture(atlas.free, `money${note}${this.isChoose ? 'Normal' : 'Disable'}`);
    if (!this.isChoose) return;
    const growth = { scaleX: 1, scaleY: 1, duration: 0.2, ease: 'power1.inOut' };
    gsap.fromTo(face, { scaleX: 0, scaleY: 0 }, growth);
    gsap.to(face, { keyframes: { y: FACE_JUMP }, duration: growth.duration });
  }

  resetItem(): void {
    gsap.killTweensOf(this);
    this.alpha = 1;
    this.position.copyFrom(this.positionDefault);
    this.isChoose = this._isShowItem = false;
    gsap.to(this._itemMoney, { alpha: 0, duration: 0.5, onComplete: () => (this._itemMoney.visible = false) });
  }
}
