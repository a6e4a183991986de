import { gsap } from 'gsap';
import { Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { tweenCoin } from '../../../../core/utilities/textEffects.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import type { BonusBar } from '../parts.ts';
import { slot } from '../slot.ts';
import { SlotCompo } from '../SlotCompo.ts';

interface Label {
  x: number;
  style: TextStyleRecord;
}

export interface BonusBarLook {
  background: Texture;
  /** Grows with the points, from the left. */
  fill?: { texture: Texture; x: number; y: number };
  points: Label;
  coins: Label;
}

/** The points on the way to the bonus game, and the coins that are collected for it. */
export abstract class BonusBarBase extends SlotCompo implements BonusBar {
  protected abstract get look(): BonusBarLook;

  /** Nothing has been shown yet. */
  currentPoint = -1;
  txtPoint!: Text;
  txtCoinWin!: Text;
  private _fill?: Sprite;

  protected build(): void {
    this.eventMode = 'none';
    const { background, fill, points, coins } = this.look;
    const { height } = this.addChild(new Sprite(background));
    if (fill) this._fill = this.addChild(new Sprite({ ...fill, scale: { x: 0, y: 1 } }));
    const addText = ({ x, style }: Label, text: string): Text =>
      this.addChild(new Text({ text, style: toTextStyle(style), anchor: 0.5, x, y: height / 2 }));
    this.txtPoint = addText(points, '');
    this.txtCoinWin = addText(coins, '0');
  }

  updateBonusInfo(points: number, maxPoints: number, coins: number): void {
    const hasGrown = this.currentPoint >= 0 && points > this.currentPoint;
    this.currentPoint = points;
    this.txtPoint.text = `${points}/${maxPoints}`;
    if (this._fill) gsap.to(this._fill, { scaleX: maxPoints ? Math.min(1, points / maxPoints) : 0, duration: 0.6 });
    tweenCoin(this.txtCoinWin, slot().gameBoard.setBetRate(coins), 1);
    if (hasGrown) this.bounce();
  }

  private bounce(): void {
    gsap.killTweensOf(this.txtPoint);
    gsap.fromTo(
      this.txtPoint,
      { scaleX: 1.6, scaleY: 1.6 },
      { scaleX: 1, scaleY: 1, duration: 0.5, ease: 'back.out(3)' },
    );
  }

  /** After the bonus game the collecting begins anew. */
  resetBonusInfo(): void {
    const { gameBoard } = slot();
    gameBoard.bonusPoint = 0;
    this.updateBonusInfo(0, gameBoard.bonusMaxPoint, 0);
  }
}
