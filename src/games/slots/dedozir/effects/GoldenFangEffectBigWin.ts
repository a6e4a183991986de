import { gsap } from 'gsap';
import { Container } from 'pixi.js';
import type { Sprite, Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { tweenCoin } from '../../../../core/utilities/textEffects.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import type { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import type { EmitterConfig } from '../../../../ui/particles/EmitterConfig.ts';
import { ParticleArtEffect } from '../../../../ui/particles/ParticleArtEffect.ts';
import { ParticleEffect } from '../../../../ui/particles/ParticleEffect.ts';
import { addCompo, centredSprite, centredText } from '../../../shared/sceneParts.ts';
import { POPUP_CENTRE } from '../../framework/effects/WinPopupBase.ts';
import type { Release } from '../../framework/ResultSteps.ts';
import { makeShade, SHADE_ALPHA } from '../../framework/shade.ts';
import type { Delay } from '../../framework/SlotCompo.ts';
import { endlessly, hideMovie, makeMovie, scaled, spinForever, startMovie } from '../../lineb/motion.ts';
import { stageStars } from '../../lineb/starParticles.ts';
import { atlas } from '../atlases.ts';
import { DedOzirOverlayBase } from '../DedOzirOverlayBase.ts';
import { game } from '../game.ts';
import { shareButton } from '../hud/DedOzirShareButtons.ts';
import { numberStyle } from '../textStyles.ts';

const COUNT_SECONDS = 4;
const SECONDS_TO_NEXT_SPIN = 1;

const twinklingStars: EmitterConfig = {
  ...stageStars,
  scale: { start: 1, end: 1 },
  speed: { start: 50, end: 0 },
  lifetime: { min: 1, max: 2 },
  maxParticles: 100,
};

/** The popup of a medium or big win. A tap or its count-down closes it, and the game waits for that. */
export class GoldenFangEffectBigWin extends DedOzirOverlayBase {
  private readonly _containerBackground = new Container({ x: 640, y: 300, eventMode: 'none' });
  private _fireRing!: MovieClip;
  private _txtBigWin!: Sprite;
  private _txtCoinWin!: Text;
  private _stars!: ParticleEffect;
  private _coinParticle!: ParticleArtEffect;
  private _countDown?: Delay;
  private _release?: Release;

  protected build(): void {
    this.addChild(makeShade(SHADE_ALPHA, () => this.onClickButtonReCoin()));
    this._fireRing = this.addChild(
      makeMovie(textures(atlas.effect, 'fireloop'), { ...POPUP_CENTRE, speed: 1 / 6, loop: true }),
    );
    const plate = centredSprite(texture(atlas.background, 'bgCoinBigWin'), 640, 430);
    this._txtBigWin = this._containerBackground.addChild(
      centredSprite(texture(atlas.popup, 'TXTBigWin_en'), 0, 20 - plate.height / 2),
    );
    this._txtCoinWin = centredText('0', numberStyle(64, 'white', 5), plate.x, plate.y + plate.height / 2 - 38);
    this.addChild(this._containerBackground, plate, this._txtCoinWin);
    this._addShareButtons();
    this._stars = addCompo(this, new ParticleEffect(texture(atlas.popup, 'Start'), twinklingStars));
    this._coinParticle = addCompo(
      this,
      new ParticleArtEffect(PreLoaderConfig.ParticleAnimationBigCoinWin, PreLoaderConfig.ParticleCoinWin),
    );
    this.visible = false;
  }

  private _addShareButtons(): void {
    const { BtnShareFBWinGame, BtnShareMSWinGame } = PreLoaderConfig.ConfigGameVisibleCompo ?? {};
    const buttons = [
      ...(BtnShareFBWinGame ? [shareButton('facebook')] : []),
      ...(BtnShareMSWinGame ? [shareButton('messenger')] : []),
    ];
    // Their left edges from the middle, in button widths.
    const lefts = buttons.length === 1 ? [-0.5] : [-2, 1];
    buttons.forEach((button, index) =>
      this.addChild(button).position.set(POPUP_CENTRE.x + lefts[index]! * button.upSprite.width, 490),
    );
  }

  showEffectBigWin(isBig: boolean): void {
    const { gameBoard, displayController, soundController } = game();
    this._release = displayController.hold();
    this._countDown = this.countDownTo('TotalAutoOffBigWin', PreLoaderConfig.CountDownTimeBigWin, () =>
      this.onClickButtonReCoin(),
    );
    soundController.cue('playBigWin');
    this.visible = true;
    this._showTitle(isBig);
    startMovie(this._fireRing);
    spinForever(this._fireRing, 8, -2 * Math.PI);
    gsap.fromTo(this._fireRing, scaled(1), { ...scaled(1.2), ...endlessly, duration: 4, ease: 'none' });
    this._stars.playParticle(0, 0);
    this._coinParticle.playParticle(625, 395);
    this._txtCoinWin.text = '0';
    tweenCoin(this._txtCoinWin, gameBoard.setBetRate(gameBoard.coinWin), COUNT_SECONDS);
  }

  private _showTitle(isBig: boolean): void {
    this._txtBigWin.texture = texture(atlas.popup, isBig ? 'TXTBigWin_en' : 'TXTMidiumWin_en');
    gsap.fromTo(this._containerBackground, scaled(0.1), { ...scaled(1), duration: 1, ease: 'none' });
    gsap.fromTo(this._txtBigWin, scaled(1), {
      ...scaled(1.2),
      ...endlessly,
      delay: 1,
      duration: 0.8,
      ease: 'back.out(2)',
    });
  }

  onClickButtonReCoin(): void {
    game().soundController.silence('playBigWin');
    this.hide();
    this._release?.(SECONDS_TO_NEXT_SPIN);
  }

  hide(): void {
    this._countDown?.kill();
    this._stars.stopParticle();
    this._coinParticle.stopParticle();
    gsap.killTweensOf([this._containerBackground, this._txtBigWin, this._fireRing, this._txtCoinWin]);
    hideMovie(this._fireRing);
    this.visible = false;
  }
}
