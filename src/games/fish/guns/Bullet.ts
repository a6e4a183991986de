import { gsap } from 'gsap';
import type { Sprite } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { textures } from '../../../net/resources/Atlases.ts';
import { isOrdinaryGun } from '../../../rules/fish/BanCaConstants.ts';
import { fly, headingTo } from '../../../rules/fish/flight.ts';
import type { Field, Flier } from '../../../rules/fish/flight.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import { NodeTree } from '../collision/NodeTree.ts';
import type { EntityFish } from '../fish/EntityFish.ts';
import { isOnScreen } from '../fish/isOnScreen.ts';
import { turn } from '../fish/turn.ts';
import { Shot } from './Shot.ts';
import { tournamentShadow } from './tournamentShadow.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Pixels a second. */
    TimeBulletMove?: number;
  }
}

/** Guns with an animated bullet and a burst of their own, and the burst's scale; the others throw a net. */
const OWN_BURST: Record<number, number | undefined> = { 102: 0.6, 103: 1, 104: 1, 105: 1, 107: 1 };
const NET = 1.2;
/** A burst that pulses instead of playing to its end. */
const PULSING = 105;
const PULSE = { x: 0.55, y: 0.55, duration: 0.1, repeat: 2, yoyo: true, ease: 'none' };
const HIT_WIDTH = 40;
const HIT_HEIGHT = 10;
const SPEED = 900;
/** What the scale of a bullet that flies through the edges gains in a second. */
const GROWTH = 0.125;
/** How far the players' panel of a tournament reaches into the water. */
const PANEL = 120;
/** How far from the left edge a bullet goes on when its fish has left there. */
const SET_BACK = 100;

/** A bullet that bounces off the edges until it hits a fish. Pooled. */
export class Bullet extends Shot {
  /** The server said so, or its player has left: it bursts on the first fish that it meets. */
  hasHitFish = false;
  isBotFire = false;
  idle = true;

  movie!: MovieClip;
  nodeTree!: NodeTree<Bullet>;
  private _shadow?: Sprite;
  private _bubble?: MovieClip;
  private _lockFish?: EntityFish;
  /** The speed, in pixels a second, of a bullet that ignores the edges; 0 for all others. */
  private _straightSpeed = 0;
  private readonly _flier: Flier = { x: 0, y: 0, heading: 0 };

  protected override build(): void {
    this.movie = this.addChild(new MovieClip(this._frames(''), { anchor: { x: 0.5, y: 0 }, animationSpeed: 0.25 }));
    this._shadow = tournamentShadow(this.movie);
    this.nodeTree = new NodeTree<Bullet>(this, HIT_WIDTH, HIT_HEIGHT);
  }

  get stageX(): number {
    return this._flier.x;
  }
  get stageY(): number {
    return this._flier.y;
  }

  override get lockFishID(): number {
    return this._lockFish?.id ?? 0;
  }
  /** A fish that isn't there leaves the aim as it was. */
  override set lockFishID(id: number) {
    this._lockFish = id === 0 ? undefined : (this.room.gameBoard.getFishByID(id) ?? this._lockFish);
  }

  fireFollowAngle(x: number, y: number, heading: number): void {
    Object.assign(this._flier, { x, y, heading });
    this.fireAngle = heading;
    this.visible = true;
    this.movie.visible = true;
    if (this._shadow) this._shadow.visible = true;
    // In tournaments the shots of the others are grey.
    if (AppInfo.GameInfo.tournamentRoom && isOrdinaryGun(this.type)) {
      this.movie.textures = this._frames(this.isMe ? '' : 'Other');
    }
    if (OWN_BURST[this.type]) this.movie.gotoAndPlay(0);
    this._show();
  }

  /** Through the edges and away, growing on its way. */
  fireStraight(x: number, y: number, heading: number, speed: number): void {
    this._straightSpeed = speed;
    this.fireFollowAngle(x, y, heading);
  }

  /** One frame of its flight. */
  moveFollowAngle(milliseconds: number): void {
    const speed = this._straightSpeed || (PreLoaderConfig.TimeBulletMove ?? SPEED);
    const distance = (speed * milliseconds) / 1000;
    if (this._straightSpeed) this._leave(distance);
    else if (this._lockFish) this._home(this._lockFish, distance);
    else fly(this._flier, distance, field());
    this._show();
  }

  /** Its flight is over: a net opens where it hit. */
  explode(): void {
    this.movie.visible = false;
    if (this._shadow) this._shadow.visible = false;
    this.movie.stop();
    if (!this.room.showBubbles) return this.hideBullet();
    const bubble = (this._bubble ??= this._makeBubble());
    bubble.visible = true;
    bubble.gotoAndPlay(0);
    if (this.type !== PULSING) return;
    gsap.fromTo(bubble.scale, { x: 1, y: 1 }, { ...PULSE, overwrite: true, onComplete: () => this.hideBullet() });
  }

  /** Back into the pool. */
  hideBullet(): void {
    this.visible = false;
    this.scale.set(1);
    if (this._bubble) this._bubble.visible = false;
    this.skill = false;
    this.skillSkind = -1;
    this.hasHitFish = false;
    this.isBotFire = false;
    this._lockFish = undefined;
    this._straightSpeed = 0;
    this.idle = true;
  }

  override dispose(): void {
    if (this.destroyed) return;
    super.dispose();
    this.destroy({ children: true });
  }

  private _leave(distance: number): void {
    const flier = this._flier;
    flier.x += Math.sin(flier.heading) * distance;
    flier.y -= Math.cos(flier.heading) * distance;
    this.scale.set(this.scale.x + (GROWTH * distance) / this._straightSpeed);
    if (isOnScreen(flier)) return;
    this.room.gameBoard.removeBullet(this);
    this.hideBullet();
  }

  private _home(fish: EntityFish, distance: number): void {
    const flier = this._flier;
    const { stageX, stageY } = fish;
    const [wayX, wayY] = [stageX - flier.x, stageY - flier.y];
    const way = Math.sqrt(wayX * wayX + wayY * wayY);
    const share = way > distance ? distance / way : 1;
    flier.heading = headingTo(flier.x, flier.y, stageX, stageY);
    flier.x += wayX * share;
    flier.y += wayY * share;
    const left = AppInfo.GameInfo.tournamentRoom ? PANEL : 0;
    if (flier.x >= left && isOnScreen(flier)) return;
    // The fish swims off the screen; the bullet stays.
    this._lockFish = undefined;
    if (flier.x < left) Object.assign(flier, { x: left + SET_BACK, heading: -flier.heading });
    flier.x = Math.min(flier.x, AppInfo.appRealWidth);
    flier.y = Math.min(Math.max(flier.y, 0), AppInfo.appRealHeight);
  }

  private _show(): void {
    const { x, y, heading } = this._flier;
    this.position.set(x, y);
    turn(this, heading);
  }

  private _frames(owner: '' | 'Other') {
    return textures(`AtlasGun${this.type}`, `bullet${owner}${this.type}fire`);
  }

  private _makeBubble(): MovieClip {
    const { type } = this;
    const size = OWN_BURST[type];
    const frames = size
      ? textures(`AtlasGun${type}`, `bullet${type}explode`)
      : textures('AtlasBulletExplode', 'bulletExplode');
    const look = { anchor: 0.5, scale: size ?? NET, animationSpeed: size ? 0.5 : 0.4, loop: type === PULSING };
    return this.addChild(new MovieClip(frames, { ...look, onComplete: () => this.hideBullet() }));
  }
}

const water: Field = { left: 0, right: 0, bottom: 0 };

/** In tournaments the left edge belongs to the players' panel. */
function field(): Field {
  water.left = AppInfo.GameInfo.tournamentRoom ? 30 : 0;
  water.right = AppInfo.appRealWidth;
  water.bottom = AppInfo.appRealHeight;
  return water;
}
