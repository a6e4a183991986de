import { symbols } from '../symbols.ts';
import { addBannerItem, BannerBase } from './BannerBase.ts';
import type { MovieBannerItem } from './MovieBannerItem.ts';

const FACES = [1, 2, 4, 2, 5, 6, 2, 8, 9, 10, 11, 2, 13, 1, 2];

/** Shows a board whose scatters move. */
export class BannerFirst extends BannerBase {
  protected readonly topic = { symbol: symbols.scatter, iconY: 0, textKey: 'txtDescBanner1' };
  private _scatters: MovieBannerItem[] = [];

  protected override build(): void {
    super.build();
    const items = FACES.map((id, index) => addBannerItem(this.reels, id, index));
    this._scatters = items.filter(({ type }) => type === symbols.scatter);
  }

  play(): void {
    for (const item of this._scatters) item.playEffect(0);
  }

  rest(): void {
    for (const item of this._scatters) item.stopEffect();
  }
}
