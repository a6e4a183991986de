import { gsap } from 'gsap';
import type { Sprite } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import type { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { ParticleArtEffect } from '../../../../ui/particles/ParticleArtEffect.ts';
import { addCompo, centredSprite, centredText } from '../../../shared/sceneParts.ts';
import { POPUP_CENTRE } from '../../framework/effects/WinPopupBase.ts';
import type { Release } from '../../framework/ResultSteps.ts';
import { BigWinBase } from '../../lineb/BigWinBase.ts';
import { endlessly, hideMovie, makeMovie, scaled, startMovie } from '../../lineb/motion.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { shareButton } from '../hud/DedOzirShareButtons.ts';
import { numberStyle } from '../textStyles.ts';

const SECONDS_TO_NEXT_SPIN = 1;

const AMOUNT_STYLE = {
  ...numberStyle(64, 'white', 5),
  dropShadow: { color: '#3a0208', distance: 5, angle: Math.PI / 2 },
};

const twinklingStars = {
  speed: { start: 50, end: 0 },
  lifetime: { min: 1, max: 2 },
  maxParticles: 100,
};

/** The popup of a medium or big win. A tap or its count-down closes it, and the game waits for that. */
export class GoldenFangEffectBigWin extends BigWinBase {
  protected override readonly countDownDrop = 180;
  protected override readonly waitsForToastFade = false;
  protected readonly motion = { turn: -2 * Math.PI, lightScale: 1.2, coinsFrom: { x: 625, y: 395 } };
  declare protected effectBigWin: MovieClip;

  private _txtBigWin!: Sprite;
  private _release?: Release;

  protected build(): void {
    this.addShade(() => this.onClickButtonReCoin());
    this.effectBigWin = this.addChild(
      makeMovie(textures(atlas.effect, 'fireloop'), { ...POPUP_CENTRE, speed: 1 / 6, loop: true }),
    );
    // Behind the amount, which must stay readable.
    this.addStars(atlas.popup, twinklingStars);
    const { ParticleAnimationBigCoinWin, ParticleCoinWin } = PreLoaderConfig;
    this.coinParticle = addCompo(this, new ParticleArtEffect(ParticleAnimationBigCoinWin, ParticleCoinWin));
    const plate = centredSprite(texture(atlas.background, 'bgCoinBigWin'), 640, 430);
    // A tap on it is one on the shade.
    plate.eventMode = 'none';
    this._txtBigWin = this.containerBackground.addChild(
      centredSprite(texture(atlas.popup, 'TXTBigWin_en'), 0, 20 - plate.height / 2),
    );
    this.txtCoinWin = centredText('0', AMOUNT_STYLE, plate.x, plate.y + plate.height / 2 - 38);
    this.addChild(this.containerBackground, plate, this.txtCoinWin);
    this._addShareButtons();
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
    const { CountDownTimeBigWin } = PreLoaderConfig;
    const [text, unit] = [messageText('TotalAutoOffBigWin'), messageText('TextSecond')];
    this._release = displayController.hold();
    this.countDownTime = this.countDown(text, CountDownTimeBigWin, () => this.onClickButtonReCoin(), unit);
    soundController.cue('playBigWin');
    this._txtBigWin.texture = texture(atlas.popup, isBig ? 'TXTBigWin_en' : 'TXTMidiumWin_en');
    const pulse = { ...scaled(1.2), ...endlessly, delay: 1, duration: 0.8, ease: 'back.out(2)' };
    gsap.fromTo(this._txtBigWin, scaled(1), pulse);
    startMovie(this.effectBigWin);
    this.open(gameBoard.coinWin);
  }

  onClickButtonReCoin(): void {
    game().soundController.silence('playBigWin');
    this.hide();
    this._release?.(SECONDS_TO_NEXT_SPIN);
  }

  override hide(): void {
    super.hide();
    gsap.killTweensOf(this._txtBigWin);
    hideMovie(this.effectBigWin);
  }
}
