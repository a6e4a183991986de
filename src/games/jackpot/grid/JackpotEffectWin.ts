import { gsap } from 'gsap';
import { BitmapText, Sprite } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../core/texts.ts';
import { Coin } from '../../../core/utilities/coins.ts';
import { StringUtils } from '../../../core/utilities/StringUtils.ts';
import type { TierName } from '../../../net/protocol/jackpot.ts';
import { texture, textures } from '../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import type { AnimatedArt, EmitterConfig } from '../../../ui/particles/EmitterConfig.ts';
import { ParticleArtEffect } from '../../../ui/particles/ParticleArtEffect.ts';
import { addCompo } from '../../shared/sceneParts.ts';
import { ConfigParticleCoinWin } from '../../slots/framework/effects/coinParticles.ts';
import { JackpotCompo } from '../JackpotCompo.ts';
import { ITEMS_ATLAS, tierOfId } from '../tiers.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Seconds in which a won jackpot is counted up. */
    TimingCongTien: number;
  }
}

/** The band of each tier's art in which the amount is centred; `fromBottom` is the text's top. */
const AMOUNT_BANDS: Record<TierName, { fontSize: number; x: number; width: number; fromBottom: number }> = {
  Grand: { fontSize: 60, x: 375, width: 425, fromBottom: 150 },
  Major: { fontSize: 75, x: 350, width: 395, fromBottom: 160 },
  Minor: { fontSize: 75, x: 320, width: 365, fromBottom: 155 },
  Mini: { fontSize: 75, x: 290, width: 335, fromBottom: 145 },
};

const FOUNTAIN_Y = 220;
const fountainFrames = Array.from({ length: 28 }, (_, i) => `CoinWin${String(i + 1).padStart(2, '0')}.png`);

/** The flip of a coin, and a win: the tier's art, the counted amount and the coin fountain. */
export class JackpotEffectWin extends JackpotCompo {
  static readonly ParticleAnimationCoinWin: AnimatedArt[] = [fountainFrames, fountainFrames.toReversed()].map(
    (frames) => ({ framerate: 20, loop: true, textures: frames }),
  );
  static readonly ConfigParticleCoinWin: EmitterConfig = {
    ...ConfigParticleCoinWin,
    spawnType: 'rect',
    spawnRect: { x: -440, y: -215, w: 880, h: 430 },
  };

  /** The amount that the count shows. */
  currentCoin = 0;
  coinWinContainer?: ParticleArtEffect;

  protected build(): void {
    this.eventMode = 'none';
  }

  /** Plays the flip once, with its centre on a point of the stage. */
  showItemWithPosition(x: number, y: number, onEnd: () => void): MovieClip {
    const flip = this.addChild(new MovieClip(textures('AtlasJackpotCoinEffect', 'ItemCoinClick')));
    Object.assign(flip, { x, y, loop: false, animationSpeed: 1 / 6 });
    flip.anchor.set(0.5);
    flip.onComplete = () => {
      flip.destroy();
      onEnd();
    };
    flip.gotoAndPlay(0);
    return flip;
  }

  showItemWin(tier: TierName): void {
    const art = this.addChild(new Sprite({ texture: texture(ITEMS_ATLAS, `${tier}Win`), label: `itemWin${tier}` }));
    art.setToCenterScreen();
    this._updateTextWinCoin(art, tier);
  }

  private _updateTextWinCoin(art: Sprite, tier: TierName): void {
    const { gameBoard, soundController } = this.scene;
    const won = gameBoard.setBetRate(gameBoard.coinWin);
    const { fontSize, x, width, fromBottom } = AMOUNT_BANDS[tier];
    const style = { fontFamily: `Hanzel${tier}`, fontSize, fill: 0xffffff };
    const amount = art.addChild(new BitmapText({ text: Coin(won), style, label: 'txtCoinWin' }));
    // Placed for its final width, so that it doesn't move while it counts.
    amount.position.set(x + (width - amount.width) / 2, art.height - fromBottom);
    const show = (): void => void (amount.text = Coin(this.currentCoin));
    this.currentCoin = 0;
    show();
    soundController.playCongTienThang();
    gsap.to(this, {
      currentCoin: won,
      duration: PreLoaderConfig.TimingCongTien,
      ease: 'power2.out',
      onUpdate: show,
      onComplete: () => this._showWonSpins(Coin(won)),
    });
  }

  /** Coins and their sound go on until the game is left. */
  showCoinWin(): void {
    this.showParticleWin();
    this.scene.soundController.playCoinWin();
  }

  showParticleWin(): void {
    const { ParticleAnimationCoinWin: art, ConfigParticleCoinWin: config } = JackpotEffectWin;
    // Inside this effect, so that the panels open above the coins.
    this.coinWinContainer ??= addCompo(this, new ParticleArtEffect(art, config));
    this.coinWinContainer.playParticle(AppInfo.appRealWidth / 2, FOUNTAIN_Y);
  }

  private _showWonSpins(amount: string): void {
    const { jackpotType, numSpinWin } = this.scene.gameBoard;
    const tier = tierOfId(jackpotType);
    if (!tier || !numSpinWin) return;
    const values = [tier.toUpperCase(), amount, messageText('currency'), numSpinWin];
    this.scene.popupController.showPopupNotify(
      StringUtils.formatString(messageText('ContentWinNumberSpin'), ...values),
    );
  }
}
