import type { PointData } from 'pixi.js';
import { Coin } from '../../core/utilities/coins.ts';
import { ownTexture } from '../MiniGameResources.ts';
import { centred, GOLD, label, SHADOW } from './looks.ts';
import { MiniCompo } from './MiniCompo.ts';

const SECONDS = { pop: 0.35, fade: 0.5 };
const RISE = 50;
const RESTING_WIDTH = 104;

/** A won amount that springs up before a glow, and rises and fades, or stays to be read in a place of its own. */
export class MiniWinEffect extends MiniCompo {
  /** From the middle of the effect. */
  restingPlace?: PointData;
  /** Seconds at its full size. */
  stay = 1.2;

  private readonly _glow = centred(ownTexture('glowWin'));
  private readonly _amount = label('', { fontSize: 54, fill: GOLD, stroke: 0x4a1500, strokeThickness: 8, ...SHADOW });

  constructor() {
    super({ label: 'miniWin', visible: false });
    this.addChild(this._glow, this._amount);
  }

  show(coinWin: number): void {
    this._amount.text = `+${Coin(coinWin)}`;
    Object.assign(this, { visible: true, alpha: 1 });
    this.pivot.y = 0;
    this.scale.set(0.2);
    Object.assign(this._amount, { x: 0, y: 0, scale: 1 });
    this._glow.alpha = 1;
    const springUp = this.play('show', { onComplete: () => (this.visible = !!this.restingPlace) });
    springUp.to(this.scale, { x: 1, y: 1, duration: SECONDS.pop, ease: 'back.out(2)' });
    if (this.restingPlace) {
      const scale = Math.min(0.5, RESTING_WIDTH / this._amount.width);
      springUp
        .to(this._glow, { alpha: 0, duration: SECONDS.fade }, `+=${this.stay}`)
        .to(this._amount, { ...this.restingPlace, duration: SECONDS.fade }, '<')
        .to(this._amount.scale, { x: scale, y: scale, duration: SECONDS.fade }, '<');
      return;
    }
    springUp
      .to(this, { alpha: 0, duration: SECONDS.fade }, `+=${this.stay}`)
      .to(this.pivot, { y: RISE, duration: SECONDS.fade }, '<');
  }

  hide(): void {
    this.stop('show');
    this.visible = false;
  }
}
