import { SlotComponentsBase } from '../framework/SlotComponentsBase.ts';
import { CompoButton } from './CompoButton.ts';
import { CompoGroupLineWin } from './CompoGroupLineWin.ts';
import { CompoGroupScrollLine } from './CompoGroupScrollLine.ts';
import { CompoFreeSpinPopup } from './CompoFreeSpinPopup.ts';
import { game } from './game.ts';

export class LuckyDragonComponentController extends SlotComponentsBase {
  declare compoGroupScrollLine: CompoGroupScrollLine;
  declare compoButton: CompoButton;

  protected create(): void {
    const { layerComponent } = game();
    this.compoGroupScrollLine = this.add('CompoGroupScrollLine', new CompoGroupScrollLine(), layerComponent, 268, 166);
    this.compoButton = this.add('CompoButton', new CompoButton(), layerComponent);
    this.compoGroupLineWin = this.add('CompoGroupLineWin', new CompoGroupLineWin(), layerComponent);
    this.compoFreeSpin = this.add('CompoFreeSpin', new CompoFreeSpinPopup(), layerComponent);
  }
}
