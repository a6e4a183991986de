import type { PointData } from 'pixi.js';
import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import { areaNameOf } from '../../../../rules/baccarat/BaccaratTypes.ts';
import type { AreaName, BetType } from '../../../../rules/baccarat/BaccaratTypes.ts';
import type { Point3DData } from '../../../../ui/space/Point3D.ts';
import { game, isMobileLayout, Place, settings } from '../game.ts';
import type { BaccaratChipValue, ChipGroup } from './BaccaratChipValue.ts';
import { CHIP_STARTS } from './chipPlaces.ts';
import type { ChipLayout } from './chipPlaces.ts';
import { CHIP_THICKNESS, findFreeSpot, lyingAngles, pointBesideWords } from './piles.ts';

interface Pile extends ChipGroup {
  /** Its top; unset while it has no spot of its own. */
  position?: PointData;
}

const MOST_CHIPS_IN_PILE = 500;
/** A flight takes its squared distance over this many seconds, from 1 to 2. */
const SQUARED_DISTANCE_A_SECOND = 400_000;

/** The chips of one place: where they land on each area, and which bet they belong to. */
export class SeatChipStacks {
  /** The totals of the player's own place; empty for all others. */
  infoCoinBet: { betId: BetType; totalCoin: number }[] = [];

  /** For each bet, one pile for each chip level. */
  private readonly _piles = new Map<BetType, Pile[]>();
  /** Chips on the web board's tie and pair areas, where all levels share one pile. */
  private readonly _singlePileCounts = new Map<AreaName, number>();

  constructor(
    readonly index: number,
    readonly infoPosition: ChipLayout,
  ) {}

  playChips(groups: readonly ChipGroup[], betId: BetType, amount: number): void {
    const { chipManager, soundManager } = game();
    if (amount > (settings().coinPlaySoundChips ?? Infinity)) soundManager.playEffectChips();
    else soundManager.playEffectChip();
    if (this.index === Place.OWNER) this._addToTotal(betId, amount);

    for (const chip of groups.flatMap(({ list }) => list)) {
      chip.setPose(this.getStartPosition());
      const isKept = this.pushChip(chip, betId);
      this.playChip(chip, betId, 0, isKept ? undefined : () => chipManager.pushChip(chip));
    }
  }

  /** Files the chip with its bet. False when its pile is full. */
  pushChip(chip: BaccaratChipValue, betId: BetType): boolean {
    const piles = this._piles.get(betId) ?? [];
    this._piles.set(betId, piles);
    const pile = piles.find(({ index }) => index === chip.index);
    if (pile && pile.list.length >= MOST_CHIPS_IN_PILE) return false;
    if (pile) pile.list.push(chip);
    else piles.push({ index: chip.index, list: [chip] });
    return true;
  }

  playChip(
    chip: BaccaratChipValue,
    betId: BetType,
    delay: number,
    onComplete?: (chip: BaccaratChipValue) => void,
  ): void {
    const name = areaNameOf(betId)!;
    const isSpread = name === 'player' || name === 'banker' || isMobileLayout();
    const point = isSpread ? this.generatePosition(chip, name, betId) : this._topOfSinglePile(name);
    const target = { ...point, z: this.infoPosition[name].z };
    const seconds = NumberUtils.distanceThreePoint(chip, target) / SQUARED_DISTANCE_A_SECOND;
    chip.flyTo({ ...target, ...lyingAngles() }, Math.min(Math.max(seconds, 1), 2), delay, () => onComplete?.(chip));
  }

  /** Where the chip lands. A pile that has a place grows with each call. */
  generatePosition(chip: BaccaratChipValue, name: AreaName, betId: BetType): PointData {
    const area = this.infoPosition[name];
    if (this.index > Place.LAST_SEAT || isMobileLayout()) return pointBesideWords(area);

    const piles = this._piles.get(betId) ?? [];
    const own = piles.find(({ index }) => index === chip.index);
    if (own?.position) return raise(own);

    const placed = piles.filter(({ position }) => position);
    const spot = findFreeSpot(
      area,
      placed.map(({ position }) => position!),
    );
    if (!spot) return raise(placed[NumberUtils.randRange(0, placed.length - 1)]!);
    if (own) own.position = { ...spot };
    return spot;
  }

  /** The piles on these areas. */
  getListChip(betIds: readonly number[]): ChipGroup[] {
    return [...this._piles].flatMap(([id, piles]) => (betIds.includes(id) ? piles : []));
  }

  /** The piles on all other areas. */
  getListChipNotBelong(betIds: readonly number[]): ChipGroup[] {
    return [...this._piles].flatMap(([id, piles]) => (betIds.includes(id) ? [] : piles));
  }

  getStartPosition(): Point3DData {
    return CHIP_STARTS[this.index]!;
  }

  reset(): void {
    this._piles.clear();
    this._singlePileCounts.clear();
    this.infoCoinBet = [];
  }

  /** The chips belong to the chip manager, which destroys them. */
  dispose(): void {
    for (const { list } of this.getListChipNotBelong([])) for (const chip of list) chip.stopFlight();
    this.reset();
  }

  private _addToTotal(betId: BetType, amount: number): void {
    const entry = this.infoCoinBet.find((bet) => bet.betId === betId);
    if (entry) game().componentManager.compoTooltip.updateCoin((entry.totalCoin += amount));
    else this.infoCoinBet.push({ betId, totalCoin: amount });
  }

  private _topOfSinglePile(name: AreaName): PointData {
    const below = this._singlePileCounts.get(name) ?? 0;
    this._singlePileCounts.set(name, Math.min(below + 1, MOST_CHIPS_IN_PILE - 1));
    const { x, y } = this.infoPosition[name];
    return { x, y: y - below * CHIP_THICKNESS };
  }
}

/** The top of a placed pile with one more chip on it. */
function raise({ position, list }: Pile): PointData {
  if (list.length < MOST_CHIPS_IN_PILE) position!.y -= CHIP_THICKNESS;
  return { ...position! };
}
