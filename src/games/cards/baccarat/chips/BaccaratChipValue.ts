import { Sprite } from 'pixi.js';
import { gameToShown } from '../../../../core/money.ts';
import { FormatNumber } from '../../../../core/utilities/coins.ts';
import { textures } from '../../../../net/resources/Atlases.ts';
import { scale3d } from '../../../../ui/space/Container3D.ts';
import type { Pose3D } from '../../../../ui/space/Container3D.ts';
import { Plane3D } from '../../../../ui/space/Plane3D.ts';
import { SharedTween } from '../../../shared/SharedTween.ts';
import { BaccaratBetLimits, game, settings } from '../game.ts';

/** Chips of one level. */
export interface ChipGroup {
  index: number;
  list: BaccaratChipValue[];
}

/** One picture for each chip level. */
export const chipPictures = () => textures('AtlasBaccaratChip', 'Chip');

/** A chip in the table's space, with its value on it. */
export class BaccaratChipValue extends Plane3D {
  private readonly _face = this.addChild(new Sprite({ anchor: 0.5 }));
  private _value = 0;
  private _flight?: SharedTween;

  constructor(readonly index: number) {
    super();
    this.updateValue((settings().betLevels[index] ?? 0) * BaccaratBetLimits.minBet);
  }

  get valueChip(): number {
    return this._value;
  }

  updateValueChip(levelValues: readonly number[]): void {
    this.updateValue(levelValues[this.index] ?? 0);
  }

  /** The picture follows the value: chips that were laid at another rate look like the new ones. */
  updateValue(amount: number): void {
    const level = settings().betLevels.findLastIndex((factor) => factor * BaccaratBetLimits.minBet <= amount);
    const pictures = chipPictures();
    const picture = pictures[Math.max(0, level)] ?? pictures.at(-1)!;
    this._face.texture = game().chipFaces.of(picture, FormatNumber(Math.floor(gameToShown(amount)), -1));
    this._value = amount;
  }

  /** Replaces a flight that is still running. */
  flyTo(pose: Partial<Pose3D>, seconds: number, delay = 0, onArrive?: () => void): void {
    this.stopFlight();
    const from = this.pose;
    const to = { ...from, ...pose };
    this._flight = SharedTween.startingNow({ seconds, delay, ease: 'power3.out' });
    this._flight.join(this, (done) => this.setPoseBetween(from, to, done), onArrive);
  }

  stopFlight(): void {
    this._flight?.leave(this);
    this._flight = undefined;
  }

  reset(): void {
    this.stopFlight();
    this.setPose({ x: 0, y: 0, z: 0, eulerX: 0, eulerY: 0, eulerZ: 0, ...scale3d(1) });
  }

  dispose(): void {
    this.stopFlight();
    this.destroy({ children: true });
  }
}
