/*
 * Flies a clip to the given place, then swaps its pictures for the explosion and shakes the room.
 * The fish are looked for once, as the explosion begins, and reported through take. The shot
 * disposes of itself when the explosion clip has played through.
 */
import { gsap } from 'gsap';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { fishUnder } from '../fishUnder.ts';
import { SkillShot } from './SkillShot.ts';

const FLIGHT = 0.4;
const EXPLOSION = 0.56;
/** Pixels that it strikes each way, by the server's way of counting skills. */
const AREA = { new: 547, old: 200 };

/** Thrown to a place, where it tears everything apart. */
export class BoomBullet extends SkillShot {
  private _movie!: MovieClip;

  override run(x: number, y: number): void {
    this._movie = this.addChild(new MovieClip(this.frames('fire'), { anchor: 0.5 }));
    gsap.to(this.position, { x, y, duration: FLIGHT, ease: 'none', onComplete: () => this._explode() });
  }

  private _explode(): void {
    const movie = this._movie;
    movie.loop = false;
    movie.onComplete = () => this.dispose();
    movie.textures = this.frames('explode');
    // Spreads the frames over EXPLOSION at 60 ticks a second: 28 frames give 28 / 0.56 / 60, about
    // 0.83 frames a tick.
    movie.animationSpeed = movie.totalFrames / EXPLOSION / 60;
    this.room.shake({ from: -2, to: 3, seconds: 0.5 });
    const size = this.room.gameBoard.isNewSkillMode ? AREA.new : AREA.old;
    const { width, height } = movie.texture;
    const area = { x: this.position.x - width / 2, y: this.position.y - height / 2, width: size, height: size };
    this.take(fishUnder(this.room, [area], (fish) => fish.hasInView));
  }
}
