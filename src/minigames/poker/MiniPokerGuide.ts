import { IdWin } from '../../rules/mini/pokerHands.ts';
import type { MiniGameBase } from '../MiniGameBase.ts';
import { ownText } from '../ownTexts.ts';
import { label, plate, setFitted, YELLOW } from '../shared/looks.ts';
import { MiniGamePopupBase, POPUP_SIZE } from '../shared/MiniGamePopupBase.ts';
import { MiniPokerCard } from './MiniPokerCard.ts';
import { MiniPokerWinNames } from './MiniPokerWinNames.ts';

/** Card ids of one example for each hand, the highest hand first. */
const EXAMPLES: [winId: number, cards: number[]][] = [
  [IdWin.ROYAL_STRAIGHT_FLUSH, [35, 39, 43, 47, 51]],
  [IdWin.STRAIGHT_FLUSH, [12, 16, 20, 24, 28]],
  [IdWin.FOUR_KIND, [28, 29, 30, 31]],
  [IdWin.FULL_HOUSE, [40, 42, 43, 21, 22]],
  [IdWin.FLUSH, [2, 14, 22, 30, 46]],
  [IdWin.STRAIGHT, [8, 15, 17, 22, 24]],
  [IdWin.THREE_KIND, [20, 21, 23]],
  [IdWin.TWO_PAIR, [24, 26, 5, 7]],
  [IdWin.PAIR_BETTER_JACK, [36, 39]],
];

const GRID = { columns: 3, width: 244, height: 108, firstY: 168 };
const CARD = { scale: 0.66, pitch: 45, y: 14 };

/** The winning hands. Their payouts are known only to the server. */
export class MiniPokerGuide extends MiniGamePopupBase {
  constructor(game: MiniGameBase) {
    super(...POPUP_SIZE, game);
    this.label = 'miniPopup_guide';
    this.addTitle(ownText('guide'));
    this.addChild(label(ownText('pokerGuide'), { fontSize: 19 }, this.popupWidth / 2, 88));
    EXAMPLES.forEach(([winId, cards], index) => {
      const x = this.popupWidth / 2 + ((index % GRID.columns) - 1) * GRID.width;
      this._addExample(winId, cards, x, GRID.firstY + Math.floor(index / GRID.columns) * GRID.height);
    });
  }

  private _addExample(winId: number, cards: number[], x: number, y: number): void {
    this.addChild(plate('bgWell', GRID.width - 6, GRID.height - 6)).position.set(x, y);
    const name = this.addChild(label('', { fill: YELLOW }, x, y - 33));
    setFitted(name, MiniPokerWinNames.getName(winId), 18, GRID.width - 20);
    cards.forEach((id, index) => {
      const card = this.addChild(new MiniPokerCard());
      card.changeCard(id);
      card.scale.set(CARD.scale);
      card.position.set(x + (index - (cards.length - 1) / 2) * CARD.pitch, y + CARD.y);
    });
  }
}
