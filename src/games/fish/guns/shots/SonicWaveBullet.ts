import { turnedBox } from '../../../../rules/fish/aim.ts';
import type { Box } from '../../../../rules/fish/aim.ts';
import type { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { isOnScreen } from '../../fish/isOnScreen.ts';
import { fishUnder } from '../fishUnder.ts';
import { SkillShot } from './SkillShot.ts';

/** Milliseconds. */
const LIFE = 2000;
const RING_EVERY = 50;
/** Milliseconds in which a ring's scale grows by 1. */
const GROWTH = 900;
/** Pixels a second. */
const SPEED = 1020;
const SMALLEST = 0.1;
/** Square pixels that all rings together strike, however many there are. */
const STRIKES = 300_000;

/** Rings of sound that grow as they cross the sea. They strike once, when the first one leaves it. */
export class SonicWaveBullet extends SkillShot {
  private readonly _listSonic: MovieClip[] = [];
  private _life = 0;
  private _toNextRing = RING_EVERY;
  private _hasStruck = false;

  override run(): void {
    this._generateSonic();
  }

  override step(elapsed: number): void {
    this._life += elapsed;
    for (this._toNextRing -= elapsed; this._toNextRing <= 0; this._toNextRing += RING_EVERY) this._generateSonic();
    let hasLeft = false;
    for (let i = this._listSonic.length - 1; i >= 0; i--) {
      const ring = this._listSonic[i]!;
      this._moveSonicFollowAngle(ring, elapsed);
      if (isOnScreen(ring.position)) continue;
      hasLeft = true;
      this._listSonic.splice(i, 1);
      this._movies.release(ring);
    }
    if (hasLeft && !this._hasStruck) this._onCheckCollision();
    if (this._life > LIFE) this.dispose();
  }

  override dispose(): void {
    for (const ring of this._listSonic) this._movies.release(ring);
    this._listSonic.length = 0;
    super.dispose();
  }

  private get _movies() {
    return this.room.displayController.skills.movies;
  }

  private _generateSonic(): void {
    const ring = this._movies.take(this.frames('fire'), this.room.layerFish);
    ring.position.copyFrom(this.position);
    ring.rotation = this.rotation;
    ring.scale.set(SMALLEST);
    this._listSonic.push(ring);
  }

  private _moveSonicFollowAngle(ring: MovieClip, elapsed: number): void {
    const distance = (SPEED * elapsed) / 1000;
    const { x, y } = ring.position;
    ring.position.set(x + Math.sin(ring.rotation) * distance, y - Math.cos(ring.rotation) * distance);
    ring.scale.set(ring.scale.x + elapsed / GROWTH);
  }

  /** Few rings strike further to the sides than many. */
  private _onCheckCollision(): void {
    this._hasStruck = true;
    const area = this._listSonic.reduce(
      (sum, { texture, scale }) => sum + texture.width * texture.height * scale.x ** 2,
      0,
    );
    const boxes = this._listSonic.map((ring) => boundsOf(ring, STRIKES / area));
    this.take(fishUnder(this.room, boxes, () => true));
  }
}

/** What the turned picture covers, drawn so many times wider. */
function boundsOf({ position, rotation, texture, scale }: MovieClip, wider: number): Box {
  return turnedBox(position, texture.width * scale.x * wider, texture.height * scale.y, rotation);
}
