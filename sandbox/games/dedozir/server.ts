/*
 * Runs the game's table: ordinary spins go to the scripted slot table with this game's rules, and
 * two picks are added, the army for the free spins and the gift for a full meter. Both follow from
 * the player's state, where points, coins, the series and the chosen offer are kept. The gift's
 * covers are fixed by the spin before the pick, and the answer is kept until a later spin, so
 * asking twice pays once.
 */
import { DedOzirKeys, DedOzirSlot } from '../../../src/net/protocol/dedOzir.ts';
import type { DedOzirState, GiftAnswer } from '../../../src/net/protocol/dedOzir.ts';
import type { BonusMeter, SpinRequest } from '../../../src/net/protocol/slots.ts';
import { FREE_SPIN_OFFERS } from '../../../src/rules/slots/heroes.ts';
import { Refused } from '../../gameServer/Game.ts';
import type { Game } from '../../gameServer/Game.ts';
import type { GamePlayer } from '../../gameServer/GamePlayer.ts';
import type { GameRoom } from '../../gameServer/GameRoom.ts';
import { LAST_FREE_SPIN, ScriptedSlotTable } from '../../gameServer/slots/ScriptedSlotTable.ts';
import { rules } from './rules.ts';
import type { DedOzirPlayer, HeroOutcome, SentByDedOzir } from './rules.ts';
import { COVER_VALUES, HERO_SHARE, METER_POINTS } from './tuning.ts';

/** Orders that first fill the meter but for one point, and the cases that they then deal. */
const GIFT_ORDERS: Record<string, string> = { gift: 'one hero', 'gift and free spins': 'free spins with heroes' };

/** Tests order the gift's eight values under "411 covers". A repeated choice or pick gets its first answer again. */
class DedOzirTable extends ScriptedSlotTable<SentByDedOzir, HeroOutcome, DedOzirPlayer> {
  /**
   * Both spins of this series lose, so it ends without a win.
   */
  protected readonly scripts = { 'empty series': ['free spins', 'no win', LAST_FREE_SPIN, 'no win'] };

  /** Shuffled with each spin, so they lie there before the pick. */
  private _covers = COVER_VALUES;
  /**
   * The answer to the latest pick, kept to be sent again if the same cover is asked for.
   */
  private _lastGift?: GiftAnswer | undefined;

  constructor(room: GameRoom) {
    super(room, rules);
    this.commands[DedOzirSlot.CHOOSE_FREESPIN_TYPE] = (player, body) =>
      this._choose(player, body[DedOzirKeys.FREESPIN_TYPE]);
    this.commands[DedOzirSlot.CHOOSE_MINIGAME_TYPE] = (player, body) =>
      this._pick(player, Number(body[DedOzirKeys.MINIGAMEIDX]));
    this.commands[DedOzirSlot.BET_HISTORY] = (player) => this.send(player, 'BET_HISTORY', { l: [] });
  }

  protected override get ownState(): Partial<DedOzirState> {
    return this.state.offer ? { fst: this.state.offer } : {};
  }

  /** At small stakes a hero adds a fraction of a coin. */
  protected override get meter(): BonusMeter {
    return { migp: this.state.bonusPoints, migpmx: METER_POINTS, micoin: Math.round(this.state.bonusCoins) };
  }

  /**
   * True with a full meter, or with free spins won but no army chosen yet.
   */
  protected override get isPickOpen(): boolean {
    const { series, offer, bonusPoints } = this.state;
    return bonusPoints >= METER_POINTS || (series !== undefined && offer === undefined);
  }

  protected override spin(player: GamePlayer, sent: SpinRequest): void {
    // While a pick is open, the covers and the last answer must stay as they are. The order is
    // taken before the spin, since it decides what that spin deals.
    if (!this.isPickOpen) {
      this._lastGift = undefined;
      this._covers = this.random.shuffle(COVER_VALUES);
      this._takeGiftOrder(sent);
    }
    super.spin(player, sent);
  }

  private _takeGiftOrder({ bm }: SpinRequest): void {
    const { outcomes } = this.room.portal;
    const key = String(rules.gameId);
    const order = outcomes.takeIf(key, (next) => typeof next === 'string' && next in GIFT_ORDERS) as string | undefined;
    if (!order) return;
    // One point short, so that the ordered hero fills the meter. At a stake of 250 this sets 39
    // points and 195 coins, and the hero brings them to 40 and 200.
    this.state.bonusPoints = METER_POINTS - 1;
    this.state.bonusCoins = this.state.bonusPoints * bm * HERO_SHARE;
    outcomes.orderFirst(key, [GIFT_ORDERS[order]]);
  }

  private _choose(player: GamePlayer, id: unknown): void {
    const { state } = this;
    const offer = FREE_SPIN_OFFERS.find((one) => one.id === id);
    // Refuses an unknown id, a choice when no series is at its start, and a second choice that
    // differs from the first. With no offer yet, the id is compared with itself and passes.
    if (!offer || !state.series?.start || (state.offer ?? offer.id) !== offer.id)
      throw new Refused('This offer cannot be chosen');
    state.offer = offer.id;
    // Replaces the provisional count that `read` gave.
    state.series.left = offer.spins;
    this.send(player, 'CHOOSE_FREESPIN_TYPE', { fst: offer.id, left: offer.spins });
  }

  private _pick(player: GamePlayer, itx: number): void {
    // A repeated index skips the payment and goes straight to the answer. An index that is not a
    // number matches no cover and is refused.
    if (this._lastGift?.itx !== itx) {
      if (this._covers[itx] === undefined) throw new Refused('This cover cannot be picked');
      this.startBonus();
      const rd = this.takeOrder<number[]>('covers') ?? this._covers;
      // The win is taken from the rounded coins before the bonus ends: 200 coins and a cover of 5
      // pay 1000. The meter in the answer is read afterwards, so it shows the state after the
      // payment.
      const wcoin = this.meter.micoin * rd[itx]!;
      this.endBonus(player, wcoin);
      this._lastGift = { itx, end: { wcoin, rd }, bonus: this.meter };
    }
    this.send(player, 'CHOOSE_MINIGAME_TYPE', this._lastGift);
  }
}

export const dedOzir: Game = { id: rules.gameId, open: (room) => new DedOzirTable(room) };
