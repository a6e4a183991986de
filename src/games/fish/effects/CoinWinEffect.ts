import { gsap } from 'gsap';
import { BitmapText, Text, TextStyle } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { Coin } from '../../../core/utilities/coins.ts';
import { isBoss } from '../../../rules/fish/fishTypes.ts';
import { Track } from '../../../rules/fish/paths.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { placeAmount } from './placeAmount.ts';
import type { AmountPlace } from './placeAmount.ts';
import { RoomEffect } from './RoomEffect.ts';
import { WinCoin } from './WinCoin.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** A win above this multiple of the shot's price also shows the multiplier. */
    limitShowRatioFish?: number;
    /** The style of other players' wins. */
    StyleCoinWinOtherUser?: TextStyleRecord;
  }
}

export interface CoinWin {
  /** Large fish scatter more coins than small ones, and those of a boss bounce higher. */
  fishType: number;
  /** A single coin, of many such effects. */
  isRain?: boolean;
  /** 0 shows no amount. */
  coins: number;
  /** The win as a multiple of the shot's price. */
  ratio: number;
  isMine: boolean;
  to: PointData;
}

const GAP = 0.1;
/** Seconds that the amount stands before it flies off. */
const STAND = 1;

/** Coins that hop out of a caught fish and fly to the winner's balance, and the amount above them. */
export class CoinWinEffect extends RoomEffect {
  idle = true;
  private readonly _coins: WinCoin[] = [];
  private readonly _way = new Track();
  private _amount!: BitmapText;
  private _ratio?: Text;
  private _place?: AmountPlace;

  protected override build(): void {
    this._amount = this.addChild(new BitmapText({ text: '', anchor: 0.5 }));
  }

  /** From where the effect stands. */
  showEffect(win: CoinWin): void {
    this.idle = false;
    this.visible = true;
    const to = { x: win.to.x - this.position.x, y: win.to.y - this.position.y };
    this.timeline = gsap.timeline({ onComplete: () => this._rest() });
    if (this.room.displayController.quality.range === 2) {
      this.timeline.add(this._throwPlainly(to));
    } else {
      this._way.through(swing(this.position, win.to).concat(to));
      const count = win.isRain ? 1 : coinsOf(win.fishType);
      for (let i = 0; i < count; i++) this.timeline.add(this._throw(this._coin(i), i, win.fishType), GAP * i);
    }
    this._amount.visible = false;
    if (this._ratio) this._ratio.visible = false;
    this._showTexts(win, to);
    this.room.soundController.playCoinWin1();
  }

  /** They lie behind the amount. */
  private _coin(index: number): WinCoin {
    return (this._coins[index] ??= this.addChildAt(new WinCoin(index, this._way), 0));
  }

  private _throw(coin: WinCoin, index: number, fishType: number): gsap.core.Tween {
    coin.appear(index, isBoss(fishType));
    const land = (): void => {
      coin.rest();
      this.room.soundController.playCoinBayVe1();
    };
    return gsap.fromTo(
      coin,
      { age: 0 },
      { age: coin.seconds, duration: coin.seconds, ease: 'none', immediateRender: false, onComplete: land },
    );
  }

  /** For slow devices: one coin, which takes the straight way. */
  private _throwPlainly({ x, y }: PointData): gsap.core.Timeline {
    const coin = this._coin(0);
    coin.appear(0);
    coin.stop();
    coin.scale.set(0.7);
    return gsap
      .timeline({ delay: STAND })
      .to(coin.position, { x, y, duration: 0.8 })
      .to(coin.scale, { x: 0.1, y: 0.1, duration: 0.8 }, '<')
      .call(() => coin.rest());
  }

  private _showTexts(win: CoinWin, to: PointData): void {
    const lines = [
      ...(win.coins > 0 ? [this._writeAmount(win)] : []),
      ...(win.ratio > (PreLoaderConfig.limitShowRatioFish ?? Infinity) ? [this._writeRatio(win)] : []),
    ];
    const [first] = lines;
    if (!first) return;
    const { width, height } = first;
    this._place = placeAmount(this.position, width, height, lines.length * height, this._otherPlaces);
    const [x, y] = [this._place.x - this.position.x, this._place.y - this.position.y];
    this.timeline?.call(() => (this._place = undefined), undefined, STAND);
    lines.forEach((line, index) => this._popAndFly(line, x, y + index * height, to));
  }

  private _writeAmount({ coins, isMine, fishType, isRain }: CoinWin): BitmapText {
    const amount = this._amount;
    const fontSize = amountSize(coins) * (isBoss(fishType) && !isRain ? 1.5 : 1);
    amount.style = { fill: 0xffffff, fontFamily: isMine ? 'CoinWinOwner' : 'CoinWinOther', fontSize };
    amount.text = Coin(coins);
    amount.scale.set(1);
    return amount;
  }

  private get _otherPlaces(): AmountPlace[] {
    return [...this.room.gameBoard.listEffects].flatMap((effect) =>
      effect instanceof CoinWinEffect && effect !== this && effect._place ? effect._place : [],
    );
  }

  private _writeRatio({ ratio, isMine }: CoinWin): Text {
    const text = (this._ratio ??= this.addChild(new Text({ anchor: 0.5 })));
    text.style = ratioStyles[isMine ? 'mine' : 'other'] ??= ratioStyle(isMine);
    // More than two decimals would outgrow the amount.
    text.text = `x${Number(ratio.toFixed(2))}`;
    text.scale.set(1);
    return text;
  }

  private _popAndFly(text: BitmapText | Text, x: number, y: number, to: PointData): void {
    text.visible = true;
    text.position.set(x, 0);
    this.timeline
      ?.fromTo(text.scale, { x: 0, y: 0 }, { x: 1, y: 1, duration: 0.4, ease: 'bounce.out' }, 0)
      .to(text.position, { y, duration: 0.4, ease: 'bounce.out' }, 0)
      .to(text.position, { x: to.x, y: to.y, duration: 0.6 }, STAND)
      .to(text.scale, { x: 0.1, y: 0.1, duration: 0.6 }, STAND)
      .set(text, { visible: false }, STAND + 0.6);
  }

  private _rest(): void {
    this.idle = true;
    this.visible = false;
    this._place = undefined;
    this.room.gameBoard.listEffects.delete(this);
    this.removeFromParent();
  }
}

const coinsOf = (fishType: number): number => (fishType > 15 ? Math.floor(fishType / 2) : 1);

/** A new style would rebuild its gradient for each win. */
const ratioStyles: { mine?: TextStyle; other?: TextStyle } = {};

function ratioStyle(isMine: boolean): TextStyle {
  const style = isMine ? PreLoaderConfig.StyleFontRoom : PreLoaderConfig.StyleCoinWinOtherUser;
  return new TextStyle(toTextStyle({ ...style, fontFamily: 'Arial', fontSize: 50, strokeThickness: 4 }));
}

/** The more coins, the larger the letters. */
function amountSize(coins: number): number {
  if (coins < 99) return 30 + Math.floor(coins / 10);
  if (coins < 999) return 40 + Math.floor(coins / 100);
  if (coins < 9999) return 50 + Math.floor(coins / 1000);
  const unit = coins < 99_999 ? 10_000 : coins < 999_999 ? 100_000 : 1_000_000;
  return 65 + Math.floor(coins / unit);
}

/** Coins take a run-up before they fly: aslant, and away from a balance that is far enough. */
function swing(from: PointData, to: PointData): PointData[] {
  const isBelow = to.y > AppInfo.appRealHeight / 2;
  const isRight = to.x > AppInfo.appRealWidth / 2;
  const isAway = isBelow === isRight ? (isBelow ? from.y - to.y < 200 : to.y - from.y >= 200) : from.x - to.x >= 200;
  const reach = Math.hypot(to.x - from.x, to.y - from.y) * (isAway ? -1 : 1);
  return [0, 1, 3].map((part) => ({ x: (reach * part) / 16, y: (reach * part) / 16 }));
}
