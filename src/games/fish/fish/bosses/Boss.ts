import type { Texture } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { textures } from '../../../../net/resources/Atlases.ts';
import type { Curve, PathPoint } from '../../../../rules/fish/paths.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import type { NodeTree } from '../../collision/NodeTree.ts';
import type { BanCa } from '../../room/BanCa.ts';
import { EntityFish } from '../EntityFish.ts';
import type { BossPlay, BossRecord } from './BossRecord.ts';
import { RouteRunner } from './RouteRunner.ts';

export interface Showing {
  /** Frames advanced in 1/60 s. */
  speed?: number;
  /** Plays once and then calls this. */
  onEnd?: () => void;
  /** Runs when this frame is reached in each loop, or at the end of a shorter movie. */
  cue?: { frame: number; action: () => void };
}

const SPEED = 0.25;

/** Any boss; its record describes its looks and behaviour. */
export class Boss extends EntityFish {
  private _play!: BossPlay;
  private _route?: RouteRunner;
  private _isOver = false;
  private _hasMusic = false;

  constructor(
    room: BanCa,
    type: number,
    readonly record: BossRecord,
    /** Came with the announcement; some choose their side by it. */
    readonly pathNumber = 0,
  ) {
    super(room, type);
    this.isBossMap = record.isBossMap;
    this.turnsAlong = record.heading === 'along';
    this.shadowAlpha = record.shadowAlpha ?? this.shadowAlpha;
    this.lockMark.isStill = record.hasStillLock ?? false;
  }

  override init(): void {
    if (!this._isDisposed) return;
    super.init();
    // The configuration's table of scales wins.
    if (this.record.scale && !PreLoaderConfig.IsUseScaleFish) this.scale.set(this.record.scale);
    this.movie.animationSpeed = this._speed;
    this._play = this.record.play(this);
  }

  override run(path: readonly PathPoint[] = []): void {
    const { soundController } = this.room;
    if (this.record.holdsPlaylist) soundController.playlist.stopGameBGSound(this);
    this.record.music?.play(soundController);
    this._hasMusic = true;
    this.showSwim();
    this._route = new RouteRunner(this, this._play.route(path), () => this._leave());
    this._route.start();
    // A move of length 0 ends at once.
    if (this.destroyed) return;
    this.refreshInView();
  }

  /** Along a smooth curve. */
  swim(points: readonly PathPoint[], seconds: number, onEnd: () => void, curve?: Curve): void {
    if ((this.record.heading ?? 'side') === 'side') this.face(points.at(-1)!.x - points[0]!.x);
    this.glide(points, seconds, onEnd, curve);
  }

  /** To the left below 0, to the right above. */
  face(side: number): void {
    const { scale } = this.movie;
    scale.x = side < 0 ? -Math.abs(scale.x) : Math.abs(scale.x);
  }

  showSwim(): void {
    this.show(this.swimFrames);
  }

  /** Other frames, from the first one on; its shadow shows them too. */
  override show(frames: Texture[], { speed = this._speed, onEnd, cue }: Showing = {}): void {
    const { movie } = this;
    let last = -1;
    const comeTo = (frame: number): void => {
      const from = last;
      last = frame;
      if (cue && isBetween(cue.frame, from, frame)) cue.action();
    };
    movie.onFrameChange = undefined;
    movie.textures = frames;
    movie.animationSpeed = speed;
    movie.loop = !onEnd;
    // Out of view the movie is put back to its start, which is no loop.
    movie.onFrameChange = (frame) => (movie.playing ? comeTo(frame) : (last = Math.min(last, frame)));
    movie.onComplete =
      onEnd &&
      (() => {
        comeTo(Infinity);
        onEnd();
      });
    movie.gotoAndPlay(0);
  }

  /** Unless it has died or left by then. */
  after(seconds: number, action: () => void): gsap.core.Tween {
    return this.room.after(seconds, action, this);
  }

  /** New fish that it keeps for itself, if it does so. */
  get listNoteFish(): EntityFish[] | undefined {
    return this._play.listNoteFish;
  }

  frames(name: string, atlas = this.record.atlas): Texture[] {
    return textures(atlas, name);
  }

  override getNodeTree(): readonly NodeTree[] {
    return this._play.nodes ?? super.getNodeTree();
  }

  override onHitBullet(tint?: number): void {
    super.onHitBullet(tint);
    this._play.onHit?.();
  }

  /** A lightning chain holds it before it dies: then the next boss may come already. */
  override hold(): void {
    this._end();
    super.hold();
  }

  override die(): void {
    super.die();
    if (!this.record.showsWinLate) this.showWin();
  }

  /** Shows the killer's reward, once. */
  showWin(): void {
    this.callBackShowEffect?.();
    this.callBackShowEffect = undefined;
  }

  /** The room's own music comes back: when the boss is gone, or earlier by this call. */
  endMusic(): void {
    if (!this._hasMusic) return;
    this._hasMusic = false;
    const { soundController } = this.room;
    this.record.music?.stop(soundController);
    soundController.playlist.playGameBGSound(this);
  }

  /** Bosses are made anew each time. */
  override addToPool(): void {
    this.dispose();
  }

  override dispose(): void {
    if (this.destroyed) return;
    this._end();
    this.endMusic();
    this._play.dispose?.();
    this.movie.onFrameChange = this.movie.onComplete = undefined;
    super.dispose();
  }

  protected override makeMovie(): MovieClip {
    return this.record.swimFrames ? new MovieClip(this.record.swimFrames()) : super.makeMovie();
  }

  protected override showDeath(): void {
    if (this._play.die) this._play.die(() => this.dispose());
    else super.showDeath();
  }

  private _leave(): void {
    if (this._play.leave) this._play.leave();
    else this.dispose();
  }

  private get _speed(): number {
    return this.record.speed ?? SPEED;
  }

  /** Releases whatever it holds, and is no longer the room's boss. */
  private _end(): void {
    if (this._isOver) return;
    this._isOver = true;
    const { gameBoard, inputGate, soundController } = this.room;
    this._route?.stop();
    this.movie.onFrameChange = this.movie.onComplete = undefined;
    this.stopSwimming();
    this._play.end?.();
    inputGate.release(this);
    soundController.stopBossComingSound();
    if (gameBoard.currentBoss === this) gameBoard.currentBoss = undefined;
  }
}

/** Whether a movie has reached this frame, allowing for skipped frames and for looping. */
const isBetween = (frame: number, from: number, to: number): boolean =>
  from <= to ? from < frame && frame <= to : from < frame || frame <= to;
