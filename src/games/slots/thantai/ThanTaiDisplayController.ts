import { texture } from '../../../net/resources/Atlases.ts';
import { SlotDisplayBase } from '../framework/SlotDisplayBase.ts';
import { atlas } from './atlases.ts';
import { game } from './game.ts';

export class ThanTaiDisplayController extends SlotDisplayBase {
  override updateBackgroundStartFreeSpin(): void {
    const { soundController } = game();
    soundController.silence('music');
    soundController.cue('freeMusic');
    game().updateBackground(texture(atlas.background, 'ThanTaiSlotBackgroundFree'));
  }

  override updateBackgroundEndFreeSpin(): void {
    const { soundController } = game();
    soundController.silence('freeMusic');
    soundController.cue('music');
    game().updateBackground();
  }
}
