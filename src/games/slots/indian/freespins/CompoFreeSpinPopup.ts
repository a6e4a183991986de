import type { Texture } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { FadingFreeSpinPopupBase } from '../../parts/freespins/FadingFreeSpinPopupBase.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';

export class CompoFreeSpinPopup extends FadingFreeSpinPopupBase {
  protected override readonly countDownDrop = 145;
  protected override readonly waitsForToastFade = true;
  protected readonly panel: Texture = texture(atlas.background, 'BackgroundFreeSprin');

  protected override onResultShown(): void {
    game().soundController.cue('playSoundEndFreeGame');
  }
}
