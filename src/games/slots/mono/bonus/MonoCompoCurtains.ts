import { texture } from '../../../../net/resources/Atlases.ts';
import { DoorTransitionBase, USUAL_DOOR_MOTION } from '../../parts/bonus/DoorTransitionBase.ts';
import type { DoorMotion } from '../../parts/bonus/DoorTransitionBase.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';

export class MonoCompoCurtains extends DoorTransitionBase {
  protected override readonly motion: DoorMotion = { ...USUAL_DOOR_MOTION, close: { duration: 1, ease: 'none' } };
  protected readonly doors = {
    left: texture(atlas.background, 'curtainsLeft'),
    right: texture(atlas.background, 'curtainsRight'),
  };

  protected override get places() {
    return { left: { open: -680, shut: 0 }, right: { open: 1280, shut: 575 } };
  }

  protected override build(): void {
    super.build();
    this.eventMode = 'none';
  }

  effectCloseCurtains(whenClosed?: () => void, whenOpened?: () => void): void {
    const { soundController } = game();
    const onShut = (): void => {
      whenClosed?.();
      this.after(this.motion.open.delay, () => soundController.cue('playMoMan'));
    };
    soundController.cue('playDongMan');
    this.close(onShut, () => whenOpened?.());
  }
}
