import { gsap } from 'gsap';
import { Sprite, Texture } from 'pixi.js';
import { Observable } from '../../../../core/Observable.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { CARD_BACK } from '../../../../rules/cards/tienlen/shapes.ts';
import { stopTweensOf } from '../../../../ui/extensions/display.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { CARDS } from '../atlases.ts';

const SELECT_RISE = 30;
const FLIP = { duration: 0.2, ease: 'none' };

type CardListener = (card: TienLenCardSprite) => void;

/** One card, face or back. It rises when selected, dims when it can't be played, and flips by squeezing its width. */
export class TienLenCardSprite extends Sprite {
  id = CARD_BACK;
  /** On a flying back of the deal: the id of the card that it lands on. */
  refId = -1;

  private readonly _onSelected = new Observable<TienLenCardSprite>();
  private readonly _onDeselected = new Observable<TienLenCardSprite>();
  private _isSelected = false;
  private _isAvailability = true;
  private _cardOver?: Sprite;
  private _cardOverlay?: Graphics;

  constructor(id: number) {
    super({ anchor: 0.5 });
    this.updateTexture(id);
    this.on('pointerover', () => this.setCardOver(true));
    this.on('pointerout', () => this.setCardOver(this._isSelected));
    this.mouseclick = () => {
      this.setSelect(!this._isSelected);
      (this._isSelected ? this._onSelected : this._onDeselected).notifyObservers(this);
    };
    this.setInteractive(false);
  }

  get isBack(): boolean {
    return this.id >= CARD_BACK;
  }

  get isSelected(): boolean {
    return this._isSelected;
  }

  updateTexture(id: number): void {
    this.id = id;
    this.label = `card${id}`;
    this.texture = this.isBack ? texture(CARDS, 'card_bg') : (textures(CARDS, 'card')[id] ?? Texture.EMPTY);
  }

  setInteractive(on: boolean): void {
    this.interactButtonMode = on;
  }

  /** Listeners are notified of clicks only, not of `setSelect`. */
  addSelectedObservable(listener: CardListener): void {
    this._onSelected.add(listener);
  }

  addDeselectedObservable(listener: CardListener): void {
    this._onDeselected.add(listener);
  }

  setSelect(on: boolean): void {
    if (on === this._isSelected) return;
    this._isSelected = on;
    this.setCardOver(on);
    gsap.to(this, { y: on ? -SELECT_RISE : 0, duration: 0.15, ease: 'power2.out', overwrite: true });
  }

  tweenScaleUp(scaleX: number): void {
    this.visible = true;
    gsap.fromTo(this.scale, { x: 0 }, { x: scaleX, ...FLIP });
  }

  tweenScaleDown(onComplete: () => void): void {
    this.visible = true;
    gsap.to(this.scale, { x: 0, ...FLIP, onComplete });
  }

  endFlip(scaleX: number): void {
    stopTweensOf(this.scale);
    this.scale.x = scaleX;
  }

  setCardOver(on: boolean): void {
    if (on)
      this._cardOver ??= this.addChild(
        new Sprite({ texture: texture(CARDS, 'card_over'), anchor: 0.5, eventMode: 'none' }),
      );
    if (this._cardOver) this._cardOver.visible = on;
  }

  setCardEnabled(on: boolean): void {
    this._dim(on ? 0 : 0.3);
  }

  setCardAvailability(on: boolean): void {
    if (on === this._isAvailability) return;
    this._isAvailability = on;
    this._dim(on ? 0 : 0.5);
    this.setInteractive(on);
  }

  stopTweens(): void {
    stopTweensOf(this);
    stopTweensOf(this.scale);
  }

  /** Makes it a plain picture where it lies: no selection, no marks, no listeners. */
  release(): void {
    this.stopTweens();
    this._onSelected.clear();
    this._onDeselected.clear();
    this._isSelected = false;
    this._isAvailability = true;
    this._dim(0);
    this.setCardOver(false);
    this.setInteractive(false);
  }

  reset(): void {
    this.release();
    this.visible = false;
    this.scale.set(1);
    this.position.set(0);
    this.rotation = 0;
    this.refId = -1;
  }

  dispose(): void {
    if (!this.destroyed) this.destroy({ children: true });
  }

  private _dim(alpha: number): void {
    const { width, height } = this.texture;
    if (alpha > 0) this._cardOverlay ??= this.addChild(Graphics.RoundedRect(-width / 2, -height / 2, width, height, 5));
    if (this._cardOverlay) Object.assign(this._cardOverlay, { alpha, visible: alpha > 0 });
  }
}
