import { TienLenReplies as Replies } from '../../../../src/net/protocol/tienlen/messages.ts';
import { coins as formatted } from '../../../site/say.ts';
import { COINS_PER_LEVEL, EXPERIENCE, JACKPOT, RAKE, RAKE_TO_JACKPOT } from '../rules.ts';
import type { Member } from './Crowd.ts';
import type { Hand } from './Hand.ts';
import type { Verdict } from './scoring.ts';
import type { Seat, Table } from './Table.ts';

const EXPERIENCE_NOTE = 'tienLenExperience';

/** Points towards the next level. */
export const experienceOf = ({ notes, isBot, level }: Member): number =>
  isBot ? level * EXPERIENCE.win : ((notes[EXPERIENCE_NOTE] as number | undefined) ?? 0);

/**
 * Moves the coins of one hand. Each amount is announced before it is booked: the booking sends the new balance,
 * and the app would count an amount twice that comes after its balance.
 */
export class Cashier {
  constructor(
    private readonly _table: Table,
    private readonly _seats: ReadonlyMap<number, Seat>,
  ) {}

  payChop(gainer: number, payer: number, bets: number): void {
    const paid = this._affordable(payer, bets);
    const gain = this._afterRake(paid);
    this._table.broadcast(Replies.chop, { gainerNo: gainer + 1, payerNo: payer + 1, payerChange: -paid, gain });
    this._book(payer, -paid);
    this._book(gainer, gain);
  }

  settle({ winner, winType, losers }: Verdict, hand: Hand): void {
    const losses = losers.map((loser) => ({ ...loser, change: 0 - this._affordable(loser.seat, loser.bets) }));
    const gain = this._afterRake(losses.reduce((sum, { change }) => sum - change, 0));
    const byCardsLeft = losses.toSorted((a, b) => hand.cardsOf(a.seat).length - hand.cardsOf(b.seat).length);
    const ranking = [{ seat: winner, winType, change: gain }, ...byCardsLeft];
    const results = ranking.map((result, i) => ({
      userId: this._member(result.seat).id,
      playerNo: result.seat + 1,
      winType: result.winType,
      finishRank: i + 1,
      trueWinCoin: result.change,
      listCards: hand.cardsOf(result.seat),
    }));
    this._table.broadcast(Replies.endGame, { results });
    for (const { seat, change } of ranking) this._book(seat, change);
  }

  /** Returns whether the winner got a share. */
  payJackpot({ winner, winType }: Verdict, isOrdered = false): boolean {
    const { world, options } = this._table;
    const { id, displayName } = this._member(winner);
    const isEligible = isOrdered || (!options.tour && options.bet >= JACKPOT.minBet);
    const coins = isEligible ? world.jackpot.win(displayName, winType) : 0;
    if (coins > 0) {
      this._table.broadcast(Replies.jackpotWin, { userId: id, coins });
      world.portal.wallet.pay(id, coins);
      for (const { connection } of world.sessions) {
        connection.send(Replies.broadcast, {
          text: connection.say('jackpotWon', displayName, formatted(coins)),
          repeat: 0,
        });
      }
    }
    world.tellJackpot();
    return coins > 0;
  }

  /** Only real players at tables for coins gain experience. Returns whether one of them has reached a new level. */
  giveExperience({ winner }: Verdict, isOrdered = false): boolean {
    if (this._table.options.bet === 0) return false;
    const players = [...this._seats.values()].filter(({ member }) => !member.isBot);
    const promoted = players.filter(({ member, position }) => {
      const points = experienceOf(member) + EXPERIENCE.hand + (position === winner ? EXPERIENCE.win : 0);
      const isPromoted = isOrdered || points >= member.level * EXPERIENCE.perLevel;
      member.notes[EXPERIENCE_NOTE] = isPromoted ? 0 : points;
      return isPromoted;
    });
    for (const { member } of promoted) {
      const coins = ++member.level * COINS_PER_LEVEL;
      this._table.server.to(member.id)(Replies.levelUp, { level: member.level, coins });
      this._table.world.portal.wallet.pay(member.id, coins);
    }
    return promoted.length > 0;
  }

  private _member(seat: number): Member {
    return this._seats.get(seat)!.member;
  }

  /** Nobody pays more than they have. */
  private _affordable(seat: number, bets: number): number {
    return Math.min(bets * this._table.options.bet, this._table.world.portal.wallet.balance(this._member(seat).id));
  }

  private _afterRake(coins: number): number {
    const rake = Math.round(coins * RAKE);
    this._table.world.jackpot.coins += Math.floor(rake * RAKE_TO_JACKPOT);
    return coins - rake;
  }

  private _book(seat: number, change: number): void {
    const { id } = this._member(seat);
    this._table.world.portal.wallet.pay(id, change);
    this._table.options.tour?.onCoins(id, change);
  }
}
