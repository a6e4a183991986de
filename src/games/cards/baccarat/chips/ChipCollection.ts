import { gsap } from 'gsap';
import type { PointData } from 'pixi.js';
import { scale3d } from '../../../../ui/space/Container3D.ts';
import type { PlaneFlock } from '../../../../ui/space/PlaneFlock.ts';
import { game, Place } from '../game.ts';
import type { BaccaratChipValue, ChipGroup } from './BaccaratChipValue.ts';
import { PAYOUT_AREA } from './chipPlaces.ts';
import { CHIP_THICKNESS, findFreeSpot, lyingAngles, randomPointIn } from './piles.ts';
import type { SeatChipStacks } from './SeatChipStacks.ts';

/** Seconds. */
const TIME = { toBox: 1, payOut: 1.5, toPlace: 1.5, winSound: 0.2 };

/** One place's winning chips: its stake and the payout. */
interface Winnings {
  place: SeatChipStacks;
  chips: BaccaratChipValue[];
}

/** The chips' flights after a hand: losing stakes into the box, payouts out of it, and both to the winners. */
export class ChipCollection {
  private readonly _payoutSpots: PointData[] = [];
  private readonly _delays: gsap.core.Tween[] = [];

  constructor(
    private readonly _places: readonly SeatChipStacks[],
    private readonly _winners: readonly number[],
    private readonly _payoutLayer: PlaneFlock,
    private readonly _onDone: () => void,
  ) {}

  play(): void {
    const { chipManager, componentManager, soundManager } = game();
    const lost = this._places.flatMap((place) => place.getListChipNotBelong(this._winners));
    if (lost.length === 0) return this._payOut();
    soundManager.playEffectChip();
    for (const { index, list } of lost) {
      const { pose } = componentManager.compoChipsBox.getInfoChip(index);
      for (const chip of list) chip.flyTo(pose, TIME.toBox);
    }
    this._after(TIME.toBox, () => {
      for (const { list } of lost) for (const chip of list) chipManager.pushChip(chip);
      this._payOut();
    });
  }

  /** No further step runs. */
  stop(): void {
    for (const delay of this._delays) delay.kill();
  }

  private _payOut(): void {
    const winnings = this._places.flatMap((place) =>
      place.getListChip(this._winners).map((stake) => ({ place, chips: [...stake.list, ...this._payPile(stake)] })),
    );
    if (winnings.length === 0) return this._onDone();
    game().soundManager.playEffectChip();
    this._after(TIME.payOut, () => this._handOver(winnings));
  }

  /** Lays as many chips as the stake has on a free spot of the table. */
  private _payPile({ index, list }: ChipGroup): BaccaratChipValue[] {
    const { chipManager, componentManager } = game();
    const { pose } = componentManager.compoChipsBox.getInfoChip(index);
    const free = findFreeSpot(PAYOUT_AREA, this._payoutSpots);
    if (free) this._payoutSpots.push(free);
    const { x, y } = free ?? randomPointIn(PAYOUT_AREA);
    return list.map((stake, i) => {
      const chip = this._payoutLayer.members.addChild(chipManager.takeChip(index, stake.valueChip).setPose(pose));
      const top = y - (i + 1) * CHIP_THICKNESS;
      chip.flyTo({ x, y: top, z: PAYOUT_AREA.z, ...lyingAngles(), ...scale3d(1) }, TIME.payOut);
      return chip;
    });
  }

  private _handOver(winnings: readonly Winnings[]): void {
    for (const { place, chips } of winnings)
      for (const chip of chips) chip.flyTo(place.getStartPosition(), TIME.toPlace);
    if (winnings.some(({ place }) => place.index === Place.OWNER)) {
      this._after(TIME.winSound, () => game().soundManager.playEffectChips());
    }
    this._after(TIME.toPlace, this._onDone);
  }

  private _after(seconds: number, step: () => void): void {
    this._delays.push(gsap.delayedCall(seconds, step));
  }
}
