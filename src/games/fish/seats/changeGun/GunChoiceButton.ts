import { gsap } from 'gsap';
import type { PointData, Texture } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { hasTextures, textures } from '../../../../net/resources/Atlases.ts';
import type { PressEvent } from '../../../../ui/press/PressState.ts';
import { boldFontName } from '../../../../ui/widgets/fontName.ts';
import { TextureButton } from '../../../../ui/widgets/TextureButton.ts';

const FLIGHT = 0.2;

type PriceOffsets = Record<string, number | undefined>;
/** By gun and the button's state: pixels from the button's middle down to its price. */
const PRICE_OFFSETS: Record<number, PriceOffsets | undefined> = {
  0: { up: 10, hover: 13, down: 7, disable: 8 },
  1: { up: 11, hover: 15, down: 8, disable: 9 },
  2: { up: 11, hover: 15, down: 8, disable: 9 },
  3: { up: 12, hover: 15, down: 8, disable: 10 },
  4: { up: 9, hover: 15, down: 8, disable: 9 },
};
const BOSS_PRICE_OFFSETS: PriceOffsets = { up: 21, hover: 25, down: 15, disable: 21 };

const picture = (gun: number, state: string): Texture => textures('AtlasGun', `gun${gun}choice${state}`)[0]!;

/** A gun to choose. It flies out of the seat, and answers only when it has arrived. */
export class GunChoiceButton extends TextureButton {
  private _isFlying = false;

  constructor(
    readonly gun: number,
    power: number,
  ) {
    super(picture(gun, 'normal'), picture(gun, 'hover'), picture(gun, 'down'), `btnChangeGun${gun}`);
    this.visible = false;
    this.position.copyFrom(this.cornerAround({ x: 0, y: 0 }));
    if (PreLoaderConfig.IsShowNewGun) return;
    const fontFamily = boldFontName();
    this.createLabel(Coin(power), { fontFamily, fontSize: 10, fontWeight: 'bold', fill: 0xffffff });
  }

  static hasPictures(gun: number): boolean {
    return ['normal', 'hover', 'down', 'active'].every((state) => hasTextures('AtlasGun', `gun${gun}choice${state}`));
  }

  get isArmed(): boolean {
    return this.visible && !this._isFlying;
  }

  override handleEvent(event: PressEvent): void {
    super.handleEvent(event);
    this.updateLabelDimensions();
  }

  override updateLabelDimensions(): void {
    super.updateLabelDimensions();
    const offsets = PRICE_OFFSETS[this.gun] ?? BOSS_PRICE_OFFSETS;
    if (this.captionText) this.captionText.y = this.layoutHeight / 2 + (offsets[this.currentState] ?? offsets['up']!);
  }

  offer(isOwned: boolean, isInHand: boolean): void {
    this.disableSprite.texture = picture(this.gun, isOwned ? 'active' : 'disable');
    // The picture of a gun that I don't own is grey by itself.
    this.disableSprite.tint = isOwned ? 0x999999 : 0xffffff;
    this.enabled = isOwned && !isInHand;
    this.updateLabelDimensions();
  }

  /** Where its top left corner is when its middle is at this place. */
  cornerAround({ x, y }: PointData): PointData {
    return { x: x - this.layoutWidth / 2, y: y - this.layoutHeight / 2 };
  }

  /** The place is that of its top left corner. */
  flyTo(place: PointData): void {
    this.visible = true;
    this._fly(place, () => (this._isFlying = false));
  }

  flyHome(): void {
    this._fly(this.cornerAround({ x: 0, y: 0 }), () => (this.visible = false));
  }

  private _fly({ x, y }: PointData, arrive: () => void): void {
    this._isFlying = true;
    gsap.to(this.position, { x, y, duration: FLIGHT, overwrite: true, onComplete: arrive });
  }
}
