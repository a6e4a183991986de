import { gsap } from 'gsap';
import type { PointData } from 'pixi.js';
import { SkeletonView } from '../../../../net/resources/SkeletonView.ts';
import { root } from '../game.ts';
import { CoinText } from '../widgets/CoinText.ts';
import { at, bold, shadowed } from '../widgets/pieces.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';

/** One jackpot win, counting up its amount. */
export class TienLenJackpotWinItem extends TienLenCompo {
  private readonly _animation: SkeletonView;
  private readonly _amount = at(7, 12, new CoinText(shadowed(bold(16))));

  constructor(skeleton: string) {
    super({ label: 'jackpotWin' });
    this._animation = this.addChild(new SkeletonView(skeleton));
    this._animation.addChild(this._amount);
    this._animation.play('animation', { loop: true, speed: 1.2 });
  }

  override show(coins: number, onCounted: () => void): void {
    root().soundController.playOpenExplosive();
    this.visible = true;
    this._animation.paused = false;
    gsap.fromTo(this._animation, { alpha: 0 }, { alpha: 1, duration: 0.2, overwrite: true });
    this._amount.countTo(coins, undefined, onCounted);
  }

  override hide(): void {
    this.visible = false;
    gsap.killTweensOf(this._animation);
    this._animation.paused = true;
    this._amount.showAtOnce(0);
  }

  getPositionTxtWin(): PointData {
    return this._amount.getGlobalPosition();
  }
}
