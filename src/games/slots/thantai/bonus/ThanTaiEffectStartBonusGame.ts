/*
 * Plays a timed lead-in and then opens the peach game. A call to show starts the petals at once
 * and puts the other steps on timers, counted from that call by the table of start times, so the
 * steps do not wait for one another. The backdrop and the god are made hidden, shown in their turn
 * and hidden again after the hand-over, which leaves them ready for another run. The god is
 * optional: he takes part if addCaishen has run before his step is due.
 */
import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { tweenFadeIn, tweenFadeOut } from '../../../../core/utilities/textEffects.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { ParticleArtEffect } from '../../../../ui/particles/ParticleArtEffect.ts';
import { addCompo } from '../../../shared/sceneParts.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import {
  ConfigParticleAnimationCoin,
  ConfigParticleAnimationCoinExplore,
  ConfigParticleAnimationStart,
  ParticleAnimationCoin,
  ParticleAnimationStart,
} from './startParticles.ts';

/** When each step begins, in seconds from `show`. */
const AT = { coins: 1, backdrop: 2, god: 3.6, bonusGame: 6 };
const FADE_SECONDS = 0.4;
const COIN_SOURCE = { x: 640, y: -20 };
/**
 * The middle of the god and also the source of the coin burst, so the coins fly out from his
 * centre.
 */
const GOD = { x: 640, y: 200 };

/** Leads from the reels into the peach game: petals, coins, a backdrop, and the god out of a burst of coins. */
export class ThanTaiEffectStartBonusGame extends SlotCompo {
  readonly effectParticleStart = new ParticleArtEffect(ParticleAnimationStart, ConfigParticleAnimationStart);
  readonly effectParticleCoin = new ParticleArtEffect(ParticleAnimationCoin, ConfigParticleAnimationCoin);
  readonly effectParticleCoinExplore = new ParticleArtEffect(ParticleAnimationCoin, ConfigParticleAnimationCoinExplore);

  private _backdrop!: Sprite;
  private _caishen?: MovieClip;

  protected build(): void {
    const picture = texture(atlas.bonusGame, 'BGStartBonus');
    this._backdrop = this.addChild(new Sprite({ texture: picture, scale: 2, visible: false }));
    // Added after the backdrop, so that petals and coins are drawn over it.
    for (const particles of [this.effectParticleStart, this.effectParticleCoin, this.effectParticleCoinExplore]) {
      addCompo(this, particles);
    }
  }

  /**
   * Makes the god once; a second call changes nothing. Called after build, it puts him in front of
   * the coins, since later children are drawn over earlier ones.
   */
  addCaishen(): void {
    if (this._caishen) return;
    const look = { ...GOD, anchor: 0.5, animationSpeed: 0.45, loop: false, visible: false, eventMode: 'none' } as const;
    this._caishen = this.addChild(new MovieClip(textures(atlas.god, 'thanTai'), look));
  }

  override show(): void {
    const petals = this.effectParticleStart;
    petals.stopParticle();
    petals.playParticle(0, 0);
    // The starting point of the petals runs from the left edge to the right in 1 s, the same time
    // as their emitterLifetime. With no easing it is halfway at 0.5 s, so the petals are strewn
    // evenly over the width.
    this.keep(gsap.to(petals._emitter!.ownerPos, { x: AppInfo.appRealWidth, duration: AT.coins, ease: 'none' }));
    this.after(AT.coins, () => this.effectParticleCoin.playParticle(COIN_SOURCE.x, COIN_SOURCE.y));
    // It keeps taps from the buttons that it hides, but not from the first peaches.
    this._backdrop.eventMode = 'static';
    this.after(AT.backdrop, () => tweenFadeIn(this._backdrop, FADE_SECONDS));
    this.after(AT.god, () => this._showGod());
    this.after(AT.bonusGame, () => this._handOver());
  }

  private _showGod(): void {
    this.effectParticleCoinExplore.playParticle(GOD.x, GOD.y);
    const god = this._caishen;
    // Without a god the coins still burst, but his sound and his clip are left out.
    if (!god) return;
    game().soundController.cue('playShowThanTai');
    god.visible = true;
    const shown = { alpha: 1, scaleX: 1, scaleY: 1, duration: FADE_SECONDS, ease: 'none' };
    // The clip waits until the god has grown to full size: he appears at 3.6 s, is grown at 4 s
    // and then plays once from frame 0, which leaves 2 s before the hand-over.
    gsap.fromTo(god, { alpha: 0, scaleX: 0, scaleY: 0 }, { ...shown, onComplete: () => god.gotoAndPlay(0) });
  }

  private _handOver(): void {
    // Taps must pass through from here on, because the backdrop stays visible for another 0.4 s
    // while the peaches are already open.
    this._backdrop.eventMode = 'none';
    game().componentController.compoBonusGame.show();
    // The game is shown before the fade begins, so it is in place when the backdrop has gone. The
    // music follows at about 6.4 s, at the end of the fade.
    tweenFadeOut(this._backdrop, FADE_SECONDS, () => {
      game().soundController.cue('playBGBonusThanTai');
      this._backdrop.visible = false;
      if (this._caishen) this._caishen.visible = false;
    });
  }
}
