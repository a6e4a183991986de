import type { PointData } from 'pixi.js';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { game } from '../game.ts';
import { V88CoinFlyEffect } from './V88CoinFlyEffect.ts';

const COINS_PER_VOLLEY = 10;
/** Seconds from the stop of the reels to each volley. */
const VOLLEY_SECONDS = [0.5, 0.7];

/** The coins that wilds throw into the bowl. A coin that has landed is used again. */
export class V88CoinFlyPool extends SlotCompo {
  readonly listAllSprite: V88CoinFlyEffect[] = [];

  protected build(): void {
    this.eventMode = 'none';
  }

  /** In free spins only the sound of the volleys is heard. */
  throwCoins(from: PointData): void {
    const { gameBoard, soundController } = game();
    const { isFreeSpin } = gameBoard;
    VOLLEY_SECONDS.forEach((seconds, volley) =>
      this.after(seconds, () => {
        soundController.cue('playCollectMiniGame');
        if (!isFreeSpin) this._throwVolley(from, volley);
      }),
    );
  }

  private _throwVolley(from: PointData, volley: number): void {
    for (let coin = 1; coin <= COINS_PER_VOLLEY; coin++) {
      this.getCoinFlying().playEffectCoinFlying(from, volley * COINS_PER_VOLLEY + coin);
    }
  }

  getCoinFlying(): V88CoinFlyEffect {
    const free = this.listAllSprite.find(({ using }) => !using);
    if (free) return free;
    const coin = this.addChild(new V88CoinFlyEffect());
    this.listAllSprite.push(coin);
    return coin;
  }
}
