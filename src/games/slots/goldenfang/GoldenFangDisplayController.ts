import { texture } from '../../../net/resources/Atlases.ts';
import { SlotDisplayBase } from '../framework/SlotDisplayBase.ts';
import { atlas } from './atlases.ts';
import { game } from './game.ts';

export class GoldenFangDisplayController extends SlotDisplayBase {
  override updateBackgroundStartFreeSpin(): void {
    game().updateBackground(texture(atlas.background, 'GoldenFangBackgroundFreeSpin'));
  }

  override updateBackgroundEndFreeSpin(): void {
    game().updateBackground();
  }

  /** A stake may take all that the player has. */
  protected override isPayable(stake: number, coins: number): boolean {
    return stake <= coins;
  }
}
