import { gsap } from 'gsap';
import { listText } from '../../../../core/texts.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { CoinText } from '../CoinText.ts';
import { label } from '../styles.ts';
import { CollectChestItem } from './CollectChestItem.ts';
import { CollectGame } from './CollectGame.ts';
import type { CollectAnswer } from './CollectGame.ts';
import type { CollectItem } from './CollectItem.ts';

const CHESTS = 8;
const START = { x: 300, y: 230 };
/** Three, three and two; the middle row stands further left. */
const homes = Array.from({ length: CHESTS }, (_, i) => {
  const row = Math.floor(i / 3);
  return { x: (row === 1 ? 300 : 430) + 250 * (i % 3), y: START.y + 160 * row };
});
const REVEAL = 0.7;

/** Every chest multiplies what was collected. The server says when it is enough. */
export class CollectChestGame extends CollectGame<CollectChestItem> {
  protected readonly background = 'bgBonusDedOzir';
  protected readonly time = PreLoaderConfig.MiniGameInGameConfig.BonusLuckyDragon.TimeAutoChoice;
  protected readonly countdownText = label('gold', 40, '', 640, 44);
  private readonly _amount = new CoinText('gold', 50, 640, 126);

  override openItemChoice(answer: CollectAnswer): void {
    const chest = this.items[answer.itemId];
    if (!chest || chest.isOpen) return;
    chest.shake();
    chest.open(answer.value);
    if (answer.state) {
      this.finish();
      this._showEffectWin(answer);
      this.after(REVEAL, () => {
        for (const item of this.items) if (!item.isOpen) item.open(Number(answer.values[item.id]) || 0);
      });
    } else if (this.isAutoChoice) {
      this.chooseNext();
    }
  }

  protected override build(): void {
    for (let id = 0; id < CHESTS; id++) {
      const chest = new CollectChestItem(id, 'ItemChest', (item) => this.choose(item), 0.85);
      chest.position.copyFrom(START);
      this.items.push(this.addChild(chest));
    }
    this._amount.coins = this.start.point;
    this.addChild(this.countdownText, label('gold', 26, listText('AccumulationXu'), 640, 84), this._amount);
  }

  protected override deal(): void {
    this.spread(homes);
  }

  protected override choose({ id }: CollectItem): void {
    this.room.requestController.userChoiceChest(this.start.bonusId, id);
  }

  private _showEffectWin(answer: CollectAnswer): void {
    this.bookWin(answer);
    this.showWon(answer.won);
    this._amount.coins = 0;
    this._amount.countTo(answer.won, 2);
    gsap.to(this._amount.scale, { x: 1.8, y: 1.8, duration: 0.1, delay: 2, repeat: 7, yoyo: true });
    this.payAndLeave(3);
  }
}
