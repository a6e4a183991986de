import { Container, Texture } from 'pixi.js';
import { texture } from '../../net/resources/Atlases.ts';
import { ACE, JACK, suitOf, valueOf } from '../../rules/mini/pokerHands.ts';
import { drawnTexture } from '../../ui/drawnTexture.ts';
import { centred, label } from '../shared/looks.ts';
import { MiniCompo } from '../shared/MiniCompo.ts';

export const CARD_ATLAS = 'AtlasMiniPokerCard';
export const CARD_WIDTH = 64;
const CARD_HEIGHT = 88;
/** From the card's top-left corner to the middle of the rank. */
const RANK_INSET = 15;

const SUITS = ['Bich', 'Chuon', 'Ro', 'Co'];
const FIRST_RED_SUIT = 2;

export interface CardFace {
  valueText: string;
  typeName: string;
  typeNameBig: string;
  color: number;
}

/** One card, face down until `changeCard`. */
export class MiniPokerCard extends MiniCompo {
  static readonly BG_CARD = drawnTexture(CARD_WIDTH, CARD_HEIGHT, (context) => {
    context.fillStyle = '#fff';
    context.roundRect(0, 0, CARD_WIDTH, CARD_HEIGHT, 5);
    context.fill();
  });

  protected readonly background = this.addChild(centred(Texture.EMPTY));

  private readonly _rank = label('', { fontSize: 24, letterSpacing: -2 });
  private readonly _smallSuit = centred(Texture.EMPTY);
  private readonly _picture = centred(Texture.EMPTY, 0, 15);
  private readonly _face = this.addChild(new Container({ children: [this._picture, this._rank, this._smallSuit] }));

  constructor() {
    super();
    this._rank.position.set(RANK_INSET - CARD_WIDTH / 2, RANK_INSET - CARD_HEIGHT / 2);
    this._smallSuit.scale.set(0.4);
    this.resetCard();
  }

  static getDataCard(id: number): CardFace {
    const value = valueOf(id);
    const valueText = 'JQKA'[value - JACK] ?? String(value);
    const typeName = SUITS[suitOf(id)]!;
    const typeNameBig = value >= JACK && value < ACE ? valueText + typeName : typeName;
    return { valueText, typeName, typeNameBig, color: suitOf(id) >= FIRST_RED_SUIT ? 0xff0000 : 0x000000 };
  }

  changeCard(id: number): void {
    const { valueText, typeName, typeNameBig, color } = MiniPokerCard.getDataCard(id);
    const { _rank: rank, _smallSuit: smallSuit, _picture: picture } = this;
    this.background.texture = MiniPokerCard.BG_CARD();
    this._face.visible = true;
    rank.text = valueText;
    rank.tint = color;
    smallSuit.texture = texture(CARD_ATLAS, typeName);
    smallSuit.position.set(rank.x, rank.y + (rank.style.fontSize + smallSuit.height) / 2);
    picture.texture = texture(CARD_ATLAS, typeNameBig);
    picture.x = valueOf(id) >= JACK ? 11 : 8;
  }

  resetCard(): void {
    this.background.texture = texture(CARD_ATLAS, 'cardUp');
    this._face.visible = false;
  }
}
