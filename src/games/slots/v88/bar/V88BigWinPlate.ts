import { gsap } from 'gsap';
import type { Text } from 'pixi.js';
import { tweenCoin } from '../../../../core/utilities/textEffects.ts';
import { goldStyle } from '../../../../lobby/textStyles.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { centredSprite, centredText } from '../../../shared/sceneParts.ts';
import { borrowCoinShower } from '../../framework/effects/coinShower.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import type { Delay } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';

/** Seconds for which the plate stays after its count when play goes on by itself. */
export const PLATE_STAY_SECONDS = 1;

/** Counts a medium or big win in the middle of the screen. When nothing follows by itself, it stays until the next spin. */
export class V88BigWinPlate extends SlotCompo {
  private _txtBigWin!: Text;
  private _stay?: Delay;

  protected build(): void {
    this.eventMode = 'none';
    this.visible = false;
    this.addChild(centredSprite(texture(atlas.background, 'BackGroundBigWin')));
    this._txtBigWin = this.addChild(centredText('0', { ...goldStyle(40, 'Tahoma'), letterSpacing: 2 }));
    this._txtBigWin.label = 'txtBigWin';
  }

  updateCoinBigWin(seconds: number, hasShower: boolean): void {
    const { gameBoard } = game();
    this._stay?.kill();
    this.visible = true;
    this._txtBigWin.text = '0';
    if (hasShower) borrowCoinShower(this)?.showParticleCoinWin();
    tweenCoin(this._txtBigWin, gameBoard.setBetRate(gameBoard.spinWin), seconds, () => this._onCounted());
  }

  private _onCounted(): void {
    const { gameBoard, displayController } = game();
    displayController.effectCoinWin?.hindParticleCoinWin();
    this._stay = this.after(PLATE_STAY_SECONDS, () => {
      if (gameBoard.totalFreeSpin > 0 || gameBoard.isAutoSpin) this.visible = false;
    });
  }

  override hide(): void {
    if (!this.visible) return;
    this.visible = false;
    this._stay?.kill();
    gsap.killTweensOf(this._txtBigWin);
    game().displayController.effectCoinWin?.hindParticleCoinWin();
  }
}
