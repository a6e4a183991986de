import { gsap } from 'gsap';
import type { Container, Texture } from 'pixi.js';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';

export interface Passing {
  speed?: number;
  scale?: number;
  rotation?: number;
}

/** Short-lived flashes, rings and debris. Pooled. */
export class PassingMovies {
  private readonly _idle: MovieClip[] = [];
  private readonly _busy = new Set<MovieClip>();

  /** A still picture that the caller keeps until it is released. */
  take(frames: Texture[], layer: Container): MovieClip {
    const movie = this._idle.pop() ?? new MovieClip();
    this._busy.add(movie);
    movie.textures = frames;
    movie.gotoAndStop(0);
    movie.loop = true;
    movie.onComplete = undefined;
    movie.anchor.set(0.5);
    movie.scale.set(1);
    movie.rotation = 0;
    movie.alpha = 1;
    movie.eventMode = 'none';
    return layer.addChild(movie);
  }

  /** Plays once and is gone. */
  play(
    frames: Texture[],
    layer: Container,
    x: number,
    y: number,
    { speed = 0.5, scale = 1, rotation = 0 }: Passing = {},
  ): MovieClip {
    const movie = this.take(frames, layer);
    movie.position.set(x, y);
    movie.scale.set(scale);
    movie.rotation = rotation;
    movie.animationSpeed = speed;
    movie.loop = false;
    movie.onComplete = () => this.release(movie);
    movie.gotoAndPlay(0);
    return movie;
  }

  release(movie: MovieClip): void {
    if (!this._busy.delete(movie) || movie.destroyed) return;
    gsap.killTweensOf([movie, movie.position, movie.scale]);
    movie.stop();
    movie.removeFromParent();
    this._idle.push(movie);
  }

  dispose(): void {
    for (const movie of [...this._idle, ...this._busy]) if (!movie.destroyed) movie.destroy();
    this._idle.length = 0;
    this._busy.clear();
  }
}
