import { Observable } from '../../core/Observable.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { CARD_ATLAS, MiniPokerCard } from './MiniPokerCard.ts';

const HALF_FLIP_SECONDS = 0.25;

/** A card of the hand, which turns up and down and reports its index when it has. */
export class MiniPokerCardFlip extends MiniPokerCard {
  isCardWin = false;

  readonly onShown = new Observable<number>();
  readonly onHidden = new Observable<number>();
  private _isShown = false;
  private _cardId = 0;

  constructor(readonly index: number) {
    super();
  }

  updateCard(id: number, isWin: boolean): void {
    this.resetCard();
    this._isShown = true;
    this._cardId = id;
    this.isCardWin = isWin;
    this._flip();
  }

  hideCard(): void {
    if (!this._isShown) return void this.onHidden.notifyObservers(this.index);
    this._isShown = false;
    this._flip();
  }

  /** Face down at once, without a report. */
  abort(): void {
    this.stop('flip');
    this._isShown = false;
    this.scale.x = 1;
    this.resetCard();
  }

  private _flip(): void {
    this.replay('flip', (flip) => {
      flip
        .fromTo(this.scale, { x: 1 }, { x: 0, duration: HALF_FLIP_SECONDS, ease: 'sine.in' })
        .call(() => (this._isShown ? this.changeCard(this._cardId) : this.resetCard()))
        .to(this.scale, { x: 1, duration: HALF_FLIP_SECONDS, ease: 'sine.out' })
        .call(() => this._onFlipped());
    });
  }

  private _onFlipped(): void {
    if (this._isShown && this.isCardWin) this.background.texture = texture(CARD_ATLAS, 'highlightCard');
    (this._isShown ? this.onShown : this.onHidden).notifyObservers(this.index);
  }
}
