import { gsap } from 'gsap';
import { Sprite, Text } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import type { BanCa } from '../room/BanCa.ts';
import { aboveFish } from './placeAmount.ts';
import { RoomEffect } from './RoomEffect.ts';

/** A ticket with the number of tickets won pops up and flies to where they are counted. Rare enough to be made anew. */
export class TicketWinEffect extends RoomEffect {
  constructor(
    room: BanCa,
    private readonly _count: number,
  ) {
    super(room);
    this.name = 'ticketWin';
  }

  override init(): void {
    if (!this._isDisposed) return;
    this._isDisposed = false;
    const style = toTextStyle({
      fontFamily: fontName('TahomaBold'),
      fontWeight: 'bold',
      fontSize: 50,
      fill: '#ffffff',
      stroke: '#5a1a00',
      strokeThickness: 4,
    });
    this.addChild(
      new Sprite({ texture: texture('AtlasEffectsInGame', 'ticket'), anchor: 0.5 }),
      new Text({ text: this._count, anchor: 0.5, style }),
    );
  }

  /** Disposes itself when it has landed. */
  showEffect(from: PointData, to: PointData, onLanded: () => void): void {
    const { width, height } = this;
    const { x, y } = aboveFish(from, width, height);
    this.position.set(x, from.y);
    this.scale.set(0);
    this.timeline = gsap
      .timeline({
        onComplete: () => {
          this.dispose();
          onLanded();
        },
      })
      .to(this.scale, { x: 1, y: 1, duration: 0.8, ease: 'bounce.out' }, 0)
      .to(this.position, { y, duration: 0.8, ease: 'power2.out' }, 0)
      .to(this.position, { x: to.x, y: to.y, duration: 0.6, ease: 'power2.in' }, 2)
      .to(this.scale, { x: 0.1, y: 0.1, duration: 0.6, ease: 'power2.in' }, 2);
  }
}
