import type { PointData } from 'pixi.js';
import type { ChipFlight } from '../../framework/chips/BetChip.ts';
import { CHIP_GAP, CHIPS_OF_A_BET } from '../../framework/chips/flyChips.ts';
import { XocDiaResultDoors } from '../board/doorLooks.ts';
import type { XocDiaDoorBox } from '../board/XocDiaDoorBox.ts';
import { game } from '../game.ts';
import { XocDiaConstants as C } from '../XocDiaConstants.ts';
import { chipsOn, homeOf, offset, stagePointOf } from './places.ts';
import type { XocDiaChipAnimation } from './XocDiaChipAnimation.ts';
import type { XocDiaChip } from './XocDiaChipPool.ts';

/** From this many chips on a door is crowded, and only one chip of each bet is shown or flown. */
export const MAX_CHIPS_SHOWN = 150;
/** Above the top edge of the stage. */
const BANKER_Y = -50;

type Move = [chip: XocDiaChip, flight: ChipFlight];

const staggered = (index: number): number => (index % CHIPS_OF_A_BET) * CHIP_GAP;
const everyThird = <T>(list: T[]): T[] => list.filter((_, index) => index % CHIPS_OF_A_BET === 0);
const bankerPoint = (chip: XocDiaChip): PointData => ({
  x: game().componentController.hieuUngXocDia.middleX - chip.texture.width / 2,
  y: BANKER_Y,
});

/** The three moves of the chips at the end of a round. Each begins when the one before has ended. */
export class ChipSettlement {
  private readonly _winners: XocDiaDoorBox[];
  private readonly _losers: XocDiaDoorBox[];

  constructor(
    private readonly _layer: XocDiaChipAnimation,
    result: number,
    private readonly _onEnd: () => void,
  ) {
    const { doors } = game().displayController.containerBoard;
    const winning = XocDiaResultDoors.getListCuocTypeOfResultType(result).split(',').map(Number);
    this._winners = doors.filter(({ cuocID }) => winning.includes(cuocID));
    this._losers = doors.filter((door) => !this._winners.includes(door) && door.totalBet > 0);
  }

  /** The losing doors go to the banker. */
  start(): void {
    game().soundController.playMusicCuocNhieuXDV();
    this._fly(this._collectLosers(), () => this.onUserPayIntoCurrentBet());
  }

  /** The banker pays the winning doors. */
  onUserPayIntoCurrentBet(): void {
    this._fly(this._payWinners(), () => this._fly(this._sendHome(), this._onEnd));
  }

  private _collectLosers(): Move[] {
    const chips = this._losers.flatMap((door) => this._liftShown(door));
    return chips.map((chip, index) => [
      chip,
      { to: bankerPoint(chip), seconds: C.TIME_MOVE_PHINH, delay: staggered(index) },
    ]);
  }

  /** One chip answers each winning chip, whatever the odds. */
  private _payWinners(): Move[] {
    const stakes = this._winners.flatMap((door) => {
      const chips = door.phinhNum > MAX_CHIPS_SHOWN ? everyThird(chipsOn(door)) : chipsOn(door);
      return chips.map(({ value, x, y }) => ({ value, to: offset(stagePointOf(door), x, y) }));
    });
    return stakes.map(({ value, to }, index) => {
      const chip = this._layer.flying.addChild(this._layer.poolPhinhManager.getPhinhFree(value));
      chip.position.copyFrom(bankerPoint(chip));
      return [chip, { to, seconds: C.TIME_MOVE_PHINH, delay: staggered(index), ease: 'power1.out' }];
    });
  }

  private _sendHome(): Move[] {
    const seconds = C.TIME_MOVE_PHINH_RESULT;
    return this._winners.flatMap((door) => {
      const isCrowded = door.phinhNum >= MAX_CHIPS_SHOWN;
      return this._withinLimit(this._liftShown(door)).map((chip, index): Move => {
        const home = homeOf(chip.ownerId);
        return [
          chip,
          isCrowded ? { to: home, seconds } : { to: offset(home, 23, 27), seconds, delay: staggered(index) },
        ];
      });
    });
  }

  /** Empties a door. Returns its chips, now shown in the layer; of a crowded door only those that count. */
  private _liftShown(door: XocDiaDoorBox): XocDiaChip[] {
    const isCrowded = door.phinhNum >= MAX_CHIPS_SHOWN;
    return chipsOn(door).filter((chip) => {
      chip.visible = !isCrowded || !chip.isFakeHieuUng;
      if (chip.visible) this._layer.lift(chip, door);
      else this._layer.poolPhinhManager.release(chip);
      return chip.visible;
    });
  }

  /** Drops what one owner has beyond the limit. */
  private _withinLimit(chips: XocDiaChip[]): XocDiaChip[] {
    const counts = new Map<number, number>();
    return chips.filter((chip) => {
      const count = (counts.get(chip.ownerId) ?? 0) + 1;
      counts.set(chip.ownerId, count);
      if (count > MAX_CHIPS_SHOWN) this._layer.poolPhinhManager.release(chip);
      return count <= MAX_CHIPS_SHOWN;
    });
  }

  /** The chips go back to the pool when the last has arrived. Without moves `next` follows at once. */
  private _fly(moves: Move[], next: () => void): void {
    if (moves.length === 0) return next();
    const { reveal, soundController } = game();
    soundController.playMusicCuocNhieuXDV();
    for (const [chip, flight] of moves) chip.fly(flight);
    const seconds = moves.reduce((longest, [, flight]) => Math.max(longest, flight.seconds + (flight.delay ?? 0)), 0);
    reveal.after(seconds, () => {
      for (const [chip] of moves) this._layer.poolPhinhManager.release(chip);
      next();
    });
  }
}
