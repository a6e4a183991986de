import type { BitmapText, Container } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import { JackpotItem } from '../../framework/jackpots/JackpotItem.ts';
import { plateLock } from '../../framework/jackpots/CompoLockJackpot.ts';
import { JackpotPanelBase } from '../../framework/jackpots/JackpotPanelBase.ts';
import { BubbleTooltip } from '../../framework/jackpots/JackpotTooltip.ts';
import { ItemJackpotType } from '../../framework/jackpots/ItemJackpotType.ts';
import { bitmapText } from '../textStyles.ts';

/** Mini first. */
const PLATES = [
  { x: 982, y: 115, titleSize: 20, amountSize: 18, amountY: 27, lockY: 25 },
  { x: 830, y: 115, titleSize: 24, amountSize: 18, amountY: 27, lockY: 25 },
  { x: 635, y: 102, titleSize: 28, amountSize: 24, amountY: 37, lockY: 30 },
  { x: 370, y: 92, titleSize: 36, amountSize: 28, amountY: 44, lockY: 40 },
];
const DARK_ALPHA = 0.6;

/** A tier's name and amount in bitmap fonts. Its plate is part of the background picture. */
class ItemJackpot extends JackpotItem {
  private readonly _bgJackpotType: BitmapText;
  private readonly _txtCoinJackpotType: BitmapText;

  constructor(tier: number) {
    const { x, y, titleSize, amountSize, amountY, lockY } = PLATES[tier]!;
    super(tier, plateLock(lockY, -5), { always: true, fixedTime: 'once' });
    this.label = `ItemJackpot${tier}`;
    this.position.set(x, y);
    this._bgJackpotType = this.addChild(bitmapText(ItemJackpotType.getBgByType(tier), titleSize));
    this._txtCoinJackpotType = this.addChild(bitmapText('0', amountSize, 'JackpotCoinLow'));
    this._txtCoinJackpotType.y = amountY;
    this._txtCoinJackpotType.visible = PreLoaderConfig.IsShowCoinJackpot ?? false;
    this.activeItemJackpot(false);
  }

  get target(): Container {
    return this._bgJackpotType;
  }

  protected set shade(tint: number) {
    this._bgJackpotType.tint = this._txtCoinJackpotType.tint = tint;
  }

  protected showAmount(text: string): void {
    this._txtCoinJackpotType.text = text;
  }

  activeItemJackpot(on: boolean): void {
    this._bgJackpotType.interactButtonMode = on;
    this._txtCoinJackpotType.alpha = on ? 1 : DARK_ALPHA;
    this.pulse(this._bgJackpotType, on ? 1.2 : 1);
  }
}

export class CompoCoinJackpotItems extends JackpotPanelBase {
  protected makeItem(tier: number): JackpotItem {
    return new ItemJackpot(tier);
  }

  protected override makeTooltip(): BubbleTooltip {
    return new BubbleTooltip({ fontFamily: fontName('fontFester') });
  }
}
