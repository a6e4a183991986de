import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { AWARD_ON_PAGE } from '../../../src/net/protocol/luckySpin.ts';
import type { AwardNote } from '../../../src/net/protocol/luckySpin.ts';
import type { WrittenReplyOf } from '../../../src/net/protocol/webApi.ts';
import { Refusal } from '../../api/ApiMethod.ts';
import { digestOf, sealedKey } from '../../fairness.ts';
import type { Player } from '../../Players.ts';
import type { Portal } from '../../Portal.ts';
import { today } from '../../site/days.ts';
import { inPlayersLanguage } from '../../site/Localized.ts';
import { siteOf } from '../../site/Site.ts';
import { turnsBought } from '../../site/topUp.ts';
import { Winners } from '../../site/Winners.ts';
import { drawSlot, FIRST_TURNS, giftSlot, packs, slots } from './rules.ts';
import type { Slot } from './rules.ts';
import { refusals } from './texts.ts';

interface Match {
  id: number;
  /** Drawn before the player chooses. */
  slot: Slot;
  key: string;
  isOrdered?: boolean;
}

export interface Spin {
  choice?: Slot;
  slot: Slot;
  /** 0 for a miss. */
  coins: number;
  /** The coins are paid when this gift code is redeemed. */
  code?: string;
  date: Date;
}

const ORDERS = String(GameId.LUCKY_SPIN);
const NAMED_ORDERS = ['giftCode', 'miss', 'refuse', 'uncollected', 'noMatch', 'noItems'];
/** The slots, by index, that the simulated players have won, the latest first. */
const EARLIER_WINS = [2, 6, 4, 1, 0, 7, 2, 6, 5, 4, 1, 2, 6, 7];
const REFUSED = 2;

const wheels = new WeakMap<Player, Wheel>();
const winners = new WeakMap<Portal, Winners<{ coins: number }>>();

export function winnersOf(portal: Portal): Winners<{ coins: number }> {
  const list = winners.get(portal) ?? new Winners(EARLIER_WINS.map((index) => ({ coins: slots[index]!.value })));
  winners.set(portal, list);
  return list;
}

export const isOrdered = (portal: Portal, name: string): boolean =>
  portal.outcomes.takeIf(ORDERS, (order) => order === name) !== undefined;

const slotOfOrder = (order: unknown): Slot | undefined =>
  order === 'giftCode' ? giftSlot : slots.find(({ id }) => id === order);

/** One player's turns, open match and past spins. */
export class Wheel {
  /** The oldest first. A spin's place in this list, from 1, is its `LogUserPlayGameId`. */
  readonly spins: Spin[] = [];
  /** Without those that payments brought. */
  private _turns = FIRST_TURNS;
  private _lastDay = today();
  private _match?: Match;
  private _nextMatchId = 1;
  private _lastSpin?: { matchId: number; reply: WrittenReplyOf<'Spin'> };

  static of(portal: Portal, player: Player): Wheel {
    const wheel = wheels.get(player) ?? new Wheel(portal, player);
    wheels.set(player, wheel);
    return wheel;
  }

  private constructor(
    private readonly _portal: Portal,
    private readonly _player: Player,
  ) {
    _portal.outcomes.allow(ORDERS, [...slots.map(({ id }) => id), ...NAMED_ORDERS]);
  }

  get turns(): number {
    return this._turns + turnsBought(this._player);
  }
  set turns(count: number) {
    this._turns = count - turnsBought(this._player);
  }

  /** Opens a match unless one is open, so that asking again never draws another result. */
  userInfo(): WrittenReplyOf<'getUserInfo'> {
    this._addDailyTurn();
    const match = (this._match ??= { id: this._nextMatchId++, ...seal(drawSlot(this._portal.random)) });
    this._applyOrderedSlot(match);
    return {
      MatchID: isOrdered(this._portal, 'noMatch') ? 0 : match.id,
      NickName: this._player.displayName,
      Avatar: this._player.avatar,
      Md5: digestOf(match.key),
      ...this._holdings(),
    };
  }

  /** `choiceId` is 0 for a plain spin, which may also leave `matchId` at 0. */
  spin(choiceId: number, matchId: number): WrittenReplyOf<'Spin'> {
    // A browser that lost the answer sends the request again by itself.
    if (matchId && matchId === this._lastSpin?.matchId) return this._lastSpin.reply;
    const match = this._match;
    const choice = slots.find(({ id }) => id === choiceId);
    if (!match || (matchId !== match.id && (matchId || choiceId))) throw this._refusal('matchOver');
    if ((choiceId && !choice) || isOrdered(this._portal, 'refuse')) throw this._refusal('closed');
    if (this.turns <= 0) throw this._refusal('noTurns');
    if (isOrdered(this._portal, 'uncollected'))
      throw this._refusal('uncollected', this._book(giftSlot, giftSlot.value));
    this._turns--;
    this._match = undefined;
    this._applyOrderedSlot(match);
    const mustMiss = !match.isOrdered && isOrdered(this._portal, 'miss');
    if (mustMiss && match.slot === choice) Object.assign(match, seal(slots.find((slot) => slot !== choice)!));
    const IsWin = !mustMiss && (!choice || choice === match.slot);
    const award = this._book(match.slot, IsWin ? match.slot.value : 0, choice);
    const reply = { ...award, IsWin, Key: match.key, ...this._holdings() };
    this._lastSpin = { matchId: match.id, reply };
    return reply;
  }

  buy(turns: number): WrittenReplyOf<'BuySpin'> {
    const pack = packs.find(({ turn }) => turn === turns);
    const isPaid = pack !== undefined && this._portal.wallet.take(this._player.id, pack.coin);
    if (isPaid) this._turns += pack.turn;
    const Message = isPaid ? '' : inPlayersLanguage(refusals[pack ? 'tooFewCoins' : 'closed'], this._player);
    return { Success: isPaid, Message, ...this._holdings() };
  }

  /** Records a spin and hands out its prize. */
  private _book(slot: Slot, coins: number, choice?: Slot): AwardNote {
    const { id, displayName } = this._player;
    const code = coins && slot === giftSlot ? siteOf(this._portal).issueGiftCode(id, coins) : undefined;
    if (!code) this._portal.wallet.pay(id, coins);
    if (coins) winnersOf(this._portal).add(displayName, { coins });
    const LogUserPlayGameId = this.spins.push({ choice, slot, coins, code, date: new Date() });
    return { WinItemID: slot.id, AwardType: code ? AWARD_ON_PAGE : 0, LogUserPlayGameId };
  }

  /** One free turn for each new day on which the player looks at the wheel. */
  private _addDailyTurn(): void {
    if (this._lastDay !== today()) this._turns++;
    this._lastDay = today();
  }

  /** A match takes one order at most, so that a list of orders is dealt one for each spin. */
  private _applyOrderedSlot(match: Match): void {
    if (match.isOrdered) return;
    const slot = slotOfOrder(this._portal.outcomes.takeIf(ORDERS, (order) => slotOfOrder(order) !== undefined));
    if (slot) Object.assign(match, seal(slot), { isOrdered: true });
  }

  private _holdings(): Pick<WrittenReplyOf<'getUserInfo'>, 'Coin' | 'RemainSpinCount'> {
    return { Coin: this._portal.wallet.balance(this._player.id), RemainSpinCount: this.turns };
  }

  private _refusal(key: keyof typeof refusals, data?: AwardNote): Refusal {
    return new Refusal(REFUSED, inPlayersLanguage(refusals[key], this._player), data);
  }
}

const seal = (slot: Slot): Omit<Match, 'id'> => ({ slot, key: sealedKey(slot.name) });
