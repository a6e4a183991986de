import { gsap } from 'gsap';
import { Sprite, Text } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { BanCaConstants } from '../../../../rules/fish/BanCaConstants.ts';
import type { Gift } from '../../../../rules/fish/gifts.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import { ParticleEffect } from '../../../../ui/particles/ParticleEffect.ts';
import { CompoBase } from '../../../../ui/widgets/CompoBase.ts';
import type { BanCa } from '../../room/BanCa.ts';
import type { CompoBaseStation } from '../../seats/CompoBaseStation.ts';
import { giftParticles } from './giftParticles.ts';
import { GiftPicture } from './GiftPicture.ts';

const { FREE_BULLET, SPEED_BULLET, DOUBLE_BULLET } = BanCaConstants.GIFT_BOX_REWARD_TYPE;
const LASTING: readonly number[] = [FREE_BULLET, SPEED_BULLET, DOUBLE_BULLET];
const PLACE: PointData = { x: 640, y: 390 };
const GROWTH = 0.8;
const REST = 1.5;
const FLIGHT = 0.8;
const ATLAS = 'AtlasBossMini';

const light = (frame: string, scale: number) => new Sprite({ texture: texture(ATLAS, frame), anchor: 0.5, scale });

/** Shows what a fish has left for a player, and takes it to him. */
export class BonusGiftReward extends CompoBase {
  private readonly _picture: GiftPicture;

  constructor(
    private readonly _room: BanCa,
    private readonly _gift: Gift,
    private readonly _seat: CompoBaseStation,
  ) {
    super();
    this.name = 'giftReward';
    this.eventMode = 'none';
    this.position.copyFrom(PLACE);
    this._picture = new GiftPicture(_gift);
  }

  override init(): void {
    if (!this._isDisposed) return;
    this._isDisposed = false;
    const [spin, zoom, big] = [light('lightSpin', 1), light('lightZoom', 0.1), light('lightBig', 1)];
    this.addChild(spin, zoom, big);
    gsap.to(spin, { rotation: Math.PI * 2, duration: 2, repeat: -1, ease: 'none' });
    gsap.to(spin.scale, { x: 0.6, y: 0.6, duration: GROWTH, repeat: -1, yoyo: true, ease: 'none' });
    gsap.to(zoom.scale, { x: 0.6, y: 0.6, duration: 1, ease: 'none' });
    gsap.to(big.scale, { x: 2, y: 2, duration: 1.5, repeat: -1, yoyo: true, ease: 'none' });
    gsap.to(big, { alpha: 0.5, duration: 1.5, repeat: -1, yoyo: true, ease: 'none' });
    this._burst('confeti', 10, 65);
    this._burst('ribbon', 0, 25);
    this._burst('star', 10, 25);
    this.addChild(this._picture, this._makeCaption());
  }

  effectShowReward(): void {
    this._room.soundController.playSound('HopQuaMo');
    for (const part of [this._picture, this.getChildByLabel('caption')!]) {
      gsap.fromTo(part.scale, { x: 0, y: 0 }, { x: 1, y: 1, duration: GROWTH, ease: 'back.out(4)' });
    }
    this._room.after(GROWTH + REST, () => this._fly(), this);
  }

  override dispose(): void {
    if (this.destroyed) return;
    super.dispose();
    this._room.stopDelays(this);
    this._room.gameBoard.listEffects.delete(this);
    this.removeFromParent();
    this.destroy({ children: true });
  }

  /** What lasts for some seconds goes to where they run down, everything else to the coins. */
  private _fly(): void {
    // The winner has left.
    if (this._seat.destroyed) {
      this.dispose();
      return;
    }
    const { coinPlace, layout } = this._seat;
    if (LASTING.includes(this._gift.type)) {
      const [x, y] = [coinPlace.x + 72 * layout.side, coinPlace.y - 83 * layout.up];
      gsap.to(this.position, { x, y, duration: FLIGHT });
      gsap.to(this.scale, { x: 0.25, y: 0.25, duration: FLIGHT });
      gsap.to(this, { alpha: 0, duration: FLIGHT, ease: 'power2.in' });
    } else {
      gsap.to(this.position, { ...coinPlace, duration: FLIGHT });
      gsap.to(this.scale, { x: 0.1, y: 0.1, duration: FLIGHT });
    }
    this._room.after(FLIGHT, () => this.dispose(), this);
  }

  private _burst(kind: keyof typeof giftParticles, x: number, y: number): void {
    const burst = this.addChild(new ParticleEffect(texture(ATLAS, kind), giftParticles[kind]));
    burst.init();
    burst.playParticle(x, y);
  }

  private _makeCaption(): Text {
    const style = {
      fontFamily: 'Tahoma',
      fontWeight: 'bold',
      fontSize: 30,
      fill: '#ffffff',
      strokeThickness: 5,
    } as const;
    const caption = new Text({ text: this._picture.caption, anchor: 0.5, style: toTextStyle(style) });
    caption.name = 'caption';
    caption.position.y = this._picture.texture.height / 2 + 20;
    return caption;
  }
}
