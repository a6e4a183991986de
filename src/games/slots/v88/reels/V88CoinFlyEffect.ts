import { gsap } from 'gsap';
import type { PointData } from 'pixi.js';
import { textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { atlas } from '../atlases.ts';

const BOWL = { x: 610, y: 86 };
const SECONDS_PER_NUMBER = 0.1;
const LAST_SCALE = 0.8;

/** How far each of a wild's twenty coins swings out. */
const OFFSETS = {
  x: [-20, 20, -20, 20, 20, -20, 20, 10, -30, -10, 130, 130, 120, 130, 130, 110, 100, 110, 90, 110],
  y: [-60, -60, 60, 60, 0, 0, -20, 50, 30, 20, -30, 10, 10, 40, -20, -20, -10, 10, 10, 10],
};

/** Two quadratic curves: anchors and control points take turns. */
function pathOf(from: PointData, number: number): PointData[] {
  const [dx, dy] = [OFFSETS.x[number - 1]!, OFFSETS.y[number - 1]!];
  return [
    from,
    { x: from.x + dx, y: from.y + dy },
    { x: from.x + 2 * dx - 20, y: (from.y + BOWL.y) / 2 + dy },
    { x: dx - number, y: -157 - dy },
    BOWL,
  ];
}

/** One coin on its way from a wild to the bowl. */
export class V88CoinFlyEffect extends MovieClip {
  using = false;

  private _path: PointData[] = [];
  private _progress = 0;

  constructor() {
    super(textures(atlas.item, 'CoinFly'), { anchor: 0.5, animationSpeed: 0.25, loop: false });
  }

  /** The coin's number, from 1 to 20, sets its path and its speed. */
  playEffectCoinFlying(from: PointData, number: number): void {
    gsap.killTweensOf(this);
    this.using = this.visible = true;
    this.alpha = 1;
    this._path = pathOf(from, number);
    this.progress = 0;
    this.gotoAndPlay(0);
    const duration = SECONDS_PER_NUMBER * number;
    gsap.to(this, { progress: 1, duration, ease: 'power1.out', onComplete: () => this.hind() });
  }

  hind(): void {
    this.using = false;
    gsap.to(this, { alpha: 0, duration: 0.1, ease: 'none', onComplete: () => void (this.visible = false) });
  }

  /** The share of the path that the coin has flown. */
  get progress(): number {
    return this._progress;
  }
  set progress(share: number) {
    this._progress = share;
    const curve = share < 0.5 ? 0 : 1;
    const t = 2 * share - curve;
    const start = this._path[2 * curve]!;
    const control = this._path[2 * curve + 1]!;
    const end = this._path[2 * curve + 2]!;
    const x0 = mix(start.x, control.x, t);
    const y0 = mix(start.y, control.y, t);
    const x1 = mix(control.x, end.x, t);
    const y1 = mix(control.y, end.y, t);
    this.position.set(mix(x0, x1, t), mix(y0, y1, t));
    this.rotation = Math.atan2(y1 - y0, x1 - x0);
    this.scale.set(mix(1, LAST_SCALE, share));
  }
}

const mix = (from: number, to: number, share: number): number => from + (to - from) * share;
