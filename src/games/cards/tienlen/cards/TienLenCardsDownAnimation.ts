import { gsap } from 'gsap';
import { Observable } from '../../../../core/Observable.ts';
import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import type { Cards } from '../../../../rules/cards/tienlen/shapes.ts';
import { flyThrough } from '../widgets/flyThrough.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';
import type { TienLenCardSprite } from './TienLenCardSprite.ts';

const CENTRE = { x: 640, y: 335 };
const CARD_STEP = 25;
const FLIGHT = { duration: 0.2, ease: 'power2.inOut', curviness: 2 };
const SCALE = { flying: 1.2, landed: 0.65, thrown: 0.3 };

export interface PlayData {
  playerNo: number;
  listIdCards: Cards;
  listCards: readonly TienLenCardSprite[];
  /** The player went out with this play. */
  isFinish: boolean;
}

/** Brings each play to the centre of the table and throws the one before it onto a pile. */
export class TienLenCardsDownAnimation extends TienLenCompo {
  /** The last play. */
  listCardsPrevious: readonly TienLenCardSprite[] = [];
  /** The pile. */
  listCardsThrew: readonly TienLenCardSprite[] = [];

  readonly onLanded = new Observable<PlayData>();
  /** The last play ended its round, so the next one clears the table. */
  private _isEndRound = false;
  private _landing?: gsap.core.Timeline;

  /** A play that comes while another is flying replaces its landing. */
  playCardsDown(cards: readonly TienLenCardSprite[], isEndRound: boolean, data: PlayData): void {
    if (cards.length === 0) return;
    if (this._isEndRound) this.clearCardsThrowing();
    this._isEndRound = isEndRound;
    this._landing?.kill();
    this.playCardsThrowing();
    this.listCardsPrevious = cards;

    // A row closes up as soon as a card leaves it, so all starting points are taken first.
    const starts = cards.map((card) => this.toLocal(card.getGlobalPosition()));
    const landing = (this._landing = this.keep(
      gsap.timeline({ onComplete: () => this.onLanded.notifyObservers(data) }),
    ));
    cards.forEach((card, i) => {
      const from = starts[i]!;
      const to = { x: CENTRE.x + CARD_STEP * (i - (cards.length - 1) / 2), y: CENTRE.y, scale: SCALE.landed };
      const halfway = { x: (from.x + to.x) / 2, y: (from.y + to.y) / 2, scale: SCALE.flying };
      this.addChild(card).position.copyFrom(from);
      landing.add(flyThrough(card, [halfway, to], FLIGHT), 0);
    });
  }

  playCardsThrowing(): void {
    const { randRange } = NumberUtils;
    for (const card of this.listCardsPrevious) {
      card.setCardEnabled(false);
      const place = { x: randRange(420, 440), y: randRange(340, 350), angle: randRange(-120, 120) };
      gsap.to(card, { ...place, scaleX: SCALE.thrown, scaleY: SCALE.thrown, duration: 0.3 });
    }
    this.listCardsThrew = [...this.listCardsThrew, ...this.listCardsPrevious];
    this.listCardsPrevious = [];
  }

  clearCardsThrew(): void {
    this._remove(this.listCardsThrew);
    this.listCardsThrew = [];
  }

  /** Removes the last play and the pile. */
  clearCardsThrowing(): void {
    this._remove(this.listCardsPrevious);
    this.listCardsPrevious = [];
    this.clearCardsThrew();
  }

  clear(): void {
    this._landing?.kill();
    this._isEndRound = false;
    this.clearCardsThrowing();
  }

  /** A face that a seat has taken over meanwhile is left to that seat. */
  private _remove(cards: readonly TienLenCardSprite[]): void {
    for (const card of cards) if (card.parent === this) this.removeChild(card).reset();
  }
}
