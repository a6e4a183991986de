import { Container, Graphics, MeshRope, Point } from 'pixi.js';
import type { MeshGeometry } from 'pixi.js';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { leaveOutMargin } from '../../../../ui/space/WarpedSprite.ts';

const ROPES = [
  { frame: 'lightningFire', points: 30 },
  { frame: 'lightningFireSmall', points: 40 },
];
/** Pixels by which a point may lie beside the axis. */
const SWING = 50;
/** High enough for the pictures at their widest swing. */
const MASK_HEIGHT = 400;
/** Milliseconds between two shapes. */
const FLICKER = 45;

/** A jagged arc of light from its own place to somewhere, and sparks where it strikes. */
export class LightningArc extends Container {
  private readonly _ropes: Point[][];
  private readonly _movie = this.addChild(new Container());
  /** Cuts the ropes off where they strike. One pixel wide, so its scale is their length. */
  private readonly _maskLightning = new Graphics().rect(0, -MASK_HEIGHT / 2, 1, MASK_HEIGHT).fill(0xffffff);
  private readonly _burst: MovieClip;
  private _sinceFlicker = 0;

  constructor() {
    super({ eventMode: 'none', visible: false });
    this._ropes = ROPES.map(({ frame, points: count }) => {
      const picture = texture('AtlasEffects', frame);
      const points = Array.from({ length: count }, (_, i) => new Point((i * picture.width) / count, 0));
      const rope = this._movie.addChild(new MeshRope({ texture: picture, points }));
      leaveOutMargin((rope.geometry as MeshGeometry).uvs, picture);
      return points;
    });
    this._movie.mask = this.addChild(this._maskLightning);
    const look = { anchor: 0.5, animationSpeed: 0.2 };
    this._burst = this.addChild(new MovieClip(textures('AtlasGun205', 'bullet205explode'), look));
  }

  /** Strikes a place in the parent's coordinates. */
  strike(x: number, y: number): void {
    const [dx, dy] = [x - this.position.x, y - this.position.y];
    const length = Math.hypot(dx, dy);
    this.rotation = Math.atan2(dy, dx);
    this._maskLightning.scale.x = length;
    this._burst.position.x = length;
    if (this.visible) return;
    this.visible = true;
    this._burst.play();
    this._flicker();
  }

  hide(): void {
    this.visible = false;
    this._burst.stop();
  }

  step(elapsed: number): void {
    this._sinceFlicker += elapsed;
    if (this.visible && this._sinceFlicker > FLICKER) this._flicker();
  }

  /** Its ends stay where they are. */
  private _flicker(): void {
    this._sinceFlicker = 0;
    for (const points of this._ropes) {
      for (let i = 1; i < points.length - 1; i++) points[i]!.y = Math.random() * SWING;
    }
  }
}
