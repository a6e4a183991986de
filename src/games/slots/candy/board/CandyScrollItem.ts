import { gsap } from 'gsap';
import { Point, Sprite, Text } from 'pixi.js';
import type { Container, TextStyle, Texture } from 'pixi.js';
import { Coin } from '../../../../core/utilities/coins.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { CandyConstants as C, NO_COLOR } from '../../../../rules/slots/candy/CandyConstants.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import type { Delay } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import type { CandyCue } from '../CandySoundController.ts';
import { CandyEffectExplosion } from '../effects/CandyEffectExplosion.ts';
import { game } from '../game.ts';
import { CandyPiece } from './CandyPiece.ts';
import { timing } from './replayTiming.ts';

/** What the candies of one board share. */
export interface CandyHost {
  /** The layer of the win tiles. */
  highlightScroll: Container;
  /** One style object for each colour, so that equal coin texts share one texture. */
  coinStyleOf(color: number): TextStyle;
}

const swollenScale = 1.4;
const shrunkScale = 0.1;
const shrinkSeconds = 0.2;
const ORIGIN = new Point();

/** A candy on the board, with every effect of the cascade. Each plays at once: the replay's timeline says when. */
export class CandyScrollItem extends CandyPiece {
  readonly itemIcon = new MovieClip();
  effectItemCandy!: CandyEffectExplosion;
  lightBase!: Sprite;
  lightEffect!: MovieClip;
  /** Made at the first pop. */
  txtRatingCandy?: Text;
  private _coinTimeline?: gsap.core.Timeline;
  /** Kept, because finding it among the hundreds of tweens of a blast is slow. */
  private _scaling?: gsap.core.Tween;
  private _winTile?: Sprite;
  /** What follows the shrinking that is under way. */
  private readonly _endings: Delay[] = [];

  constructor(private readonly _host: CandyHost) {
    super();
  }

  protected build(): void {
    this.addChild(this.itemIcon);
    this.itemIcon.anchor.set(0.5);
    this.itemIcon.loop = false;
    this.itemIcon.animationSpeed = 0.5;
    this.effectItemCandy = this.addChild(new CandyEffectExplosion());
    this.effectItemCandy.init();
    this._buildGlow();
  }

  private _buildGlow(): void {
    const base = new Sprite({ texture: texture(atlas.candyEffect, 'as_base'), anchor: 0.5, visible: false });
    const look = { anchor: 0.5, animationSpeed: 0.3, loop: false, visible: false };
    const light = new MovieClip(textures(atlas.candyEffect, 'anhsang'), look);
    light.onComplete = () => (base.visible = light.visible = false);
    this.lightBase = this.addChild(base);
    this.lightEffect = this.addChild(light);
  }

  /** The candy's middle, as the scene's effect layer sees it. */
  get stagePosition(): Point {
    return game().layerEffect.toLocal(ORIGIN, this);
  }

  override changeIcon(color: number, kind?: number): void {
    super.changeIcon(color, kind);
    if (color === C.COLOR_YELLOW) this._sendToBack();
  }

  /** Also ends the birth of a colour bomb. */
  protected override _show(picture: Texture | undefined): void {
    this.itemIcon.stop();
    super._show(picture);
  }

  /** The swell before every effect that takes or changes the candy. */
  playEffectReadyExplosiveCandy(): void {
    this._scaleTo(swollenScale, timing.swell, () => this.itemIcon.scale.set(1));
  }

  /** The pop. Without an amount, no coin text shows. */
  playExplosiveCandySmall(coin?: number): void {
    if (coin) this.playEffectTweenCoinWin(coin);
    this._showIcon();
    this._shrink(() => {
      this.itemIcon.visible = false;
      this.effectItemCandy.playEffectCandySmall(this.stagePosition, this.type);
      this._mark('playSoundCandyLand');
    });
  }

  /** The burst of a block candy. */
  playExplosiveNormalStep1(): void {
    this._shrink(() => {
      this.itemIcon.visible = false;
      this.effectItemCandy.playEffectNormal(this.stagePosition, this.type);
      this._mark('playColorWrap');
    });
  }

  playExplosiveVerticle(): void {
    this._sendToBack();
    this.effectItemCandy.playEffectCandyVerticlePhase1(this.stagePosition, this.type);
    this._mark('playSoundCandyLine');
  }

  playExplosiveHorizontal(): void {
    this._sendToBack();
    this.effectItemCandy.playEffectCandyHorizontal(this.stagePosition, this.type);
    this._mark('playSoundCandyLine2');
  }

  playEffectCandyBigNgang(): void {
    this.effectItemCandy.playEffectBigCandyNgangStep1(this.stagePosition, this.type);
    this._mark('playSoundCandyLine');
  }

  playEffectCandyBigDoc(): void {
    this.effectItemCandy.playEffectBigCandyDocStep1(this.stagePosition, this.type);
    this._mark('playSoundCandyLine');
  }

  /** The candy shrinks and grows back as another one. */
  playEffectMergeItem(color: number, kind: number): void {
    this.itemIcon.visible = true;
    this._shrink(() => {
      this.changeIcon(color, kind);
      this._scaleTo(1, shrinkSeconds);
      this.effectItemCandy.playEffectNormal(this.stagePosition, color);
      this._mark('playCreateStripes');
    });
  }

  /** The birth of a colour bomb. It is one from now on, so a fall takes it along however long the frames last. */
  playEffectRainbowCandy(): void {
    this.type = NO_COLOR;
    this.typeCandy = C.TYPE_COLOR_BOMB;
    this._sendToBack();
    this._mark('playCreateColor');
    this.itemIcon.onComplete = () => this.changeIcon(NO_COLOR, C.TYPE_COLOR_BOMB);
    this.itemIcon.textures = textures(atlas.candyEffect, 'rainbow');
  }

  playEffectTweenCoinWin(coin: number): void {
    const text = (this.txtRatingCandy ??= this.addChild(
      new Text({ anchor: 0.5, style: this._host.coinStyleOf(this.type) }),
    ));
    this.changeColorTextByType();
    text.text = Coin(game().gameBoard.setBetRate(coin));
    text.visible = true;
    text.alpha = 1;
    text.y = 0;
    text.scale.set(0);
    // A timeline that has been killed is empty for good, so each pop makes its own.
    this._coinTimeline?.kill();
    this._coinTimeline = gsap
      .timeline({ onComplete: () => (text.visible = false) })
      .to(text.scale, { x: 1, y: 1, duration: 0.3 })
      .to(text, { y: -20, duration: 0.4 })
      .to(text, { alpha: 0, duration: 0.1 });
  }

  changeColorTextByType(): void {
    if (!this.txtRatingCandy || this.typeCandy === C.TYPE_COLOR_BOMB) return;
    this.txtRatingCandy.style = this._host.coinStyleOf(this.type);
  }

  /** The glow of a candy that lightning strikes. */
  onPlayEffectLightning(): void {
    this.lightBase.visible = this.lightEffect.visible = true;
    this.lightEffect.gotoAndPlay(0);
  }

  /** The win tile stays until the board empties its layer. */
  showBackgroundItemWin(): void {
    const layer = this._host.highlightScroll;
    if (this._winTile?.parent) return;
    const position = layer.toLocal(ORIGIN, this);
    this._winTile = layer.addChild(
      new Sprite({ texture: texture(atlas.background, 'BgItemWin'), anchor: 0.5, position }),
    );
  }

  override stopEffect(): void {
    for (const ending of this._endings.splice(0)) ending.kill();
    this.effectItemCandy.hideStripe();
    this._showIcon();
  }

  override destroy(): void {
    this._coinTimeline?.kill();
    super.destroy();
  }

  private _showIcon(): void {
    this._sendToBack();
    this._scaling?.kill();
    this.itemIcon.scale.set(1);
    this.itemIcon.visible = true;
  }

  /** A block that a list also names shrinks twice at once, and both endings play. */
  private _shrink(onComplete: () => void): void {
    this._sendToBack();
    this._scaleTo(shrunkScale, shrinkSeconds);
    this._endings.push(this.after(shrinkSeconds, onComplete));
  }

  private _scaleTo(scale: number, duration: number, onComplete?: () => void): void {
    this._scaling?.kill();
    this._scaling = gsap.to(this.itemIcon.scale, { x: scale, y: scale, duration, ease: 'none', onComplete });
  }

  /** Every effect has its cue and leaves a win tile. */
  private _mark(cue: CandyCue): void {
    game().soundController.cueOnce(cue);
    this.showBackgroundItemWin();
  }
}
