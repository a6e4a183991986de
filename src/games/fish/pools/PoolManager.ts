import { BossBloodLoseText } from '../effects/BossBloodLoseText.ts';
import { CoinWinEffect } from '../effects/CoinWinEffect.ts';
import { EffectLightningChain } from '../effects/EffectLightningChain.ts';
import { GemWinEffect } from '../effects/GemWinEffect.ts';
import { ItemWinEffect } from '../effects/ItemWinEffect.ts';
import { TicketWinEffect } from '../effects/TicketWinEffect.ts';
import type { TokenWinEffect } from '../effects/TokenWinEffect.ts';
import { EntityFish } from '../fish/EntityFish.ts';
import { EntityFishSpine } from '../fish/EntityFishSpine.ts';
import { isSkeletonType } from '../fish/SkeletonMovie.ts';
import { Bullet } from '../guns/Bullet.ts';
import type { BanCa } from '../room/BanCa.ts';
import { idleOf } from './idleOf.ts';

const RED = 0xff0000;

/** The room's object pools. Nothing is destroyed until the room closes. */
export class PoolManager {
  /** Idle fish by type, the oldest first. */
  private readonly _fish = new Map<number, EntityFish[]>();
  private readonly _bullets: Bullet[] = [];
  private readonly _coins: CoinWinEffect[] = [];
  private readonly _tokens: TokenWinEffect[] = [];
  /** The latest chain of each player, by user id. */
  private readonly _chains = new Map<number, EffectLightningChain>();
  private readonly _items: ItemWinEffect[] = [];
  private readonly _losses: BossBloodLoseText[] = [];

  constructor(private readonly _room: BanCa) {}

  /** Hidden until somebody places it. A red fish is always a new one. */
  getFish(type: number, id: number, isRed = false): EntityFish {
    const fish = (isRed ? undefined : this._takeIdle(type)) ?? this._makeFish(type, isRed);
    fish.id = id;
    fish.isCaTran = false;
    fish.isMultifish = false;
    fish.setEnabled(false);
    return fish;
  }

  add(fish: EntityFish): void {
    fish.setEnabled(false);
    const idle = this._fish.get(fish.type);
    if (idle) idle.push(fish);
    else this._fish.set(fish.type, [fish]);
  }

  getBullet(type: number, seat: number, power: number, lockFishID = 0): Bullet {
    const bullet = idleOf(
      this._bullets,
      () => this._room.shots.members.addChild(new Bullet(this._room, type)),
      (one) => one.type === type,
    );
    bullet.idle = false;
    bullet.basePosition = seat;
    bullet.power = power;
    bullet.stake = power;
    bullet.lockFishID = lockFishID;
    return bullet;
  }

  getCoinWinEffect(): CoinWinEffect {
    return idleOf(this._coins, () => new CoinWinEffect(this._room));
  }

  getGemWin(count: number): TokenWinEffect {
    return this._getToken(GemWinEffect, count);
  }

  getTicket(count: number): TokenWinEffect {
    return this._getToken(TicketWinEffect, count);
  }

  /** The player's running chain, or a new one on the effect layer. One that has paid is never used again. */
  getEffectLightningChain(userID: number): EffectLightningChain {
    let chain = this._chains.get(userID);
    if (!chain || chain.destroyed) {
      const { layerEffect, seats } = this._room;
      chain = layerEffect.addChild(new EffectLightningChain(this._room, seats.getUserSeatByUserID(userID)));
      chain.init();
      this._chains.set(userID, chain);
    }
    return chain;
  }

  getItemEffect(): ItemWinEffect {
    return idleOf(this._items, () => new ItemWinEffect());
  }

  /** For what a hit takes from a boss. */
  getLossText(): BossBloodLoseText {
    return idleOf(this._losses, () => this._room.layerEffect.addChild(new BossBloodLoseText()));
  }

  dispose(): void {
    for (const bullet of this._bullets) bullet.dispose();
    for (const idle of this._fish.values()) for (const fish of idle) fish.dispose();
    for (const effect of [...this._coins, ...this._tokens, ...this._items, ...this._chains.values()]) effect.dispose();
    this._bullets.length = 0;
    this._coins.length = 0;
    this._tokens.length = 0;
    this._items.length = 0;
    this._chains.clear();
    this._losses.length = 0;
    this._fish.clear();
  }

  private _getToken(Kind: new (room: BanCa) => TokenWinEffect, count: number): TokenWinEffect {
    const effect = idleOf(
      this._tokens,
      () => new Kind(this._room),
      (one) => one instanceof Kind,
    );
    effect.updateCoinText(count);
    return effect;
  }

  private _takeIdle(type: number): EntityFish | undefined {
    const idle = this._fish.get(type);
    let fish = idle?.shift();
    while (fish?.destroyed) fish = idle?.shift();
    return fish;
  }

  private _makeFish(type: number, isRed: boolean): EntityFish {
    const fish = isSkeletonType(type) ? new EntityFishSpine(this._room, type) : new EntityFish(this._room, type);
    fish.init();
    if (isRed) fish.setSpecialFish(RED);
    return fish;
  }
}
