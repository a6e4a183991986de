import { gsap } from 'gsap';
import { MotionPathPlugin } from 'gsap/MotionPathPlugin';
import type { Container, PointData, Texture } from 'pixi.js';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import type { MovieOptions } from '../../../ui/extensions/MovieClip.ts';

gsap.registerPlugin(MotionPathPlugin);

/**
 * Tween values for a flight at even speed through points. With `heading` the node turns along its way, and that many
 * radians further.
 */
export const curveThrough = (path: PointData[], curviness: number, heading?: number): gsap.TweenVars => ({
  motionPath: { path, curviness, autoRotate: heading, useRadians: true },
  ease: 'none',
});

/** Tween values for both scales. */
export const scaled = (scale: number): gsap.TweenVars => ({ scaleX: scale, scaleY: scale });

/** There and back once, and without end. */
export const thereAndBack = { yoyo: true, repeat: 1 } as const;
export const endlessly = { yoyo: true, repeat: -1 } as const;

/** Turns a node from 0 to `angle` again and again. */
export function spinForever(node: Container, seconds: number, angle = 2 * Math.PI): void {
  gsap.fromTo(node, { rotation: 0 }, { rotation: angle, duration: seconds, ease: 'none', repeat: -1 });
}

export interface MovieLook extends MovieOptions {
  /** Frames for each tick of the screen. */
  speed: number;
}

/** A movie that rests on its first frame and takes no taps. By default it is centred and plays once. */
export function makeMovie(frames: Texture[], { speed, ...look }: MovieLook): MovieClip {
  return new MovieClip(frames, { anchor: 0.5, loop: false, eventMode: 'none', animationSpeed: speed, ...look });
}

/** A movie that is seen only while `startMovie` plays it. */
export function makeFlash(frames: Texture[], look: MovieLook): MovieClip {
  const movie = makeMovie(frames, { ...look, visible: false });
  movie.onComplete = () => void (movie.visible = false);
  return movie;
}

export function startMovie(movie: MovieClip): void {
  movie.visible = true;
  movie.gotoAndPlay(0);
}

export function hideMovie(movie: MovieClip): void {
  movie.visible = false;
  movie.gotoAndStop(0);
}
