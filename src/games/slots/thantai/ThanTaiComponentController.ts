import { CompoNumRowBetTable } from '../framework/lists/CompoNumRowBetTable.ts';
import { CompoSelectedBetCoin } from '../framework/lists/CompoSelectedBetCoin.ts';
import { SlotComponentsBase } from '../framework/SlotComponentsBase.ts';
import { lineListLook, stakeListLook } from './betLists.ts';
import { BetLines } from './BetLines.ts';
import { CompoButton } from './CompoButton.ts';
import { CompoGroupScrollLine } from './CompoGroupScrollLine.ts';
import { game } from './game.ts';

export class ThanTaiComponentController extends SlotComponentsBase {
  declare compoGroupScrollLine: CompoGroupScrollLine;

  protected create(): void {
    const { layerComponent, layerEffect } = game();
    this.compoButton = this.add('CompoButton', new CompoButton(), layerComponent);
    this.compoGroupLineWin = this.add('CompoBetLine', new BetLines(), layerComponent);
    this.compoGroupScrollLine = this.add('CompoGroupScrollLine', new CompoGroupScrollLine(), layerComponent, 210, 92);
    const [lines, stakes] = [new CompoNumRowBetTable(lineListLook()), new CompoSelectedBetCoin(stakeListLook())];
    this.compoListNumRowBet = this.add('CompoListNumRowBet', lines, layerEffect);
    this.compoSelectedBetCoin = this.add('CompoSelectedBetCoin', stakes, layerEffect);
  }
}
