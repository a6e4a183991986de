import { Sprite } from 'pixi.js';
import type { Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import type { EmitterConfig } from '../../../../ui/particles/EmitterConfig.ts';
import { ParticleArtEffect } from '../../../../ui/particles/ParticleArtEffect.ts';
import { addCompo, centredSprite, centredText } from '../../../shared/sceneParts.ts';
import { POPUP_CENTRE } from '../../framework/effects/WinPopupBase.ts';
import { ActionButton } from '../../framework/hud/ActionButton.ts';
import { shareEntries, shareLink } from '../../framework/hud/share.ts';
import { pressPictures } from '../../lineb/bar/buttons.ts';
import { BigWinBase } from '../../lineb/BigWinBase.ts';
import { bitmapLabel } from '../../lineb/bitmapLabel.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { SHARE_PICTURES } from '../hud/GoldenFangGroupShare.ts';
import { titleStyle } from '../textStyles.ts';
import { collectButton } from './collectButton.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    ParticleBigWin: EmitterConfig;
  }
}

/** The wait of the next automatic spin after a tap. After the count-down it follows at once. */
const SECONDS_AFTER_TAP = 1;
const ORNAMENTS = [
  { x: 410, y: 120, angle: 45 },
  { x: 840, y: 120, angle: -45 },
];
/** From the middle of the collect button to that of each share button. */
const SHARE_X = { facebook: -170, messenger: 170 };

const fallingStars = {
  scale: { start: 1, end: 0.5 },
  speed: { start: 50, end: 50 },
  acceleration: { x: 0, y: 150 },
  maxSpeed: 150,
  lifetime: { min: 0.5, max: 1 },
  maxParticles: 50,
};

/** Shows the total of the free spins. It waits for the player, unless auto spin is on. */
export class GoldenFangEffectBigWin extends BigWinBase {
  protected readonly motion = { turn: 2 * Math.PI, lightScale: 0.7, coinsFrom: { x: 625, y: 272 } };

  private _txtBigWin!: Text;
  private _onCollected?: (secondsToNextSpin: number) => void;

  protected build(): void {
    this.addShade(() => this._collect(SECONDS_AFTER_TAP));
    const [lantern] = textures(atlas.popup, 'BodyBall');
    for (const place of ORNAMENTS)
      this.addChild(new Sprite({ texture: lantern!, anchor: 0.5, eventMode: 'none', ...place }));
    this.effectBigWin = this.addChild(
      centredSprite(texture(atlas.popup, 'EffectBigWin'), POPUP_CENTRE.x, POPUP_CENTRE.y),
    );
    // Behind the amount, which must stay readable.
    const { ParticleAnimationBigCoinWin, ParticleBigWin, ListBtnShareVisible } = PreLoaderConfig;
    this.coinParticle = addCompo(this, new ParticleArtEffect(ParticleAnimationBigCoinWin, ParticleBigWin));
    this.addStars(atlas.popup, fallingStars);
    this.addChild(this.containerBackground).addChild(centredSprite(texture(atlas.popup, 'BGBigWin')));
    this._txtBigWin = this.containerBackground.addChild(centredText('', titleStyle(90), 0, 60));

    const button = this.addChild(
      collectButton('btnReCoin', 'BtnCollectLabel', POPUP_CENTRE.x, () => this._collect(SECONDS_AFTER_TAP)),
    );
    button.y = 540;
    this.txtCoinWin = this.addChild(bitmapLabel('GoldenFangBigCoin', 68, 640, 480));
    const coin = this.addChild(centredSprite(texture(atlas.popup, 'iconCoin'), 420, 470));
    // A tap on the pictures is one on the shade.
    this.effectBigWin.eventMode = coin.eventMode = 'none';
    if (ListBtnShareVisible?.isShowSharePopup) this._addShareButtons(button.y + button.upSprite.height / 2 + 20);
    this.visible = false;
  }

  private _addShareButtons(y: number): void {
    for (const { kind, link } of shareEntries()) {
      const button = new ActionButton(pressPictures(atlas.button, SHARE_PICTURES[kind]), kind, () =>
        shareLink(kind, link),
      );
      const { width, height } = button.upSprite;
      this.addChild(button).position.set(POPUP_CENTRE.x + SHARE_X[kind] - width / 2, y - height / 2);
    }
  }

  /** `total` is in server units. */
  showEffectBigWin(isBig: boolean, total: number, onCollected: (secondsToNextSpin: number) => void): void {
    game().soundController.cue('playBigWinGoldenFang');
    this._onCollected = onCollected;
    this._txtBigWin.text = messageText(isBig ? 'BigWin' : 'txtWinBonus');
    fitWidth(this._txtBigWin, texture(atlas.popup, 'BGBigWin').width * 0.75);
    this.open(total);
    if (game().gameBoard.autoSpinSelected)
      this.countDownTime = this.after(PreLoaderConfig.CountDownTimeBigWin, () => this._collect(0));
  }

  private _collect(secondsToNextSpin: number): void {
    if (!this.visible) return;
    this.hide();
    this._onCollected?.(secondsToNextSpin);
  }
}
