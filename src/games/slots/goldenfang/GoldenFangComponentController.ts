import { SlotComponentsBase } from '../framework/SlotComponentsBase.ts';
import { CompoGroupScrollLine } from './CompoGroupScrollLine.ts';
import { game } from './game.ts';
import { GoldenFangBar } from './GoldenFangBar.ts';

export class GoldenFangComponentController extends SlotComponentsBase {
  declare compoGroupScrollLine: CompoGroupScrollLine;

  protected create(): void {
    const { layerComponent } = game();
    this.compoButton = this.add('CompoButton', new GoldenFangBar(), layerComponent);
    this.compoGroupScrollLine = this.add('CompoGroupScrollLine', new CompoGroupScrollLine(), layerComponent, 292, 100);
  }
}
