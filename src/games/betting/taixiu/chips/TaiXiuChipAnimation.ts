import type { PointData } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { splitGreedily } from '../../../../rules/betting/chips.ts';
import { BetId, BETS } from '../../../../rules/betting/taixiu.ts';
import { besideWords } from '../../framework/chips/besideWords.ts';
import { ChipPool } from '../../framework/chips/ChipPool.ts';
import { CHIP_GAP, CHIPS_OF_A_BET } from '../../framework/chips/flyChips.ts';
import { isMe } from '../../framework/room.ts';
import type { TaiXiuGameMovie } from '../TaiXiuGameMovie.ts';
import { betCoinRoom, restingScale, TaiXiuChip } from './TaiXiuChip.ts';

const OWN_PLACE = { x: -23, y: 640 };
/** From a seat's corner to the point where its chips start and end, on both axes. */
const SEAT_OFFSET = 45;
const LARGE_BETS: readonly number[] = [BetId.SMALL, BetId.BIG, BetId.ODD, BetId.EVEN];
const CHIP_RADIUS = 12;
const LANDING_OFFSET = { large: { x: 25, y: 20 }, other: { x: 10, y: 15 } };

type Stake = Pick<TaiXiuChip, 'value' | 'betId' | 'ownerId'>;

const flightSeconds = (): number => PreLoaderConfig.TimeMovePhinh ?? 0;

/** Puts the chips of bets on the board, and moves them when the round is settled. */
export class TaiXiuChipAnimation {
  static readonly NUM_PHINH_MOVE = CHIPS_OF_A_BET;
  static readonly MAX_PHINH_SHOW = 300;
  static readonly TIME_DELAY_CHIP_FAKE = CHIP_GAP;

  private readonly _pool = new ChipPool(() => new TaiXiuChip());

  constructor(private readonly _scene: TaiXiuGameMovie) {}

  /** The chips on the layer, the oldest first; hidden trailing chips included. */
  get chips(): TaiXiuChip[] {
    return [...this._pool.used];
  }

  /** How long each of the three movements of a settlement takes. */
  get movementSeconds(): number {
    return flightSeconds() + (CHIPS_OF_A_BET - 1) * CHIP_GAP;
  }

  /** From here on trailing chips are left out and all chips start together. */
  private get _isCrowded(): boolean {
    return this._pool.used.size >= TaiXiuChipAnimation.MAX_PHINH_SHOW * CHIPS_OF_A_BET;
  }

  // Bets

  /** A random landing point on the bet's cell, in the chip layer. */
  getPositionWhenCompoHidden(betId: number): PointData {
    const { betGroup: board } = this._scene.componentController;
    const offset = LARGE_BETS.includes(betId) ? LANDING_OFFSET.large : LANDING_OFFSET.other;
    const draw = (): PointData => {
      const { x, y } = board.getPhinhPositionByCuocId(betId);
      return { x: x + offset.x, y: y + offset.y };
    };
    const cell = board.getBetCompoByCuocId(betId)?.getMCByCuocId(betId);
    if (!cell) return draw();
    const origin = this._scene.layerPhinh.toLocal({ x: CHIP_RADIUS, y: CHIP_RADIUS }, cell);
    return besideWords(cell, cell.words, origin, draw);
  }

  /** Flies a new bet from its bettor to its cell, which then shows the new amounts. */
  movePhinh(value: number, betId: number, userId: number): void {
    if (!BETS.has(betId)) return;
    const refresh = (): void => this._scene.componentController.betGroup.updateCoinInBoard(betId);
    this._flyToCell({ value, betId, ownerId: userId }, this._pointOf(userId), CHIPS_OF_A_BET, refresh);
  }

  /** Lays out a bet that already stands, without a flight. */
  addBetCoin(betId: number, coin: number, userId: number): void {
    if (!BETS.has(betId)) return;
    for (const value of chipValuesOf(coin)) {
      this._put({ value, betId, ownerId: userId }, this.getPositionWhenCompoHidden(betId)).scale.set(restingScale());
    }
    this._scene.componentController.betGroup.updateCoinInBoard(betId);
  }

  /** For a bet that the server has given back. */
  removeChipsOf(userId: number, betId: number): void {
    this._release(this.chips.filter((chip) => chip.ownerId === userId && chip.betId === betId));
  }

  // The settlement

  /** The chips of losing bets go to the banker. */
  moveLosePhinh(winningIds: readonly number[]): void {
    const banker = this._bankerPoint;
    const losers = this._send(
      (chip) => !winningIds.includes(chip.betId),
      () => banker,
    );
    this._afterMovement(() => this._release(losers));
  }

  /** The banker pays one chip for each winning chip, whatever the odds. */
  moveLosePhinhFromHost(winningIds: readonly number[]): void {
    const copies = this._isCrowded ? 1 : CHIPS_OF_A_BET;
    const banker = this._bankerPoint;
    const winners = this.chips.filter((chip) => !chip.isFakeHieuUng && winningIds.includes(chip.betId));
    for (const chip of winners) this._flyToCell(chip, banker, copies);
    if (winners.length > 0) this._scene.soundController.playSoundCuocNhieuTaiXiu();
  }

  /** The chips of winning bets go to their owners, and the board is left empty. */
  moveWinPhinh(winningIds: readonly number[]): void {
    const winners = this._send(
      (chip) => winningIds.includes(chip.betId),
      (chip) => this._pointOf(chip.ownerId),
      true,
    );
    for (const chip of winners) chip.visible = true;
    this._afterMovement(() => this.reset());
  }

  reset(): void {
    this._pool.releaseAll();
  }

  dispose(): void {
    this._pool.dispose();
  }

  private _put({ value, betId, ownerId }: Stake, point: PointData): TaiXiuChip {
    const chip = this._scene.layerPhinh.members.addChild(this._pool.getPhinhFree(value, ownerId));
    chip.betId = betId;
    chip.position.copyFrom(point);
    return chip;
  }

  /** The first chip stays on the cell; the others trail it and hide when they land. */
  private _flyToCell(stake: Stake, from: PointData, count: number, onLanded?: () => void): void {
    const to = this.getPositionWhenCompoHidden(stake.betId);
    for (let index = 0; index < count; index++) {
      const chip = this._put(stake, from);
      chip.isFakeHieuUng = index > 0;
      fly(chip, to, index, () => {
        chip.visible = !chip.isFakeHieuUng;
        if (index === count - 1) onLanded?.();
      });
    }
  }

  /** Flies the chosen chips off the board and returns those that fly. */
  private _send(
    isChosen: (chip: TaiXiuChip) => boolean,
    goal: (chip: TaiXiuChip) => PointData,
    hides = false,
  ): TaiXiuChip[] {
    const isCrowded = this._isCrowded;
    const flying: TaiXiuChip[] = [];
    for (const [index, chip] of this.chips.entries()) {
      if (!isChosen(chip)) continue;
      if (isCrowded && chip.isFakeHieuUng) {
        this._pool.release(chip);
        continue;
      }
      fly(chip, goal(chip), isCrowded ? 0 : index % CHIPS_OF_A_BET, () => (chip.visible &&= !hides));
      flying.push(chip);
    }
    if (flying.length > 0) this._scene.soundController.playSoundCuocNhieuTaiXiu();
    return flying;
  }

  /** The reveal holds the step, so that it can't touch the chips of the next round. */
  private _afterMovement(step: () => void): void {
    this._scene.reveal.after(this.movementSeconds, step);
  }

  private _release(chips: readonly TaiXiuChip[]): void {
    for (const chip of chips) this._pool.release(chip);
  }

  private get _bankerPoint(): PointData {
    return this._inChipLayer(PreLoaderConfig.PositionOfHostX ?? 0, PreLoaderConfig.PositionOfHostY ?? 0);
  }

  private _pointOf(userId: number): PointData {
    const { userInfoPlay } = this._scene.componentController;
    const { x, y } = isMe(userId) ? OWN_PLACE : userInfoPlay.getUserInfoPlayPosByID(userId);
    return this._inChipLayer(x + SEAT_OFFSET, y + SEAT_OFFSET);
  }

  /** The chip layer slides, while seats and banker stay. */
  private _inChipLayer(x: number, y: number): PointData {
    return { x: x - this._scene.layerTaiXiu.x, y };
  }
}

/** The chip shrinks to its resting size on the way. */
function fly(chip: TaiXiuChip, to: PointData, turn: number, onArrive: () => void): void {
  const timing = { seconds: flightSeconds(), delay: turn * CHIP_GAP, ease: 'power1.out' };
  chip.fly({ to, scale: restingScale(), ...timing }, onArrive);
}

/** Largest first. A remainder shows no chip, but a stake below the smallest chip shows that one. */
function chipValuesOf(coin: number): number[] {
  const values = (PreLoaderConfig.ListBetCoin ?? []).map((times) => times * betCoinRoom()).filter((value) => value > 0);
  // The limit keeps an absurd stake from freezing the app.
  const most = (values.at(-1) ?? 0) * TaiXiuChipAnimation.MAX_PHINH_SHOW;
  const chips = splitGreedily(values, Math.min(coin, most));
  return chips.length === 0 && coin > 0 ? values.slice(0, 1) : chips;
}
