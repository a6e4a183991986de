import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import type { TienLenJackpotRate } from '../../../../net/protocol/tienlen/messages.ts';
import { SkeletonView } from '../../../../net/resources/SkeletonView.ts';
import { root } from '../game.ts';
import { loadSkeleton } from '../resources.ts';
import { CoinText } from '../widgets/CoinText.ts';
import { at, bold, named, shadowed, YELLOW } from '../widgets/pieces.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';

const COUNT_SECONDS = 3;

/** The table's jackpot on its looping animation. A click shows what each win type pays of it. */
export class TienLenJackpotCompo extends TienLenCompo {
  readonly txtReward = this.addChild(at(7, 2, new CoinText(shadowed(bold(20, YELLOW)))));

  private _animReward?: SkeletonView;
  private _hasRates = false;

  constructor() {
    super();
    this.txtReward.visible = false;
    void loadSkeleton('SpineJackpotReward').then((name) => this.destroyed || this._addAnimation(name));
  }

  override show(amount: number): void {
    this._setShown(true);
    if (amount > (PreLoaderConfig.TweenTextCoinToJackpot ?? 0)) this.txtReward.countTo(amount, COUNT_SECONDS);
    else this.txtReward.showAtOnce(amount);
  }

  override hide(): void {
    this._setShown(false);
    this.txtReward.stop();
  }

  showRewardInfo(): void {
    if (this._hasRates) root().popupController.showPopupInfoJackpot();
    else root().requestController.jackpotWinRate();
  }

  /** Only the first list counts. */
  updateJackpotRate(rates: readonly TienLenJackpotRate[]): void {
    if (!this._hasRates) root().popupController.updateInfoJackpot(rates);
    this._hasRates = true;
    root().popupController.showPopupInfoJackpot();
  }

  private _addAnimation(skeleton: string): void {
    const animation = this.addChild(at(180, 50, named('tableJackpot', new SkeletonView(skeleton))));
    animation.addChild(this.txtReward).visible = true;
    animation.play('normal', { loop: true, speed: 1.2 });
    animation.interactButtonMode = true;
    animation.mouseclick = () => this.showRewardInfo();
    this._animReward = animation;
    this._setShown(this.visible);
  }

  private _setShown(isShown: boolean): void {
    this.visible = isShown;
    if (this._animReward) this._animReward.paused = !isShown;
  }
}
