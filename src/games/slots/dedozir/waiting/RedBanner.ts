import { BannerBase } from './BannerBase.ts';
import { DedOzirWaitingFrame } from './DedOzirWaitingFrame.ts';

/** Demonstrates free spins: heroes turn wild. */
export class RedBanner extends BannerBase {
  protected readonly seconds = 4;

  protected build(): void {
    this.addChild(
      new DedOzirWaitingFrame({ caption: 'txtDesBannerRed', heroes: { frame: 'listHeroRed', x: 70, y: 50 } }),
    );
    this.addBoard(105, ['3 6 9 8 7', '3 5w 4w 5w 3w', '3 4w 10 5w 4w']);
  }
}
