import { gsap } from 'gsap';
import type { Text } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { tweenFadeIn } from '../../../../core/utilities/textEffects.ts';
import type { EmitterConfig } from '../../../../ui/particles/EmitterConfig.ts';
import { ParticleArtEffect } from '../../../../ui/particles/ParticleArtEffect.ts';
import { addCompo, centredText } from '../../../shared/sceneParts.ts';
import { ParticleAnimationBigCoinWin, ConfigParticleCoinWin } from '../../framework/effects/coinParticles.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { alberta, CENTRE, fullScreenPicture, GOLD } from '../looks.ts';

const FADE_SECONDS = 2;

const slowCoins = ParticleAnimationBigCoinWin.map((animation) => ({ ...animation, framerate: 20 }));

/** Coins that fall from the top edge of the stage. */
const ConfigParticleBigWin: EmitterConfig = {
  ...ConfigParticleCoinWin,
  acceleration: { x: 0, y: 200 },
  lifetime: { min: 4, max: 8 },
  frequency: 0.03,
  maxParticles: 200,
  pos: { x: 0, y: 0 },
  spawnType: 'rect',
  spawnRect: { x: 0, y: 0, w: 1280, h: 0 },
};

/** The win of the treasure game, in a rain of coins. It takes all taps and can't be closed early. */
export class Super777BonusResultPopup extends SlotCompo {
  private _coinWin!: Text;
  private _coinParticle!: ParticleArtEffect;

  protected build(): void {
    this.label = 'effectEndBonusGame';
    this.visible = false;
    this.addChild(fullScreenPicture(atlas.freeSpin, 'BgEnd')).eventMode = 'static';
    this._coinParticle = addCompo(this, new ParticleArtEffect(slowCoins, ConfigParticleBigWin));
    this.addChild(centredText(messageText('txtEndBonus.0'), alberta(50, { fontWeight: 'bold' }), CENTRE.x, 260));
    this._coinWin = this.addChild(centredText('', alberta(100, { fontWeight: 'bold', fill: GOLD }), CENTRE.x, 410));
    this._coinWin.label = 'txtCoinWinEndBonus';
  }

  showResultBonus(coins: number, onShown: () => void): void {
    const { soundController, gameBoard } = game();
    soundController.cue('playEndBonus');
    this._coinWin.text = Coin(gameBoard.setBetRate(coins));
    this._coinParticle.playParticle(0, 0);
    tweenFadeIn(this, FADE_SECONDS, onShown);
  }

  override hide(): void {
    gsap.killTweensOf(this);
    this.visible = false;
    this._coinParticle.stopParticle();
  }
}
