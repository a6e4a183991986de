import { gsap } from 'gsap';
import { Circle, Sprite } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { listText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import { MIDDLE } from '../../room/places.ts';
import { label } from '../styles.ts';
import { CollectCoinItem } from './CollectCoinItem.ts';
import { CollectCoinValue } from './CollectCoinValue.ts';
import { CollectGame } from './CollectGame.ts';
import type { CollectAnswer } from './CollectGame.ts';
import { ATLAS } from './CollectItem.ts';
import type { CollectItem } from './CollectItem.ts';

const COINS = 15;
const COLUMNS = 5;
const START = { x: 170, y: 230 };
/** The free margins of two frames, which lie over the coins of the neighbours. */
const MARGINS = 50;
const VALUES = 5;
const ROWS = { x: 1120, y: 60, gap: 15 };
const BANNER_TEXT_WIDTH = 305;

/** Fifteen coins, three of each value: the first three of a kind end the game and pay. */
export class CollectCoinGame extends CollectGame<CollectCoinItem> {
  protected readonly background = 'BackgroundBounsGame';
  protected readonly time = PreLoaderConfig.MiniGameInGameConfig.BonusLuckyDragon.TimeAutoChoice;
  protected readonly textAutoChoice = label('countdown', 40, '', 490, 125);
  private readonly _values: CollectCoinValue[] = [];
  private readonly _banner = new Sprite({ anchor: 0.5, position: MIDDLE, scale: 0, visible: false });

  override openItemChoice(answer: CollectAnswer): void {
    const coin = this.listItem[answer.itemId];
    if (!coin || coin.isOpen) return;
    coin.playEffectOpen(answer.value);
    this._values[answer.value - 1]?.openCoin();
    if (answer.state) {
      this.finish();
      this._showEffectWin(answer);
      return;
    }
    this.timerAutoChoice.start(this.time);
    if (this.autoChoice) this.after(0.7, () => this.chooseNext());
  }

  protected override build(): void {
    super.build();
    for (let id = 0; id < COINS; id++) {
      const coin = new CollectCoinItem(id, (item) => this.onClickItem(item));
      coin.position.copyFrom(START);
      coin.hitArea = new Circle(0, 0, (coin.pictureHeight - MARGINS) / 2);
      this.listItem.push(this.addChild(coin));
    }
    this._banner.texture = texture(ATLAS, 'bgWinBonus');
    const text = this._banner.addChild(label('banner', 40, listText('CompleteBonusgame'), 0, -16));
    text.anchor.x = 0.2;
    fitWidth(text, BANNER_TEXT_WIDTH);
    this.addChild(this._banner, this.textAutoChoice);
    this.start.ratios.slice(0, VALUES).forEach((ratio, row) => this._addValue(row, Number(ratio) || 0));
  }

  protected override homeOf(id: number, height: number): PointData {
    return { x: START.x + 165 * (id % COLUMNS), y: START.y + (height - MARGINS) * Math.floor(id / COLUMNS) };
  }

  protected override onClickItem({ id }: CollectItem): void {
    this.room.requestController.userChoiceCoin(this.start.bonusId, id);
  }

  private _addValue(row: number, ratio: number): void {
    const value = this.addChild(new CollectCoinValue(row + 1));
    value.position.set(ROWS.x, ROWS.y + (value.height + ROWS.gap) * row);
    value.setRatioGroup(ratio);
    value.setCoin(ratio * this.start.point);
    this._values.push(value);
  }

  private _showEffectWin(answer: CollectAnswer): void {
    this.bookWin(answer);
    this.showWon(answer.won);
    this._banner.visible = true;
    gsap.to(this._banner.scale, { x: 1, y: 1, duration: 0.5, ease: 'back.out(1.2)' });
    this._values[answer.value - 1]?.celebrate();
    this.payAndLeave(3);
  }
}
