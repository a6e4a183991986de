import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { HEIGHT_ITEM, SETTLE, WIND_UP } from './reelLook.ts';

const REST_Y = -133;
const PASS_SECONDS = 0.15;

/** The strip behind a column. It turns with it, and comes to rest a little earlier. */
export class Super777ScrollLineBackground extends SlotCompo {
  private _spin?: gsap.core.Timeline;

  protected build(): void {
    this.addChild(new Sprite({ texture: texture(atlas.background, 'BgSpin'), anchor: { x: 0.5, y: 0 }, y: -120 }));
    this.y = REST_Y;
  }

  playEffectScrollBg(passes: number): void {
    const top = HEIGHT_ITEM - this.height / 2;
    const roll = { y: REST_Y + 2.5 * HEIGHT_ITEM, duration: PASS_SECONDS, ease: 'none', repeat: passes };
    this._spin?.kill();
    this._spin = this.keep(gsap.timeline({ defaults: { immediateRender: false } }))
      .to(this, { y: REST_Y + 2 * HEIGHT_ITEM, duration: WIND_UP.seconds, ease: WIND_UP.ease })
      .fromTo(this, { y: top - 20 }, roll)
      .fromTo(this, { y: top }, { y: REST_Y, duration: SETTLE.seconds, ease: SETTLE.ease });
  }
}
