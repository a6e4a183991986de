import type { Container, PointData } from 'pixi.js';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { Coin } from '../../../core/utilities/coins.ts';
import { NumberUtils } from '../../../core/utilities/NumberUtils.ts';
import { CoinParticleEffect } from '../../../ui/particles/CoinParticleEffect.ts';
import type { CoinParticleConfig } from '../../../ui/particles/CoinParticleEffect.ts';
import { FreezeAllEffect } from '../effects/FreezeAllEffect.ts';
import type { TokenWinEffect } from '../effects/TokenWinEffect.ts';
import { COINMOVIE, richBurstsOf } from '../effects/winParticles.ts';
import { idleOf } from '../pools/idleOf.ts';
import type { BanCa } from './BanCa.ts';
import { MIDDLE, NO_SEAT_TARGET } from './places.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Fish types whose death stuns all fish, freezes them, and shakes the room. */
    ListFishIDStun?: number[];
    ListFishIDFrozen?: number[];
    ListFishIDVibrate?: number[];
    IsDisableHandlerGem?: boolean;
  }
}

/** From this ratio of win to stake on, a catch sounds like a big one. */
const BIG_CATCH = 50;
const RAIN = 10;

/** Shows what was won, and where it goes. */
export class Wins {
  private readonly _freezes: FreezeAllEffect[] = [];

  constructor(private readonly _room: BanCa) {}

  /** Coins hop out of the fish and fly to the balance of whoever sits there. */
  effectWinCoinCatchFish(type: number, from: PointData, coins: number, position: number): void {
    const seat = this._room.seats.getUserSeatByPosition(position);
    if (coins <= 0 || !seat) return;
    const { soundController, gameBoard, layerEffect } = this._room;
    const ratio = coins / seat.compoGun.power;
    if (ratio >= BIG_CATCH) soundController.playFishDieBigSound();
    else soundController.playFishDieNormalSound();
    const effect = this._room.displayController.poolManger.getCoinWinEffect();
    effect.position.set(from.x, from.y);
    layerEffect.addChild(effect);
    gameBoard.listEffects.add(effect);
    // The burst of such a fish has the amount already.
    const shown = richBurstsOf(type).length ? 0 : coins;
    effect.showEffect({ fishType: type, coins: shown, ratio, isMine: seat.isMe, to: seat.coinPlace });
  }

  /** The message has only the new total, so a seat's first one shows no win. */
  gemUp(position: number, count: number): void {
    const seat = this._room.seats.getUserSeatByPosition(position);
    if (!seat || PreLoaderConfig.IsDisableHandlerGem) return;
    const won = count - (seat.gem?.value ?? count);
    const counter = seat.initObjGem();
    counter.updateValue(count);
    if (won > 0) this.effectWinGem(won, this._placeOf(counter));
  }

  effectWinGem(count: number, to: PointData, from = MIDDLE): void {
    this._showToken(this._room.displayController.poolManger.getGemWin(count), from, to);
  }

  ticketUp(userID: number, won: number, count: number): void {
    const counter = this._room.seats.getUserSeatByUserID(userID)?.initTicketGame();
    counter?.updateValue(count);
    this.effectWinTicket(won, counter ? this._placeOf(counter) : NO_SEAT_TARGET);
  }

  effectWinTicket(count: number, to: PointData, from = MIDDLE): void {
    this._showToken(this._room.displayController.poolManger.getTicket(count), from, to);
  }

  /**
   * Plays the room-wide effect and the coin burst of special fish. The coins fly to the seat at `position`; `isMine`
   * is for a win that everybody sees as if it were their own.
   */
  effectFishDie(type: number, from: PointData, coins: number, position = -1, isMine = this._isMine(position)): void {
    const { listFish } = this._room.gameBoard;
    const { ListFishIDStun, ListFishIDFrozen, ListFishIDVibrate, ListFishIDNormalWinParticle } = PreLoaderConfig;
    if (ListFishIDStun?.includes(type)) for (const fish of listFish) fish.states.stun();
    if (ListFishIDFrozen?.includes(type)) this._freezeAll();
    if (ListFishIDNormalWinParticle?.includes(type)) this._burst(COINMOVIE, from);
    // One of them shows the amount.
    richBurstsOf(type).forEach((burst, index) => this._burst(burst, from, index ? 0 : coins, position, isMine));
    if (ListFishIDVibrate?.includes(type)) this._room.strongVibration();
  }

  /** A rain of coins for a large win. Only the first one shows how many they are. */
  groupCoinwin(coins: number, fishType: number, from: PointData, to: PointData, isMine = false): void {
    const { displayController, layerEffect, gameBoard } = this._room;
    this._room.shake({ from: -10, to: 10, seconds: 0.7 });
    for (let i = RAIN - 1; i >= 0; i--) {
      const effect = displayController.poolManger.getCoinWinEffect();
      const [aside, up] = i ? [NumberUtils.randRange(-99, 100), 150 + NumberUtils.randRange(-19, 20)] : [0, 0];
      effect.position.set(from.x + aside, from.y - up);
      layerEffect.addChild(effect);
      gameBoard.listEffects.add(effect);
      effect.showEffect({ fishType, isRain: true, coins: i ? 0 : coins, ratio: 0, isMine, to });
    }
  }

  freezeFish(): void {
    for (const fish of this._room.gameBoard.listFish) if (!fish.isBossMap) fish.states.frozen();
  }

  dispose(): void {
    for (const freeze of this._freezes) freeze.dispose();
  }

  /** Ice falls over the whole sea for a while. */
  private _freezeAll(): void {
    this.freezeFish();
    const effect = idleOf(this._freezes, () => new FreezeAllEffect(this._room));
    this._room.layerEffect.addChild(effect).play();
  }

  private _isMine(position: number): boolean {
    return !!this._room.seats.getUserSeatByPosition(position)?.isMe;
  }

  private _burst(config: CoinParticleConfig, from: PointData, coins = 0, position = -1, isMine = false): void {
    const { layerEffect, gameBoard, seats } = this._room;
    const to = seats.getUserSeatByPosition(position)?.coinPlace ?? NO_SEAT_TARGET;
    const burst = layerEffect.addChild(new CoinParticleEffect(config));
    burst.init();
    burst.callbackEndEffect = () => gameBoard.listEffects.delete(burst);
    gameBoard.listEffects.add(burst);
    burst.playParticle(from.x, from.y, coins && Coin(coins), to.x, to.y, isMine);
  }

  private _showToken(effect: TokenWinEffect, from: PointData, to: PointData): void {
    this._room.layerEffect.addChild(effect).showEffect(from, to);
  }

  private _placeOf(part: Container): PointData {
    return this._room.layerEffect.toLocal({ x: 0, y: 0 }, part);
  }
}
