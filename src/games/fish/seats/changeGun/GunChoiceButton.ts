import { gsap } from 'gsap';
import type { PointData } from 'pixi.js';
import { Coin } from '../../../../core/utilities/coins.ts';
import { hasTexture, texture } from '../../../../net/resources/Atlases.ts';
import { TextureButton } from '../../../../ui/widgets/TextureButton.ts';

const FLIGHT = 0.2;
const picture = (gun: number, state: string) => texture('AtlasGun', `gun${gun}choice${state}0`);

/** A gun to choose. It flies out of the seat, and answers only when it has arrived. */
export class GunChoiceButton extends TextureButton {
  private _isFlying = false;

  constructor(
    readonly gun: number,
    /** Shown on it, if at all. */
    power?: number,
  ) {
    super(picture(gun, 'normal'), picture(gun, 'hover'), picture(gun, 'down'), `btnChangeGun${gun}`);
    this.disableSprite.tint = 0xffffff;
    this.visible = false;
    if (power === undefined) return;
    this.createLabel(Coin(power), { fontSize: 14, fontWeight: 'bold', fill: '#ffffff', strokeThickness: 3 });
  }

  /** The price stands at the gun's foot. */
  override updateLabelDimensions(): void {
    super.updateLabelDimensions();
    if (this.captionText) this.captionText.y = this.layoutHeight * 0.72;
  }

  static hasPictures(gun: number): boolean {
    return ['normal', 'hover', 'down', 'active'].every((state) => hasTexture('AtlasGun', `gun${gun}choice${state}0`));
  }

  offer(isOwned: boolean, isInHand: boolean): void {
    this.disableSprite.texture = picture(this.gun, isOwned ? 'active' : 'disable');
    this.enabled = isOwned && !isInHand;
  }

  /** Places are those of its middle. */
  flyTo({ x, y }: PointData): void {
    const [left, top] = [x - this.layoutWidth / 2, y - this.layoutHeight / 2];
    this.visible = true;
    this._isFlying = true;
    const onComplete = (): void => void (this._isFlying = false);
    gsap.to(this.position, { x: left, y: top, duration: FLIGHT, ease: 'back.out(1.4)', overwrite: true, onComplete });
  }

  flyHome(): void {
    this._isFlying = true;
    const [x, y] = [-this.layoutWidth / 2, -this.layoutHeight / 2];
    const onComplete = (): void => void (this.visible = false);
    gsap.to(this.position, { x, y, duration: FLIGHT, overwrite: true, onComplete });
  }

  get isArmed(): boolean {
    return this.visible && !this._isFlying;
  }
}
