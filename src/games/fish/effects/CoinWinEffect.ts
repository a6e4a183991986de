import { gsap } from 'gsap';
import { BitmapText } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { Coin } from '../../../core/utilities/coins.ts';
import { textures } from '../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import { CompoBase } from '../../../ui/widgets/CompoBase.ts';
import type { BanCa } from '../room/BanCa.ts';

export interface CoinWin {
  /** 0 shows no amount. */
  coins: number;
  /** What the win pays for each coin of the shot. */
  ratio: number;
  isMine: boolean;
  to: { x: number; y: number };
}

const SPREAD = 50;
const RISE = 40;
const HOP = 0.5;
const BOUNCE = 0.4;
const FLIGHT = 0.9;

/** Coins that hop out of a caught fish and fly into the winner's purse, and the amount above them. */
export class CoinWinEffect extends CompoBase {
  idle = true;
  readonly isLarge: boolean;
  private readonly _coins: MovieClip[] = [];
  private _amount!: BitmapText;
  /** Everything that moves in one showing. */
  private _play?: gsap.core.Timeline;

  constructor(
    private readonly _room: BanCa,
    private readonly _fishType: number,
  ) {
    super();
    this.eventMode = 'none';
    this.isLarge = _fishType >= 15;
  }

  override init(): void {
    if (!this._isDisposed) return;
    this._isDisposed = false;
    const count = this._fishType > 15 ? Math.floor(this._fishType / 2) : 1;
    for (let i = 0; i < count; i++) {
      const coin = this.addChild(new MovieClip(textures('AtlasBanCaGeneral', 'CoinWin')));
      coin.anchor.set(0.5);
      coin.animationSpeed = 1 / 6;
      this._coins.push(coin);
    }
    this._amount = this.addChild(new BitmapText({ text: '', anchor: 0.5 }));
  }

  /** From where the effect stands. */
  showEffect({ coins, ratio, isMine, to }: CoinWin): void {
    this.idle = false;
    this.visible = true;
    const target = { x: to.x - this.position.x, y: to.y - this.position.y };
    this._play?.kill();
    this._play = gsap.timeline({ onComplete: () => this._rest() });
    for (const [index, coin] of this._coins.entries())
      this._play.add(this._throwCoin(coin, index, target), 0.05 * index);
    this._amount.visible = false;
    if (coins > 0) this._showAmount(coins, ratio, isMine, target);
    this._room.soundController.playCoinWin1();
  }

  override dispose(): void {
    if (this.destroyed) return;
    super.dispose();
    this._play?.kill();
    this._room.gameBoard.listEffects.delete(this);
    this.removeFromParent();
    this.destroy({ children: true });
  }

  private _throwCoin(coin: MovieClip, index: number, to: { x: number; y: number }): gsap.core.Timeline {
    const aside = (index % 2 === 0 ? -1 : 1) * Math.random() * SPREAD * Math.min(1 + index / 6, 3);
    coin.visible = true;
    coin.position.set(0, 0);
    coin.scale.set(0.1);
    coin.rotation = 0;
    coin.gotoAndPlay(index % coin.totalFrames);
    return gsap
      .timeline()
      .to(coin.position, { x: aside, duration: HOP, ease: 'none' }, 0)
      .to(coin.position, { y: -SPREAD, duration: HOP / 2, ease: 'power2.out', repeat: 1, yoyo: true }, 0)
      .to(coin.scale, { x: 0.7, y: 0.7, duration: HOP / 2 }, 0)
      .to(coin.position, { y: -20, duration: BOUNCE / 4, ease: 'power1.out', repeat: 3, yoyo: true }, HOP)
      .to(coin.position, { x: to.x, duration: FLIGHT, ease: 'power1.in' }, HOP + BOUNCE)
      .to(coin.position, { y: to.y, duration: FLIGHT, ease: 'power2.in' }, HOP + BOUNCE)
      .to(coin.scale, { x: 0.35, y: 0.35, duration: FLIGHT, ease: 'power2.in' }, HOP + BOUNCE)
      .call(() => {
        coin.visible = false;
        coin.stop();
        if (index === 0) this._room.soundController.playCoinBayVe1();
      });
  }

  private _showAmount(coins: number, ratio: number, isMine: boolean, to: { x: number; y: number }): void {
    const amount = this._amount;
    amount.style = {
      fill: 0xffffff,
      fontFamily: isMine ? 'CoinWinOwner' : 'CoinWinOther',
      fontSize: amountSize(coins) * (this._fishType >= 32 ? 1.5 : 1),
    };
    amount.text =
      ratio > (PreLoaderConfig.limitShowRatioFish ?? Infinity) ? `${Coin(coins)} x${Math.round(ratio)}` : Coin(coins);
    amount.scale.set(1);
    const { width, height } = amount;
    const x = inside(this.position.x, width, AppInfo.appRealWidth) - this.position.x;
    const isAtTop = this.position.y - RISE - height < 0;
    const y = isAtTop ? RISE + height : -RISE - height / 2;
    amount.visible = true;
    amount.position.set(x, 0);
    this._play
      ?.fromTo(amount.scale, { x: 0, y: 0 }, { x: 1, y: 1, duration: 0.4, ease: 'back.out(2.5)' }, 0)
      .to(amount.position, { y, duration: 0.4, ease: 'power2.out' }, 0)
      .to(amount.position, { ...to, duration: 0.6, ease: 'power2.in' }, 1)
      .to(amount.scale, { x: 0.1, y: 0.1, duration: 0.6, ease: 'power2.in' }, 1)
      .set(amount, { visible: false });
  }

  private _rest(): void {
    this.idle = true;
    this.visible = false;
    this._room.gameBoard.listEffects.delete(this);
    this.removeFromParent();
  }
}

/** The more coins, the larger the letters. */
export function amountSize(coins: number): number {
  if (coins < 99) return 30 + Math.floor(coins / 10);
  if (coins < 999) return 40 + Math.floor(coins / 100);
  if (coins < 9999) return 50 + Math.floor(coins / 1000);
  const unit = coins < 99_999 ? 10_000 : coins < 999_999 ? 100_000 : 1_000_000;
  return 65 + Math.floor(coins / unit);
}

const inside = (middle: number, width: number, room: number): number =>
  Math.min(Math.max(middle, width / 2), room - width / 2);
