import { JackpotPanelBase } from '../../framework/jackpots/JackpotPanelBase.ts';
import { JackpotText } from './JackpotText.ts';
import type { JackpotTextPlace, JackpotTextStyles } from './JackpotText.ts';

export interface JackpotTextsLook {
  /** The smallest jackpot first. */
  places: readonly JackpotTextPlace[];
  styles: JackpotTextStyles;
}

/** The jackpots as texts. */
export abstract class JackpotTextsBase extends JackpotPanelBase {
  protected abstract get look(): JackpotTextsLook;

  protected makeItem(tier: number): JackpotText {
    const { places, styles } = this.look;
    return new JackpotText(tier, places[tier]!, styles);
  }
}
