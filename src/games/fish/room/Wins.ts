import { gsap } from 'gsap';
import type { PointData } from 'pixi.js';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { Coin } from '../../../core/utilities/coins.ts';
import { NumberUtils } from '../../../core/utilities/NumberUtils.ts';
import { texture, textures } from '../../../net/resources/Atlases.ts';
import { CoinParticleEffect } from '../../../ui/particles/CoinParticleEffect.ts';
import type { CoinParticleConfig } from '../../../ui/particles/CoinParticleEffect.ts';
import { BIG_CATCH } from '../effects/CoinWinEffect.ts';
import { FreezeAllEffect } from '../effects/FreezeAllEffect.ts';
import { TicketWinEffect } from '../effects/TicketWinEffect.ts';
import { bigWin, normalWin, superWin } from '../effects/winParticles.ts';
import type { EntityFish } from '../fish/EntityFish.ts';
import type { BanCa } from './BanCa.ts';
import { NOBODYS_PURSE } from './Catches.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Fish types whose death stuns all fish, freezes them, and shakes the room. */
    ListFishIDStun?: number[];
    ListFishIDFrozen?: number[];
    ListFishIDVibrate?: number[];
    /** Fish types that burst into coins. */
    ListFishIDNormalWinParticle?: number[];
    ListFishIDBigWinParticle?: number[];
    ListFishIDSuperWinParticle?: number[];
  }
}

const RAIN = 10;
/** Seconds until an explosion covers what explodes. */
const FLASH = 0.12;
const FADE = 0.3;
const MIDDLE: PointData = { x: 640, y: 360 };

/** Shows what was won, and where it goes. */
export class Wins {
  private readonly _freezes: FreezeAllEffect[] = [];

  constructor(private readonly _room: BanCa) {}

  /** Coins hop out of the fish and fly into the purse of whoever sits there. */
  effectWinCoinCatchFish(type: number, from: PointData, coins: number, position: number): void {
    const seat = this._room.seats.getUserSeatByPosition(position);
    if (coins <= 0 || !seat) return;
    const { soundController, gameBoard, layerEffect } = this._room;
    const ratio = coins / seat.compoGun.power;
    if (ratio >= BIG_CATCH) soundController.playFishDieBigSound();
    else soundController.playFishDieNormalSound();
    const effect = this._room.displayController.poolManger.getCoinWinEffect(type);
    effect.position.set(from.x, from.y);
    layerEffect.addChild(effect);
    gameBoard.listEffects.add(effect);
    // The burst of such a fish has the amount already.
    const shown = burstOf(type) ? 0 : coins;
    effect.showEffect({ fishType: type, coins: shown, ratio, isMine: seat.isMe, to: seat.coinPlace });
  }

  /** The seat counts them when they have landed. */
  ticketUp(userID: number, won: number, count: number): void {
    const { seats, gameBoard, layerEffect, soundController } = this._room;
    const seat = seats.getUserSeatByUserID(userID);
    const counter = seat?.counter('ticket');
    const to =
      seat && counter
        ? { x: seat.position.x + counter.position.x, y: seat.position.y + counter.position.y }
        : NOBODYS_PURSE;
    const effect = layerEffect.addChild(new TicketWinEffect(this._room, won));
    effect.init();
    gameBoard.listEffects.add(effect);
    effect.showEffect(MIDDLE, to, () => {
      if (!counter?.destroyed) counter?.updateValue(count);
    });
    soundController.playCoinWin();
  }

  /** What the death of some fish does to all, and the coins that burst out of it. `isMine` writes them as my own. */
  effectFishDie(type: number, from: PointData, coins: number, position?: number, isMine?: boolean): void {
    const { listFish } = this._room.gameBoard;
    const { ListFishIDStun, ListFishIDFrozen, ListFishIDVibrate, ListFishIDNormalWinParticle } = PreLoaderConfig;
    if (ListFishIDStun?.includes(type)) for (const fish of listFish) fish.states.stun();
    if (ListFishIDFrozen?.includes(type)) this._freezeAll();
    if (ListFishIDNormalWinParticle?.includes(type)) this._burst(normalWin, from);
    const burst = burstOf(type);
    if (burst) this._burst(burst, from, coins, position, isMine);
    if (ListFishIDVibrate?.includes(type)) this._room.shake(3, 1);
  }

  /** A rain of coins for a large win. Only the first one shows how many they are. */
  groupCoinwin(coins: number, from: PointData, to: PointData, isMine = false): void {
    const { displayController, layerEffect, gameBoard } = this._room;
    this._room.shake(10, 0.7);
    for (let i = RAIN - 1; i >= 0; i--) {
      const effect = displayController.poolManger.getCoinWinEffect(0);
      const [aside, up] = i ? [NumberUtils.randRange(-99, 100), 150 + NumberUtils.randRange(-19, 20)] : [0, 0];
      effect.position.set(from.x + aside, from.y - up);
      layerEffect.addChild(effect);
      gameBoard.listEffects.add(effect);
      effect.showEffect({ fishType: 0, coins: i ? 0 : coins, ratio: 0, isMine, to });
    }
  }

  /** A bomb goes off as wide as its ring, and nothing is left of it. */
  explode(bomb: EntityFish): void {
    const { displayController, layerEffect } = this._room;
    const frames = textures('AtlasGun102', 'bullet102Boom');
    const scale = bomb.movie.width / (frames[0]?.width || bomb.movie.width);
    displayController.skills.movies.play(frames, layerEffect, bomb.stageX, bomb.stageY, { scale, speed: 0.26 });
    this._room.after(FLASH, () => (bomb.alpha = 0), bomb);
    this._room.soundController.playBoom();
    this._room.shake(5, 0.6);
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
    let effect = this._freezes.find(({ idle }) => idle);
    if (!effect) {
      effect = new FreezeAllEffect(this._room);
      effect.init();
      this._freezes.push(effect);
    }
    this._room.layerEffect.addChild(effect);
    effect.play();
  }

  private _burst(config: CoinParticleConfig, from: PointData, coins = 0, position = -1, isMine?: boolean): void {
    const { layerEffect, gameBoard, seats } = this._room;
    const seat = seats.getUserSeatByPosition(position);
    const to = seat?.coinPlace ?? NOBODYS_PURSE;
    const owned = isMine ?? seat?.isMe;
    if (coins && owned) this._shine(from, config.lifetime.max - 2);
    const burst = layerEffect.addChild(new CoinParticleEffect(config));
    burst.init();
    burst.callbackEndEffect = () => gameBoard.listEffects.delete(burst);
    gameBoard.listEffects.add(burst);
    burst.playParticle(from.x, from.y, coins && Coin(coins), to.x, to.y, owned);
  }

  /** Light that turns behind what I have won, until the amount flies off. */
  private _shine({ x, y }: PointData, seconds: number): void {
    const { movies } = this._room.displayController.skills;
    const shine = movies.take([texture('AtlasEffectsInGame', 'winShine')], this._room.layerEffect);
    shine.position.set(x, y);
    const end = seconds + FADE;
    gsap.fromTo(shine.scale, { x: 0, y: 0 }, { x: 2.4, y: 2.4, duration: 0.5, ease: 'back.out(1.5)' });
    gsap.to(shine, { rotation: seconds, duration: end, ease: 'none' });
    gsap.to(shine, { alpha: 0, duration: FADE, delay: seconds });
    this._room.after(end, () => movies.release(shine));
  }
}

/** The coins that burst out of such a fish; they show what it paid. */
export function burstOf(type: number): CoinParticleConfig | undefined {
  if (PreLoaderConfig.ListFishIDSuperWinParticle?.includes(type)) return superWin;
  return PreLoaderConfig.ListFishIDBigWinParticle?.includes(type) ? bigWin : undefined;
}
