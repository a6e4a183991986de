import { Observable } from '../../core/Observable.ts';
import type { PokerTurn } from '../../net/protocol/miniGames.ts';
import { mirroredHalves } from '../shared/looks.ts';
import { MiniCompo } from '../shared/MiniCompo.ts';
import { CARD_WIDTH } from './MiniPokerCard.ts';
import { MiniPokerCardFlip } from './MiniPokerCardFlip.ts';
import { pokerTexture } from './pokerTexture.ts';

/** From the strip's left edge to the middle of the first card. */
const FIRST_CARD_X = 47;
const CARD_GAP = 9;

/** The five cards on their strip. They turn one after another, and the hand reports when all have. */
export class MiniPokerHand extends MiniCompo {
  static readonly TOTAL_CARD = 5;
  /** Seconds between two cards. */
  static readonly TIME_DELAY = 0.05;

  readonly cards = Array.from({ length: MiniPokerHand.TOTAL_CARD }, (_, index) => new MiniPokerCardFlip(index));
  resultTurn?: PokerTurn;

  readonly onAllShown = new Observable<PokerTurn>();
  readonly onAllHidden = new Observable();
  private _finished = 0;

  constructor() {
    super({ label: 'miniPokerHand' });
    const half = pokerTexture('bgScrollCard');
    this.addChild(mirroredHalves(half), ...this.cards);
    for (const card of this.cards) {
      card.x = FIRST_CARD_X - half.width + card.index * (CARD_WIDTH + CARD_GAP);
      card.onShown.add(() => this._countCard() && this.onAllShown.notifyObservers(this.resultTurn!));
      card.onHidden.add(() => this._countCard() && this.onAllHidden.notifyObservers());
    }
  }

  /** From the left. */
  showCard(turn: PokerTurn): void {
    this.resultTurn = turn;
    const starts = this._restart();
    turn.listCard.forEach((id, index) => {
      const isWin = turn.dataResult?.winCards?.includes(id) ?? false;
      starts.call(() => this.cards[index]?.updateCard(id, isWin), [], index * MiniPokerHand.TIME_DELAY);
    });
  }

  /** From the right. */
  hideCard(): void {
    const starts = this._restart();
    for (const card of this.cards) {
      starts.call(() => card.hideCard(), [], (MiniPokerHand.TOTAL_CARD - card.index) * MiniPokerHand.TIME_DELAY);
    }
  }

  /** All cards face down at once, without a report. */
  abort(): void {
    this.stop('starts');
    for (const card of this.cards) card.abort();
  }

  private _restart(): gsap.core.Timeline {
    this._finished = 0;
    return this.play('starts');
  }

  /** True for the last of the five. */
  private _countCard(): boolean {
    return ++this._finished === MiniPokerHand.TOTAL_CARD;
  }
}
