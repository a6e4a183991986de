/*
 * Runs a dice game in timed rounds, in which players bet on Big or Small against each other. The
 * rules object draws the dice and computes a player's net result, while the table, built on
 * RoundTable, tells the players in the room about the start, the bets and the settlement. What a
 * player wins or gets back depends on the bets of both sides, so coinsOf gets the whole round's
 * bets. Shares of settled rounds are kept, to be sent with the history when a player joins.
 */
import type { Bet } from '../../../src/net/protocol/betting.ts';
import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { Door, TaiXiuEvents, TaiXiuRequests } from '../../../src/net/protocol/miniGames.ts';
import type { PastRound } from '../../../src/net/protocol/miniGames.ts';
import { coinsOf, doorOf, stakedOn } from '../../../src/rules/mini/taiXiu.ts';
import { totalOf } from '../../gameServer/betting/Round.ts';
import type { RoundRules, Settlement } from '../../gameServer/betting/RoundRules.ts';
import { RoundTable } from '../../gameServer/betting/RoundTable.ts';
import { Refused } from '../../gameServer/Game.ts';
import type { Game } from '../../gameServer/Game.ts';
import type { GamePlayer } from '../../gameServer/GamePlayer.ts';
import { command, send, sendBalance } from '../../gameServer/mini/miniWire.ts';
import { Ranking } from '../../gameServer/mini/Ranking.ts';
import { refusals } from '../../gameServer/refusals.ts';
import { Random } from '../../Random.ts';

type Dice = number[];

/** The outcomes that can be ordered by name, beside any three dice. With `refund`, half of the stake comes back. */
const NAMED_THROWS: Record<string, Dice> = { big: [6, 4, 3], small: [1, 2, 5], refund: [5, 5, 2] };

/**
 * Fills the history for rounds in which the player has no recorded share, so that each entry has
 * the same fields.
 */
const NO_STAKE = { myBetTai: 0, myBetXiu: 0, winCoin: 0, returnCoin: 0, loseCoin: 0 };

const otherDoor = (door: number): number => (door === Door.BIG ? Door.SMALL : Door.BIG);

/** These rounds run beside every other game, so they don't draw from the portal's seeded sequence, which those rely on. */
const rulesWith = (dice: Random, newcomers = 0): RoundRules<Dice> => ({
  ranges: [{ brid: 1, brmc: 1000, brxc: 5_000_000, brn: 'All' }],
  bettingSeconds: 30,
  pauseSeconds: () => 15,
  draw(_random, order) {
    // Uses the table's own dice and leaves the random source passed in untouched.
    if (order === undefined) return Array.from({ length: 3 }, () => dice.between(1, 6));
    const ordered = (Array.isArray(order) ? order : NAMED_THROWS[order as string]) as Dice | undefined;
    if (ordered?.length === 3) return ordered;
    throw new Error(`No such throw; order three dice or one of ${Object.keys(NAMED_THROWS).join(', ')}`);
  },
  describe: (result) => result.join('-'),
  isValid: ({ betId }) => betId === Door.BIG || betId === Door.SMALL,
  // Needs at least one bet, all of them from the same player, as the first one names the player. A
  // stake of 1000 with winCoin 0 and returnCoin 400 nets -600.
  net(bets, result, allBets) {
    const { winCoin, returnCoin } = coinsOf(bets[0]!.userId, allBets, result);
    return winCoin + returnCoin - totalOf(bets);
  },
  // Simulated players take the sides in turn, so that both are filled.
  simulatedBet: (_random, [earlier]) => ({ betId: earlier?.betId ?? (newcomers++ % 2 ? Door.BIG : Door.SMALL) }),
});

/** Big against small. The players bet against each other, so what one side doesn't match goes back. */
class MiniTaiXiuTable extends RoundTable<Dice> {
  readonly onBalance = sendBalance;

  private readonly _ranking = new Ranking();
  /** The real players' share in past rounds, by "user id/match id". */
  private readonly _shares = new Map<string, Omit<PastRound, 'matchID' | 'result'>>();

  /**
   * Must stay below _ranking: fields are initialised from top to bottom, and this one reads
   * _ranking's commands at once.
   */
  readonly commands = {
    ...command(TaiXiuRequests.bet, (player, { betId, betCoin }) => this.placeBets(player, [{ betId, coin: betCoin }])),
    ...this._ranking.commands,
  };

  /**
   * The history goes out first, then the state of the current round. While a result is showing
   * there is nothing to bet on, so the player gets only the time left to wait.
   */
  onJoin(player: GamePlayer): void {
    const list = this.history.map(({ matchId, result }) => ({
      matchID: matchId,
      result,
      ...(this._shares.get(`${player.id}/${matchId}`) ?? NO_STAKE),
    }));
    send(player, TaiXiuEvents.history, { list });
    if (this.phase === 'result') this._sendWaiting(player);
    else this._sendRound(player);
  }

  protected override checkBet(bet: Bet, before: readonly Bet[]): void {
    super.checkBet(bet, before);
    // Only the same player's earlier bets count. Adding to the side already chosen is allowed, and
    // simulated players pass because they repeat the side of their earlier bet.
    const hasOtherDoor = before.some(({ userId, betId }) => userId === bet.userId && betId !== bet.betId);
    if (hasOtherDoor) throw new Refused(refusals.oneSideOnly);
  }

  protected announceStart(): void {
    for (const player of this.room.players.values()) this._sendRound(player);
  }

  protected announceBet({ userId, betId }: Bet): void {
    for (const player of this.room.players.values()) this._sendBet(player, betId, player.id === userId);
  }

  /** An ordered outcome must not hang on what the simulated players happen to have bet: one of them takes the other side. */
  protected override announceResult(): void {
    const { round, crowd } = this;
    // Keeps the bets of players the portal knows, which leaves out the simulated ones.
    const ownBets = round.bets.filter(({ userId }) => this.room.portal.players.get(userId));
    const [opponent] = crowd.members;
    if (round.order === undefined || !ownBets[0] || !opponent) return;
    // The simulated bets go first, since they would otherwise count towards either side and change
    // how much of the real stake is matched.
    for (const { id } of crowd.members) round.refund(id);
    // A full counter-stake matches everything, half of it leaves the rest to go back. With 1000
    // bet on Big, the order "refund" puts 500 on Small, so 500 stay unmatched. An odd stake is
    // rounded down, 1001 to 500.
    const coin = Math.floor(totalOf(ownBets) / (round.order === 'refund' ? 2 : 1));
    const bet = { userId: opponent.id, betId: otherDoor(ownBets[0].betId), coin };
    if (round.add(opponent, bet)) this.announceBet(bet);
  }

  /**
   * First records, then sends. It reads the stakes from this.round, so that must still be the
   * settled round, including a counter-bet added by announceResult.
   */
  protected announceSettlement(settlements: Settlement[]): void {
    const { bets, result, matchId, digest } = this.round;
    for (const { bettor } of settlements) {
      const coins = coinsOf(bettor.id, bets, result);
      this._ranking.add(bettor.player.displayName, coins.winCoin);
      // The ranking above takes in simulated players too, but a share is kept only for those the
      // portal knows, as only they can ask for their history.
      if (!this.room.portal.players.get(bettor.id)) continue;
      this._shares.set(`${bettor.id}/${matchId}`, { ...this._stakesOf(bettor.id), ...coins });
    }
    // Goes through the room and not the settlements, so that those who only watched also get the
    // dice and the waiting time.
    for (const player of this.room.players.values()) {
      const resultCoin = coinsOf(player.id, bets, result);
      send(player, TaiXiuEvents.result, { listResult: result, idBetWin: doorOf(result), resultCoin, md5: digest });
      this._sendWaiting(player);
    }
  }

  private _sendRound(player: GamePlayer): void {
    const { brmc: minBet, brxc: maxBet } = this.lowestRange;
    send(player, TaiXiuEvents.bettingTime, { seconds: Math.round(this.secondsLeft), matchId: this.round.matchId });
    send(player, TaiXiuEvents.round, { ...this._totals(), ...this._stakesOf(player.id), minBet, maxBet });
  }

  /**
   * The totals and the door are the same for everyone, but myBetCoin is the receiver's own stake
   * on that door, even when somebody else made the bet.
   */
  private _sendBet(player: GamePlayer, betId: number, isOwn: boolean): void {
    const myBetCoin = stakedOn(betId, this.round.betsOf(player.id));
    send(player, isOwn ? TaiXiuEvents.myBet : TaiXiuEvents.otherBet, { ...this._totals(), betId, myBetCoin });
  }

  private _sendWaiting(player: GamePlayer): void {
    send(player, TaiXiuEvents.waiting, { seconds: Math.round(this.secondsLeft) });
  }

  private _stakesOf(userId: number): { myBetTai: number; myBetXiu: number } {
    const bets = this.round.betsOf(userId);
    return { myBetTai: stakedOn(Door.BIG, bets), myBetXiu: stakedOn(Door.SMALL, bets) };
  }

  private _totals() {
    const { bets } = this.round;
    // Counts players, not bets: someone who bets three times on a door counts once.
    const users = (door: number): number =>
      new Set(bets.filter(({ betId }) => betId === door).map(({ userId }) => userId)).size;
    return {
      totalBetTai: stakedOn(Door.BIG, bets),
      totalBetXiu: stakedOn(Door.SMALL, bets),
      totalUserTai: users(Door.BIG),
      totalUserXiu: users(Door.SMALL),
    };
  }
}

export const miniTaiXiu: Game = {
  id: GameId.MINI_TAI_XIU,
  shared: true,
  countsShownCoins: true,
  // Each table gets rules of its own, and with them its own count of newcomers, of whom the first
  // takes Small and the second Big. The dice start from the portal's seed but are a separate
  // generator, so throwing them doesn't advance the portal's sequence.
  open: (room) => new MiniTaiXiuTable(room, rulesWith(new Random(room.portal.seed))),
};
