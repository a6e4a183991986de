import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import type { BitmapText, Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { tweenCoin } from '../../../../core/utilities/textEffects.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import type { EmitterConfig } from '../../../../ui/particles/EmitterConfig.ts';
import { ParticleArtEffect } from '../../../../ui/particles/ParticleArtEffect.ts';
import { ParticleEffect } from '../../../../ui/particles/ParticleEffect.ts';
import { addCompo, centredSprite, centredText } from '../../../shared/sceneParts.ts';
import { POPUP_CENTRE } from '../../framework/effects/WinPopupBase.ts';
import { ActionButton } from '../../framework/hud/ActionButton.ts';
import { shareEntries, shareLink } from '../../framework/hud/share.ts';
import { makeShade, SHADE_ALPHA } from '../../framework/shade.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import type { Delay } from '../../framework/SlotCompo.ts';
import { pressPictures } from '../../lineb/bar/buttons.ts';
import { endlessly, scaled, spinForever } from '../../lineb/motion.ts';
import { stageStars } from '../../lineb/starParticles.ts';
import { bitmapLabel } from '../../lineb/texts.ts';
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

const COUNT_SECONDS = 4;
/** The wait of the next automatic spin after a tap. After the count-down it follows at once. */
const SECONDS_AFTER_TAP = 1;
const ORNAMENTS = [
  { x: 410, y: 120, angle: 45 },
  { x: 840, y: 120, angle: -45 },
];
/** From the middle of the collect button to that of each share button. */
const SHARE_X = { facebook: -170, messenger: 170 };

const fallingStars: EmitterConfig = {
  ...stageStars,
  scale: { start: 1, end: 0.5 },
  speed: { start: 50, end: 50 },
  acceleration: { x: 0, y: 150 },
  maxSpeed: 150,
  lifetime: { min: 0.5, max: 1 },
  maxParticles: 50,
};

/** Counts up the total of the free spins. It waits for the player, unless auto spin is on. */
export class GoldenFangEffectBigWin extends SlotCompo {
  private readonly _containerBackground = new Container({ x: 640, y: 300, eventMode: 'none' });
  private _effectBigWin!: Sprite;
  private _txtBigWin!: Text;
  private _txtCoinWin!: BitmapText;
  private _coinParticle!: ParticleArtEffect;
  private _stars!: ParticleEffect;
  private _countDownTime?: Delay;
  private _onCollected?: (secondsToNextSpin: number) => void;

  protected build(): void {
    this.addChild(makeShade(SHADE_ALPHA, () => this.onClickButtonReCoin()));
    const [lantern] = textures(atlas.popup, 'BodyBall');
    for (const place of ORNAMENTS) this.addChild(new Sprite({ texture: lantern!, anchor: 0.5, ...place }));
    this._effectBigWin = this.addChild(
      centredSprite(texture(atlas.popup, 'EffectBigWin'), POPUP_CENTRE.x, POPUP_CENTRE.y),
    );
    this.addChild(this._containerBackground).addChild(centredSprite(texture(atlas.popup, 'BGBigWin')));
    this._txtBigWin = this._containerBackground.addChild(centredText('', titleStyle(90), 0, 60));

    const button = this.addChild(
      collectButton('btnReCoin', 'BtnCollectLabel', POPUP_CENTRE.x, () => this.onClickButtonReCoin()),
    );
    button.y = 540;
    this._txtCoinWin = this.addChild(bitmapLabel('GoldenFangBigCoin', 68, 640, 480));
    this.addChild(centredSprite(texture(atlas.popup, 'iconCoin'), 420, 470));
    const { ParticleAnimationBigCoinWin, ParticleBigWin, ListBtnShareVisible } = PreLoaderConfig;
    this._coinParticle = addCompo(this, new ParticleArtEffect(ParticleAnimationBigCoinWin, ParticleBigWin));
    if (ListBtnShareVisible?.isShowSharePopup) this._addShareButtons(button.y + button.upSprite.height / 2 + 20);
    this._stars = addCompo(this, new ParticleEffect(texture(atlas.popup, 'Start'), fallingStars));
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
    const { gameBoard, soundController } = game();
    soundController.cue('playBigWinGoldenFang');
    this._onCollected = onCollected;
    this.visible = true;
    this._txtBigWin.text = messageText(isBig ? 'BigWin' : 'txtWinBonus');
    fitWidth(this._txtBigWin, texture(atlas.popup, 'BGBigWin').width * 0.75);
    gsap.fromTo(this._containerBackground, scaled(0.1), { ...scaled(1), duration: 1, ease: 'none' });
    spinForever(this._effectBigWin, 8);
    gsap.fromTo(this._effectBigWin, scaled(1), { ...scaled(0.7), ...endlessly, duration: 4, ease: 'none' });
    this._stars.playParticle(0, 0);
    this._coinParticle.playParticle(625, 272);
    this._txtCoinWin.text = '0';
    tweenCoin(this._txtCoinWin, gameBoard.setBetRate(total), COUNT_SECONDS);
    if (gameBoard.autoSpinSelected)
      this._countDownTime = this.after(PreLoaderConfig.CountDownTimeBigWin, () => this._collect(0));
  }

  onClickButtonReCoin(): void {
    this._collect(SECONDS_AFTER_TAP);
  }

  private _collect(secondsToNextSpin: number): void {
    if (!this.visible) return;
    this.hide();
    this._onCollected?.(secondsToNextSpin);
  }

  hide(): void {
    this._countDownTime?.kill();
    this._stars.stopParticle();
    this._coinParticle.stopParticle();
    gsap.killTweensOf([this._containerBackground, this._effectBigWin, this._txtCoinWin]);
    this.visible = false;
  }
}
