import { texture } from '../../../net/resources/Atlases.ts';
import { SlotDisplayBase } from '../framework/SlotDisplayBase.ts';
import { atlas } from './atlases.ts';
import { EffectWin } from './EffectWin.ts';
import { game } from './game.ts';

export class LuckyDragonDisplayController extends SlotDisplayBase {
  override initInGame(): void {
    const effectWin = game().layerEffect.addChild(new EffectWin({ label: 'EffectWin' }));
    effectWin.init();
    this.effectWin = effectWin;
  }

  override updateBackgroundStartFreeSpin(): void {
    const { soundController, componentController } = game();
    soundController.silence('music');
    soundController.cue('freeMusic');
    game().updateBackground(texture(atlas.background, 'LuckyDragonsBackgroundFree'));
    componentController.compoGroupScrollLine.setBGScrollInFree();
  }

  override updateBackgroundEndFreeSpin(): void {
    const { soundController, componentController } = game();
    soundController.silence('freeMusic');
    soundController.cue('music');
    game().updateBackground();
    componentController.compoGroupScrollLine.setBGScrollNormal();
  }
}
