import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';
import { SkeletonView } from '../../../net/resources/SkeletonView.ts';
import { BanCaConstants } from '../../../rules/fish/BanCaConstants.ts';
import type { CompoBaseStation } from './CompoBaseStation.ts';
import { placeOnSeat } from './seatLayout.ts';

const { MEDUSA } = BanCaConstants.SKILL_KIND;
const FADE = 0.4;

/** What a skill looks like on a seat: a flash when it comes, and the Medusa's head for as long as hers lasts. */
export class SkillAura {
  private readonly _flash = new SkeletonView('skillEffectBones');
  private _medusa?: Sprite;

  constructor(private readonly _seat: CompoBaseStation) {
    this._flash.eventMode = 'none';
    placeOnSeat(_seat.addChild(this._flash), _seat.layout, 0, -60);
  }

  flash(): void {
    this._flash.play('animation2', { onEnd: () => (this._flash.paused = true) });
  }

  /** After every change on the seat. */
  show(): void {
    const isHers = this._seat.state.skill === MEDUSA;
    const head = this._medusa;
    if (isHers && !head) {
      this._medusa = this._makeHead();
    } else if (!isHers && head) {
      this._medusa = undefined;
      gsap.to(head, { alpha: 0, duration: FADE, overwrite: true, onComplete: () => head.destroy() });
    }
  }

  private _makeHead(): Sprite {
    const head = new Sprite({ texture: texture('AtlasGunSkills', 'medusa'), anchor: 0.5, eventMode: 'none' });
    placeOnSeat(this._seat.addChild(head), this._seat.layout, 0, -190);
    gsap.from(head, { alpha: 0, duration: FADE });
    gsap.fromTo(head.scale, { x: 0.95, y: 0.95 }, { x: 1.1, y: 1.1, duration: 0.8, repeat: -1, yoyo: true });
    return head;
  }
}
