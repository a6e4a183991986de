import { addCompo } from '../../../shared/sceneParts.ts';
import { symbols } from '../symbols.ts';
import { BannerBase } from './BannerBase.ts';
import { BonusShow } from './BonusShow.ts';

/** Shows how the bonus game begins. */
export class BannerSecond extends BannerBase {
  protected readonly topic = { symbol: symbols.bonus, iconY: -20, textKey: 'txtDescBanner2' };
  private _show!: BonusShow;

  protected override build(): void {
    super.build();
    this._show = addCompo(this.reels, new BonusShow());
  }

  play(): void {
    this._show.playScrollFake();
  }

  /** A show plays once; destroying it ends all its reels, particles and pending steps. */
  rest(): void {
    if (!this._show.hasStarted) return;
    this._show.dispose();
    this._show = addCompo(this.reels, new BonusShow());
  }
}
