import { Sprite } from 'pixi.js';
import type { Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { ParticleEffect } from '../../../../ui/particles/ParticleEffect.ts';
import { addCompo, centredText } from '../../../shared/sceneParts.ts';
import { BarCoins } from '../../framework/bar/BarCoins.ts';
import { BottomBarBase } from '../../lineb/bar/BottomBarBase.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { goldStyle, whiteStyle } from '../textStyles.ts';

const HEADER_Y = 630;
const WIN_BOX_X = 990;
/** The level and the amounts stand this far from the centres of their boxes. */
const VALUE_SHIFT = 10;

export class GoldenFangItemBetCoin extends BottomBarBase {
  coinWinParticle!: ParticleEffect;

  protected build(): void {
    this._addLevel();
    const balance = this._addBox('txtCoin', 'balance', 545, 400);
    this.txtCoinBet = this._addBox('txtCoinBet', 'stake', 835, 693);
    const win = this._addBox('txtCoinWin', 'coinWin', 1130, WIN_BOX_X);
    this.coins = new BarCoins([balance], win, { balance: 0.4, reset: 0.4 });
    const coins = new ParticleEffect(texture(atlas.button, 'myCoin'), PreLoaderConfig.ParticleCoinWin);
    this.coinWinParticle = addCompo(this, coins, { x: WIN_BOX_X, y: 0 });
  }

  private _addLevel(): void {
    const box = this.addChild(
      new Sprite({ texture: texture(atlas.button, 'bgCuoc'), x: 40, y: 500, eventMode: 'none' }),
    );
    const middle = box.y + box.height / 2 + VALUE_SHIFT;
    this.addLevelText(whiteStyle(16), box.x + box.width / 2, middle);
    this.addLevelArrows(atlas.button);
    const { width, height } = this.btnBetLeft.upSprite;
    this.btnBetLeft.position.set(box.x - width, middle - height / 2);
    this.btnBetRight.position.set(box.x + box.width - 2, middle - height / 2);
  }

  private _addBox(label: string, headerKey: string, headerX: number, x: number): Text {
    const header = this.addChild(centredText(messageText(headerKey), goldStyle(25), headerX, HEADER_Y));
    const box = this.addChild(
      new Sprite({ texture: texture(atlas.button, 'bgMyCoin'), x, y: HEADER_Y + header.height / 2 }),
    );
    return this.addValue(label, whiteStyle(24), x + box.width / 2 + VALUE_SHIFT, box.y + box.height / 2);
  }

  protected refuseBet(): void {
    game().popupController.showPopupNotify(messageText('NotEnoughtMoney'));
  }
}
