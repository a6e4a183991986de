import { Container, Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { JackpotPanel } from '../parts.ts';
import { slot } from '../slot.ts';
import { SlotCompo } from '../SlotCompo.ts';
import type { LockPlace } from './JackpotLockMark.ts';
import { JackpotText } from './JackpotText.ts';
import type { JackpotTextPlace, JackpotTextStyles } from './JackpotText.ts';
import { tierTooltip } from './tiers.ts';

export interface JackpotTextsLook {
  /** The smallest jackpot first. */
  places: readonly JackpotTextPlace[];
  styles: JackpotTextStyles;
  lock: LockPlace;
  tooltip: Texture;
  /** From the middle of a jackpot to the place where a win of it begins. */
  winShift: { x: number; y: number };
}

/** The jackpots as texts. The one that the stake reaches shines, and tells what it is when it's touched. */
export abstract class JackpotTextsBase extends SlotCompo implements JackpotPanel {
  protected abstract get look(): JackpotTextsLook;

  private _tiers: JackpotText[] = [];
  private _lit = -1;
  private _tooltip!: Container;
  private _tooltipText!: Text;

  protected build(): void {
    const { places, styles, lock, tooltip } = this.look;
    this._tiers = places.map((place, tier) => {
      const text = this.addChild(new JackpotText(tier, place, styles, lock));
      text.onHover(
        () => this.showTooltip(text),
        () => (this._tooltip.visible = false),
      );
      return text;
    });
    this._tooltip = this.addChild(new Container({ visible: false, eventMode: 'none' }));
    this._tooltip.addChild(new Sprite({ texture: tooltip, alpha: 0.9 }));
    const style = toTextStyle({
      fontFamily: 'Arial',
      fontWeight: 'bold',
      fontSize: 14,
      fill: 'white',
      align: 'center',
      wordWrap: true,
      breakWords: true,
      wordWrapWidth: tooltip.width - 20,
    });
    this._tooltipText = this._tooltip.addChild(new Text({ text: '', style, anchor: 0.5 }));
    this._tooltipText.position.set(tooltip.width / 2, tooltip.height / 2);
  }

  updateCoinJackpot(amounts: number[]): void {
    for (const text of this._tiers) text.update(amounts[text.tier] ?? 0);
    this.setEnableJackpotByVip();
  }

  setEnableJackpotByVip(): void {
    for (const text of this._tiers) text.updateLock();
  }

  updateJackpotByBetCoin(tier: number): void {
    const { gameBoard, componentController } = slot();
    const { places, winShift } = this.look;
    const place = places[tier];
    if (place && !gameBoard.isWinJackpot) {
      componentController.compoExplosive?.setPositionMovies(place.x + winShift.x, place.y + winShift.y);
    }
    this.light(PreLoaderConfig.IsShowCoinJackpot ? tier : -1);
  }

  disableJackpotActive(): void {
    this.light(-1);
  }

  private light(tier: number): void {
    if (tier === this._lit) return;
    this._tiers[this._lit]?.light(false);
    this._tiers[tier]?.light(true);
    this._lit = tier;
  }

  private showTooltip(text: JackpotText): void {
    if (text.tier !== this._lit) return;
    this._tooltipText.text = tierTooltip(text.tier);
    this._tooltip.visible = true;
    // Beside the jackpot, on the side where there is more room.
    const { width } = this._tooltip;
    const isRight = text.x > 640;
    this._tooltip.position.set(text.x + (isRight ? -width - text.width / 2 : text.width / 2), text.y - 10);
  }
}
