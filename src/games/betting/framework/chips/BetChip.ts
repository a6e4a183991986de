import { Sprite, Texture } from 'pixi.js';
import type { DestroyOptions, PointData } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { hasTexture, texture } from '../../../../net/resources/Atlases.ts';
import { SharedTween } from '../../../shared/SharedTween.ts';

export const CHIP_ATLAS = 'AtlasBetBetting';
/** The owner of a chip that belongs to no seated player. */
export const NO_OWNER = -1;

/** A room's rule for the picture of a chip with this value. */
export type ChipPicture = (value: number) => Texture;

/** The picture of a value in the set of a minimum bet; an empty one when the set lacks it. */
export function chipOfSet(minBet: number, value: number): Texture {
  const name = `Bet${minBet}_${value}x`;
  return hasTexture(CHIP_ATLAS, name) ? texture(CHIP_ATLAS, name) : Texture.EMPTY;
}

export interface ChipFlight {
  to: PointData;
  seconds: number;
  delay?: number;
  /** Fast at first, unless another ease is given. */
  ease?: string;
  /** Its size when it arrives; the same if absent. */
  scale?: number;
}

/** One chip on the table: a single sprite, since a thousand may move at once. Its origin is its top-left corner. */
export class BetChip extends Sprite {
  /** In server coins. */
  value = 0;
  ownerId = NO_OWNER;
  /** Trails behind the chip of a bet and doesn't count. */
  isFakeHieuUng = false;
  private _flight?: SharedTween;

  constructor(
    value?: number,
    ownerId?: number,
    private readonly _picture: ChipPicture = (coin) => chipOfSet(AppInfo.minBet, coin),
  ) {
    super({ eventMode: 'none' });
    this.updateOwnerId(value, ownerId);
  }

  updateOwnerId(value = 0, ownerId = NO_OWNER): void {
    this.value = value;
    this.ownerId = ownerId || NO_OWNER;
    this.texture = this._picture(value);
  }

  /** Replaces a running flight, whose `onArrive` is then never called. */
  fly({ to, seconds, delay = 0, ease = 'expo.out', scale = this.scale.x }: ChipFlight, onArrive?: () => void): void {
    this.stopFlight();
    const { x, y } = to;
    const [wayX, wayY, growth] = [x - this.x, y - this.y, scale - this.scale.x];
    const move = (done: number): void => {
      const left = 1 - done;
      this.position.set(x - wayX * left, y - wayY * left);
      if (growth) this.scale.set(scale - growth * left);
    };
    this._flight = SharedTween.startingNow({ seconds, delay, ease });
    this._flight.join(this, move, onArrive);
  }

  stopFlight(): void {
    this._flight?.leave(this);
    this._flight = undefined;
  }

  dispose(): void {
    if (!this.destroyed) this.destroy();
  }

  override destroy(options?: DestroyOptions): void {
    this.stopFlight();
    super.destroy(options);
  }
}
