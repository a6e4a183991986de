import { Container, MeshRope, Point } from 'pixi.js';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';

const ROPES = [
  { frame: 'lightningFire', points: 30 },
  { frame: 'lightningFireSmall', points: 40 },
];
const SWING = 25;
/** Milliseconds between two shapes. */
const FLICKER = 45;

/** A jagged arc of light from its own place to somewhere, and sparks where it strikes. */
export class LightningArc extends Container {
  private readonly _ropes: { points: Point[]; mesh: MeshRope }[];
  private readonly _burst: MovieClip;
  private _sinceFlicker = 0;

  constructor() {
    super({ eventMode: 'none', visible: false });
    this._ropes = ROPES.map(({ frame, points: count }) => {
      const points = Array.from({ length: count }, () => new Point());
      const mesh = this.addChild(new MeshRope({ texture: texture('AtlasEffects', frame), points }));
      mesh.blendMode = 'add';
      return { points, mesh };
    });
    this._burst = this.addChild(new MovieClip(textures('AtlasGun205', 'bullet205explode')));
    this._burst.anchor.set(0.5);
    this._burst.animationSpeed = 0.2;
  }

  /** Strikes a place in the parent's coordinates. */
  strike(x: number, y: number): void {
    const [dx, dy] = [x - this.position.x, y - this.position.y];
    const length = Math.hypot(dx, dy);
    this.rotation = Math.atan2(dy, dx);
    for (const { points } of this._ropes) points.forEach((point, i) => (point.x = (length * i) / (points.length - 1)));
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
    for (const { points } of this._ropes) {
      for (let i = 1; i < points.length - 1; i++) points[i]!.y = (Math.random() * 2 - 1) * SWING;
    }
  }
}
