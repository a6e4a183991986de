import { gsap } from 'gsap';
import { Sprite, Text } from 'pixi.js';
import type { PointData, Texture } from 'pixi.js';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { aboveFish } from './placeAmount.ts';
import { RoomEffect } from './RoomEffect.ts';

const POP = { duration: 0.8, ease: 'bounce.out' };
const FLIGHT = { duration: 0.6 };
/** Seconds from the start until it flies off. */
const STAND = 2;

/** A picture with the number won pops up and flies to the seat's counter. Pooled. */
export abstract class TokenWinEffect extends RoomEffect {
  idle = true;
  protected abstract readonly picture: Texture;
  private readonly _count = new Text({
    anchor: 0.5,
    style: toTextStyle({
      fontFamily: fontName('TahomaBold'),
      fontWeight: 'bold',
      fontSize: 50,
      fill: '#ffffff',
      stroke: '#3a1000',
      strokeThickness: 4,
    }),
  });

  protected override build(): void {
    this.addChild(new Sprite({ texture: this.picture, anchor: 0.5 }), this._count);
  }

  updateCoinText(count: number): void {
    this._count.text = count;
  }

  showEffect(from: PointData, to: PointData): void {
    this.idle = false;
    this.scale.set(1);
    const { x, y } = aboveFish(from, this.width, this.height, this.height / 2);
    this.position.set(x, from.y);
    this.scale.set(0);
    this.room.soundController.playCoinWin();
    this.timeline = gsap
      .timeline({ onComplete: () => this._rest() })
      .to(this.scale, { x: 1, y: 1, ...POP }, 0)
      .to(this.position, { y, ...POP }, 0)
      .to(this.position, { x: to.x, y: to.y, ...FLIGHT }, STAND)
      .to(this.scale, { x: 0.1, y: 0.1, ...FLIGHT }, STAND);
  }

  private _rest(): void {
    this.idle = true;
    this.removeFromParent();
  }
}
