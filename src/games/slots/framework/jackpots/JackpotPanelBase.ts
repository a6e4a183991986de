import type { PointData } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { jackpotNames } from '../../../../net/protocol/slots.ts';
import { stage } from '../../../../ui/stage.ts';
import type { JackpotPanel } from '../parts.ts';
import { slot } from '../slot.ts';
import { SlotCompo } from '../SlotCompo.ts';
import type { Delay } from '../SlotCompo.ts';
import { ItemJackpotType } from './ItemJackpotType.ts';
import type { JackpotItem } from './JackpotItem.ts';
import type { JackpotTooltip } from './JackpotTooltip.ts';

/** A finger can't hover, so on phones the tooltip closes after this many seconds. */
const TOOLTIP_SECONDS = 2;

/** The four jackpots. The tier that the stake reaches is lit and has a tooltip. */
export abstract class JackpotPanelBase extends SlotCompo implements JackpotPanel {
  /** The lit tier. */
  currentJackpot: number = ItemJackpotType.TYPE_ITEM_NORMAL;
  /** From the lit tier's origin to where the explosion begins. */
  protected readonly explosionOffset: PointData = { x: 0, y: 0 };

  private _items: JackpotItem[] = [];
  private _tooltip?: JackpotTooltip | undefined;
  private _tooltipEnd?: Delay;
  private _hasLit = false;

  protected abstract makeItem(tier: number): JackpotItem;

  protected makeTooltip(): JackpotTooltip | undefined {
    return undefined;
  }

  /** Override it in a game whose tiers light even while their amounts are hidden. */
  protected get canLight(): boolean {
    return PreLoaderConfig.IsShowCoinJackpot ?? false;
  }

  protected build(): void {
    this._items = jackpotNames.map((_, tier) => this.addChild(this.makeItem(tier)));
    this._tooltip = this.makeTooltip();
    if (!this._tooltip) return;
    this.addChild(this._tooltip);
    for (const { target, tier } of this._items) {
      target.pointerOver(() => this.showTooltip(tier));
      if (stage.isMobilePage) target.pointerTap(() => this.showTooltip(tier));
      else target.pointerOut(() => this.hideTooltip());
    }
  }

  updateCoinJackpot(amounts: number[]): void {
    for (const item of this._items) item.tweenTextCoin(amounts[item.tier] ?? 0);
    this.setEnableJackpotByVip();
  }

  setEnableJackpotByVip(): void {
    for (const item of this._items) item.checkLock();
  }

  updateJackpotByBetCoin(tier: number): void {
    const { gameBoard, componentController } = slot();
    const item = this._items[tier];
    if (item && !gameBoard.isWinJackpot) {
      const { x, y } = this.explosionOffset;
      componentController.compoExplosive?.setPositionMovies(this.x + item.x + x, this.y + item.y + y);
    }
    if (this.canLight) this._light(ItemJackpotType.getType(tier));
    else this.disableJackpotActive();
  }

  disableJackpotActive(): void {
    this._light(ItemJackpotType.TYPE_ITEM_NORMAL);
  }

  showTooltip(tier: number): void {
    const item = this._items[tier];
    if (!item || tier !== this.currentJackpot) return;
    this._tooltip?.show(item);
    this._tooltipEnd?.kill();
    if (stage.isMobilePage) this._tooltipEnd = this.after(TOOLTIP_SECONDS, () => this.hideTooltip());
  }

  hideTooltip(): void {
    this._tooltip?.hide();
  }

  private _light(tier: number): void {
    if (this._hasLit && tier === this.currentJackpot) return;
    // The first time all tiers change, since they may have been built with a look of their own.
    const changing = this._items.filter((item) => !this._hasLit || [tier, this.currentJackpot].includes(item.tier));
    for (const item of changing) item.activeItemJackpot(item.tier === tier);
    this._hasLit = true;
    this.currentJackpot = tier;
    this.hideTooltip();
  }
}
