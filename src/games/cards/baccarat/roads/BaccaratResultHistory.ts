/*
 * Keeps a list of rounds, each with its cards and score, and shows one of them at a time. Every
 * change of round passes through updateData, which checks the index, so the stepping methods need
 * no limits of their own. Adding a round jumps to it.
 */
import type { Text } from 'pixi.js';
import { BaccaratCardFace } from '../cards/BaccaratCardFace.ts';
import { makeSprite, makeText, TablePart, TIMES } from '../parts.ts';
import { ROAD_ATLAS } from './RoadPanelBase.ts';

const CARD = { width: 31, height: 39, space: 3 };
/** The middle of the row's top edge. */
const ROW = { x: 64, y: 60 };

/** One side's cards and point in past rounds, one round at a time. */
export class BaccaratResultHistory extends TablePart {
  private _entries: { cards: readonly number[]; score: number }[] = [];
  /**
   * The value -1 means that no round is shown.
   */
  private _shownIndex = -1;
  private readonly _score: Text;
  private readonly _faces = [0, 1, 2].map(() => new BaccaratCardFace());

  constructor(isPlayer: boolean) {
    super();
    const icon = makeSprite(ROAD_ATLAS, isPlayer ? 'IconPlayerWin' : 'IconBankerWin', { anchor: 0.5, x: 30, y: 30 });
    const fill = isPlayer ? '#0000d2' : '#ff0000';
    this._score = makeText(
      '',
      { fontFamily: TIMES, fontSize: 50, fontWeight: 'bold', fill },
      { x: icon.x + 40, y: icon.y },
    );
    for (const face of this._faces) face.scale.set(CARD.width / face.outline.width, CARD.height / face.outline.height);
    this.addChild(makeSprite(ROAD_ATLAS, 'BgCardHistory'), icon, this._score, ...this._faces);
    this.cleanData();
  }

  addData(cards: readonly number[], score: number): void {
    // Stores the given array itself, not a copy, so the caller must not change it afterwards.
    this._entries.push({ cards, score });
    this.showNewestData();
  }

  updateData(index: number): void {
    const entry = this._entries[index];
    // Stepping past either end finds no entry and leaves the shown round as it is.
    if (!entry || index === this._shownIndex) return;
    this._shownIndex = index;
    this._score.text = entry.score;
    this._showCards(entry.cards);
  }

  showNewestData(): void {
    this.updateData(this._entries.length - 1);
  }

  showBackData(): void {
    this.updateData(this._shownIndex - 1);
  }

  showNextData(): void {
    this.updateData(this._shownIndex + 1);
  }

  cleanData(): void {
    this._entries = [];
    this._shownIndex = -1;
    this._score.text = '';
    this._showCards([]);
  }

  private _showCards(cards: readonly number[]): void {
    this._faces.forEach((face, i) => {
      face.visible = i < cards.length;
      face.addFaceCard(cards[i] ?? -1);
      // Centres the row on ROW.x for any number of cards. With a step of 34, two cards lie at 47
      // and 81, three at 30, 64 and 98.
      face.position.set(ROW.x + (i - (cards.length - 1) / 2) * (CARD.width + CARD.space), ROW.y + CARD.height / 2);
    });
  }
}
