import { BuiltCompo } from '../../../ui/widgets/BuiltCompo.ts';
import type { BanCa } from '../room/BanCa.ts';

/** A temporary effect in a room. However it ends, all its animations stop. */
export abstract class RoomEffect extends BuiltCompo {
  /** Everything that moves in one showing. */
  protected timeline?: gsap.core.Timeline;

  constructor(protected readonly room: BanCa) {
    super();
    this.eventMode = 'none';
  }

  override dispose(): void {
    if (this.destroyed) return;
    super.dispose();
    this.timeline?.kill();
    this.room.stopDelays(this);
    this.room.gameBoard.listEffects.delete(this);
    this.destroy({ children: true });
  }
}
