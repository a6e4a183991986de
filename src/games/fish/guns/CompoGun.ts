import { gsap } from 'gsap';
import { textures } from '../../../net/resources/Atlases.ts';
import { isSkillGun } from '../../../rules/fish/BanCaConstants.ts';
import { headingTo } from '../../../rules/fish/flight.ts';
import { wrapped } from '../../../rules/fish/paths.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import { CompoBase } from '../../../ui/widgets/CompoBase.ts';
import type { EntityFish } from '../fish/EntityFish.ts';
import type { CompoBaseStation } from '../seats/CompoBaseStation.ts';
import type { Bullet } from './Bullet.ts';
import { powerOfGun } from './gunSettings.ts';

const IDLE_SPEED = 0.5;
const TURN = 0.2;
const KICK = 10;
/** Where a gun turns, from the top of its picture. */
const AXLE = 0.76;

/** The gun on a seat. Its angles are those of the screen: 0 points up and they grow clockwise. */
export class CompoGun extends CompoBase {
  movie!: MovieClip;
  /** Coins for a shot. */
  power: number;
  /** The server lets a boss gun fire its special shot. */
  isAvailable = 0;
  private _lockFish?: EntityFish;

  constructor(
    private readonly _seat: CompoBaseStation,
    readonly type = 0,
  ) {
    super();
    this.eventMode = 'none';
    this.power = powerOfGun(type);
  }

  override init(): void {
    if (!this._isDisposed) return;
    this._isDisposed = false;
    this.movie = this.addChild(new MovieClip(this._frames('idle')));
    this.movie.anchor.set(0.5, AXLE);
    this.movie.rotation = this._seat.isAtTop ? Math.PI : 0;
    this.movie.onComplete = () => this.swapStateIdleMovie();
    this.swapStateIdleMovie();
  }

  get isSkillGun(): boolean {
    return isSkillGun(this.type);
  }

  /** Where it turns, in the room. */
  get stageX(): number {
    return this._seat.position.x + this.position.x;
  }
  get stageY(): number {
    return this._seat.position.y + this.position.y;
  }

  /** False while a shot would bring nothing; it must not cost anything then. */
  canFire(): boolean {
    return true;
  }

  get lockFishID(): number {
    return this._lockFish?.id ?? 0;
  }
  set lockFishID(id: number) {
    const before = this._lockFish;
    this._lockFish = id === 0 ? undefined : (this._seat.room.gameBoard.getFishByID(id) ?? before);
    if (this._lockFish === before) return;
    before?.lockMark.refresh();
    this._lockFish?.lockMark.refresh();
  }

  angleTo(x: number, y: number): number {
    return headingTo(this.stageX, this.stageY, x, y);
  }

  /** At once, as my own gun follows the pointer. */
  aimAt(x: number, y: number): void {
    gsap.killTweensOf(this.movie, 'rotation');
    this.movie.rotation = this.angleTo(x, y);
  }

  /** As others are seen to aim. */
  rotateToAngle(angle: number): void {
    const { movie } = this;
    const rotation = movie.rotation + wrapped(angle - movie.rotation);
    gsap.to(movie, { rotation, duration: TURN, overwrite: 'auto' });
  }

  /** On every frame. */
  autoRotationGunFishLock(): void {
    if (this._lockFish) this.aimAt(this._lockFish.stageX, this._lockFish.stageY);
  }

  /** The bullet is under way when this returns. */
  fireAtAngle(angle: number, lockFishID = 0): Bullet | undefined {
    const { room, basePosition } = this._seat;
    gsap.killTweensOf(this.movie, 'rotation');
    this.movie.rotation = angle;
    this._playFire(angle);
    const bullet = room.displayController.poolManger.getBullet(this.type, basePosition, this.power, lockFishID);
    bullet.id = room.gameBoard.getNextBulletID();
    bullet.name = `compoBullet${bullet.id}`;
    bullet.fireAngle = angle;
    const length = this.movie.texture.height * AXLE;
    bullet.fireFollowAngle(this.stageX + Math.sin(angle) * length, this.stageY - Math.cos(angle) * length, angle);
    room.gameBoard.listBullet.push(bullet);
    return bullet;
  }

  swapStateIdleMovie(): void {
    this._play(this._frames('idle'), true);
    if (!this._seat.isMe) this.movie.gotoAndStop(0);
  }

  override dispose(): void {
    if (this.destroyed) return;
    super.dispose();
    this.destroy({ children: true });
  }

  private _playFire(angle: number): void {
    this._play(this._frames('fire'), false);
    const { movie } = this;
    gsap.killTweensOf(movie.position);
    movie.position.set(-Math.sin(angle) * KICK, Math.cos(angle) * KICK);
    gsap.to(movie.position, { x: 0, y: 0, duration: 0.15, ease: 'power2.out' });
  }

  private _play(frames: ReturnType<CompoGun['_frames']>, loop: boolean): void {
    const { movie } = this;
    movie.textures = frames;
    movie.loop = loop;
    movie.animationSpeed = IDLE_SPEED;
    movie.gotoAndPlay(0);
  }

  private _frames(state: 'idle' | 'fire') {
    return textures(`AtlasGun${this.type}`, `gun${this.type}${state}`);
  }
}
