import { CARD_BACK, HAND_SIZE } from '../../../../rules/cards/tienlen/shapes.ts';
import type { Cards } from '../../../../rules/cards/tienlen/shapes.ts';
import { KEY_STACK_DIRECTION, UIStackContainer } from '../../../../ui/kit/UIStackContainer.ts';
import { PLACES } from '../seats/places.ts';
import { SMALL_CARD, TienLenCardPool } from './TienLenCardPool.ts';
import type { TienLenCardSprite } from './TienLenCardSprite.ts';

const BACK_STEP = 12;
/** Nobody may count another player's cards, so a hand that has been played from always shows this many. */
const BACKS_AFTER_A_PLAY = 3;

/** The backs of another player's cards. */
export class TienLenCardBox extends UIStackContainer {
  listCards: TienLenCardSprite[] = [];
  playerSituation = -1;
  isMyTurn = false;
  /** The turn leads a new round. */
  isEndRound = false;

  constructor() {
    super(true, true);
  }

  setSituation(situation: number): void {
    this.playerSituation = situation;
    const box = PLACES[situation]?.box;
    if (!box) return;
    this.position.set(box.x, box.y);
    this.isVertical = box.isVertical;
    this.direction = box.isVertical ? KEY_STACK_DIRECTION.DIRECT_CENTER : KEY_STACK_DIRECTION.DIRECT_LEFT_TOP;
    this.widthCustom = this.heightCustom = BACK_STEP;
    this.interactiveChildren = false;
  }

  /** Hidden until the deal has ended. */
  prepareDealCards(_ids?: Cards): void {
    this.visible = false;
    while (this.listCards.length < HAND_SIZE) {
      const back = TienLenCardPool.getCard(CARD_BACK, SMALL_CARD);
      back.angle = this.isVertical ? 90 : 0;
      this.listCards.push(this.addChild(back));
    }
  }

  setStatusHasPlayed(): void {
    TienLenCardPool.addPoolCardUp(this.listCards.splice(BACKS_AFTER_A_PLAY));
  }

  setCardsVisible(visible: boolean): void {
    for (const card of this.listCards) card.visible = visible;
  }

  clear(): void {
    this.visible = false;
  }

  reset(): void {
    TienLenCardPool.addPoolCardUp(this.listCards.splice(0));
    this.playerSituation = -1;
    this.isMyTurn = this.isEndRound = false;
  }

  dispose(): void {
    this.destroy({ children: true });
  }
}
