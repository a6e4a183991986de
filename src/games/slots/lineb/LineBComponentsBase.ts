import type { Container } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { ActionButton } from '../framework/hud/ActionButton.ts';
import { SlotComponentsBase } from '../framework/SlotComponentsBase.ts';
import type { BottomBarBase } from './bar/BottomBarBase.ts';
import type { ButtonBarBase } from './bar/ButtonBarBase.ts';
import { pressPictures } from './bar/buttons.ts';
import { lineB } from './lineB.ts';
import type { LineBReelGroupBase } from './reels/LineBReelGroupBase.ts';

export abstract class LineBComponentsBase extends SlotComponentsBase {
  declare compoGroupScrollLine: LineBReelGroupBase;
  declare compoButton: ButtonBarBase;
  abstract compoBet: { itemBetCoin: BottomBarBase };
  abstract groupMatrixLineWin: Container & { resetData(): void };
  btnLeaveGame?: ActionButton;

  protected addLeaveButton(atlas: string, x: number, y: number): void {
    if (!PreLoaderConfig.ButtonBack?.visible) return;
    const button = new ActionButton(pressPictures(atlas, 'BtnHome'), 'btnHome', () => AppInfo.onRequestBackToLobby());
    button.position.set(x, y);
    this.btnLeaveGame = lineB().layerComponent.addChild(button);
  }

  showGroupMatrixLineWin(): void {
    this.groupMatrixLineWin.visible = true;
  }

  hideGroupMatrixLineWin(): void {
    this.groupMatrixLineWin.visible = false;
  }
}
