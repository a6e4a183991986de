import { gsap } from 'gsap';
import { Sprite, Texture } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { ParticleArtEffect } from '../../../../ui/particles/ParticleArtEffect.ts';
import { coinArt, coinBurst } from '../effects/coinParticles.ts';
import type { JackpotExplosion } from '../parts.ts';
import { slot } from '../slot.ts';
import { SlotCompo } from '../SlotCompo.ts';
import { ItemCoinWin } from './ItemCoinWin.ts';

/** When each step begins, in seconds from the start. */
const at = { shake: 0.8, fly: 2, open: 2.6, sound: 3.1, coins: 5.6, leave: 15.6, end: 16 };

/** A won jackpot: a treasure bowl comes out of it, opens in the middle of the dark screen and spills its coins. */
export class CompoExplosive extends SlotCompo implements JackpotExplosion {
  private _overlay!: Sprite;
  private _bowl!: MovieClip;
  private _coins!: ParticleArtEffect;
  private _banner!: ItemCoinWin;
  private _steps?: gsap.core.Timeline;
  private readonly _rest = { x: 640, y: 60 };

  protected build(): void {
    this._overlay = this.addChild(new Sprite({ texture: Texture.WHITE, tint: 0, alpha: 0.8, eventMode: 'static' }));
    this._overlay.setSize(AppInfo.appRealWidth, AppInfo.appRealHeight);
    this._bowl = this.addChild(new MovieClip(textures('AtlasCompoExplosive', 'Bowl')));
    this._bowl.anchor.set(0.5);
    this._bowl.animationSpeed = 0.25;
    this._bowl.loop = false;
    this._coins = this.addChild(new ParticleArtEffect(coinArt, coinBurst));
    this._coins.init();
    this._banner = this.addChild(new ItemCoinWin());
    // Over the bowl, not before it.
    this._banner.position.set(AppInfo.appRealWidth / 2, 250);
    this.clear();
  }

  setPositionMovies(x: number, y: number): void {
    this._rest.x = x;
    this._rest.y = y;
  }

  /** `coins` is a server amount. The game goes on when all has gone again. */
  showEffect(x: number, y: number, coins: number, onEnd: () => void): void {
    this.clear();
    const { _bowl: bowl } = this;
    this.parent?.addChild(this);
    this._overlay.visible = true;
    bowl.visible = true;
    const tilt = { rotation: 0.09, duration: 0.2, ease: 'back.in(4)', yoyo: true, repeat: 3 };
    this._steps = this.keep(gsap.timeline())
      .to(bowl, { alpha: 1, scaleX: 0.5, scaleY: 0.5, duration: 0.4 }, 0)
      .to(bowl, tilt, at.shake)
      .to(bowl, { x, y, scaleX: 1, scaleY: 1, duration: at.open - at.fly }, at.fly)
      .call(() => bowl.gotoAndPlay(0), undefined, at.open)
      .call(() => AppInfo.preLoader.soundController?.playOpenExplosive(), undefined, at.sound)
      .call(() => this.spill(x, y, coins), undefined, at.coins)
      .to(bowl, { alpha: 0, scaleX: 0, scaleY: 0, duration: at.end - at.leave }, at.leave)
      .call(() => this.reset(onEnd), undefined, at.end);
  }

  private spill(x: number, y: number, coins: number): void {
    this._coins.playParticle(x, y);
    this._banner.play(slot().gameBoard.setBetRate(coins));
  }

  /** Ends it, also before its time. */
  reset(onEnd?: () => void): void {
    this.clear();
    onEnd?.();
  }

  private clear(): void {
    this._steps?.kill();
    this._overlay.visible = false;
    this._coins.stopParticle();
    this._banner.setDefault();
    this._bowl.visible = false;
    this._bowl.alpha = 0;
    this._bowl.scale.set(0);
    this._bowl.rotation = 0;
    this._bowl.position.copyFrom(this._rest);
    this._bowl.gotoAndStop(0);
  }
}
