import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { stopTweensOf } from '../../../core/tweens.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { BanCaConstants } from '../../../rules/fish/BanCaConstants.ts';
import { freezeDelay } from '../../../rules/fish/fishTables.ts';
import { isBoss } from '../../../rules/fish/fishTypes.ts';
import type { EntityFish } from './EntityFish.ts';
import { optionalFrames } from './fishFrames.ts';
import { isPoseidonsSea } from './isPoseidonsSea.ts';
import { FishStunEffect } from './FishStunEffect.ts';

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
/** How often a boss gun can turn the same fish to stone. */
const STONES_OF_A_GUN = 6;
const SLOW = 0.1;
const SLOW_SECONDS = 5;
const KNOCK = { pause: 0.4, pixels: 80, seconds: 0.5 };
const STUN_SIZE_OF_POSEIDON = 80;

/** The states that stop a fish, and their looks. It swims while none is active. */
export class FishStates {
  private readonly _reasons = new Set<StandReason>();
  /** When each of them is over. */
  private readonly _ends = new Map<StandReason, gsap.core.Tween>();
  /** Put aside while it shows frames of ice or stone. */
  private _ownFrames?: Texture[];
  private _ice?: Sprite;
  private _stunEffect?: FishStunEffect;
  private _stoneCount = 0;

  constructor(private readonly _fish: EntityFish) {}

  has(reason: StandReason): boolean {
    return this._reasons.has(reason);
  }

  get standsStill(): boolean {
    return this._reasons.size > 0;
  }

  /** A stoned fish moves on the spot, and so do frames of ice. */
  get canPlayMovie(): boolean {
    if (this.has('dead') || this.has('chained')) return false;
    return !this.standsStill || this.has('stone') || this._ownFrames !== undefined;
  }

  /** Without frames of stone the fish turns grey. */
  get tint(): number {
    return this.has('stone') && !this._framesOf('Stone') ? GREY : this._fish.ownTint;
  }

  hold(reason: StandReason): void {
    // A pending freeze would stop its death animation.
    if (reason === 'dead') this._fish.room.stopDelays(this);
    this._reasons.add(reason);
    this._fish.runTween?.pause();
    this._fish.movie.stop();
  }

  release(reason: StandReason): void {
    if (!this._reasons.delete(reason)) return;
    this._ends.get(reason)?.kill();
    this._showFrames();
    this._swimOn();
  }

  stun(): void {
    if (!this._isSmall || this.standsStill) return;
    this._holdFor('stun', PreLoaderConfig.TimeStunFish, () => this.unStun());
    this._showStunEffect();
  }

  unStun(): void {
    this._stunEffect?.dispose();
    this._stunEffect = undefined;
    this.release('stun');
  }

  frozen(): void {
    const { id, type, isNote, isCaTran, room } = this._fish;
    if (!this._isSmall || isNote || isCaTran || this.has('dead')) return;
    if (PreLoaderConfig.ListFishAvoidFrozen?.includes(type)) return;
    if (this.has('frozen')) this._freeze();
    else room.after(freezeDelay(id), () => this._freeze(), this);
  }

  /** A stun from before ends with the ice. */
  unFrozen(): void {
    if (!this.has('frozen')) return;
    if (this._ice) gsap.to(this._ice, { alpha: 0, duration: 0.5, overwrite: true });
    this.unStun();
    this.release('frozen');
  }

  stone(): void {
    if (!this._isSmall || this._fish.isCaTran || this.has('dead') || this.has('stone')) return;
    this._stoneCount++;
    this._holdFor('stone', PreLoaderConfig.TimeStoneFish, () => this.unStone());
    this._fish.movie.tint = this.tint;
  }

  /** A stun from before ends with the stone. */
  unStone(): void {
    if (!this.has('stone')) return;
    this._fish.movie.tint = this._fish.ownTint;
    this.unStun();
    this.release('stone');
  }

  /** Of the boss guns only the Medusa's changes a fish, and it can't do so for ever. */
  onHitBulletSpecial(gun: number): void {
    if (gun === BanCaConstants.BOSS.MEDUSA && this._stoneCount < STONES_OF_A_GUN && !this._fish.isNote) this.stone();
  }

  effectSlow(): void {
    if (!this._canBeHindered) return;
    this._fish.runTween?.timeScale(SLOW);
    this._fish.room.after(SLOW_SECONDS, () => void this._fish.runTween?.timeScale(1), this);
  }

  /** Stops for a moment. With a shadow it is also pushed in the direction of a heading, and back. */
  effectBounce(heading: number): void {
    if (!this._canBeHindered) return;
    const fish = this._fish;
    fish.runTween?.pause();
    fish.room.after(KNOCK.pause, () => this._swimOn(), this);
    if (!fish.hasShadow) return;
    const to = { x: Math.sin(heading) * KNOCK.pixels, y: -Math.cos(heading) * KNOCK.pixels };
    // A paused swim doesn't place the fish.
    const onUpdate = (): void => {
      if (this._canBeHindered) fish.onFishSwimUpdate();
    };
    const there = { duration: KNOCK.seconds, onUpdate };
    stopTweensOf(fish.push);
    gsap.to(fish.push, { ...to, ...there });
    gsap.to(fish.push, { x: 0, y: 0, ...there, delay: KNOCK.seconds, ease: 'power1.in' });
  }

  clear(): void {
    const { room, push } = this._fish;
    room.stopDelays(this);
    stopTweensOf(push);
    push.x = push.y = 0;
    this.unStone();
    this.unFrozen();
    this.unStun();
    this._reasons.clear();
    this._stoneCount = 0;
  }

  private get _isSmall(): boolean {
    return !isBoss(this._fish.type);
  }

  /** Formations, notes and map bosses keep to their own course. */
  private get _canBeHindered(): boolean {
    const { runTween, isCaTran, isNote, isBossMap } = this._fish;
    return runTween !== undefined && !this.standsStill && !isCaTran && !isNote && !isBossMap;
  }

  private _holdFor(reason: StandReason, seconds: number | undefined, end: () => void): void {
    this.hold(reason);
    this._showFrames();
    this._ends.get(reason)?.kill();
    this._ends.set(reason, this._fish.room.after(seconds ?? 1, end, this));
  }

  private _swimOn(): void {
    if (!this.standsStill) this._fish.runTween?.resume();
  }

  private _freeze(): void {
    const { TimeFrozenFish, TimeFrozenFishInBattle } = PreLoaderConfig;
    const seconds = AppInfo.GameInfo.tournamentRoom ? TimeFrozenFishInBattle : TimeFrozenFish;
    this._holdFor('frozen', seconds, () => this.unFrozen());
    if (!this._framesOf('Frozen')) this._showIce();
  }

  /** The content has them for some types at most. A gift must not show the fish that it hides. */
  private _framesOf(state: 'Frozen' | 'Stone'): Texture[] | undefined {
    const { type, isGift } = this._fish;
    return isGift ? undefined : optionalFrames(`AtlasFish${state}`, `fish${type}${state}`);
  }

  private _showFrames(): void {
    const { movie } = this._fish;
    const stone = this.has('stone') ? this._framesOf('Stone') : undefined;
    const ofState = stone ?? (this.has('frozen') ? this._framesOf('Frozen') : undefined);
    const frames = ofState ?? this._ownFrames;
    this._ownFrames = ofState && (this._ownFrames ?? movie.textures);
    if (frames && frames !== movie.textures) movie.textures = frames;
    this._fish.moveFins();
  }

  private _showIce(): void {
    const fish = this._fish;
    this._ice ??= fish.addChild(
      new Sprite({ texture: texture('AtlasEffectsInGame', 'Freeze'), anchor: 0.5, alpha: 0 }),
    );
    this._ice.setSize(fish.movie.width, fish.movie.height);
    gsap.to(this._ice, { alpha: 0.8, duration: 1, overwrite: true });
  }

  /** Over its head. */
  private _showStunEffect(): void {
    const { width, height } = this._fish.movie;
    const effect = (this._stunEffect = this._fish.addChild(new FishStunEffect()));
    effect.position.x = width / 3;
    effect.startEffectStun(isPoseidonsSea() ? STUN_SIZE_OF_POSEIDON : Math.min(width, height));
  }
}
