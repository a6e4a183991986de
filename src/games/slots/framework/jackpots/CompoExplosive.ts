import { gsap } from 'gsap';
import { Container, Sprite, Text, Texture } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { tweenCoin } from '../../../../core/utilities/textEffects.ts';
import { textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { outline, toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import type { AnimatedArt } from '../../../../ui/particles/EmitterConfig.ts';
import { ParticleArtEffect } from '../../../../ui/particles/ParticleArtEffect.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import { ConfigParticleAnimationCoinExplore } from '../effects/coinParticles.ts';
import type { JackpotExplosion } from '../parts.ts';
import { makeBackdrop, SHADE_ALPHA } from '../shade.ts';
import { slot } from '../slot.ts';
import { SlotCompo } from '../SlotCompo.ts';
import { ItemCoinWin } from './ItemCoinWin.ts';

/** When each step begins, in seconds from the start. */
const at = { shake: 0.8, fly: 2, open: 2.6, sound: 3.1, coins: 5.6, leave: 15.6, end: 16 };

/** One turn a second, however many frames the atlas has. */
function turningCoin(): AnimatedArt[] {
  const frames = textures('AtlasCoinEffect', 'CoinEffect');
  return [{ framerate: frames.length, loop: true, textures: frames }];
}

/** A won jackpot: a treasure bowl comes out of it, opens in the middle of the dark screen and spills its coins. */
export class CompoExplosive extends SlotCompo implements JackpotExplosion {
  private _overlay!: Sprite;
  private _bowl!: MovieClip;
  private _coins!: ParticleArtEffect;
  private _banner!: ItemCoinWin;
  private _steps?: gsap.core.Timeline;
  private readonly _rest = { x: 640, y: 60 };

  /** A plate with an amount, which only `updateCoin` shows. No game calls that. */
  private _plate!: Container;
  private _txtCoin!: Text;

  constructor(private readonly _plateTexture = Texture.EMPTY) {
    super();
  }

  protected build(): void {
    this._buildPlate();
    this._overlay = this.addChild(makeBackdrop(SHADE_ALPHA, true));
    this._bowl = this.addChild(
      new MovieClip(textures('AtlasCompoExplosive', 'Bowl'), { anchor: 0.5, animationSpeed: 0.25, loop: false }),
    );
    this._coins = this.addChild(new ParticleArtEffect(turningCoin(), ConfigParticleAnimationCoinExplore));
    this._coins.init();
    this._banner = this.addChild(new ItemCoinWin());
    // Over the whole stage and in its middle, wherever the explosion stands.
    this._overlay.position.set(-this.x, -this.y);
    this._banner.position.set(AppInfo.appRealWidth / 2 - this.x, AppInfo.appRealHeight / 2 - this.y);
    this._clear();
  }

  private _buildPlate(): void {
    const { width, height } = this._plateTexture;
    const style = toTextStyle({
      fontFamily: fontName('fontHelvetins'),
      fontSize: 24,
      fontWeight: 'bold',
      fill: ['#f9e59a', '#ffffff', '#f9e59a'],
      ...outline('#0b1a4a', 4),
      letterSpacing: 1,
    });
    this._txtCoin = new Text({ text: '0', style, anchor: 0.5, x: width / 2, y: height / 2 });
    this._plate = this.addChild(new Container({ visible: false, eventMode: 'none' }));
    this._plate.addChild(new Sprite(this._plateTexture), this._txtCoin);
  }

  setPositionTextCoin(x: number, y: number, style?: TextStyleRecord): void {
    this._txtCoin.position.set(x, y);
    if (style) this._txtCoin.style = toTextStyle(style);
  }

  /** Shows the plate and counts its amount up. */
  updateCoin(shownCoins: number): void {
    this._plate.visible = true;
    tweenCoin(this._txtCoin, shownCoins, 4);
  }

  /** Shows the closed bowl at its rest position. */
  dragMovies(): void {
    this._bowl.visible = true;
    this._bowl.gotoAndStop(0);
  }

  setPositionMovies(x: number, y: number): void {
    this._rest.x = x;
    this._rest.y = y;
  }

  /** `coins` is a server amount. The game goes on when all has gone again. */
  showEffect(x: number, y: number, coins: number, onEnd: () => void): void {
    this._clear();
    const { _bowl: bowl } = this;
    this.parent?.addChild(this);
    this._overlay.visible = true;
    this.dragMovies();
    const tilt = { rotation: 0.09, duration: 0.2, ease: 'back.in(4)', yoyo: true, repeat: 3 };
    this._steps = this.keep(gsap.timeline())
      .to(bowl, { alpha: 1, scaleX: 0.5, scaleY: 0.5, duration: 0.4 }, 0)
      .to(bowl, tilt, at.shake)
      .to(bowl, { x, y, scaleX: 1, scaleY: 1, duration: at.open - at.fly }, at.fly)
      .call(() => bowl.gotoAndPlay(0), undefined, at.open)
      .call(() => AppInfo.preLoader.soundController?.playOpenExplosive(), undefined, at.sound)
      .call(() => this._spill(x, y, coins), undefined, at.coins)
      .to(bowl, { alpha: 0, scaleX: 0, scaleY: 0, duration: at.end - at.leave }, at.leave)
      .call(() => this._onEmptied(onEnd), undefined, at.end);
  }

  private _spill(x: number, y: number, coins: number): void {
    this._coins.playParticle(x, y);
    this._banner.play(slot().gameBoard.setBetRate(coins));
  }

  private _onEmptied(onEnd: () => void): void {
    this.reset(onEnd);
    // A tap on the bowl would spin, or raise the stake to its highest.
    AppInfo.preLoader.popUpController.takeLateTaps();
  }

  /** Ends the explosion, also before its time. */
  reset(onEnd?: () => void): void {
    this._clear();
    onEnd?.();
  }

  private _clear(): void {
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
