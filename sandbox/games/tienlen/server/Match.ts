/*
 * Plays a single hand as a chain of timed turns. The constructor fixes who takes part, looks for
 * an ordered hand and deals; `start` then shows the cards and begins either the first turn or an
 * instant win. Requests, simulated choices and time-outs all end in `_move`, which stops the
 * clock, updates the `Hand`, tells the audience and starts the next turn or ends the hand. The end
 * pays through the `Cashier` before control returns to the `Table`.
 */
import { TienLenReplies as Replies } from '../../../../src/net/protocol/tienlen/messages.ts';
import { ascending } from '../../../../src/rules/cards/tienlen/shapes.ts';
import type { Cards } from '../../../../src/rules/cards/tienlen/shapes.ts';
import { gameId } from '../rules.ts';
import { Cashier } from './Cashier.ts';
import { chooseMove } from './Crowd.ts';
import { Hand } from './Hand.ts';
import type { Deal } from './Hand.ts';
import { dealHands, resolveOrder } from './orders.ts';
import type { HandOrder } from './orders.ts';
import { chopCost, instantVerdict, instantWinOf, renamed, verdictOf } from './scoring.ts';
import type { Verdict } from './scoring.ts';
import type { Seat, Table } from './Table.ts';

/** The app's deal animation takes this long, which the first turn gets on top. */
const DEAL_SECONDS = 2.5;
const INSTANT_WIN_SECONDS = 3;
/** The app takes a chop's marker away when its coins come, so they must come later. */
const CHOP_SECONDS = 1.5;

const playerNoOf = (position: number): number => position + 1;

/** One hand at a table, from the deal to the results: its messages, its clock and the simulated players' moves. */
export class Match {
  readonly id: number;

  private readonly _seats: Map<number, Seat>;
  private readonly _order: HandOrder | undefined;
  private readonly _hand: Hand;
  private readonly _cashier: Cashier;
  private readonly _script: NonNullable<HandOrder['plays']>;
  /** Chops that have not been paid yet, oldest first. */
  private readonly _unpaidChops: (() => void)[] = [];
  /** Absent while nobody is to move. */
  private _clock?: { cancel(): void; endsAt: number };

  constructor(private readonly _table: Table) {
    this.id = _table.world.nextMatchId();
    // The order of these steps matters: taking the order needs the seats, and dealing needs both.
    // The map also stays as it was at the deal, whoever comes or goes at the table later.
    this._seats = new Map(_table.seats.map((seat) => [seat.position, seat]));
    this._order = this._takeOrder();
    // A copy, because `_botMove` removes entries as it uses them.
    this._script = [...(this._order?.plays ?? [])];
    this._hand = new Hand(this._makeDeal());
    this._cashier = new Cashier(_table, this._seats);
  }

  includes(seat: Seat): boolean {
    // Compares the seat object and not just its position, since somebody may have taken a vacated
    // position during the hand.
    return this._seats.get(seat.position) === seat;
  }

  start(): void {
    const { turn, mustContain } = this._hand;
    const instant = this._findInstantWin();
    for (const userId of this._table.audience) {
      this._table.server.to(userId)(Replies.dealCards, {
        players: this._players(),
        myCards: this._cardsOfUser(userId),
        firstPlayerNo: playerNoOf(turn),
        firstCard: mustContain ?? 0,
        isInstantWin: instant !== undefined,
        mustContainFirstCard: mustContain !== undefined,
        unread: 0,
        matchId: this.id,
      });
    }
    // While an instant win waits there is no clock, so `request` ignores moves that arrive
    // meanwhile.
    if (instant) this._table.timers.after(INSTANT_WIN_SECONDS, () => this._winAtOnce(instant));
    else this._startTurn(DEAL_SECONDS);
  }

  /** For somebody who joins or comes back in the middle of the hand. */
  show(userId: number): void {
    const hand = this._hand;
    // Player number 0 says that nobody is to move. The time left is cut to whole seconds but is at
    // least 1: 7.9 seconds are sent as 7, and 0.4 as 1.
    this._table.server.to(userId)(Replies.reconnect, {
      players: this._players(),
      tableCards: hand.last?.cards ?? [],
      myCards: this._cardsOfUser(userId),
      playerNo: this._clock ? playerNoOf(hand.turn) : 0,
      secondsLeft: Math.max(1, Math.floor(((this._clock?.endsAt ?? 0) - Date.now()) / 1000)),
      isEndRound: hand.isLeading,
      unread: 0,
      unread2: 0,
    });
  }

  /** A real player's move; no cards is a pass. A move out of turn is ignored. */
  request(userId: number, cards?: Cards): void {
    if (!this._clock || this._mover.member.id !== userId) return;
    const move = cards && ascending(cards);
    // A play must pass the rules of the hand, and a pass is refused while the player leads. Either
    // refusal leaves the clock running, so the player can try again in the time that remains.
    if (move ? !this._hand.allows(move) : this._hand.isLeading) {
      this._table.server.to(userId)(Replies.errorCard, {});
      return;
    }
    this._mover.timeouts = 0;
    this._move(move ?? []);
  }

  private get _mover(): Seat {
    return this._seats.get(this._hand.turn)!;
  }

  private _takeOrder(): HandOrder | undefined {
    const { portal } = this._table.world;
    const ordered = portal.outcomes.take(String(gameId));
    if (ordered === undefined) return undefined;
    const seats = [...this._seats.values()];
    // The order is resolved from the position of the first real player, or of the first seat if
    // there is none.
    const me = seats.find(({ member }) => !member.isBot) ?? seats[0]!;
    const order = resolveOrder(ordered, [...this._seats.keys()], me.position);
    if (!order) portal.reportUnknown('order', `tienlen: no hand is called ${JSON.stringify(ordered)}`);
    return order;
  }

  /** The last winner leads. Without one, the lowest card leads and must be played. */
  private _makeDeal(): Deal {
    const { first, mustContain, passed } = this._order ?? {};
    const hands = dealHands(this._table.world.portal.random, [...this._seats.keys()], this._order);
    // A last winner who has no seat in this hand gives no leader, so the lowest card decides
    // below.
    const leader = first ?? [...this._seats.values()].find(({ member }) => member === this._table.lastWinner)?.position;
    if (leader !== undefined && hands.has(leader)) return { hands, first: leader, mustContain, passed };
    // Compares only the first card of each hand. If these are 7, 4 and 9, the seat with the 4
    // leads and must play it.
    const [seat, cards] = [...hands].reduce((lowest, other) => (other[1][0]! < lowest[1][0]! ? other : lowest));
    return { hands, first: seat, mustContain: cards[0] };
  }

  /** In an ordered hand only the ordered cards count, so that the rest of the deck can't spoil it. */
  private _findInstantWin(): Verdict | undefined {
    // The first seat found with such a win takes it; later seats aren't looked at.
    for (const [seat, cards] of this._hand.cards) {
      const winType = instantWinOf(this._order ? (this._order.hands?.[seat] ?? []) : cards);
      if (winType) return instantVerdict(this._hand, seat, winType);
    }
    return undefined;
  }

  private _players() {
    return [...this._seats.values()].map((seat) => ({
      ...this._table.recordOf(seat),
      isDownCardAlready: this._hand.hasPlayed.has(seat.position),
    }));
  }

  private _cardsOfUser(userId: number): Cards {
    const seat = this._table.seatOf(userId);
    // Viewers, and players who sat down after the deal, get an empty list.
    return seat && this.includes(seat) ? this._hand.cardsOf(seat.position) : [];
  }

  private _startTurn(extraSeconds = 0): void {
    const { timers, options, world } = this._table;
    const seconds = (world.pace.turn ?? options.turnSeconds) + extraSeconds;
    // Without a set pace, a draw of 0.5 gives 1.75 seconds, or 4.25 on the first turn. The smaller
    // of this and the turn's length is used below, so a simulated player doesn't overrun its turn.
    const thinking = extraSeconds + (world.pace.think ?? 1 + 1.5 * world.crowd.random.next());
    const cancel = this._mover.member.isBot
      ? timers.after(Math.min(thinking, seconds), () => this._move(this._botMove()))
      : timers.after(seconds, () => this._timeOut());
    this._clock = { cancel, endsAt: Date.now() + seconds * 1000 };
  }

  private _botMove(): Cards {
    const hand = this._hand;
    // Takes the earliest entry left for this seat, so entries of different seats needn't be in
    // playing order.
    const index = this._script.findIndex(({ seat }) => seat === hand.turn);
    const scripted = index < 0 ? undefined : this._script.splice(index, 1)[0]!.cards;
    // A scripted move that the rules don't allow now is used up all the same, and a chosen move
    // takes its place. An empty entry is a pass, which a leader can't make.
    if (scripted && (scripted.length > 0 ? hand.allows(scripted) : !hand.isLeading)) return scripted;
    return chooseMove(hand.cardsOf(hand.turn), hand.last?.cards ?? [], hand.mustContain);
  }

  private _timeOut(): void {
    const hand = this._hand;
    // Counted before the move, because `_move` passes the turn on and `_mover` would then be
    // somebody else.
    this._mover.timeouts++;
    // A leader can't pass, so a single card is played: the compulsory one, or else the first in
    // the hand.
    this._move(hand.isLeading ? [hand.mustContain ?? hand.cardsOf(hand.turn)[0]!] : []);
  }

  private _move(cards: Cards): void {
    const hand = this._hand;
    // Read before the move, since `pass` and `play` both change the turn and can replace or clear
    // `last`.
    const { turn: seat, last } = hand;
    const playerNo = playerNoOf(seat);
    this._clock?.cancel();
    this._clock = undefined;
    if (cards.length === 0) hand.pass();
    else hand.play(cards);
    if (last && cards.length > 0) this._noteChop(seat, last.seat, chopCost(cards, last.cards));

    if (hand.cardsOf(seat).length === 0) {
      this._table.broadcast(Replies.finish, { playerNo, cards, unread: 0, unread2: 0 });
      this._end(verdictOf(hand, seat, cards));
      return;
    }
    // Read after the move: `hand.turn` is already the next player, who leads a new round if
    // everybody else is out.
    const next = { playerNo, nextPlayerNo: playerNoOf(hand.turn), isEndRound: hand.isLeading, unread: 0 };
    if (cards.length === 0) this._table.broadcast(Replies.pass, next);
    else this._table.broadcast(Replies.downCards, { ...next, cards });
    this._startTurn();
  }

  private _noteChop(gainer: number, payer: number, bets: number): void {
    if (bets === 0) return;
    this._unpaidChops.push(() => this._cashier.payChop(gainer, payer, bets));
    // Each timer pays the oldest chop still open. If the hand has ended by then, `_end` has
    // emptied the list and the timer does nothing.
    this._table.timers.after(CHOP_SECONDS, () => this._unpaidChops.shift()?.());
  }

  private _winAtOnce(verdict: Verdict): void {
    const wins = [{ playerNo: playerNoOf(verdict.winner), winType: verdict.winType }];
    this._table.broadcast(Replies.instantWin, { wins });
    this._end(verdict);
  }

  private _end(found: Verdict): void {
    const { result, jackpot, levelUp } = this._order ?? {};
    const verdict = result ? renamed(found, result.winType, result.loseType, result.payer) : found;
    // Emptying the list while paying keeps the timers still running from paying a chop twice.
    for (const pay of this._unpaidChops.splice(0)) pay();
    this._cashier.settle(verdict, this._hand);
    const hasJackpot = this._cashier.payJackpot(verdict, jackpot);
    const hasNewLevel = this._cashier.giveExperience(verdict, levelUp);
    this._table.lastWinner = this._seats.get(verdict.winner)?.member;
    // Comes last because the table now drops this match and lets waiting players leave, while the
    // payments above still need the hand and its seats.
    this._table.onMatchOver(hasJackpot || hasNewLevel ? 4 : 0);
  }
}
