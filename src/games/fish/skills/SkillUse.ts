/*
 * Runs the countdown of a skill on a seat and decides what happens when it is over. One linear
 * tween raises the clock from 0 to the limit, and its updates feed the time left to the badges. At
 * most one countdown runs at a time, because a start first stops the one before.
 */
import { gsap } from 'gsap';
import { BanCaConstants } from '../../../rules/fish/BanCaConstants.ts';
import type { CompoBaseStation } from '../seats/CompoBaseStation.ts';
import { SkillBadges } from './SkillBadges.ts';

const { LIST_SKILL_KIND_COUNTDOWN } = BanCaConstants;

/** The time limit of my skill. When it ends, a one-shot skill fires by itself and the others stop. */
export class SkillUse {
  private readonly _badges: SkillBadges;
  private readonly _clock = { passed: 0 };
  private _run?: gsap.core.Tween;

  constructor(private readonly _seat: CompoBaseStation) {
    this._badges = new SkillBadges(_seat.layout);
    _seat.addChild(this._badges);
  }

  startCountDownUseSkill(kind: number, seconds: number): void {
    // Kills the earlier run, so its end can't act on the new skill. The slide out that this begins
    // is overwritten by showTimeSkill.
    this.stoptCountDownUseSkill();
    this._clock.passed = 0;
    this._badges.showTimeSkill();
    this._badges.showTime(seconds);
    this._run = gsap.to(this._clock, {
      passed: seconds,
      duration: seconds,
      ease: 'none',
      onUpdate: () => this._updateTxtUseSkill(seconds),
      onComplete: () => this._onCompleteUseSkill(kind),
    });
  }

  /** What the skill is worth, in shots. */
  showMultiple(times: number): void {
    this._badges.showMultiple(times);
  }

  stoptCountDownUseSkill(): void {
    this._run?.kill();
    this._run = undefined;
    this._badges.hideTimeSkill();
  }

  /**
   * Without this the tween could still end later and fire a skill for a seat that is gone.
   */
  dispose(): void {
    this._run?.kill();
  }

  /** The first second shows the whole number. */
  private _updateTxtUseSkill(seconds: number): void {
    const { passed } = this._clock;
    // With a limit of 15, half a second in still shows 15.00, and 1.25 seconds in shows 13.75.
    if (passed >= 1) this._badges.showTime(Math.max(seconds - passed, 0));
  }

  private _onCompleteUseSkill(kind: number): void {
    // Stopped first, so that a countdown started by the calls below isn't ended by this one.
    this.stoptCountDownUseSkill();
    if (LIST_SKILL_KIND_COUNTDOWN.includes(kind)) this._seat.resetSkill();
    else this._seat.room.displayController.firing.fireSkill();
  }
}
