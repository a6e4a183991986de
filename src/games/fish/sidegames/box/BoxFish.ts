import { gsap } from 'gsap';
import type { PointData } from 'pixi.js';
import { textures } from '../../../../net/resources/Atlases.ts';
import { Track } from '../../../../rules/fish/paths.ts';
import type { PathPlace } from '../../../../rules/fish/paths.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';

const REPEAT = 3;
/** Round the middle of the room. */
const PATH_ARRAY: readonly PointData[] = [
  { x: 640, y: 180 },
  { x: 320, y: 360 },
  { x: 640, y: 540 },
  { x: 960, y: 360 },
];
const place: PathPlace = { x: 0, y: 0, rotation: 0 };

/** What the dishes hide. */
export class BoxFish extends MovieClip {
  private readonly _way = new Track();
  private _share = 0;

  constructor() {
    super(textures('AtlasFish', 'fish10Swim'), { x: 10, anchor: 0.5, scale: 0.8, animationSpeed: 0.2, autoPlay: true });
  }

  get share(): number {
    return this._share;
  }
  set share(share: number) {
    this._share = share;
    this._way.at(share, place);
    this.position.set(place.x, place.y);
    this.rotation = place.rotation;
    // Never on its back.
    this.scale.y = Math.abs(this.scale.x) * (Math.abs(place.rotation) > Math.PI / 2 ? -1 : 1);
  }

  /** Swims round the room; `origin` is where its new parent has its own. */
  runOutWhenLose(origin: PointData, seconds: number): void {
    const round = PATH_ARRAY.map(({ x, y }) => ({ x: x - origin.x, y: y - origin.y }));
    const { x, y } = this.position;
    this._way.through([{ x, y }, ...Array.from({ length: REPEAT }, () => round).flat()]);
    this.gotoAndPlay(0);
    gsap.to(this, { share: 1, duration: seconds, delay: 0.5, ease: 'none' });
  }
}
