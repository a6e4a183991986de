import { plateLock } from './JackpotLockMark.ts';
import { JackpotPanelBase } from './JackpotPanelBase.ts';
import { JackpotPlate } from './JackpotPlate.ts';
import type { JackpotPlateLook } from './JackpotPlate.ts';

/** The jackpots as pictures, with their amounts in a bitmap font. */
export abstract class JackpotPlatesBase extends JackpotPanelBase {
  /** The smallest jackpot first. */
  protected abstract get plates(): readonly JackpotPlateLook[];
  protected abstract get font(): string;

  protected makeItem(tier: number): JackpotPlate {
    return new JackpotPlate(tier, this.plates[tier]!, this.font, plateLock(30, -10));
  }
}
