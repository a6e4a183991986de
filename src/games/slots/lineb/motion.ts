import { gsap } from 'gsap';
import { MotionPathPlugin } from 'gsap/MotionPathPlugin';
import type { Container, PointData, Texture } from 'pixi.js';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';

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

export interface MovieLook extends Partial<PointData> {
  /** Frames for each tick of the screen. */
  speed: number;
  scale?: number;
  anchor?: PointData;
  loop?: boolean;
  visible?: boolean;
}

/** A movie that rests on its first frame and takes no taps. By default it is centred and plays once. */
export function makeMovie(frames: Texture[], look: MovieLook): MovieClip {
  const { speed, x = 0, y = 0, scale = 1, anchor = { x: 0.5, y: 0.5 }, loop = false, visible = true } = look;
  const movie = Object.assign(new MovieClip(frames), { animationSpeed: speed, x, y, loop, visible });
  movie.eventMode = 'none';
  movie.anchor.copyFrom(anchor);
  movie.scale.set(scale);
  return movie;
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
