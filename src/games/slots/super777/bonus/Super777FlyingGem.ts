import { gsap } from 'gsap';
import { Container } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { movie } from '../looks.ts';
import { gemFrames } from './gems.ts';
import type { Gem } from './gems.ts';

/** The gem's centre in this container, at the scale with which it lands. */
const LANDED = { x: 46, y: 63, scale: 0.6 };
const SECONDS = { appear: 1, fly: 1 };

/** A found gem: it appears on its spot and flies to its multipliers. */
export class Super777FlyingGem extends Container {
  private readonly _itemWin = this.addChild(movie(atlas.bonus, 'gemAnimatedRed', 0.2, { anchor: 0.5, x: 75, y: 100 }));

  constructor() {
    super({ label: 'itemBonusWin', visible: false, eventMode: 'none' });
  }

  showEffectItem(gem: Gem, from: PointData, onLanded: () => void): void {
    this.position.copyFrom(from);
    this.visible = true;
    this._itemWin.textures = gemFrames(gem);
    gsap.fromTo(this, { alpha: 0 }, { alpha: 1, duration: SECONDS.appear });
    gsap.to(this, {
      x: gem.landing.x - LANDED.x,
      y: gem.landing.y - LANDED.y,
      scaleX: LANDED.scale,
      scaleY: LANDED.scale,
      delay: SECONDS.appear,
      duration: SECONDS.fly,
      ease: 'power2.inOut',
      onStart: () => {
        game().soundController.cue('playFlyGemBonus');
        this._itemWin.gotoAndStop(0);
      },
      onComplete: () => {
        this.resetItemWin();
        onLanded();
      },
    });
  }

  resetItemWin(): void {
    gsap.killTweensOf(this);
    this.scale.set(1);
    this.visible = false;
    this._itemWin.stop();
  }
}
