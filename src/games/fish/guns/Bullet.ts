import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { textures } from '../../../net/resources/Atlases.ts';
import { fly, headingTo } from '../../../rules/fish/flight.ts';
import type { Field, Flier } from '../../../rules/fish/flight.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import { CompoBase } from '../../../ui/widgets/CompoBase.ts';
import { NodeTree } from '../collision/NodeTree.ts';
import type { EntityFish } from '../fish/EntityFish.ts';
import type { BanCa } from '../room/BanCa.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Pixels a second. */
    TimeBulletMove?: number;
  }
}

/** Of a gun whose atlas has its own burst; the others throw a net. */
const OWN_BURST = [102, 103, 104, 105, 107];
const HIT_WIDTH = 40;
const HIT_HEIGHT = 10;
const SPEED = 900;

/** Flies on, thrown back by the edges, until it meets a fish. The pool uses it again and again. */
export class Bullet extends CompoBase {
  id = -1;
  /** The seat that fired it; -1 when its player has left. */
  basePosition = -1;
  power = 0;
  /** Coins that the server has still to take for it. */
  stake = 0;
  /** A special shot: its hits are reported in their own way. */
  skill = false;
  skillSkind = -1;
  fireAngle = 0;
  /** The server said so, or its player has left: it bursts on the first fish that it meets. */
  hasHitFish = false;
  isBotFire = false;
  idle = true;

  movie!: MovieClip;
  nodeTree!: NodeTree<Bullet>;
  private _bubble?: MovieClip;
  private _lockFish?: EntityFish;
  private readonly _flier: Flier = { x: 0, y: 0, heading: 0 };

  constructor(
    readonly room: BanCa,
    readonly type: number,
  ) {
    super();
    this.eventMode = 'none';
  }

  override init(): void {
    if (!this._isDisposed) return;
    this._isDisposed = false;
    this.movie = this.addChild(new MovieClip(textures(`AtlasGun${this.type}`, `bullet${this.type}fire`)));
    this.movie.anchor.set(0.5, 0);
    this.movie.animationSpeed = 0.25;
    this.nodeTree = new NodeTree<Bullet>(this, HIT_WIDTH, HIT_HEIGHT);
  }

  get stageX(): number {
    return this._flier.x;
  }
  get stageY(): number {
    return this._flier.y;
  }

  get isMe(): boolean {
    return this.basePosition >= 0 && this.basePosition === this.room.mySeat;
  }

  get lockFishID(): number {
    return this._lockFish?.id ?? 0;
  }
  /** A fish that isn't there leaves the aim as it was. */
  set lockFishID(id: number) {
    this._lockFish = id === 0 ? undefined : (this.room.gameBoard.getFishByID(id) ?? this._lockFish);
  }

  fireFollowAngle(x: number, y: number, heading: number): void {
    Object.assign(this._flier, { x, y, heading });
    this.visible = true;
    this.movie.visible = true;
    this.movie.gotoAndPlay(0);
    this._show();
  }

  /** One frame of its flight. */
  move(milliseconds: number): void {
    const distance = ((PreLoaderConfig.TimeBulletMove ?? SPEED) * milliseconds) / 1000;
    if (this._lockFish) this._home(this._lockFish, distance);
    else fly(this._flier, distance, field());
    this._show();
  }

  /** Its flight is over: a net opens where it hit. */
  explode(): void {
    this.movie.visible = false;
    this.movie.stop();
    if (!this.room.showBubbles) {
      this.hideBullet();
      return;
    }
    const bubble = (this._bubble ??= this._makeBubble());
    bubble.visible = true;
    bubble.gotoAndPlay(0);
  }

  /** Back into the pool. */
  hideBullet(): void {
    this.visible = false;
    this.movie.scale.set(1);
    this.movie.alpha = 1;
    if (this._bubble) this._bubble.visible = false;
    this.skill = false;
    this.skillSkind = -1;
    this.hasHitFish = false;
    this.isBotFire = false;
    this._lockFish = undefined;
    this.idle = true;
  }

  override dispose(): void {
    if (this.destroyed) return;
    super.dispose();
    this.destroy({ children: true });
  }

  private _home(fish: EntityFish, distance: number): void {
    const flier = this._flier;
    flier.heading = headingTo(flier.x, flier.y, fish.stageX, fish.stageY);
    const step = Math.min(distance, Math.hypot(fish.stageX - flier.x, fish.stageY - flier.y));
    flier.x += Math.sin(flier.heading) * step;
    flier.y -= Math.cos(flier.heading) * step;
    const { appRealWidth, appRealHeight } = AppInfo;
    const isOutside = flier.x < 0 || flier.x > appRealWidth || flier.y < 0 || flier.y > appRealHeight;
    if (!isOutside) return;
    // The fish swims off the screen; the bullet stays.
    this._lockFish = undefined;
    flier.x = Math.min(Math.max(flier.x, 0), appRealWidth);
    flier.y = Math.min(Math.max(flier.y, 0), appRealHeight);
  }

  private _show(): void {
    const { x, y, heading } = this._flier;
    this.position.set(x, y);
    this.rotation = heading;
  }

  private _makeBubble(): MovieClip {
    const { type } = this;
    const isOwn = OWN_BURST.includes(type);
    const frames = isOwn
      ? textures(`AtlasGun${type}`, `bullet${type}explode`)
      : textures('AtlasBulletExplode', 'bulletExplode');
    const bubble = new MovieClip(frames);
    bubble.anchor.set(0.5);
    bubble.loop = false;
    bubble.animationSpeed = isOwn ? 0.5 : 0.4;
    bubble.scale.set(isOwn ? 1 : 1.2);
    bubble.onComplete = () => this.hideBullet();
    return this.addChild(bubble);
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
