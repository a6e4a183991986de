/*
 * Flies a shell to the given place, picks the visible fish there and then, and sends one piece to
 * each. The catch is reported at the burst, before the pieces arrive. From then on step moves them
 * all by one shared clock, shows the hit on fish that still exist, and disposes of the shot.
 */
import { gsap } from 'gsap';
import { textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import type { EntityFish } from '../../fish/EntityFish.ts';
import { isOnScreen } from '../../fish/isOnScreen.ts';
import { fishUnder } from '../fishUnder.ts';
import { hitBulletCentaur } from '../gunHits.ts';
import { BossShot } from './BossShot.ts';

const FLIGHT = 0.2;
/** Milliseconds. */
const PIECE_FLIGHT = 400;
const BEND = Math.tan(Math.PI / 6);

interface Piece {
  movie: MovieClip;
  fish: EntityFish;
  /**
   * Where the fish was at the burst. The piece flies there even if the fish swims on.
   */
  x: number;
  y: number;
}

/** A shell that bursts into pieces, and each piece finds a fish. */
export class CentaurShell extends BossShot {
  private readonly _pieces: Piece[] = [];
  private _flown = 0;

  override run(x: number, y: number): void {
    const shell = this.addChild(new MovieClip(textures('AtlasGun102', 'bullet102fly'), { anchor: 0.5 }));
    gsap.to(this.position, { x, y, duration: FLIGHT, ease: 'none', onComplete: () => this._burst(shell) });
  }

  override step(elapsed: number): void {
    if (!this._pieces.length) return;
    this._flown += elapsed;
    const t = Math.min(this._flown / PIECE_FLIGHT, 1);
    for (const piece of this._pieces) this._movePiece(piece, t);
    if (t < 1) return;
    for (const { fish } of this._pieces) if (!fish.destroyed) hitBulletCentaur(fish);
    this.dispose();
  }

  override dispose(): void {
    // The pieces lie in the room's effect layer and belong to the pool, so destroying the shot's
    // children wouldn't remove them.
    for (const { movie } of this._pieces) this.room.displayController.skills.movies.release(movie);
    this._pieces.length = 0;
    super.dispose();
  }

  private _burst(shell: MovieClip): void {
    if (!this.isGunThere) return this.dispose();
    const { layerEffect, displayController } = this.room;
    const { x, y } = this.position;
    const targets = fishUnder(this.room, undefined, isSeen, this.mostFish);
    shell.visible = false;
    displayController.skills.movies.play(textures('AtlasGun102', 'bullet102Boom'), layerEffect, x, y);
    for (const fish of targets) {
      const movie = displayController.skills.movies.take(textures('AtlasGun102', 'bullet102Piece'), layerEffect);
      movie.animationSpeed = 1 / 8;
      movie.play();
      this._pieces.push({ movie, fish, x: fish.stageX, y: fish.stageY });
    }
    this.sendListFishHit(targets.map(({ id }) => id));
    // Without pieces step returns at once, so nothing else would end the shot.
    if (!targets.length) this.dispose();
  }

  /** Along a bend to where the fish was, facing its way. */
  private _movePiece({ movie, x: toX, y: toY }: Piece, t: number): void {
    const { x, y } = this.position;
    // The bend is the midpoint moved left and up by half the other axis's distance times BEND,
    // about 0.58. From (0, 0) to (200, 100) it lies near (71, -8), and halfway through its time
    // the piece is near (86, 21).
    const bendX = (x + toX) / 2 - (Math.abs(toY - y) / 2) * BEND;
    const bendY = (y + toY) / 2 - (Math.abs(toX - x) / 2) * BEND;
    const [start, middle, end] = [(1 - t) ** 2, 2 * t * (1 - t), t ** 2];
    movie.position.set(start * x + middle * bendX + end * toX, start * y + middle * bendY + end * toY);
    // Half the curve's derivative, which is enough, as only its direction counts.
    const [wayX, wayY] = [(1 - t) * (bendX - x) + t * (toX - bendX), (1 - t) * (bendY - y) + t * (toY - bendY)];
    movie.rotation = Math.atan2(wayY, wayX);
  }
}

const isSeen = ({ visible, stageX: x, stageY: y }: EntityFish): boolean => visible && isOnScreen({ x, y });
