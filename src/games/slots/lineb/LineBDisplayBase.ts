import { messageText } from '../../../core/texts.ts';
import { StringUtils } from '../../../core/utilities/StringUtils.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { SlotDisplayBase } from '../framework/SlotDisplayBase.ts';
import type { DragonArt, Lantern } from './dragons/DragonArt.ts';
import { GoldenFangEffectFireToDragon } from './dragons/GoldenFangEffectFireToDragon.ts';
import { GoldenFangEffectStartDragon } from './dragons/GoldenFangEffectStartDragon.ts';
import { lineB } from './lineB.ts';
import type { LineBBoardBase } from './LineBBoardBase.ts';
import type { LineBComponentsBase } from './LineBComponentsBase.ts';

/** The pause before a free spin that follows a popup or the banner. */
export const FREE_SPIN_PAUSE = 2;

/** Locks, warnings, the free-spin look and the dragon effects of both games. */
export abstract class LineBDisplayBase<Parts extends LineBComponentsBase = LineBComponentsBase> extends SlotDisplayBase<
  LineBBoardBase,
  Parts
> {
  effectStartDragon!: GoldenFangEffectStartDragon;
  readonly listEffectFireToLanterns: GoldenFangEffectFireToDragon[] = [];

  protected abstract get dragonArt(): DragonArt;
  protected abstract get lantern(): Lantern;

  // The controls

  /** Between free spins the bet controls stay live, and answer with `warnOfFreeSpins`. */
  override get canChangeBet(): boolean {
    return !this.board.isInScroll && !this.board.goesOn;
  }

  /** Tells the player that free spins keep their bet. False when none are left. */
  warnOfFreeSpins(): boolean {
    const { totalFreeSpin } = this.board;
    if (totalFreeSpin === 0) return false;
    lineB().popupController.showPopupNotify(
      StringUtils.formatString(messageText('TotalFreeSpinWarning'), String(totalFreeSpin)),
    );
    return true;
  }

  protected override refuseAutoSpin(): void {
    lineB().popupController.showTooFewCoins();
  }

  // The background

  override updateBackgroundStartFreeSpin(): void {
    lineB().updateBackground(texture('AtlasBackGround', 'GoldenFangBackgroundFreeSpin'));
  }

  override updateBackgroundEndFreeSpin(): void {
    lineB().updateBackground();
  }

  // Dragons

  protected addDragonBanner(): void {
    this.effectStartDragon = this.addEffect('effectStartDragon', new GoldenFangEffectStartDragon(this.dragonArt));
  }

  /** Shows the banner in place of the wins' end; the next free turn follows it. */
  showEffectDragon(): void {
    this.effectStartDragon.effectStart(() => this.goOn('wins', FREE_SPIN_PAUSE));
  }

  /** Sends a trail from the lantern to each cell on which a dragon lands. */
  effectFireToDragon(): void {
    for (const [reel, row] of this.board.listPositionDragon) this.getFireToLanterns().playToDragon({ reel, row });
  }

  /** The reels show the dragons themselves now, so the trails drop theirs and return to the pool. */
  releaseDragons(): void {
    for (const trail of this.listEffectFireToLanterns) trail.release();
    this.board.totalDragon = 0;
    this.lantern.setValueNumber?.(0);
  }

  getFireToLanterns(): GoldenFangEffectFireToDragon {
    const free = this.listEffectFireToLanterns.find((trail) => !trail.isPlaying);
    if (free) return free;
    const trail = this.addEffect('fireToDragon', new GoldenFangEffectFireToDragon(this.dragonArt, this.lantern));
    this.listEffectFireToLanterns.push(trail);
    return trail;
  }
}
