import './display.ts';
import { AnimatedSprite, Texture } from 'pixi.js';
import type { FrameObject, Ticker } from 'pixi.js';
import { stepWhilePlaying } from './playingMovies.ts';

/**
 * An animated sprite that starts anew when it gets new frames, may play back and forth,
 * and shows nothing where it gets no frames.
 */
export class MovieClip extends AnimatedSprite {
  /** Plays to the end and back again. */
  pingPong = false;

  /** Where a movie that plays back and forth is: from 0 to the end, and from there on back. */
  private phase = 0;
  private times?: number[];

  constructor(
    frames: Texture[] | FrameObject[] = [],
    private readonly movesOn = true,
  ) {
    super(frames.length ? frames : [Texture.EMPTY], false);
    this.times = timesOf(frames);
  }

  override get textures(): Texture[] {
    return super.textures as Texture[];
  }
  override set textures(frames: Texture[] | FrameObject[]) {
    // The base sets its first frames while it is being built; only later ones start the movie.
    const isBuilt = super.textures !== null;
    super.textures = frames.length ? frames : [Texture.EMPTY];
    if (!isBuilt) return;
    this.times = timesOf(frames);
    this.gotoAndPlay(0);
  }

  override play(): void {
    super.play();
    if (this.movesOn) stepWhilePlaying(this);
  }

  override gotoAndStop(frame: number): void {
    this.phase = this.existing(frame);
    super.gotoAndStop(this.phase);
  }

  override gotoAndPlay(frame: number): void {
    this.phase = this.existing(frame);
    super.gotoAndPlay(this.phase);
  }

  override update(ticker: Ticker): void {
    if (!this.playing) return;
    const elapsed = this.animationSpeed * ticker.deltaTime;
    if (this.pingPong) this.playBackAndForth(Math.abs(elapsed));
    else if (this.times || elapsed < 0) super.update(ticker);
    else this.playOn(elapsed);
  }

  /** On most ticks the frame doesn't change, and with hundreds of movies that case must be cheap. */
  private playOn(elapsed: number): void {
    const next = this.phase + elapsed;
    if (next < Math.floor(this.phase) + 1) {
      this.phase = next;
      return;
    }
    const { totalFrames } = this;
    if (next >= totalFrames && !this.loop) {
      this.gotoAndStop(totalFrames - 1);
      this.onComplete?.();
      return;
    }
    this.phase = next % totalFrames;
    this.currentFrame = Math.floor(this.phase);
    if (next >= totalFrames) this.onLoop?.();
  }

  private playBackAndForth(elapsed: number): void {
    const round = 2 * this.totalFrames;
    const next = this.advance(elapsed);
    this.phase = next % round;
    if (next >= round && !this.loop) {
      this.gotoAndStop(0);
      this.onComplete?.();
      return;
    }
    this.currentFrame = this.frameAt(this.phase);
    if (next >= round) this.onLoop?.();
  }

  /** The phase after a number of ticks; frames with their own durations keep them. */
  private advance(elapsed: number): number {
    if (!this.times) return this.phase + elapsed;
    let phase = this.phase;
    let left = (elapsed / 60) * 1000;
    while (left > 0) {
      const time = Math.max(this.times[this.frameAt(phase)] ?? 1, 1);
      const rest = (1 - (phase % 1)) * time;
      if (left < rest) return phase + left / time;
      left -= rest;
      phase = Math.floor(phase) + 1;
    }
    return phase;
  }

  private frameAt(phase: number): number {
    const step = Math.floor(phase) % (2 * this.totalFrames);
    return step < this.totalFrames ? step : 2 * this.totalFrames - 1 - step;
  }

  private existing(frame: number): number {
    return Math.min(Math.max(Math.floor(frame) || 0, 0), this.totalFrames - 1);
  }
}

function timesOf(frames: Texture[] | FrameObject[]): number[] | undefined {
  const [first] = frames;
  if (!first || first instanceof Texture) return undefined;
  return (frames as FrameObject[]).map(({ time }) => time);
}
