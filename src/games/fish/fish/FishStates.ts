import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { texture, textures } from '../../../net/resources/Atlases.ts';
import { isBoss } from '../../../rules/fish/fishTypes.ts';
import { stopTweensOf } from '../../../ui/extensions/display.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import type { EntityFish } from './EntityFish.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Seconds that fish stand still. */
    TimeStunFish?: number;
    TimeFrozenFish?: number;
    TimeFrozenFishInBattle?: number;
    TimeStoneFish?: number;
    ListFishAvoidFrozen?: number[];
  }
}

export type StandReason = 'dead' | 'stun' | 'frozen' | 'stone' | 'chained';

const GREY = 0x8f8f8f;
/** A boss gun turns the same fish to stone so often. */
const STONES_OF_A_GUN = 6;
const SLOW = 0.1;
const SLOW_SECONDS = 5;
const PUSH = 80;
/** So many fish freeze one after the other, a tenth of a second apart. */
const FREEZE_TURNS = 20;

/** Why a fish stands still. It swims and moves its fins while there is no reason not to. */
export class FishStates {
  private readonly _reasons = new Set<StandReason>();
  /** When each of them is over. */
  private readonly _ends = new Map<StandReason, gsap.core.Tween>();
  private _ice?: Sprite;
  private _stars?: MovieClip;
  private _stoneCount = 0;

  constructor(private readonly _fish: EntityFish) {}

  has(reason: StandReason): boolean {
    return this._reasons.has(reason);
  }

  get standsStill(): boolean {
    return this._reasons.size > 0;
  }

  hold(reason: StandReason): void {
    // Ice that is still on its way would stop the frames of its death.
    if (reason === 'dead') this._fish.room.stopDelays(this);
    this._reasons.add(reason);
    this._fish.runTween?.pause();
    this._fish.movie.stop();
  }

  release(reason: StandReason): void {
    if (!this._reasons.delete(reason)) return;
    // Whoever wakes from ice or stone has slept the stun off too.
    if (reason !== 'stun') this._reasons.delete('stun');
    this._show();
    if (this.standsStill) return;
    this._fish.runTween?.resume();
    this._fish.moveFins();
  }

  stun(): void {
    if (!this._isSmall || this._fish.isCaTran || this.standsStill) return;
    this._holdFor('stun', PreLoaderConfig.TimeStunFish);
  }

  /** Fish don't freeze all at the same moment, but each at the same one on all phones. */
  frozen(): void {
    const { id, type, isNote, isCaTran, room } = this._fish;
    if (!this._isSmall || isNote || isCaTran || this.has('dead')) return;
    if (PreLoaderConfig.ListFishAvoidFrozen?.includes(type)) return;
    const { TimeFrozenFish, TimeFrozenFishInBattle } = PreLoaderConfig;
    const seconds = AppInfo.GameInfo.tournamentRoom ? TimeFrozenFishInBattle : TimeFrozenFish;
    if (this.has('frozen')) this._holdFor('frozen', seconds);
    else room.after((id % FREEZE_TURNS) / 10, () => this._holdFor('frozen', seconds), this);
  }

  stone(): void {
    if (!this._isSmall || this._fish.isCaTran || this.has('dead') || this.has('stone')) return;
    this._stoneCount++;
    this._holdFor('stone', PreLoaderConfig.TimeStoneFish);
  }

  /** By a gun, which can't do it for ever. */
  stoneByGun(): void {
    if (this._stoneCount < STONES_OF_A_GUN && !this._fish.isNote) this.stone();
  }

  effectSlow(): void {
    const { runTween, isCaTran, isNote, room } = this._fish;
    if (!runTween || this.standsStill || isCaTran || isNote) return;
    runTween.timeScale(SLOW);
    room.after(SLOW_SECONDS, () => void this._fish.runTween?.timeScale(1), this);
  }

  /** Pushed aside in the direction of a heading, and back. */
  effectBounce(heading: number): void {
    const { push, isCaTran, isNote } = this._fish;
    if (this.standsStill || isCaTran || isNote) return;
    gsap.to(push, {
      x: Math.sin(heading) * PUSH,
      y: -Math.cos(heading) * PUSH,
      duration: 0.5,
      repeat: 1,
      yoyo: true,
      overwrite: true,
    });
  }

  clear(): void {
    this._fish.room.stopDelays(this);
    stopTweensOf(this._fish.push);
    this._fish.push.x = this._fish.push.y = 0;
    this._reasons.clear();
    this._stoneCount = 0;
    this._show();
  }

  private get _isSmall(): boolean {
    return !isBoss(this._fish.type);
  }

  private _holdFor(reason: StandReason, seconds = 1): void {
    const { room } = this._fish;
    this.hold(reason);
    this._show();
    this._ends.get(reason)?.kill();
    this._ends.set(
      reason,
      room.after(seconds, () => this.release(reason), this),
    );
  }

  private _show(): void {
    const { movie } = this._fish;
    if (!movie) return;
    if (this.has('stone')) movie.tint = GREY;
    else if (movie.tint === GREY) movie.tint = 0xffffff;
    this._showIce(this.has('frozen'));
    this._showStars(this.has('stun'));
  }

  private _showIce(shown: boolean): void {
    if (shown && !this._ice) {
      const ice = new Sprite({ texture: texture('AtlasEffectsInGame', 'Freeze'), anchor: 0.5, alpha: 0 });
      this._ice = this._fish.addChild(ice);
    }
    if (!this._ice) return;
    const { width, height } = this._fish.movie.texture;
    this._ice.setSize(width * 1.1, height * 1.1);
    gsap.to(this._ice, { alpha: shown ? 0.8 : 0, duration: shown ? 1 : 0.5, overwrite: true });
  }

  private _showStars(shown: boolean): void {
    if (shown && !this._stars) {
      this._stars = this._fish.addChild(new MovieClip(textures('AtlasEffectsInGame', 'Stun')));
      this._stars.anchor.set(0.5);
      this._stars.animationSpeed = 0.3;
    }
    if (!this._stars) return;
    const { width, height } = this._fish.movie.texture;
    const { texture: stars } = this._stars;
    // Over its head.
    this._stars.position.x = width / 3;
    this._stars.scale.set(Math.min(width, height) / Math.max(stars.width, stars.height));
    this._stars.visible = shown;
    if (shown) this._stars.play();
    else this._stars.stop();
  }
}
