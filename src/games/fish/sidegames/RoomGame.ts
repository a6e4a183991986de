import { BuiltCompo } from '../../../ui/widgets/BuiltCompo.ts';
import type { BanCa } from '../room/BanCa.ts';
import type { SideWin } from './SideWin.ts';

/** A game inside the room. However it ends, its animations stop and its win is in the winner's balance. */
export abstract class RoomGame extends BuiltCompo {
  protected win?: SideWin;

  constructor(protected readonly room: BanCa) {
    super();
  }

  abstract showEffect(): void;

  /** While it lies over the water, nobody shoots. */
  get coversWater(): boolean {
    return false;
  }

  override dispose(): void {
    if (this.destroyed) return;
    super.dispose();
    this.room.stopDelays(this);
    this.room.displayController.sideGames.forget(this);
    this.win?.land();
    this.destroy({ children: true });
  }

  protected after(seconds: number, action: () => void): gsap.core.Tween {
    return this.room.after(seconds, action, this);
  }
}
