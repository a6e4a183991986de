import type { PointData } from 'pixi.js';
import { SpriteLayer } from '../../../../ui/particles/SpriteLayer.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { flyChips } from '../../framework/chips/flyChips.ts';
import { isMe } from '../../framework/room.ts';
import { BauCuaConstants as C } from '../BauCuaConstants.ts';
import { game } from '../game.ts';
import { BauCuaChipPool } from './BauCuaChipPool.ts';
import type { BauCuaChip } from './BauCuaChipPool.ts';

/** In minimum bets. */
const LARGE_BET = 100;
/** Where the users without a seat are counted. */
const ONLINE_BUTTON = { x: 70, y: 95 };
const PAYOUT = { seconds: 1.1, leavesAt: 1.5 };
const COIN_TEXT = { seconds: 3, x: 640, y: 700, toY: 300, overSeat: 30 };

function placeOf(userId: number): PointData {
  const seat = game().seatOf(userId);
  return seat ? { x: seat.x + 50, y: seat.y + 40 } : ONLINE_BUTTON;
}

const hasWon = ({ betId }: BauCuaChip): boolean => game().matchInfo.listItemWin.includes(betId);

/** Flies the chips to the cells, and after the result to the dealer and to the winners. */
export class BauCuaChipFlights extends GameCompo {
  static readonly POS_PHINH_NHA_CAI = { x: 645, y: 150 };

  readonly poolPhinhManager = new BauCuaChipPool();
  private readonly _chips = this.addChild(new SpriteLayer<BauCuaChip>('chips')).members;

  protected build(): void {
    this.eventMode = 'none';
  }

  movePhinhDatCuoc(userId: number, betId: number, value: number): void {
    const { soundController, gameBoard, componentController } = game();
    soundController.cue(value < LARGE_BET * gameBoard.minBetCoinRoom ? C.SOUND_BET_LITTLE : C.SOUND_BET_MUCH);
    const cell = componentController.compoGroupItemBet.getItemBetById(betId);
    if (!cell) throw new Error('Error handler: invalid betId');
    const [middle, offset] = [this.toLocal({ x: 0, y: 0 }, cell), cell.returnRandomPosition()];
    const chips: BauCuaChip[] = [];
    flyChips({
      layer: this._chips,
      from: placeOf(userId),
      to: { x: middle.x + offset.x, y: middle.y + offset.y },
      seconds: C.TIME_MOVE_PHINH,
      take: () => (chips[chips.length] = this.poolPhinhManager.getPhinhFree(value, userId, betId)),
      onLanding: (chip) => chip.isFakeHieuUng && this.poolPhinhManager.release(chip),
    });
    for (const chip of chips) cell.addPhinh(chip, true);
  }

  movePhinhThua(): void {
    const losers = this.poolPhinhManager.getListChipsBet().filter((chip) => !hasWon(chip));
    if (losers.length === 0) return this.movePhinhThang();
    const flight = { to: BauCuaChipFlights.POS_PHINH_NHA_CAI, seconds: C.TIME_MOVE_PHINH };
    for (const chip of losers) chip.fly(flight);
    game().soundController.cue(C.SOUND_BET_MUCH);
    game().reveal.after(flight.seconds, () => this.onCompleteMovePhinhThua(losers));
  }

  onCompleteMovePhinhThua(losers: readonly BauCuaChip[]): void {
    for (const chip of losers) this.poolPhinhManager.release(chip);
    this.movePhinhThang();
  }

  movePhinhThang(): void {
    const winners = this.poolPhinhManager.getListChipsBet().filter(hasWon);
    if (winners.length === 0) return this.onCompleteEffectFlyCoin();
    for (const chip of winners) this.movePhinhVeBan(chip);
    game().reveal.after(PAYOUT.leavesAt + PAYOUT.seconds, () => this.onCompleteEffectFlyCoin());
  }

  /** A chip of the dealer takes the winning chip's place and goes on to its owner. */
  movePhinhVeBan(winner: BauCuaChip): void {
    const { seconds, leavesAt } = PAYOUT;
    const payout = this._chips.addChild(this.poolPhinhManager.getPhinhFree(winner.value, winner.ownerId, winner.betId));
    payout.position.copyFrom(BauCuaChipFlights.POS_PHINH_NHA_CAI);
    payout.fly({ to: winner.position, seconds }, () => {
      const flight = { to: placeOf(payout.ownerId), seconds, delay: leavesAt - seconds, ease: 'power2.out' };
      this.poolPhinhManager.release(winner);
      payout.fly(flight, () => this.poolPhinhManager.release(payout));
    });
  }

  onCompleteEffectFlyCoin(): void {
    const { matchInfo, displayController } = game();
    // New balances reorder the seats, and each amount must rise from its winner's new one.
    displayController.finishReveal();
    for (const [userId, net] of matchInfo.resultData) this._showAmount(userId, net);
  }

  override destroy(): void {
    this.poolPhinhManager.dispose();
    super.destroy();
  }

  private _showAmount(userId: number, net: number): void {
    const { componentController, soundController } = game();
    const texts = componentController.compoEffectCoinTextFly;
    const { seconds, x, y, toY, overSeat } = COIN_TEXT;
    const seat = game().seatOf(userId);
    if (isMe(userId)) {
      texts.Run(x, y, net, seconds, true, toY);
      soundController.cue(net > 0 ? C.SOUND_WIN : C.SOUND_LOSE);
    } else if (seat && net > 0) {
      texts.Run(seat.x + seat.width / 2, seat.y + seat.height / 2, net, seconds, false, seat.y - overSeat);
    }
  }
}
