import type { TienLenGameMovie } from '../table/TienLenGameMovie.ts';
import { TienLenCoinWinEffect } from './TienLenCoinWinEffect.ts';
import type { CoinFlight } from './TienLenCoinWinEffect.ts';

const MOST_COINS = 20;
const COINS_WITHOUT_A_BET = 10;

/** Reuses coin flights. Idle ones stay hidden on the scene's effect layer. */
export class TienLenCoinWinPool {
  readonly poolEffect: TienLenCoinWinEffect[] = [];

  constructor(private readonly _game: TienLenGameMovie) {}

  showCoinWinEffect(flight: CoinFlight): void {
    let effect = this.poolEffect.find(({ idle }) => idle);
    if (!effect) this.poolEffect.push((effect = new TienLenCoinWinEffect()));
    this._game.layerEffect.addChild(effect).show(flight, flight.count || this._countOf(flight.coins));
  }

  clear(): void {
    for (const effect of this.poolEffect) effect.clear();
  }

  dispose(): void {
    for (const effect of this.poolEffect.splice(0)) effect.dispose();
  }

  private _countOf(coins: number): number {
    const bet = this._game.componentController.compoInfoTable.betCoin;
    return bet > 0 ? Math.min(MOST_COINS, Math.ceil(coins / bet)) : COINS_WITHOUT_A_BET;
  }
}
