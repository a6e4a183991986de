import { Rectangle, Sprite } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { rankOf, RANKS, suitOf } from '../../../../rules/baccarat/hands.ts';
import { font, makeSprite, makeText, TablePart } from '../parts.ts';

export const CARD_ATLAS = 'AtlasBaccaratCard';

const SUITS = [
  { name: 'Bich', colour: 0x000000 },
  { name: 'Chuon', colour: 0x000000 },
  { name: 'Ro', colour: 0xff0000 },
  { name: 'Co', colour: 0xff0000 },
] as const;
const JACK = RANKS.indexOf('J');

/** The face of a card, centred on its origin: for the cards on the table and for those of the history. */
export class BaccaratCardFace extends TablePart {
  id = -1;

  private readonly _bg = this.addChild(makeSprite(CARD_ATLAS, 'BGCard', { anchor: 0.5 }));
  private readonly _bigIcon = this.addChild(new Sprite({ anchor: 0.5 }));
  private readonly _smallIcon = this.addChild(new Sprite({ anchor: 0.5, scale: 0.5 }));
  private readonly _rank = this.addChild(makeText('', { fontFamily: font('Bahnschrift'), fontSize: 55 }));

  constructor(id = -1) {
    super();
    this.addFaceCard(id);
  }

  /** The white card, around the origin. */
  get outline(): Rectangle {
    const { width, height } = this._bg;
    return new Rectangle(-width / 2, -height / 2, width, height);
  }

  addFaceCard(id: number): void {
    if (id < 0 || id === this.id) return;
    this.id = id;
    const rank = RANKS[rankOf(id)]!;
    const suit = SUITS[suitOf(id)]!;
    this._rank.text = rank;
    this._rank.tint = suit.colour;
    this._smallIcon.texture = texture(CARD_ATLAS, suit.name);
    this._bigIcon.texture = texture(CARD_ATLAS, rankOf(id) >= JACK ? rank + suit.name : suit.name);
    this._layOut();
  }

  private _layOut(): void {
    const { left, top, right, bottom } = this.outline;
    const { _rank: rank, _smallIcon: small, _bigIcon: big } = this;
    rank.position.set(left + rank.width / 2 + 10, top + rank.height / 2);
    small.position.set(rank.x, small.height / 2 - 15);
    big.position.set(right - big.width / 2 - 10, bottom - big.height / 2 - 5);
  }
}
