import { Sprite } from 'pixi.js';
import type { Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { ParticleEffect } from '../../../../ui/particles/ParticleEffect.ts';
import { addCompo, centredText } from '../../../shared/sceneParts.ts';
import { BottomBarBase } from '../../lineb/bar/BottomBarBase.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { goldStyle, whiteStyle } from '../textStyles.ts';

const HEADER_Y = 630;
const WIN_BOX_X = 990;
/** The level and the amounts stand this far from the centres of their boxes. */
const VALUE_SHIFT = 10;

export class GoldenFangItemBetCoin extends BottomBarBase {
  protected readonly resetMotion = { delay: 0, duration: 0.4 };

  private _coinWinParticle!: ParticleEffect;

  protected build(): void {
    this._addLevel();
    this.txtMyCoin = this._addBox('txtCoin', 'balance', 545, 400);
    this.txtCoinBet = this._addBox('txtCoinBet', 'stake', 835, 693);
    this.txtCoinWin = this._addBox('txtCoinWin', 'coinWin', 1130, WIN_BOX_X);
    const coins = new ParticleEffect(texture(atlas.button, 'myCoin'), PreLoaderConfig.ParticleCoinWin);
    this._coinWinParticle = addCompo(this, coins, { x: WIN_BOX_X, y: 0 });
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

  /** Both limits belong to the band with particles. */
  protected override onCountStarted(): void {
    const { coinWin } = this.board;
    const isMedium = coinWin >= PreLoaderConfig.LimitMediumWin && coinWin <= PreLoaderConfig.LimitBigWin;
    if (isMedium) this._coinWinParticle.playParticle(150, 900);
  }

  override resetCoinWin(): void {
    super.resetCoinWin();
    this._coinWinParticle.stopParticle();
  }
}
