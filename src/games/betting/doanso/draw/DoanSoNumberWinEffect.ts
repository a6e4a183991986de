import { gsap } from 'gsap';
import type { PointData, Text } from 'pixi.js';
import { outline } from '../../../../ui/extensions/text.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { coinText } from '../../framework/amounts.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { EndPoint } from '../DoanSoGameBoard.ts';
import { MYRIAD } from '../looks.ts';

const OUTLINE = { ...MYRIAD, ...outline(0, 4) } as const;
const STOPS = { fillGradientStops: [1, 0.5] };
const OWN_STYLE = { ...OUTLINE, ...STOPS, fontSize: 44, fill: ['#ffff00', '#fc7b02'] };
const OTHERS_STYLE = { ...OUTLINE, ...STOPS, fontSize: 40, fill: ['#43FF17', '#1CFF72'] };
const RISE = { pixels: 30, seconds: 0.6, delay: 0.01 };
const FLIGHT = { duration: 1, ease: 'none' };

/** A won amount that grows over its cell and flies to the winner. */
export class DoanSoNumberWinEffect extends GameCompo {
  readonly isMe: boolean;
  readonly coinWinText: Text;

  /** `amount` is in server coins, and `target` an index of `listEndPoint`. */
  constructor(
    amount: number,
    readonly endPoint: PointData,
    target: number,
  ) {
    super();
    this.isMe = target > EndPoint.SEATLESS;
    this.coinWinText = makeText(coinText(amount), this.isMe ? OWN_STYLE : OTHERS_STYLE, 0, 0, Anchor.CENTRE);
    this.init();
  }

  protected build(): void {
    this.label = this.isMe ? 'ownWin' : 'otherWin';
    this.addChild(this.coinWinText);
  }

  showEffect(): void {
    const timeline = this.keep(gsap.timeline({ delay: RISE.delay, onComplete: () => this.dispose() }));
    const { x, y } = this.endPoint;
    const to = this.isMe ? { x: x + this.coinWinText.width / 2, y: y + RISE.pixels } : { x, y };
    this.stepNo1(timeline);
    this.stepNo2(timeline, to);
  }

  /** The amount grows and rises. */
  stepNo1(timeline: gsap.core.Timeline): void {
    const text = this.coinWinText;
    const rise = { duration: RISE.seconds, ease: 'bounce.out' };
    text.scale.set(0.1);
    timeline.to(text.scale, { x: 1, y: 1, ...rise }).to(text, { y: -RISE.pixels, ...rise }, '<');
  }

  /** It flies to the winner. */
  stepNo2(timeline: gsap.core.Timeline, { x, y }: PointData): void {
    timeline.to(this, { x, y, ...FLIGHT }).to(this.scale, { x: 0.8, y: 0.8, ...FLIGHT }, '<');
  }
}
