import type { LockPlace } from './JackpotLockMark.ts';
import { JackpotPanelBase } from './JackpotPanelBase.ts';
import { JackpotPlate } from './JackpotPlate.ts';
import type { JackpotPlateLook } from './JackpotPlate.ts';

/** The jackpots as pictures, with their amounts in a bitmap font. */
export abstract class JackpotPlatesBase extends JackpotPanelBase {
  /** The smallest jackpot first. */
  protected abstract get plates(): readonly JackpotPlateLook[];
  protected abstract get font(): string;
  protected readonly lock: LockPlace = { icon: { x: 0, y: 30, scale: 0.9 }, banner: { x: 0, y: -10, scale: 0.7 } };

  protected makeItem(tier: number): JackpotPlate {
    return new JackpotPlate(tier, this.plates[tier]!, this.font, this.lock);
  }
}
