import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { texture, textures } from '../../../../../net/resources/Atlases.ts';
import { Track } from '../../../../../rules/fish/paths.ts';
import { RoomEffect } from '../../../effects/RoomEffect.ts';
import type { BanCa } from '../../../room/BanCa.ts';
import { bossTimes } from '../bossConfig.ts';

const ABOVE_BODY = 20;
/** The cut head tumbles off the stone body. */
const TUMBLE = [
  { x: 0, y: 0 },
  { x: -30, y: -50 },
  { x: -100, y: 50 },
];

/** A Medusa's head comes off, turns into her gun and flies to the winner. Then the sea is swept. */
export class BossGunRewardMedusa extends RoomEffect {
  private _reward!: Sprite;

  constructor(
    room: BanCa,
    private readonly _to: PointData,
    private readonly _winner?: number,
  ) {
    super(room);
    this.name = 'medusaHeadReward';
  }

  protected override build(): void {
    this.position.y -= ABOVE_BODY;
    this._reward = this.addChild(new Sprite({ texture: texture('AtlasBossMedusaDie', 'MedusaHeadDie'), anchor: 0.5 }));
  }

  /** No small fish come until the sweep at its end. */
  effectShowReward(): void {
    this.room.gameBoard.medusaDie = true;
    const track = new Track().through(TUMBLE);
    const place = { x: 0, y: 0, rotation: 0 };
    const way = { share: 0 };
    const reward = this._reward;
    const tumble = (): void => {
      track.at(way.share, place);
      reward.position.set(place.x, place.y);
    };
    const { x, y } = this._target;
    this.timeline = gsap
      .timeline({ onComplete: () => this._finish() })
      .to(
        way,
        { share: 1, duration: 2.5, ease: 'bounce.out', onUpdate: tumble },
        bossTimes().timeShowCutHead / 1000 + 4,
      )
      .call(() => (reward.texture = textures('AtlasGun101', 'gun101fire')[0]!))
      .to(this.position, { x, y, duration: 0.8 }, '+=1');
  }

  /** Beside the winner's gun. */
  private get _target(): PointData {
    const { x, y } = this._to;
    if (this._winner === undefined) return { x, y };
    return { x: x + 250, y: this._winner < 2 ? y - 150 : y };
  }

  private _finish(): void {
    this.room.displayController.transfers.startTransferScreen();
    this.dispose();
  }
}
