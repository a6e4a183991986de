/*
 * Shows a beam along the shot's rotation and, after STRIKE seconds, reports the fish in a row of
 * boxes laid along it. The end of the clip and the strike may come in either order, and the later
 * one disposes of the shot.
 */
import { boxesAlong } from '../../../../rules/fish/aim.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { fishUnder } from '../fishUnder.ts';
import { SkillShot } from './SkillShot.ts';

const LENGTH = 1196;
/**
 * Twelve steps of 100 make 1200, about the LENGTH of the beam.
 */
const REACH = { aside: -50, ahead: -100, step: 100, count: 12, width: 250, height: 100 };
/** Seconds until it strikes everything in it, once. */
const STRIKE = 0.3;

/** A beam through the whole sea. */
export class LaserBullet extends SkillShot {
  private _beam!: MovieClip;
  private _hasStruck = false;

  override run(): void {
    const look = { anchor: { x: 0.49, y: 0.92 }, height: LENGTH, animationSpeed: 0.1, loop: false, autoPlay: true };
    this._beam = this.addChild(new MovieClip(this.frames('fire'), look));
    this._beam.onComplete = () => this._onCompleteMovie();
    this.room.after(STRIKE, () => this._onCheckCollision(), this);
  }

  private _onCheckCollision(): void {
    this._hasStruck = true;
    const boxes = boxesAlong(this.position.x, this.position.y, this.rotation, REACH);
    this.take(fishUnder(this.room, boxes, () => true));
    // The clip's own call came too early to dispose of the shot and won't come again.
    if (!this._beam.playing) this._onCompleteMovie();
  }

  /** However short the light is, it strikes first. */
  private _onCompleteMovie(): void {
    if (this._hasStruck) this.dispose();
  }
}
