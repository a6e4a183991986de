import { Container, Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { jackpotNames } from '../../../../net/protocol/slots.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { JackpotPanel } from '../parts.ts';
import { slot } from '../slot.ts';
import { SlotCompo } from '../SlotCompo.ts';
import type { JackpotItem } from './JackpotItem.ts';
import { tierTooltip } from './tiers.ts';

/** The jackpots. The one that the stake reaches shines, and tells what it is when it's touched. */
export abstract class JackpotPanelBase extends SlotCompo implements JackpotPanel {
  protected abstract get tooltip(): Texture;

  private _items: JackpotItem[] = [];
  private _lit = -1;
  private _bubble!: Container;
  private _text!: Text;

  protected abstract makeItem(tier: number): JackpotItem;

  protected build(): void {
    this._items = jackpotNames.map((_, tier) => this.addChild(this.makeItem(tier)));
    for (const item of this._items) {
      item.onHover(
        () => this.showTooltip(item),
        () => (this._bubble.visible = false),
      );
    }
    this._bubble = this.addChild(new Container({ visible: false, eventMode: 'none' }));
    const picture = this._bubble.addChild(new Sprite({ texture: this.tooltip, alpha: 0.9 }));
    const style = toTextStyle({
      fontFamily: 'Arial',
      fontWeight: 'bold',
      fontSize: 14,
      fill: 'white',
      align: 'center',
      wordWrap: true,
      breakWords: true,
      wordWrapWidth: picture.width - 20,
    });
    this._text = this._bubble.addChild(new Text({ text: '', style, anchor: 0.5 }));
    this._text.position.set(picture.width / 2, picture.height / 2);
  }

  updateCoinJackpot(amounts: number[]): void {
    for (const item of this._items) {
      item.update(amounts[item.tier] ?? 0);
      item.updateLock();
    }
  }

  updateJackpotByBetCoin(tier: number): void {
    const { gameBoard, componentController } = slot();
    const item = this._items[tier];
    if (item && !gameBoard.isWinJackpot) {
      componentController.compoExplosive?.setPositionMovies(this.x + item.x, this.y + item.y);
    }
    this.light(PreLoaderConfig.IsShowCoinJackpot ? tier : -1);
  }

  disableJackpotActive(): void {
    this.light(-1);
  }

  private light(tier: number): void {
    if (tier === this._lit) return;
    this._items[this._lit]?.light(false);
    this._items[tier]?.light(true);
    this._lit = tier;
    this._bubble.visible = false;
  }

  /** Beside the jackpot, towards the middle of the screen. */
  private showTooltip(item: JackpotItem): void {
    if (item.tier !== this._lit) return;
    this._text.text = tierTooltip(item.tier);
    this._bubble.visible = true;
    const isRight = this.x + item.x > 640;
    const shift = item.width / 2 + 6;
    this._bubble.position.set(item.x + (isRight ? -shift - this._bubble.width : shift), item.y - 16);
  }
}
