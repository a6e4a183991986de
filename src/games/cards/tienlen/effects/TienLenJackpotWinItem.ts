import { gsap } from 'gsap';
import { SkeletonView } from '../../../../net/resources/SkeletonView.ts';
import { root } from '../game.ts';
import { CoinText } from '../widgets/CoinText.ts';
import { at, bold, shadowed } from '../widgets/pieces.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';

/** One jackpot win, counting up its amount. */
export class TienLenJackpotWinItem extends TienLenCompo {
  readonly amount = at(7, 12, new CoinText(shadowed(bold(16))));

  private readonly _animation: SkeletonView;

  constructor(skeleton: string) {
    super({ label: 'jackpotWin' });
    this.amount.label = 'jackpotAmount';
    this._animation = this.addChild(new SkeletonView(skeleton));
    this._animation.addChild(this.amount);
    this._animation.play('animation', { loop: true, speed: 1.2 });
  }

  override show(coins: number, onCounted: () => void): void {
    root().soundController.playOpenExplosive();
    this.visible = this.amount.visible = true;
    this._animation.paused = false;
    gsap.fromTo(this._animation, { alpha: 0 }, { alpha: 1, duration: 0.2, overwrite: true });
    this.amount.countTo(coins, undefined, onCounted);
  }

  override hide(): void {
    this.visible = false;
    gsap.killTweensOf(this._animation);
    this._animation.paused = true;
    this.amount.showAtOnce(0);
  }
}
