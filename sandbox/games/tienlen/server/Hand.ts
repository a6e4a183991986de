import { beats } from '../../../../src/rules/cards/tienlen/judge.ts';
import { without } from '../../../../src/rules/cards/tienlen/shapes.ts';
import type { Cards } from '../../../../src/rules/cards/tienlen/shapes.ts';

export interface Deal {
  /** The cards of each seat that takes part, by rising seat number. */
  hands: ReadonlyMap<number, Cards>;
  first: number;
  /** The card that the first play must hold. */
  mustContain?: number | undefined;
  /** Seats that are out of the first round from its start. */
  passed?: readonly number[] | undefined;
}

/** The rules of one hand: whose turn it is, what may be played, and when a round ends. */
export class Hand {
  readonly cards: Map<number, Cards>;
  /** Seats that have played at least once. */
  readonly hasPlayed = new Set<number>();
  turn: number;
  mustContain: number | undefined;
  /** The play to beat; absent while a player leads. */
  last?: { seat: number; cards: Cards };

  private readonly _passed: Set<number>;

  constructor({ hands, first, mustContain, passed }: Deal) {
    this.cards = new Map(hands);
    this.turn = first;
    this.mustContain = mustContain;
    this._passed = new Set(passed);
  }

  get isLeading(): boolean {
    return this.last === undefined;
  }

  cardsOf(seat: number): Cards {
    return this.cards.get(seat) ?? [];
  }

  /** Whether the player to move may play these cards, which must be in ascending order. */
  allows(cards: Cards): boolean {
    const isOwned = without(cards, this.cardsOf(this.turn)).length === 0;
    const hasFirstCard = this.mustContain === undefined || cards.includes(this.mustContain);
    return isOwned && hasFirstCard && beats(cards, this.last?.cards ?? []);
  }

  play(cards: Cards): void {
    const seat = this.turn;
    this.cards.set(seat, without(this.cardsOf(seat), cards));
    this.hasPlayed.add(seat);
    this.mustContain = undefined;
    this.last = { seat, cards };
    this._moveOn();
  }

  /** A player who passes is out until the round ends. */
  pass(): void {
    this._passed.add(this.turn);
    this._moveOn();
  }

  private _moveOn(): void {
    const seats = [...this.cards.keys()];
    const after = seats.indexOf(this.turn) + 1;
    const inOrder = [...seats.slice(after), ...seats.slice(0, after)];
    this.turn = inOrder.find((seat) => !this._passed.has(seat))!;
    if (this.turn !== this.last?.seat) return;
    this.last = undefined;
    this._passed.clear();
  }
}
