import { SlotComponentsBase } from '../framework/SlotComponentsBase.ts';
import { BetLines } from './BetLines.ts';
import { CompoButton } from './CompoButton.ts';
import { CompoGroupScrollLine } from './CompoGroupScrollLine.ts';
import { game } from './game.ts';

export class ThanTaiComponentController extends SlotComponentsBase {
  declare compoGroupScrollLine: CompoGroupScrollLine;

  protected create(): void {
    const { layerComponent } = game();
    this.compoButton = this.add('CompoButton', new CompoButton(), layerComponent);
    this.compoGroupLineWin = this.add('CompoBetLine', new BetLines(), layerComponent);
    this.compoGroupScrollLine = this.add('CompoGroupScrollLine', new CompoGroupScrollLine(), layerComponent, 210, 92);
  }
}
