import { now } from '../../../../core/clock.ts';
import type { Observer } from '../../../../core/Observable.ts';
import type { Cards } from '../../../../rules/cards/tienlen/shapes.ts';
import { TienLenRules } from '../../../../rules/cards/tienlen/TienLenRules.ts';
import { REACTION } from '../../../../ui/SecondTap.ts';
import { TienLenCardBox } from './TienLenCardBox.ts';
import { TienLenCardPool } from './TienLenCardPool.ts';
import type { TienLenCardSprite } from './TienLenCardSprite.ts';

const { CARD_COMPLETE_DEAL } = TienLenCardPool.OBSERVABLE;
const CARD_STEP = 76;

/** The player's own cards. It dims those that can't be played, and a tap on a card selects a whole move. */
export class TienLenMyHand extends TienLenCardBox {
  static readonly SCALE_CARD = 0.78;

  readonly rules = new TienLenRules();
  /** Called after a tap has changed the selection on the player's turn. */
  onCardAffected?: () => void;

  /** The player has deselected a card in this turn and wants to choose card by card. */
  private _isIgnoreSuggestion = false;
  /** What the last tap has selected beside its card. The next one may follow before the player has seen it. */
  private _suggested = { cards: [] as TienLenCardSprite[], at: 0 };
  private _observerCompleteCard?: Observer<TienLenCardSprite>;
  /** Dealt backs that are turning over. */
  private readonly _turning = new Set<TienLenCardSprite>();

  constructor() {
    super();
    this.label = 'myHand';
    this.setSituation();
  }

  get listIdCards(): number[] {
    return this.listCards.map(({ id }) => id);
  }

  override setSituation(): void {
    this.playerSituation = 0;
    this.position.set(120, 60);
    this.isVertical = false;
    this.widthCustom = CARD_STEP;
  }

  // The deal

  override prepareDealCards(ids: Cards = []): void {
    this.clear();
    this._observerCompleteCard = TienLenCardPool.registerObservable(CARD_COMPLETE_DEAL, (back) =>
      this.onCompleteDealObservable(back),
    );
    this.listCards = TienLenCardPool.getCards(ids, TienLenMyHand.SCALE_CARD);
    for (const card of this.listCards) {
      card.visible = false;
      card.setInteractive(true);
      card.addSelectedObservable(() => this._onSelected(card));
      card.addDeselectedObservable(() => this._onDeselected(card));
      this.addChild(card);
    }
  }

  /** A back has landed on one of these cards: it shrinks away and the face grows in its place. */
  onCompleteDealObservable(back: TienLenCardSprite): void {
    const [face] = this.getCardsById([back.refId]);
    if (!face) return;
    this._turning.add(back);
    back.tweenScaleDown(() => {
      this._turning.delete(back);
      TienLenCardPool.addPoolCardUp(back);
      face.tweenScaleUp(TienLenMyHand.SCALE_CARD);
    });
  }

  /** Also ends every flip that is still running. */
  override setCardsVisible(visible: boolean): void {
    super.setCardsVisible(visible);
    this._dropTurningBacks();
    for (const card of this.listCards) card.endFlip(TienLenMyHand.SCALE_CARD);
  }

  // The cards

  getCardsById(ids: Cards): TienLenCardSprite[] {
    return ids.flatMap((id) => this.listCards.filter((card) => card.id === id));
  }

  getCardsSelected(): TienLenCardSprite[] {
    return this.listCards.filter((card) => card.isSelected);
  }

  getIdCardsSelected(): number[] {
    return this.getCardsSelected().map(({ id }) => id);
  }

  hasCardSelected(): boolean {
    return this.listCards.some((card) => card.isSelected);
  }

  /** The sprites stay where they are until the table takes them. */
  removeCards(cards: readonly TienLenCardSprite[]): void {
    for (const card of cards) card.release();
    this.listCards = this.listCards.filter((card) => !cards.includes(card));
  }

  /** Other cards keep their state. */
  setCardsSelected(ids: Cards): void {
    for (const card of this.getCardsById(ids)) card.setSelect(true);
  }

  setCardsDeselectAll(): void {
    this._selectExactly([]);
  }

  setCardsAvailability(ids: Cards): void {
    for (const card of this.listCards) {
      const isAvailable = ids.includes(card.id);
      card.setCardAvailability(isAvailable);
      if (isAvailable) continue;
      card.setSelect(false);
      card.setCardOver(false);
    }
  }

  setCardsAvailabilityAll(): void {
    for (const card of this.listCards) card.setCardAvailability(true);
  }

  // The rules

  /** At a turn that follows a play. */
  applyRules(previous: Cards): void {
    this._isIgnoreSuggestion = false;
    if (previous.length === 0) return;
    this.rules.setCardsPrevious(previous);
    this.rules.setMyCards(this.listIdCards);
    this.setCardsAvailability(this.rules.getAvailability());
  }

  /** At a turn that leads. */
  applyAIRules(): void {
    this.rules.setMyCards(this.listIdCards);
  }

  clearRules(): void {
    this.rules.clear();
    this.setCardsAvailabilityAll();
  }

  /** Selects the next move of the hint cycle and returns the number of its cards. */
  setCardsHint(): number {
    const move = this.rules.getCardsAvailable();
    if (move.length > 0) this._selectExactly(move);
    return move.length;
  }

  override clear(): void {
    TienLenCardPool.unregisterObservable(CARD_COMPLETE_DEAL, this._observerCompleteCard);
    this._observerCompleteCard = undefined;
    this._dropTurningBacks();
    this.removeChildren();
    for (const card of this.listCards.splice(0)) card.reset();
    this.clearRules();
  }

  override reset(): void {
    this.clear();
    super.reset();
    this.setSituation();
  }

  private _onSelected(card: TienLenCardSprite): void {
    if (!this.isMyTurn) return;
    const before = this.getCardsSelected();
    if (this.isEndRound) this.setCardsSelected(this.rules.getGuess(this.getIdCardsSelected()));
    else if (!this._isIgnoreSuggestion) {
      const move = this.rules.getSuggestions(card.id);
      if (move.length > 0) this._selectExactly(move);
    }
    this._suggested = { cards: this.getCardsSelected().filter((one) => !before.includes(one)), at: now() };
    this.onCardAffected?.();
  }

  private _onDeselected(card: TienLenCardSprite): void {
    if (!this.isMyTurn) return;
    const { cards, at } = this._suggested;
    if (cards.includes(card) && now() - at < REACTION / 1000) return card.setSelect(true);
    if (!this.isEndRound) this._isIgnoreSuggestion = true;
    this.onCardAffected?.();
  }

  private _selectExactly(ids: Cards): void {
    for (const card of this.listCards) card.setSelect(ids.includes(card.id));
  }

  private _dropTurningBacks(): void {
    TienLenCardPool.addPoolCardUp([...this._turning]);
    this._turning.clear();
  }
}
