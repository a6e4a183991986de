import { gsap } from 'gsap';
import { Circle } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { atlas } from '../atlases.ts';

const TAP_RADIUS = 70;

/** One peach of the bonus game. It bursts when it is opened, and its owner then hides it. */
export class Peach extends MovieClip {
  /** From the moment at which its value is known. */
  isOpen = false;

  constructor(index: number, place: PointData, onTap: () => void) {
    const look = { ...place, label: `traiDao${index}`, anchor: 0.5, animationSpeed: 0.2, loop: false };
    super(textures(atlas.bonusGame, 'TraiDaoRun'), look);
    this.hitArea = new Circle(0, 0, TAP_RADIUS);
    this.mouseclick = onTap;
  }

  /** Closes it again; it grows into its place in so many seconds. */
  reset(seconds: number): void {
    gsap.killTweensOf(this);
    this.isOpen = false;
    this.visible = this.interactButtonMode = true;
    this.rotation = 0;
    this.gotoAndStop(0);
    const shown = { alpha: 1, scaleX: 1, scaleY: 1, duration: seconds, ease: 'none' };
    gsap.fromTo(this, { alpha: 0, scaleX: 0, scaleY: 0 }, shown);
  }

  rock(): void {
    gsap.fromTo(this, { rotation: 0 }, { rotation: Math.PI / 45, duration: 0.4, ease: 'none', yoyo: true, repeat: 10 });
  }

  playMovies(): void {
    gsap.killTweensOf(this);
    this.isOpen = true;
    this.interactButtonMode = false;
    this.alpha = 1;
    this.gotoAndPlay(0);
    const swell = { scaleX: 1.4, scaleY: 1.4, duration: 0.3, ease: 'none', yoyo: true, repeat: 1 };
    gsap.fromTo(this, { scaleX: 1, scaleY: 1 }, swell);
  }
}
