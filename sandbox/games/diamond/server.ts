/*
 * Runs the server side of one slot table, adding the heart bonus to the spins of `SlotTable`. The
 * two bonus commands share `_round`: START_MINI_GAME creates it from the trigger in `state`, and
 * each accepted TURNING_BONUS_GAME moves it one turn on until it is over. A turn without a running
 * round is refused, so the start has to come first. `ownState` describes an open bonus from the
 * same data.
 */
import { DiamondSlot } from '../../../src/net/protocol/diamond.ts';
import type { DiamondState } from '../../../src/net/protocol/diamond.ts';
import type { SpinRequest } from '../../../src/net/protocol/slots.ts';
import { boardToTexts } from '../../../src/rules/slots/board.ts';
import { Refused } from '../../gameServer/Game.ts';
import type { Game } from '../../gameServer/Game.ts';
import type { GamePlayer } from '../../gameServer/GamePlayer.ts';
import type { GameRoom } from '../../gameServer/GameRoom.ts';
import { SlotTable } from '../../gameServer/slots/SlotTable.ts';
import { HeartRound } from './HeartRound.ts';
import type { TurnCase } from './HeartRound.ts';
import { rules } from './rules.ts';
import type { DiamondOutcome, DiamondPlayer, SentByDiamond } from './rules.ts';

/** Tests order a bonus turn under "GAME_ID turn", and the free spins that are left under "GAME_ID run". */
class DiamondTable extends SlotTable<SentByDiamond, DiamondOutcome, DiamondPlayer> {
  /** A finished bonus stays until the next spin, in case its last answer was lost. */
  private _round?: HeartRound | undefined;

  constructor(room: GameRoom) {
    super(room, rules);
    this.commands[DiamondSlot.START_MINI_GAME] = (player) => this._start(player);
    this.commands[DiamondSlot.TURNING_BONUS_GAME] = (player) => this._playTurn(player);
  }

  protected override get ownState(): Partial<DiamondState> {
    const { trigger, due } = this.state;
    // The heart grid is sent only while `state` has both a trigger and something due. Until the
    // round has a `turn`, the texts come from the trigger's own board and rates.
    if (!trigger || !due) return {};
    const opening = { tr: boardToTexts(trigger.board), rates: boardToTexts(trigger.rates) };
    return { hearts: { ...(this._round?.turn ? this._round.grid : opening), bm: trigger.bm } };
  }

  protected override spin(player: GamePlayer, sent: SpinRequest): void {
    const { series } = this.state;
    // This must precede `super.spin`, so that an ordered count already holds for this spin. An
    // ordered 0 counts too, because `??` passes over only null and undefined.
    if (series) series.left = this.takeOrder<number>('run') ?? series.left;
    // Were a finished round kept here, the next START_MINI_GAME would find it, skip `startBonus`
    // and answer with the old bonus.
    if (this._round?.isOver) this._round = undefined;
    super.spin(player, sent);
  }

  /** Asked again after a lost connection, it answers with the bonus as it stands. */
  private _start(player: GamePlayer): void {
    if (!this._round) {
      this.startBonus();
      const trigger = this.state.trigger!;
      this._round = new HeartRound(this.random, trigger, this.stakeOf(trigger));
    }
    this.send(player, 'START_MINI_GAME', this._round.answer);
  }

  private _playTurn(player: GamePlayer): void {
    const round = this._round;
    if (!round || round.isOver) throw new Refused('No bonus game is running');
    const order = this.takeOrder<TurnCase | 'refused'>('turn');
    // Thrown before `playTurn`, so the round is unchanged and the same turn can be asked for
    // again.
    if (order === 'refused') throw new Refused('The hearts are being polished. Please try again.');
    round.playTurn(order);
    const { answer } = round;
    // Reached once for each round: after the turn that ends it, the check at the top refuses
    // further turns.
    if (round.isOver) this.endBonus(player, answer.win);
    this.send(player, 'TURNING_BONUS_GAME', answer);
  }
}

export const diamond: Game = { id: rules.gameId, open: (room) => new DiamondTable(room) };
