import { gsap } from 'gsap';
import { Sprite, Text } from 'pixi.js';
import { gameToShown } from '../../../../core/money.ts';
import { FormatNumber } from '../../../../core/utilities/coins.ts';
import { textures } from '../../../../net/resources/Atlases.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { scale3d } from '../../../../ui/space/Container3D.ts';
import type { Pose3D } from '../../../../ui/space/Container3D.ts';
import { Plane3D } from '../../../../ui/space/Plane3D.ts';
import { BaccaratBetLimits, game, settings } from '../game.ts';
import { TIMES } from '../parts.ts';

export const CHIP_TEXT: TextStyleRecord = {
  fontFamily: TIMES,
  fontSize: 35,
  fontWeight: 'bold',
  fill: 0x000000,
  stroke: 0x360e04,
  strokeThickness: 1,
};
const TEXT_WIDTH = 37;

/** Chips of one level. */
export interface ChipGroup {
  index: number;
  list: BaccaratChipValue[];
}

/** One picture for each chip level. */
export const chipPictures = () => textures('AtlasBaccaratChip', 'Chip');

/** A chip in the table's space, with its value on it. */
export class BaccaratChipValue extends Plane3D {
  readonly textValue = new Text({ style: game().chipTextStyle, anchor: 0.5, x: -1, y: -5 });

  private readonly _picture = new Sprite({ anchor: 0.5 });
  private _value = 0;
  private _flight?: gsap.core.Tween;

  constructor(readonly index: number) {
    super();
    this.addChild(this._picture, this.textValue);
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
    this._picture.texture = pictures[Math.max(0, level)] ?? pictures.at(-1)!;
    if (amount === this._value) return;
    this._value = amount;
    this.textValue.text = FormatNumber(Math.floor(gameToShown(amount)), -1);
    fitWidth(this.textValue, TEXT_WIDTH);
  }

  /** Replaces a flight that is still running. One tween moves the whole pose, since hundreds of chips may fly at once. */
  flyTo(pose: Partial<Pose3D>, duration: number, more: Pick<gsap.TweenVars, 'delay' | 'onComplete'> = {}): void {
    this.stopFlight();
    const from = this.pose;
    const to = { ...from, ...pose };
    const way = { done: 0 };
    const onUpdate = (): void => this.setPoseBetween(from, to, way.done);
    this._flight = gsap.to(way, { done: 1, ...more, duration, ease: 'power3.out', onUpdate });
  }

  stopFlight(): void {
    this._flight?.kill();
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
