/*
 * Plays the whole life of a gift on screen: it grows amid turning lights and bursts of particles,
 * rests, flies off and disposes of itself. `build` lays out the parts and starts the lights, and
 * `effectShowReward` must come after it because it looks up the caption made there. The steps are
 * chained by the room's delays: the flight starts after 0.8 + 1.5 = 2.3 seconds and the effect is
 * disposed of after 3.1.
 */
import { gsap } from 'gsap';
import { Sprite, Text } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { BanCaConstants } from '../../../../rules/fish/BanCaConstants.ts';
import type { Gift } from '../../../../rules/fish/gifts.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import { ParticleEffect } from '../../../../ui/particles/ParticleEffect.ts';
import { RoomEffect } from '../../effects/RoomEffect.ts';
import type { BanCa } from '../../room/BanCa.ts';
import type { CompoBaseStation } from '../../seats/CompoBaseStation.ts';
import { ConfigParticleConfeti, ConfigParticleRibbon, ConfigParticleStarFly } from './giftParticles.ts';
import { GiftPicture } from './GiftPicture.ts';

const { FREE_BULLET, SPEED_BULLET, DOUBLE_BULLET } = BanCaConstants.GIFT_BOX_REWARD_TYPE;
/**
 * Gifts that run for a time. Their type decides in `_fly` how the flight ends.
 */
const LASTING: readonly number[] = [FREE_BULLET, SPEED_BULLET, DOUBLE_BULLET];
const GROWTH = 0.8;
const REST = 1.5;
const FLIGHT = 0.8;
const STARS_DELAY = 0.05;
/** Towards the seat's badge, where the seconds of a lasting gift run down. */
const BADGE = { x: 40, y: 50 };
const ATLAS = 'AtlasBossMini';

const light = (frame: string, scale: number) => new Sprite({ texture: texture(ATLAS, frame), anchor: 0.5, scale });

/** Shows a gift dropped by a fish, and flies it to the winner. */
export class BonusGiftReward extends RoomEffect {
  private readonly _picture: GiftPicture;
  /**
   * Made with the object, but added and initialised in `build`, which has to happen before they
   * are played.
   */
  private readonly _bursts = {
    confetti: new ParticleEffect(texture(ATLAS, 'confeti'), ConfigParticleConfeti),
    stars: new ParticleEffect(texture(ATLAS, 'star'), ConfigParticleStarFly),
    ribbons: new ParticleEffect(texture(ATLAS, 'ribbon'), ConfigParticleRibbon),
  };

  constructor(
    room: BanCa,
    private readonly _gift: Gift,
    private readonly _seat?: CompoBaseStation,
  ) {
    super(room);
    this.name = 'giftReward';
    this._picture = new GiftPicture(_gift);
  }

  protected override build(): void {
    const [spin, zoom, big] = [light('lightSpin', 1), light('lightZoom', 0.1), light('lightBig', 1)];
    // Children added later are drawn above: lights at the back, then the particles, then picture
    // and caption.
    this.addChild(spin, zoom, big);
    // A full turn at even speed ends where it began, so the repeat shows no jump.
    gsap.to(spin, { rotation: Math.PI * 2, duration: 2, repeat: -1, ease: 'none' });
    gsap.to(spin.scale, { x: 0.6, y: 0.6, duration: GROWTH, repeat: -1, yoyo: true, ease: 'none' });
    // The kill after 0.8 seconds cuts this short, so the scale stays near 0.1 + 0.5 * 0.8 = 0.5
    // and doesn't reach 0.6.
    gsap.to(zoom.scale, { x: 0.6, y: 0.6, duration: 1, ease: 'none' });
    gsap.to(big.scale, { x: 2, y: 2, duration: 1.5, repeat: -1, yoyo: true, ease: 'none' });
    gsap.to(big, { alpha: 0.5, duration: 1.5, repeat: -1, yoyo: true, ease: 'none' });
    // Once the picture has grown, only the rays go on moving.
    this.room.after(GROWTH, () => gsap.killTweensOf([zoom.scale, big, big.scale]), this);
    for (const burst of Object.values(this._bursts)) this.addChild(burst).init();
    this.addChild(this._picture, this._makeCaption());
  }

  /** `to` is the winner's coin icon. */
  effectShowReward(to: PointData): void {
    const { confetti, stars, ribbons } = this._bursts;
    const offset = this._flightOffset;
    this.room.soundController.playHopQuaMo();
    for (const part of [this._picture, this.getChildByLabel('caption')!]) {
      // This ease shoots well past full size before it settles at 1.
      gsap.fromTo(part.scale, { x: 0, y: 0 }, { x: 1, y: 1, duration: GROWTH, ease: 'back.out(10)' });
    }
    confetti.playParticle(10, 65);
    ribbons.playParticle(0, 25);
    this.room.after(STARS_DELAY, () => stars.playParticle(10, 25), this);
    this.room.after(GROWTH + REST, () => this._fly(to, offset), this);
  }

  /** How far the flight ends before its target. A picture that reaches the stage's edge turns it round. */
  private get _flightOffset(): PointData {
    const { width, height } = this._picture.texture;
    // Example: a picture 200 wide at x = 150 gives 150 + 10 - 100 = 60. That is below 120, so the
    // offset is 120; at x = 400 it is 310 and the offset -120.
    const left = this.position.x + 10 - width / 2;
    const bottom = this.position.y + 55 + height / 2;
    return { x: left < 120 ? 120 : -120, y: bottom + 50 > AppInfo.appRealHeight ? -100 : 50 };
  }

  /** A lasting gift fades beside the coins, any other shrinks into them. */
  private _fly(to: PointData, offset: PointData): void {
    if (LASTING.includes(this._gift.type)) {
      // Badges lie towards the middle of the stage: below the coins for a seat at the top, above
      // them for one at the bottom. Without a seat there is no shift.
      const badge = this._seat ? { x: BADGE.x, y: this._seat.isAtTop ? BADGE.y : -BADGE.y } : { x: 0, y: 0 };
      // The offset is subtracted: for a target of (500, 300), an offset of (-120, 50) and a seat
      // at the top, the flight ends at (500 + 120 + 40, 300 - 50 + 50) = (660, 300).
      gsap.to(this.position, { x: to.x - offset.x + badge.x, y: to.y - offset.y + badge.y, duration: FLIGHT });
      gsap.to(this, { alpha: 0, duration: FLIGHT });
    } else {
      // Only a tenth of the offset is left, so the same target and offset give (512, 295), almost
      // on the coins.
      gsap.to(this.position, { x: to.x - offset.x / 10, y: to.y - offset.y / 10, duration: FLIGHT });
      gsap.to(this.scale, { x: 0.1, y: 0.1, duration: FLIGHT });
    }
    // Runs as long as the tweens above, so a change to FLIGHT keeps both in step.
    this.room.after(FLIGHT, () => this.dispose(), this);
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
    // `effectShowReward` finds the caption by this name, so both must change together.
    caption.name = 'caption';
    // Measured from the texture, so the caption stays 20 below the middle of the picture's lower
    // edge whatever the gift.
    caption.position.y = this._picture.texture.height / 2 + 20;
    return caption;
  }
}
