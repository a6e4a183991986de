/*
 * Runs the game's table on the server: the base table plays spins by the rules, and this class
 * adds the peach game and the chains that tests can order. A peach game is started by one command,
 * kept in a field, and picked from by a second command until an answer carries its end.
 */
import type { SpinRequest } from '../../../src/net/protocol/slots.ts';
import { boardToTexts } from '../../../src/rules/slots/board.ts';
import { ImpossibleOrder, Refused } from '../../gameServer/Game.ts';
import type { Game } from '../../gameServer/Game.ts';
import type { GamePlayer } from '../../gameServer/GamePlayer.ts';
import type { GameRoom } from '../../gameServer/GameRoom.ts';
import { ScriptedSlotTable } from '../../gameServer/slots/ScriptedSlotTable.ts';
import type { Outcome } from '../../gameServer/slots/SlotRules.ts';
import { chainCases, dealChain } from './chainCases.ts';
import { PeachGame } from './PeachGame.ts';
import { gameId, rules } from './rules.ts';
import type { ThanTaiPlayer, SentByThanTai } from './rules.ts';

const ORDERS = String(gameId);

/** Tests order whole chains by name, 'refused pick', and under "417 peaches" the values that the picks will find. */
class ThanTaiTable extends ScriptedSlotTable<SentByThanTai, Outcome, ThanTaiPlayer> {
  protected readonly scripts = {};
  /** A finished game stays until the next spin, in case its last answer was lost. */
  private _peaches?: PeachGame | undefined;

  constructor(room: GameRoom) {
    super(room, rules);
    const { commands, keys } = this.wire;
    this.commands[commands.START_MINI_GAME] = (player) => this._startPeaches(player);
    this.commands[commands.CHOOSE_BONUS_ITEMS_INDEX] = (player, body) => this._pick(player, body[keys.ITEM_INDEX]);
  }

  protected override spin(player: GamePlayer, sent: SpinRequest): void {
    // A game that is not over stays, so a spin sent in between does not wipe it.
    if (this._peaches?.isOver) this._peaches = undefined;
    super.spin(player, sent);
  }

  /** An ordered chain becomes one order for each of its boards. */
  protected override takeSpinOrder(sent: SpinRequest): unknown {
    const order = super.takeSpinOrder(sent);
    const { open, series } = this.state;
    // Wilds and line wins depend on the bet, so the running chain's bet comes first, then the
    // series' bet, and what was just sent comes last.
    const bet = open?.request ?? series ?? sent;
    const wanted = typeof order === 'string' ? chainCases[order] : undefined;
    if (!wanted || !rules.isBet(bet)) return order;
    const [first, ...rest] = dealChain(this.random, wanted, bet, open?.board)?.map(boardToTexts) ?? [];
    if (!first) throw new ImpossibleOrder(`${gameId} never deals "${String(order)}" from here`);
    // For a chain of three boards, the first is returned for this spin and the other two wait here
    // for the moves that follow.
    this.room.portal.outcomes.orderFirst(ORDERS, rest);
    return first;
  }

  /** Asked again, it answers with the game as it stands. */
  private _startPeaches(player: GamePlayer): void {
    // Without this check a repeated request would start the bonus again and deal new peaches.
    if (!this._peaches) {
      this.startBonus();
      this._peaches = new PeachGame(this.random, this.state.bet!.bm, this.takeOrder<number[]>('peaches'));
    }
    this.send(player, 'START_MINI_GAME', this._peaches.round);
  }

  private _pick(player: GamePlayer, index: unknown): void {
    const isRefused = this.room.portal.outcomes.takeIf(ORDERS, (order) => order === 'refused pick');
    // The tests run from left to right, so an ordered refusal or an index that is no number never
    // reaches the game and changes nothing in it.
    const answer = !isRefused && typeof index === 'number' && this._peaches?.pick(index);
    if (!answer) throw new Refused('This peach cannot be picked');
    if (answer.end) this.endBonus(player, answer.end.wcoin);
    this.send(player, 'CHOOSE_BONUS_ITEMS_INDEX', answer);
  }
}

export const thanTai: Game = { id: gameId, open: (room) => new ThanTaiTable(room) };
