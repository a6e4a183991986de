import { HintAdvisor } from './HintAdvisor.ts';
import { catalogueOf, missedStraightFlushes, search } from './searches.ts';
import type { Catalogue } from './searches.ts';
import * as shapes from './shapes.ts';
import type { Cards, CombinationType } from './shapes.ts';

/** Finds the moves of one hand that beat the previous play. It only marks and suggests: the server judges. */
export class TienLenRules {
  static readonly TYPE = shapes.TYPE;
  static readonly EMPTY: Cards = Object.freeze([]);

  static readonly isSingle = shapes.isSingle;
  static readonly isOnePair = shapes.isOnePair;
  static readonly isTwoPair = shapes.isTwoPair;
  static readonly isThreePair = shapes.isThreePair;
  static readonly isFourPair = shapes.isFourPair;
  static readonly isTriple = shapes.isTriple;
  static readonly isFourKind = shapes.isFourKind;
  static readonly isStraight = shapes.isStraight;
  static readonly isStraightFlush = shapes.isStraightFlush;
  static readonly isX = shapes.isX;
  static readonly isPairXX = shapes.isPairXX;

  readonly aiSuggestion = new HintAdvisor();
  /** The kind of the previous play, as of the last `getAvailability`. */
  type: CombinationType = shapes.TYPE.NONE;

  private _cardsPrevious: Cards = [];
  private _myCards: Cards = [];
  private _moves: Cards[] = [];
  private _nextHint = 0;

  /** The playable moves of the last `getAvailability`, bombs first. */
  get moves(): readonly Cards[] {
    return this._moves;
  }

  clear(): void {
    this._cardsPrevious = [];
    this._myCards = [];
    this._moves = [];
    this.type = shapes.TYPE.NONE;
  }

  setCardsPrevious(cards: Cards): void {
    this._cardsPrevious = shapes.ascending(cards);
  }

  setMyCards(cards: Cards): void {
    this._myCards = shapes.ascending(cards);
  }

  /** Searches the playable moves and returns every card that belongs to one. */
  getAvailability(): number[] {
    const { _cardsPrevious: previous, _myCards: hand } = this;
    const bar = shapes.topOf(previous);
    this.type = shapes.typeOf(previous);
    const bombs = shapes.bombsAgainst(previous).flatMap((bomb) => search(bomb, hand));
    const higher = search(this.type, hand, bar, previous.length);
    if (this.type === shapes.TYPE.STRAIGHT_FLUSH) {
      higher.push(...missedStraightFlushes(hand, previous.length, bar, higher));
    }
    this._moves = [...bombs, ...higher];
    this._nextHint = 0;
    return [...new Set(this._moves.flat())];
  }

  /** The last playable move that holds the card. */
  getSuggestions(card: number): Cards {
    return this._moves.findLast((move) => move.includes(card)) ?? TienLenRules.EMPTY;
  }

  /** The next move of the hint cycle. */
  getCardsAvailable(): Cards {
    if (!this.hasCardsAvailable()) return TienLenRules.EMPTY;
    return this._moves[this._nextHint++ % this._moves.length]!;
  }

  hasCardsAvailable(): boolean {
    return this._moves.length > 0;
  }

  collective(hand: Cards): Catalogue {
    return catalogueOf(shapes.ascending(hand));
  }

  /** The advisor's pick for the selected cards; empty when no combination holds them all. */
  getGuess(selected: Cards, hand: Cards = this._myCards): Cards {
    this.aiSuggestion.setMyCards(hand);
    return this.aiSuggestion.analysis(catalogueOf(shapes.ascending(hand), true), selected);
  }
}
