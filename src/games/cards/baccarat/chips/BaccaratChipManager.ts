import { Observable } from '../../../../core/Observable.ts';
import { BaccaratTypes, betTypeOf } from '../../../../rules/baccarat/BaccaratTypes.ts';
import type { BetType } from '../../../../rules/baccarat/BaccaratTypes.ts';
import { PlaneFlock } from '../../../../ui/space/PlaneFlock.ts';
import { BaccaratBetLimits, game, isMobileLayout, Place, settings } from '../game.ts';
import { BaccaratChipValue, chipPictures } from './BaccaratChipValue.ts';
import type { ChipGroup } from './BaccaratChipValue.ts';
import { ChipCollection } from './ChipCollection.ts';
import { MOBILE_LAYOUT, WEB_LAYOUTS } from './chipPlaces.ts';
import { SeatChipStacks } from './SeatChipStacks.ts';

const { PLAYER, BANKER, TIE, PLAYER_PAIR, BANKER_PAIR } = BaccaratTypes.TYPE;

/** The money on the table: the pool of chips, the bets that they show, and their collection after a hand. */
export class BaccaratChipManager {
  readonly onChipToPlayerCompletedObservable = new Observable();

  /** In draw order, from the far side of the table to the near one. */
  private readonly _layers = {
    otherPlayer: new PlaneFlock('chips'),
    otherBanker: new PlaneFlock('chips'),
    playerPair: new PlaneFlock('chips'),
    bankerPair: new PlaneFlock('chips'),
    tie: new PlaneFlock('chips'),
    seatedBanker: new PlaneFlock('chips'),
    seatedPlayer: new PlaneFlock('chips'),
  };
  /** The values into which a bet is broken: those of the lower half of the levels. */
  private _betLevels: number[] = [];
  /** The pool, by level. */
  private readonly _listChips: BaccaratChipValue[][] = [];
  /** Every chip that is out of the pool. */
  private readonly _listChipsOnBoard = new Set<BaccaratChipValue>();
  private readonly _listCompoChips = new Map<number, SeatChipStacks>();
  private _listResultBetId: readonly number[] = [];
  private _collection?: ChipCollection;

  constructor() {
    const { camera, cardManager } = game();
    this.updateBetLevels(settings().minBet);
    cardManager.onFlipCardCompletedObservable.add(() => this.playWinLose());
    camera.addChild(...Object.values(this._layers));
  }

  /** The player's stake on all areas together. */
  get ownerStake(): number {
    return this._ownTotals.reduce((sum, { totalCoin }) => sum + totalCoin, 0);
  }

  getOwnerBetCoinByName(name: string): number {
    return this._ownTotals.find(({ betId }) => betId === betTypeOf(name))?.totalCoin ?? 0;
  }

  updateBetLevels(minBet: number): void {
    const { betLevels } = settings();
    this._betLevels = betLevels.slice(0, Math.ceil(betLevels.length / 2)).map((level) => level * minBet);
    for (const chip of this._listChipsOnBoard) chip.updateValue(chip.valueChip);
  }

  playChip(place: number, type: BetType, amount: number): void {
    const groups = this.getChipsByValue(amount);
    this._stacksOf(place).playChips(groups, type, amount);
    const layer = this._layerOf(place, type);
    for (const { list } of groups) for (const chip of list) layer.members.addChild(chip);
  }

  /** The chips for an amount, from the lowest level up. A rest below the lowest level is not shown. */
  getChipsByValue(amount: number): ChipGroup[] {
    const { betLevels, maxLevelBet } = settings();
    const last = betLevels.length - 1;
    if (amount > betLevels[last]! * BaccaratBetLimits.minBet * maxLevelBet) return [this._group(last, 1, amount)];

    const groups: ChipGroup[] = [];
    let rest = amount;
    for (const [index, value] of [...this._betLevels.entries()].toReversed()) {
      const count = Math.floor(rest / value);
      if (count > 0) groups.unshift(this._group(index, count, value));
      rest -= count * value;
    }
    return groups.length > 0 ? groups : [this._group(0, 1, amount)];
  }

  /** A chip from the pool. It gets its value here, since it may have shown any other before. */
  takeChip(index: number, value: number): BaccaratChipValue {
    const chip = this._listChips[index]?.pop() ?? new BaccaratChipValue(index);
    chip.updateValue(value);
    this._listChipsOnBoard.add(chip);
    return chip;
  }

  /** Takes a chip off the table and back into the pool. */
  pushChip(chip: BaccaratChipValue): void {
    if (!this._listChipsOnBoard.delete(chip)) return;
    chip.reset();
    chip.removeFromParent();
    (this._listChips[chip.index] ??= []).push(chip);
  }

  updateResultBet(winners: readonly number[]): void {
    this._listResultBetId = winners;
  }

  playWinLose(): void {
    const places = [...this._listCompoChips.values()];
    const finish = (): void => this.finishCollection();
    this._collection = new ChipCollection(places, this._listResultBetId, this._layers.otherPlayer, finish);
    if (!game().cardManager.isSkipping) this._collection.play();
  }

  /** Ends the collection, also one whose chips are still flying. */
  finishCollection(): void {
    if (!this._collection) return;
    this._collection.stop();
    this._collection = undefined;
    this.onChipToPlayerCompletedObservable.notifyObservers();
    this.reset();
  }

  reset(): void {
    this._listResultBetId = [];
    for (const stacks of this._listCompoChips.values()) stacks.reset();
    for (const chip of this._listChipsOnBoard) this.pushChip(chip);
  }

  dispose(): void {
    this._collection?.stop();
    this.onChipToPlayerCompletedObservable.clear();
    for (const stacks of this._listCompoChips.values()) stacks.dispose();
    for (const chip of [...this._listChipsOnBoard, ...this._listChips.flat()]) chip.dispose();
    for (const layer of Object.values(this._layers)) layer.destroy();
  }

  private get _ownTotals(): SeatChipStacks['infoCoinBet'] {
    return this._listCompoChips.get(Place.OWNER)?.infoCoinBet ?? [];
  }

  /** A level without a picture of its own takes the last one, so that no bet goes unseen. */
  private _group(level: number, count: number, value: number): ChipGroup {
    const index = Math.min(level, chipPictures().length - 1);
    return { index, list: Array.from({ length: count }, () => this.takeChip(index, value)) };
  }

  private _stacksOf(place: number): SeatChipStacks {
    const stacks =
      this._listCompoChips.get(place) ??
      new SeatChipStacks(place, isMobileLayout() ? MOBILE_LAYOUT : WEB_LAYOUTS[place]!);
    this._listCompoChips.set(place, stacks);
    return stacks;
  }

  private _layerOf(place: number, type: BetType): PlaneFlock {
    const layers = this._layers;
    const isSeated = place <= Place.LAST_SEAT;
    return {
      [PLAYER]: isSeated ? layers.seatedPlayer : layers.otherPlayer,
      [BANKER]: isSeated ? layers.seatedBanker : layers.otherBanker,
      [TIE]: layers.tie,
      [PLAYER_PAIR]: layers.playerPair,
      [BANKER_PAIR]: layers.bankerPair,
    }[type];
  }
}
