import { fontName } from '../../../../ui/widgets/fontName.ts';
import { JackpotPanelBase } from '../../framework/jackpots/JackpotPanelBase.ts';
import { BubbleTooltip } from '../../framework/jackpots/JackpotTooltip.ts';
import { ItemJackpot } from './ItemJackpot.ts';

/** The four jackpots, written over the plates of the candy machine. */
export class CompoCoinJackpotItems extends JackpotPanelBase {
  protected makeItem(tier: number): ItemJackpot {
    return new ItemJackpot(tier);
  }

  protected override makeTooltip(): BubbleTooltip {
    return new BubbleTooltip({ fontFamily: fontName('fontFester'), nameColor: '#fdf224' });
  }

  protected override get canLight(): boolean {
    return true;
  }
}
