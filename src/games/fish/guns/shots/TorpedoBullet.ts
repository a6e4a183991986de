/*
 * Flies a torpedo from edge to edge, knocks the fish it meets aside and reports them at the end of
 * each crossing. A timer arms it, and the next edge then starts a spin, during which it flies on
 * but hits nothing. When the spin ends it stops, catches the fish under it, sends a last report
 * and stays until its cloud has faded. The flier holds the true place and heading, and the shot,
 * its box and its lights follow from them.
 */
import { gsap } from 'gsap';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { shuffleArray } from '../../../../core/utilities/lists.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { turnedBox } from '../../../../rules/fish/aim.ts';
import { BOMB } from '../../../../rules/fish/fishTypes.ts';
import { fly } from '../../../../rules/fish/flight.ts';
import type { Field, Flier } from '../../../../rules/fish/flight.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { CoinParticleEffect } from '../../../../ui/particles/CoinParticleEffect.ts';
import type { EmitterConfig } from '../../../../ui/particles/EmitterConfig.ts';
import { BLAST } from '../../effects/winParticles.ts';
import type { EntityFish } from '../../fish/EntityFish.ts';
import { idleOf } from '../../pools/idleOf.ts';
import type { CompoBaseStation } from '../../seats/CompoBaseStation.ts';
import { fishUnder, isMet } from '../fishUnder.ts';
import { SkillShot } from './SkillShot.ts';
import { TorpedoLight } from './TorpedoLight.ts';

const SPEED = 2000;
/** An armed torpedo slows down with every bounce. */
const BRAKE = 200;
/**
 * The longest way between two looks for fish, in pixels. At full speed a frame of 100 ms covers
 * 200 pixels, which are flown as 60, 60, 60 and 20.
 */
const PACE = 60;
const EFFECT_SECONDS = 15;
/** Seconds before the end of its time at which it is armed. */
const ARMED = 5;
const SPIN = { seconds: 2, turns: 5 };
const FISH_A_REPORT = 5;
const CLOUD = 1.2;

const PARTICLE = {
  ...BLAST,
  alpha: { start: 0.74, end: 0 },
  scale: { start: 3, end: 5 },
  speed: { start: 400, end: 0 },
  lifetime: { min: 1, max: 1 },
} satisfies EmitterConfig;

/**
 * Bounces between the edges through all fish until it is armed and explodes. The player has the normal gun meanwhile.
 */
export class TorpedoBullet extends SkillShot {
  private _movie!: MovieClip;
  private _speed = SPEED;
  private _isArmed = false;
  private _isSpinning = false;
  /**
   * Set by the blast. It ends the flight, while the shot itself lives on for CLOUD seconds.
   */
  private _isOver = false;
  /** The fish hit in this crossing. */
  private readonly _listHitFish: number[] = [];
  private readonly _lights: TorpedoLight[] = [];
  private readonly _flier: Flier = { x: 0, y: 0, heading: 0 };
  private readonly _field: Field = { left: 0, right: AppInfo.appRealWidth, bottom: AppInfo.appRealHeight };
  /** As large as its picture, with the top left corner at its place. */
  private readonly _box = { x: 0, y: 0, width: 0, height: 0 };

  constructor(
    seat: CompoBaseStation,
    type: number,
    private readonly _effectSeconds = EFFECT_SECONDS,
  ) {
    super(seat, type);
  }

  override run(): void {
    this._movie = this.addChild(
      new MovieClip(this.frames('fire'), { anchor: 0.5, animationSpeed: 0.1, autoPlay: true }),
    );
    this._box.width = this._movie.texture.width;
    this._box.height = this._movie.texture.height;
    // Position and rotation must be set before this, for later they are only copied from the
    // flier.
    Object.assign(this._flier, { x: this.position.x, y: this.position.y, heading: this.rotation });
    // With the usual 15 seconds it is armed after 10. However short the time is, it flies unarmed
    // for at least one second.
    this.room.after(Math.max(this._effectSeconds - ARMED, 1), () => (this._isArmed = true), this);
    this._launchLight();
    // Gives the gun back at the start of the flight. The call in dispose then finds nothing left
    // to do.
    this.finish();
  }

  override step(elapsed: number): void {
    const distance = (this._speed * elapsed) / 1000;
    // After the blast _run isn't called any more, so the lights still under way are moved here.
    if (this._isOver) for (const light of this._lights) light.move(distance);
    // In short steps, or it would leap over small fish.
    for (let left = distance; left > 0 && !this._isOver; left -= PACE) this._run(Math.min(left, PACE));
  }

  /** Spins and blows up: at an edge when it is armed, or when the server ends the skill. */
  effectExplode(): void {
    // Every further edge calls this again while it spins, and a second spin would bring a second
    // blast.
    if (this._isSpinning) return;
    this._isSpinning = true;
    this._movie.textures = this.frames('explode');
    this.room.soundController.playSoundTorpedoSpin();
    // Only the picture turns. The shot's own rotation remains the heading of the flight.
    gsap.to(this._movie, {
      rotation: SPIN.turns * 2 * Math.PI,
      duration: SPIN.seconds,
      onComplete: () => this._explode(),
    });
  }

  override dispose(): void {
    // They lie in the effect layer, not in the shot, so they must be destroyed separately.
    for (const light of this._lights) light.destroy({ children: true });
    this._lights.length = 0;
    super.dispose();
  }

  private _run(distance: number): void {
    for (const light of this._lights) light.move(distance);
    const edges = fly(this._flier, distance, this._field);
    const { x, y, heading } = this._flier;
    this.position.set(x, y);
    this._box.x = x;
    this._box.y = y;
    this.rotation = heading;
    if (!this._isSpinning) this._pushFish();
    if (edges > 0) this._onCompleteForward();
  }

  private _onCompleteForward(): void {
    this._sendFishHit();
    if (this._isArmed) {
      // The edge that starts the spin costs no speed. The next ones bring it from 2000 to 1800,
      // 1600 and so on, but not below BRAKE.
      if (this._isSpinning) this._speed = Math.max(this._speed - BRAKE, BRAKE);
      this.effectExplode();
    } else {
      this._launchLight();
    }
  }

  private _pushFish(): void {
    for (const fish of this.room.gameBoard.listFish) {
      if (!isMet(fish, this._box, this._listHitFish)) continue;
      this._flash();
      fish.states.effectBounce(this.rotation);
      // Explosive fish are knocked aside too, but stay off the list and so out of the report.
      if (!isExplosive(fish)) this._listHitFish.push(fish.id);
    }
  }

  private _flash(): void {
    const { movies } = this.room.displayController.skills;
    const flash = movies.take([texture('AtlasGun204', 'effectHitFish')], this.room.layerEffect);
    flash.position.copyFrom(this.position);
    flash.rotation = this.rotation;
    gsap.fromTo(flash.scale, { x: 0, y: 0 }, { x: 1.5, y: 1.5, duration: 0.2 });
    gsap.to(flash, { alpha: 0, duration: 0.4, onComplete: () => movies.release(flash) });
  }

  private _launchLight(): void {
    const light = idleOf(this._lights, () => this.room.layerEffect.addChild(new TorpedoLight()));
    const { x, y, heading } = this._flier;
    light.run(x, y, heading);
    this.room.shake({ from: -1, to: 1, seconds: 0.1 });
  }

  private _explode(): void {
    this._isOver = true;
    this._movie.visible = false;
    const art = [{ framerate: 8, loop: true, textures: textures('AtlasGun204', 'effectBoom') }];
    const cloud = this.room.layerEffect.addChild(new CoinParticleEffect({ ...PARTICLE, art }));
    cloud.init();
    cloud.playParticle(this.position.x, this.position.y);
    this.room.soundController.playBoom();
    const { width, height } = this._movie.texture;
    const blast = turnedBox(this.position, width, height, this.rotation);
    const last = fishUnder(this.room, [blast], (fish) => fish.hasInView && !isExplosive(fish) && !fish.hasItem);
    // The list may still hold hits of the unfinished crossing, and no fish may be reported twice
    // in it.
    for (const { id } of shuffleArray(last)) if (!this._listHitFish.includes(id)) this._listHitFish.push(id);
    this._sendFishHit();
    this.room.after(CLOUD, () => this.dispose(), this);
  }

  private _sendFishHit(): void {
    // Empties the list, so the same fish can be hit again in the next crossing. Of 8 hits, 3
    // chosen at random are dropped for good and 5 are sent. With no hits nothing is sent.
    const hit = this._listHitFish.splice(0);
    while (hit.length > FISH_A_REPORT) hit.splice(Math.floor(Math.random() * hit.length), 1);
    if (hit.length) this.sendListFishHit(hit);
  }
}

/** These types catch other fish by their own rules. */
const isExplosive = ({ isRedFish, type }: EntityFish): boolean => isRedFish || type === BOMB;
