import './display.ts';
import { AnimatedSprite, Texture } from 'pixi.js';
import type { AnimatedSpriteOptions, FrameObject, Ticker } from 'pixi.js';
import { stepWhilePlaying } from './playingMovies.ts';

/** What a sprite takes, and how it plays. */
export type MovieOptions = Omit<AnimatedSpriteOptions, 'textures' | 'autoUpdate'>;

/**
 * An animated sprite that starts anew when it gets new frames, may play back and forth,
 * and shows nothing where it gets no frames.
 */
export class MovieClip extends AnimatedSprite {
  /** Plays to the end and back again. */
  pingPong = false;

  /** Where a movie that plays back and forth is: from 0 to the end, and from there on back. */
  private _phase = 0;
  private _times?: number[];

  constructor(frames: Texture[] | FrameObject[] = [], { autoPlay, ...options }: MovieOptions = {}) {
    super({ ...options, textures: frames.length ? frames : [Texture.EMPTY], autoUpdate: false });
    this._times = timesOf(frames);
    if (autoPlay) this.play();
  }

  override get textures(): Texture[] {
    return super.textures as Texture[];
  }
  override set textures(frames: Texture[] | FrameObject[]) {
    // The base sets its first frames while it is being built; only later ones start the movie.
    const isBuilt = super.textures !== null;
    super.textures = frames.length ? frames : [Texture.EMPTY];
    if (!isBuilt) return;
    this._times = timesOf(frames);
    this.gotoAndPlay(0);
  }

  override play(): void {
    super.play();
    stepWhilePlaying(this);
  }

  override gotoAndStop(frame: number): void {
    this._phase = this._existing(frame);
    super.gotoAndStop(this._phase);
  }

  override gotoAndPlay(frame: number): void {
    this._phase = this._existing(frame);
    super.gotoAndPlay(this._phase);
  }

  override update(ticker: Ticker): void {
    if (!this.playing) return;
    const elapsed = this.animationSpeed * ticker.deltaTime;
    if (this.pingPong) this._playBackAndForth(Math.abs(elapsed));
    else if (this._times || elapsed < 0) super.update(ticker);
    else this._playOn(elapsed);
  }

  /** On most ticks the frame doesn't change, and with hundreds of movies that case must be cheap. */
  private _playOn(elapsed: number): void {
    const next = this._phase + elapsed;
    if (next < Math.floor(this._phase) + 1) {
      this._phase = next;
      return;
    }
    const { totalFrames } = this;
    if (next >= totalFrames && !this.loop) {
      this.gotoAndStop(totalFrames - 1);
      this.onComplete?.();
      return;
    }
    this._phase = next % totalFrames;
    this.currentFrame = Math.floor(this._phase);
    if (next >= totalFrames) this.onLoop?.();
  }

  private _playBackAndForth(elapsed: number): void {
    const round = 2 * this.totalFrames;
    const next = this._advance(elapsed);
    this._phase = next % round;
    if (next >= round && !this.loop) {
      this.gotoAndStop(0);
      this.onComplete?.();
      return;
    }
    this.currentFrame = this._frameAt(this._phase);
    if (next >= round) this.onLoop?.();
  }

  /** The phase after a number of ticks; frames with their own durations keep them. */
  private _advance(elapsed: number): number {
    if (!this._times) return this._phase + elapsed;
    let phase = this._phase;
    let left = (elapsed / 60) * 1000;
    while (left > 0) {
      const time = Math.max(this._times[this._frameAt(phase)] ?? 1, 1);
      const rest = (1 - (phase % 1)) * time;
      if (left < rest) return phase + left / time;
      left -= rest;
      phase = Math.floor(phase) + 1;
    }
    return phase;
  }

  private _frameAt(phase: number): number {
    const step = Math.floor(phase) % (2 * this.totalFrames);
    return step < this.totalFrames ? step : 2 * this.totalFrames - 1 - step;
  }

  private _existing(frame: number): number {
    return Math.min(Math.max(Math.floor(frame) || 0, 0), this.totalFrames - 1);
  }
}

function timesOf(frames: Texture[] | FrameObject[]): number[] | undefined {
  const [first] = frames;
  if (!first || first instanceof Texture) return undefined;
  return (frames as FrameObject[]).map(({ time }) => time);
}
