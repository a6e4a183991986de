import { gsap } from 'gsap';
import type { Container, PointData } from 'pixi.js';

export interface FlightTiming {
  seconds: number;
  delay: number;
  ease: string;
}

/** Plain numbers, since `_move` reads them for every chip in every frame. */
interface Route {
  node: Container;
  toX: number;
  toY: number;
  wayX: number;
  wayY: number;
  toScale: number;
  wayScale: number;
  onArrive?: () => void;
}

/**
 * Nodes that take off in the same frame with the same timing, moved by one tween.
 * A settlement sends a thousand chips at once, and a tween for each would take most of the frame.
 */
export class Flock {
  /** By timing, the flocks that were made at `_boardingTime` and can still be joined. */
  private static readonly _boarding = new Map<string, Flock>();
  private static _boardingTime?: number;

  private readonly _routes = new Map<Container, Route>();
  private readonly _way = { done: 0 };
  private readonly _tween: gsap.core.Tween;

  static takingOffNow(timing: FlightTiming): Flock {
    const now = gsap.globalTimeline.time();
    if (now !== Flock._boardingTime) Flock._boarding.clear();
    Flock._boardingTime = now;
    const key = `${timing.seconds} ${timing.delay} ${timing.ease}`;
    let flock = Flock._boarding.get(key);
    // An empty flock has ended its tween.
    if (!flock?._routes.size) Flock._boarding.set(key, (flock = new Flock(timing)));
    return flock;
  }

  private constructor({ seconds, delay, ease }: FlightTiming) {
    this._tween = gsap.to(this._way, {
      done: 1,
      duration: seconds,
      delay,
      ease,
      immediateRender: false,
      onUpdate: () => this._move(),
      onComplete: () => this._arrive(),
    });
  }

  /** The node flies from where it is now. */
  join(node: Container, { x, y, scale }: PointData & { scale: number }, onArrive?: () => void): void {
    const way = { wayX: x - node.x, wayY: y - node.y, wayScale: scale - node.scale.x };
    this._routes.set(node, { node, toX: x, toY: y, toScale: scale, ...way, onArrive });
  }

  /** The node stays where it is, and its `onArrive` is never called. */
  leave(node: Container): void {
    if (this._routes.delete(node) && this._routes.size === 0) this._tween.kill();
  }

  private _move(): void {
    const left = 1 - this._way.done;
    for (const { node, toX, toY, wayX, wayY, toScale, wayScale } of this._routes.values()) {
      node.position.set(toX - wayX * left, toY - wayY * left);
      if (wayScale) node.scale.set(toScale - wayScale * left);
    }
  }

  private _arrive(): void {
    for (const { node, toX, toY, toScale, onArrive } of this._routes.values()) {
      this._routes.delete(node);
      node.position.set(toX, toY);
      node.scale.set(toScale);
      onArrive?.();
    }
  }
}
