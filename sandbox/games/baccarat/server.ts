/*
 * Runs a baccarat table on top of the shared round table: it turns a player's commands into bets
 * and range choices, and the state of the current round into baccarat messages. Whoever joins gets
 * a snapshot of the round; from then on the `announce` methods tell the room of each start, bet
 * and settlement. Most messages pass through `write`, which lays out named fields as
 * `baccaratMessages` describes. The orders added to the inherited ones change what the table
 * offers, fill it with bettors or play whole rounds at once.
 */
import {
  BaccaratCommand as Command,
  baccaratMessages,
  BaccaratWireKeys as Key,
} from '../../../src/net/protocol/baccarat.ts';
import type { BetRate, RoundResult, UserBets } from '../../../src/net/protocol/baccarat.ts';
import type { Bet, BetRange } from '../../../src/net/protocol/betting.ts';
import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { writeJson } from '../../../src/net/protocol/json.ts';
import type { Written } from '../../../src/net/protocol/json.ts';
import { JSONKeys } from '../../../src/net/protocol/JSONKeys.ts';
import { RequestKeys } from '../../../src/net/protocol/RequestKeys.ts';
import { VariableKeys } from '../../../src/net/protocol/rooms.ts';
import { BaccaratTypes } from '../../../src/rules/baccarat/BaccaratTypes.ts';
import type { BetType } from '../../../src/rules/baccarat/BaccaratTypes.ts';
import { pointOf, winnersOf } from '../../../src/rules/baccarat/hands.ts';
import type { Hands } from '../../../src/rules/baccarat/hands.ts';
import { levelTable } from '../../gameServer/betting/Crowd.ts';
import type { Bettor, Settlement } from '../../gameServer/betting/RoundRules.ts';
import { RoundTable } from '../../gameServer/betting/RoundTable.ts';
import type { TableOrders } from '../../gameServer/betting/tableOrders.ts';
import type { Body, Game, Table } from '../../gameServer/Game.ts';
import type { GamePlayer } from '../../gameServer/GamePlayer.ts';
import { baccaratRules, rangesFrom } from './rules.ts';

type Messages = Written<typeof baccaratMessages>;
/**
 * The name picks the layout and the type of the fields together, so the compiler checks the fields
 * against the message that is really written.
 */
const write = <Name extends keyof Messages>(name: Name, fields: Messages[Name]): Body =>
  writeJson<unknown>(baccaratMessages[name], fields) as Body;

const toRate = ({ brid, brmc, brxc }: BetRange): BetRate => ({ idBetRate: brid, min: brmc, max: brxc });

/** The letters of the order `rounds`. */
const ROUND_BY_LETTER: Record<string, string> = { P: 'player', B: 'banker', T: 'tie' };
/**
 * The size of the crowd when the order `crowd` gives none.
 */
const LARGE_CROWD = 25;

class BaccaratTable extends RoundTable<Hands> {
  readonly commands: Table['commands'] = {
    // A command carries a single bet, while `placeBets` takes a list.
    [Command.PLAYER_BET]: (player, body) =>
      this.placeBets(player, [{ betId: body[Key.CUOC_ID] as number, coin: body[Key.BET_COIN] as number }]),
  };
  readonly extensions: Table['extensions'] = {
    [RequestKeys.SET_BET_RANGE]: (player, body) => void this.chooseRange(player, body[JSONKeys.BET_RANGE_DATA_ID]),
  };

  /**
   * The order `noRates` clears this and nothing here sets it again, so everyone who joins
   * afterwards gets an empty list of rates.
   */
  private _offersRates = true;
  /**
   * True only while the inherited `settle` runs, which lets `onBalance` tell a payout from other
   * changes of a balance.
   */
  private _isSettling = false;

  onJoin(player: GamePlayer): void {
    // The limits are those of the lowest range, while the rates are the ranges open to this
    // player. Each past result is one text with its winners joined by commas. In the phase
    // `result` the stakes have been dealt with, so no standing bets are listed.
    const data = write('GAME_DATA', {
      minBet: this.lowestRange.brmc,
      maxBet: this.lowestRange.brxc,
      rates: this._offersRates ? this.rangesFor(player).map(toRate) : [],
      pastResults: this.history.map(({ result }) => winnersOf(result).join()),
      betTime: this._bettingSeconds,
      md5: this.round.digest,
      matchId: this.round.matchId,
      bets: this.phase === 'result' ? [] : this._standingBets(),
    });
    player.sendCommand(RequestKeys.USER_LEVEL_TABLE, { [JSONKeys.USER_LEVEL_TABLE]: levelTable });
    player.sendCommand(RequestKeys.GAME_DATA, data);
  }

  onBalance(player: GamePlayer): void {
    // A stake from before a reconnection is paid through the old connection. It is announced with the result.
    if (this._isSettling) return;
    player.sendEvent('USER_VARIABLES', { r: this.room.id, u: player.id, vl: [[VariableKeys.COIN, 0, player.balance]] });
  }

  /**
   * The match id goes ahead in a command of its own, as START_GAME is sent without it. The digest
   * is given out here, at the start; the key follows only with the result, in `_resultFor`.
   */
  protected announceStart(): void {
    this.room.broadcastCommand(RequestKeys.UPDATE_MATCHID, { [VariableKeys.MATCH_ID]: this.round.matchId });
    this._broadcast('START_GAME', { md5: this.round.digest, betTime: this._bettingSeconds });
  }

  protected announceBet({ userId, betId, coin }: Bet, { balance }: Bettor): void {
    this._broadcast('PLAYER_BET', { userId, userCoin: balance, type: betId as BetType, amount: coin });
  }

  protected override settle(): Settlement[] {
    this._isSettling = true;
    // Balances that change during this call stay unannounced, since `onBalance` returns early.
    // `announceSettlement` sends them later as `userCoin`.
    const settlements = super.settle();
    this._isSettling = false;
    return settlements;
  }

  /**
   * Each player in the room first gets the result with their own net, 0 for those without a
   * settlement. The list for everyone is built from the settlements and not from the room, so it
   * doesn't depend on who is still there.
   */
  protected announceSettlement(settlements: Settlement[]): void {
    for (const player of this.room.players.values()) {
      const net = settlements.find(({ bettor }) => bettor.id === player.id)?.net ?? 0;
      player.send(Command.RESULT_INFO, write('RESULT_INFO', this._resultFor(net)));
    }
    const list = settlements.map(({ bettor, net }) => ({ userId: bettor.id, coinWin: net, userCoin: bettor.balance }));
    this.room.broadcastCommand(RequestKeys.END_MATCH, write('END_MATCH', { list }));
  }

  protected override orders(): TableOrders {
    // Baccarat has no message for stakes that go back.
    const { cancel: _cancel, takeBack: _takeBack, ...shared } = super.orders();
    // Spread first, so that the `crowd` below replaces the inherited one, which it still calls.
    return {
      ...shared,
      // The order's own size comes last and wins: `{ size: 5 }` gives 5, an order without a size
      // gives 25.
      crowd: (order) => shared['crowd']!({ size: LARGE_CROWD, ...order }),
      // A missing text becomes the string "undefined", which the pattern in `_playRounds` refuses.
      rounds: ({ text }) => this._playRounds(String(text)),
      whale: () => this._addWhale(),
      noRates: () => (this._offersRates = false),
      sixRates: () => (this.rules.ranges = rangesFrom([1000, 2000, 5000, 10_000, 50_000, 100_000])),
    };
  }

  /**
   * Whole seconds, so 12.4 left is told as 12. Outside the betting phase the seconds left belong
   * to another phase, hence 0.
   */
  private get _bettingSeconds(): number {
    return this.phase === 'betting' ? Math.round(this.secondsLeft) : 0;
  }

  private _broadcast<Name extends keyof typeof Command>(name: Name, move: Messages[Name]): void {
    this.room.broadcast(Command[name], write(name, move));
  }

  /**
   * The set keeps each user once, in the order of their first bet: bets by users 7, 9 and 7 give
   * an entry for 7 with both bets, then one for 9.
   */
  private _standingBets(): UserBets[] {
    return [...new Set(this.round.bets.map(({ userId }) => userId))].map((userId) => ({
      userId,
      listCuocInfo: this.round.betsOf(userId).map(({ betId, coin }) => ({ idCuoc: betId as BetType, coinCuoc: coin })),
    }));
  }

  /**
   * Only `winCoins` differs from player to player; the rest is read from the round, with the
   * points worked out from the cards.
   */
  private _resultFor(net: number): RoundResult {
    const { result, digest, key } = this.round;
    return {
      resultBet: winnersOf(result).join(),
      listCardPlayer: result.player,
      listCardBanker: result.banker,
      playerPoint: pointOf(result.player),
      bankerPoint: pointOf(result.banker),
      md5r: digest,
      encrypt: key,
      winCoins: net,
    };
  }

  /** Plays a text such as "BBPTPP" as rounds without pauses, for those who are in the room. */
  private _playRounds(letters: string): void {
    // Checked before the first round is played, so "BXP" changes nothing at all. An empty text
    // fails too, as the pattern wants at least one letter.
    if (!/^[PBT]+$/.test(letters)) throw new Error('`text` is made of the letters P, B and T');
    if (this.room.players.size === 0) throw new Error('Nobody is at the table');
    // A round that shows its result is over and can't take an outcome. One that is still open is
    // used for the first letter.
    if (this.phase === 'result') this.startRound();
    // Each pass orders the outcome, finishes the open round with it and starts another, so "BP"
    // finishes two rounds and leaves a third one open.
    for (const letter of letters) {
      this.room.portal.outcomes.order(String(this.room.game.id), ROUND_BY_LETTER[letter]);
      this.finishRound();
      this.startRound();
    }
  }

  /** A player whose bet is more than chips can show, at any rate. */
  private _addWhale(): void {
    // Takes the last range. With an upper limit of 100,000 the whale is added with 200,000 and
    // bets 50,000, half of the limit.
    const { brid, brxc } = this.rules.ranges.at(-1)!;
    const whale = this.crowd.add(2 * brxc);
    // The range is chosen first, so that the bet falls under its limits.
    this.chooseRange(whale, brid);
    this.placeBets(whale, [{ betId: BaccaratTypes.TYPE.BANKER, coin: brxc / 2 }]);
  }
}

export const baccarat: Game = {
  id: GameId.BACCARAT,
  shared: true,
  refuse: (player, message) => player.sendCommand(RequestKeys.ERRROR, { [JSONKeys.ERROR_MESSAGE]: message }),
  // A copy, as the order `sixRates` changes it.
  open: (room) => new BaccaratTable(room, { ...baccaratRules }),
};
