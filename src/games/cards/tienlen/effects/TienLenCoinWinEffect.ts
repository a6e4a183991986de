import { gsap } from 'gsap';
import { BitmapText } from 'pixi.js';
import type { Container, PointData } from 'pixi.js';
import { Coin } from '../../../../core/utilities/coins.ts';
import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import { textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { COINS } from '../atlases.ts';
import { flyThrough } from '../widgets/flyThrough.ts';
import { at } from '../widgets/pieces.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';

export interface CoinFlight {
  coins: number;
  from: PointData;
  to: PointData;
  /** Told when the first to fly leaves. Neither this nor `onDone` is called for a flight that is cleared. */
  onLeave?: () => void;
  onDone?: () => void;
  /** How many coins fly; without it, one for each bet that the amount holds. */
  count?: number;
  /** The amount flies ahead of the coins. */
  showText?: boolean;
}

const POP_SECONDS = 0.5;
const SECONDS_BETWEEN_COINS = 0.1;

/** The length of the way, with the sign of the side to which the flight bends first. */
function signedDistance(from: PointData, to: PointData): number {
  const [dx, dy] = [from.x - to.x, from.y - to.y];
  const isRight = to.x > 640;
  const bendsBack = to.y > 360 ? (isRight ? dy < 200 : dx >= 200) : isRight ? dx < 200 : -dy >= 200;
  return Math.hypot(dx, dy) * (bendsBack ? -1 : 1);
}

/** Gold coins that pop up at one point of the table, bounce and fly to another. */
export class TienLenCoinWinEffect extends TienLenCompo {
  static readonly timeStep1 = POP_SECONDS;
  static readonly delayStep = SECONDS_BETWEEN_COINS;

  /** It may be reused. */
  idle = true;
  /** Every coin that was ever needed, with the sideways offset of its pop. */
  readonly listCoinWin: { clip: MovieClip; ranX: number }[] = [];

  private _txtCoinWin?: BitmapText;
  private _timeline?: gsap.core.Timeline;

  override show({ coins, from, to, onLeave, onDone, showText }: CoinFlight, count: number): void {
    this.clear();
    this.idle = false;
    this.visible = true;
    this.position.copyFrom(from);
    const onComplete = (): void => {
      this.hide();
      onDone?.();
    };
    const timeline = (this._timeline = this.keep(gsap.timeline({ onComplete })));

    const clips = this._popCoins(timeline, count);
    const flying = showText ? [this._popAmount(timeline, coins), ...clips] : clips;
    const start = (POP_SECONDS + SECONDS_BETWEEN_COINS * (count - 1) + 0.6) / 1.5;
    if (onLeave) timeline.call(onLeave, [], start);
    flying.forEach((node, slot) => {
      timeline.add(this._fly(node, from, to), start + (SECONDS_BETWEEN_COINS * slot) / 1.5);
    });
  }

  override hide(): void {
    this.idle = true;
    this.visible = false;
    for (const { clip } of this.listCoinWin) clip.stop();
    for (const child of this.children) child.visible = false;
  }

  clear(): void {
    this._timeline?.kill();
    this.hide();
  }

  private _popCoins(timeline: gsap.core.Timeline, count: number): MovieClip[] {
    while (this.listCoinWin.length < count) this._addCoin();
    const size = count > 4 ? 0.6 : 0.7;
    return this.listCoinWin.slice(0, count).map(({ clip, ranX: x }, i) => {
      at(0, 0, clip).scale.set(0.1);
      clip.rotation = 0;
      clip.visible = true;
      clip.gotoAndPlay(0);
      const jump = [
        { x, y: 0, scale: 0.1 },
        { x, y: -50, scale: 0.5 },
        { x, y: 0, scale: size },
      ];
      const start = SECONDS_BETWEEN_COINS * i;
      timeline.add(flyThrough(clip, jump, { duration: POP_SECONDS }), start);
      timeline.to(clip, { y: -40, duration: 0.2, repeat: 3, yoyo: true }, start + POP_SECONDS);
      return clip;
    });
  }

  private _addCoin(): void {
    const coin = new MovieClip(textures(COINS, 'CoinWin'), { anchor: 0.5, animationSpeed: 1 / 6 });
    const clip = this.addChildAt(coin, this.listCoinWin.length);
    const side = this.listCoinWin.length % 2 === 0 ? -1 : 1;
    this.listCoinWin.push({ clip, ranX: side * NumberUtils.randRange(0, 50) });
  }

  private _popAmount(timeline: gsap.core.Timeline, amount: number): Container {
    const style = { fontFamily: 'TienLenKhmerCoinWin', fontSize: 80 };
    const text = at(0, 0, (this._txtCoinWin ??= this.addChild(new BitmapText({ style, anchor: 0.5 }))));
    text.text = Coin(amount);
    text.visible = true;
    timeline.fromTo(text.scale, { x: 0, y: 0 }, { x: 1, y: 1, duration: 0.5, ease: 'bounce.out' }, 0);
    return text;
  }

  private _fly(node: Container, from: PointData, to: PointData): gsap.core.Timeline {
    const isCoin = node !== this._txtCoinWin;
    const bend = signedDistance(from, to) / 16;
    const way = [0, bend, 3 * bend].map((offset) => ({ x: offset, y: offset, scale: 0.8 }));
    const target = { x: to.x - from.x, y: to.y - from.y, scale: isCoin ? 0.3 : 0.1 };
    const rotation = isCoin ? Math.PI * NumberUtils.randRange(-5, 5) : 0;
    return flyThrough(node, [...way, target], { duration: 1 })
      .to(node, { rotation, duration: 1, ease: 'none' }, 0)
      .set(node, { visible: false });
  }
}
