/*
 * Runs the server side of the game: the spins, the bonus wheel, the old man's hands, the card
 * picks and the number reel. `SlotTable` handles spins with `rules`, and `MonoTable` registers a
 * command for each bonus step. The steps change `state`, while `_answered` keeps their answers
 * until the next spin, so a repeated request is answered without being played again.
 */
import { CARD_COUNT, MonoItemIds, NOTE_VALUES, RozivovoSlot } from '../../../src/net/protocol/mono.ts';
import type { CardsAnswer, ExtraAnswer, MonoState, WheelAnswer } from '../../../src/net/protocol/mono.ts';
import type { SpinRequest } from '../../../src/net/protocol/slots.ts';
import { Refused } from '../../gameServer/Game.ts';
import type { Game, Table } from '../../gameServer/Game.ts';
import type { GamePlayer } from '../../gameServer/GamePlayer.ts';
import type { GameRoom } from '../../gameServer/GameRoom.ts';
import { SlotTable } from '../../gameServer/slots/SlotTable.ts';
import { HandRound } from './HandRound.ts';
import type { HandCase } from './HandRound.ts';
import { progressOf, rules } from './rules.ts';
import type { MonoOutcome, MonoPlayer, SentByMono } from './rules.ts';
import { cardValues, extraNumbers, PICKS } from './tuning.ts';

/** Answers given since the last spin. A request whose answer was lost gets the same one again, and pays nothing. */
interface Answered {
  wheel?: WheelAnswer;
  /**
   * Holds the round itself, not one answer, because a player may pick several hands.
   */
  hands?: HandRound;
  cards?: CardsAnswer;
  extra?: ExtraAnswer;
}

/**
 * Tests order, under "GAME_ID topic": a `hand`, the number of the `extra` reel, the picks of a `run`, and 'refused'
 * for the next bonus `step`.
 */
class MonoTable extends SlotTable<SentByMono, MonoOutcome, MonoPlayer> {
  private _answered: Answered = {};

  constructor(room: GameRoom) {
    super(room, rules);
    this.commands[RozivovoSlot.START_MINI_GAME] = () => this.startBonus();
    // `??=` turns the wheel only when no answer is stored. If the turn throws, nothing is stored
    // and the request can be tried again.
    this._addStep('TURN_BONUS_SPIN', (player) => (this._answered.wheel ??= this._turnWheel(player)));
    this._addStep('START_UTILITY_SPIN', () => this._hands.answer);
    this._addStep('CHOOSE_HAND_OLD_MAN', (player) => this._pickHand(player));
    this._addStep(
      'CHOOSE_ITEM_FREE_SPIN',
      (_, body) => (this._answered.cards ??= this._pickCard(body[this.wire.keys.ITEM_INDEX])),
    );
    this._addStep('FREE_SPIN_EXTRA', () => (this._answered.extra ??= this._turnExtraReel()));
  }

  protected override get ownState(): Partial<MonoState> {
    const { due, bet, isPicked = false, isReelDue = false } = this.state;
    const { hands } = this._answered;
    return {
      ...progressOf(this.state),
      vals: [...NOTE_VALUES],
      picked: isPicked,
      reel: isReelDue,
      ...(due && { bm: bet!.bm, hands: hands !== undefined }),
      ...(hands?.last && { hand: hands.last }),
    };
  }

  protected override get isPickOpen(): boolean {
    // The number reel and a due card block the next spin just as an open bonus of the base class
    // does.
    return super.isPickOpen || this.state.isReelDue === true || this._isCardDue;
  }

  protected override spin(player: GamePlayer, sent: SpinRequest): void {
    // An app that spins out of turn has missed an answer, so the refusal comes with the state.
    if (this.isPickOpen) this.onJoin(player);
    super.spin(player, sent);
    // Cleared only after the base class has accepted the spin. If it throws, the stored answers
    // stay ready to be repeated.
    this._answered = {};
  }

  private _addStep<Name extends keyof SentByMono>(
    name: Name,
    answer: (...request: Parameters<NonNullable<Table['commands'][number]>>) => SentByMono[Name],
  ): void {
    this.commands[RozivovoSlot[name]] = (player, body) => {
      // Comes before `answer` runs, so a refusal ordered by a test leaves the state as it was.
      if (this.takeOrder('step') === 'refused') throw new Refused('The bank is counting its money. Please try again.');
      this.send(player, name, answer(player, body));
    };
  }

  // The wheel and the hands

  private _turnWheel(player: GamePlayer): WheelAnswer {
    this.startBonus();
    const { state } = this;
    const iid = state.prize!;
    // Must be read before the collection is emptied. Prizes that are not money have no entry and
    // give 0.
    const wcoin = state.collection?.[iid] ?? 0;
    state.collection = {};
    // The hands keep the bonus open until `_pickHand` ends it. Every other prize ends it here.
    if (iid === MonoItemIds.BONUS_UTILITY) this._answered.hands = new HandRound(this.random, state.bet!.bm);
    else this.endBonus(player, wcoin);
    if (iid !== MonoItemIds.BONUS_FREESPIN) return { iid, wcoin };
    return { iid, wcoin, ifs: this.addFreeSpins(this.takeOrder<number>('run') ?? PICKS)! };
  }

  private get _hands(): HandRound {
    if (!this._answered.hands) throw new Refused('The old man is not here');
    return this._answered.hands;
  }

  private _pickHand(player: GamePlayer) {
    const round = this._hands;
    // After the last hand, a repeated request gets the same answer and does not reach `endBonus`
    // again.
    if (round.isOver) return round.last!;
    const answer = round.pick(this.takeOrder<HandCase>('hand'));
    if (round.isOver) this.endBonus(player, answer.wcoin);
    return answer;
  }

  // Free spins

  private get _isCardDue(): boolean {
    const { series, isPicked, extraSpins, isReelDue } = this.state;
    // Each spin resets `isPicked`, so a run needs a new card before its next spin. Extra spins
    // need none, as they keep the last card, and a due number reel goes first.
    return series !== undefined && !isPicked && !extraSpins && !isReelDue;
  }

  private _pickCard(index: unknown): CardsAnswer {
    const cards = Array.from({ length: CARD_COUNT }, () => this.random.pick(cardValues));
    // An index that is no number or lies outside the cards gives `undefined`, which is refused
    // below.
    const card = typeof index === 'number' ? cards[index] : undefined;
    if (!card || !this._isCardDue) throw new Refused('This card cannot be picked');
    Object.assign(this.state, { card, isPicked: true });
    return { itx: index as number, cards };
  }

  private _turnExtraReel(): ExtraAnswer {
    const { state } = this;
    if (!state.series || !state.isReelDue) throw new Refused('The number reel is not due');
    const num = this.takeOrder<number>('extra') ?? this.random.pick(extraNumbers);
    state.isReelDue = false;
    // The total in `series.left` contains these spins too, and `progressOf` subtracts them again.
    // With 5 left, one of them for the reel, a 3 makes 7: the same 4 picks and 3 extra spins.
    state.extraSpins = (state.extraSpins ?? 0) + num;
    // The reel itself has counted as one.
    state.series.left += num - 1;
    // Reached when the reel was all that kept the run open and it gave 0.
    if (state.series.left === 0) delete state.series;
    return { num, xs: state.extraSpins };
  }
}

export const mono: Game = { id: rules.gameId, open: (room) => new MonoTable(room) };
