import { gsap } from 'gsap';
import type { PointData, Sprite } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { centredSprite } from '../../../shared/sceneParts.ts';
import { POPUP_CENTRE } from '../../framework/effects/WinPopupBase.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { curveThrough, scaled } from '../../lineb/motion.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';

const WAYPOINTS = [
  { x: 300, y: 200 },
  { x: 300, y: 150 },
];

/** A gift that grows in the middle of the stage and carries the heroes' points to the meter. */
export class EffectCollectMiniGame extends SlotCompo {
  private _effect!: Sprite;
  private _flight?: gsap.core.Timeline;

  protected build(): void {
    this.eventMode = 'none';
    this._effect = this.addChild(centredSprite(texture(atlas.effect, 'CollectMiniGame')));
    this.visible = false;
  }

  /** A flight that is still under way arrives at once. */
  showEffect(target: PointData, onArrived: () => void): void {
    this._flight?.progress(1);
    game().soundController.cue('playCollectMiniGame');
    this.visible = true;
    this.position.copyFrom(POPUP_CENTRE);
    this.scale.set(1);
    this.rotation = 0;
    const onComplete = (): void => {
      this.visible = false;
      onArrived();
    };
    this._flight = this.keep(gsap.timeline({ onComplete }))
      .fromTo(this._effect, scaled(0), { ...scaled(2), duration: 1 }, 0)
      .fromTo(this._effect, { rotation: 0 }, { rotation: 4 * Math.PI, duration: 1, ease: 'none' }, 0)
      .to(this, { ...curveThrough([...WAYPOINTS, target], 1, 0), ...scaled(0.05), duration: 0.8 });
  }
}
