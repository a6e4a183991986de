/*
 * Shows the wave and picks the fish in a row of boxes along its rotation at the moment of firing.
 * They are reported STRIKE seconds later, and the shot then ends. Fish that swim into the wave in
 * between aren't caught.
 */
import { Sprite } from 'pixi.js';
import { SkeletonView } from '../../../../net/resources/SkeletonView.ts';
import { boxesAlong } from '../../../../rules/fish/aim.ts';
import { fishUnder } from '../fishUnder.ts';
import { BossShot } from './BossShot.ts';

const REACH = { aside: -50, ahead: -150, step: 150, count: 10, width: 150, height: 150 };
/** Seconds. */
const STRIKE = 0.45;

/** A wave of music through the sea. */
export class MermaidWave extends BossShot {
  override run(): void {
    this.addChild(new Sprite({ texture: this.frames('fire')[0], anchor: { x: 0.5, y: 0 } }));
    this.addChild(new SkeletonView('GunEffect104Bones')).play('animation');
    const boxes = boxesAlong(this.position.x, this.position.y, this.rotation, REACH);
    const taken = fishUnder(this.room, boxes, ({ visible }) => visible, this.mostFish).map(({ id }) => id);
    // Bound to this shot, so that disposing of it earlier cancels the strike.
    this.room.after(STRIKE, () => this._strike(taken), this);
  }

  private _strike(fishIds: readonly number[]): void {
    this.sendListFishHit(fishIds);
    this.dispose();
  }
}
