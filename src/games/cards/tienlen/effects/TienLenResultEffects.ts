import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { Atlas, texture, textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { fitFontSize, toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { ParticleArtEffect } from '../../../../ui/particles/ParticleArtEffect.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import { EFFECT } from '../atlases.ts';
import { table } from '../game.ts';
import { at, bold, caption } from '../widgets/pieces.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';
import { RESULT_LOOKS, STAR_SPRAY } from './resultLooks.ts';
import type { AnimationLook, ResultLook } from './resultLooks.ts';

function textStyle(isLoss = false): TextStyleRecord {
  return {
    ...bold(36, isLoss ? [0xffffff, 0xdfe6f5, 0x9aa5c2] : [0xfffde0, 0xffe25a, 0xffb020]),
    fontFamily: fontName('UTMEremitage'),
    fontStyle: 'italic',
    dropShadow: true,
    dropShadowAngle: 0.4,
    dropShadowBlur: 1,
    dropShadowColor: isLoss ? 0x50546a : 0xc2520a,
    dropShadowDistance: isLoss ? 3 : 2,
  };
}

function pingPongClip(): MovieClip {
  const clip = new MovieClip([], { anchor: 0.5 });
  clip.pingPong = true;
  return clip;
}

/** The large banner of a result or a bomb: a glow, an animation, a text plate with two moving lights, and stars. */
export class TienLenResultEffects extends TienLenCompo {
  static readonly Style_Particle = STAR_SPRAY;

  private readonly _circleBG = this.addChild(new Sprite({ anchor: 0.5 }));
  /** The part that zooms. */
  private readonly _ctnMain = this.addChild(new Container());
  private readonly _wings = [pingPongClip(), pingPongClip()] as const;
  private readonly _effectMain = pingPongClip();
  private readonly _ctnText = new Container();
  private readonly _bgText = this._ctnText.addChild(new Sprite({ anchor: 0.5 }));
  private readonly _ctnEffectText = this._ctnText.addChild(new Container());
  private readonly _lightLeft = this._ctnEffectText.addChild(new Sprite({ anchor: 0.5 }));
  private readonly _lightRight = this._ctnEffectText.addChild(new Sprite({ anchor: 0.5 }));
  private readonly _txtMain = this._ctnEffectText.addChild(caption('', {}));
  /** The emitters by the frame of their star. */
  private readonly _stars = new Map<string, ParticleArtEffect>();
  private _animations: gsap.core.Animation[] = [];
  private _isShowParticle = false;

  constructor() {
    super();
    this.clearEffect();
  }

  get isShowParticle(): boolean {
    return this._isShowParticle;
  }
  set isShowParticle(on: boolean) {
    this._isShowParticle = on;
    if (!on) this._stopStars();
  }

  // Each of these returns false, and changes nothing, while its text or one of its atlases is missing.

  playEffectWinGame(text: string, zoom: boolean): boolean {
    return this._play(RESULT_LOOKS.win, text, zoom);
  }

  playEffectWinInstantGame(text: string, zoom: boolean): boolean {
    return this._play(RESULT_LOOKS.instantWin, text, zoom);
  }

  playEffectWinThreeSpades(text: string, zoom: boolean): boolean {
    return this._play(RESULT_LOOKS.threeSpades, text, zoom);
  }

  playEffectBoomCard(text: string): boolean {
    return this._play(RESULT_LOOKS.bomb, text, false);
  }

  playEffectLoseGame(text: string): boolean {
    return this._play(RESULT_LOOKS.lose, text, false);
  }

  clearEffect(): void {
    for (const animation of this._animations.splice(0)) animation.kill();
    this._stopStars();
    this._ctnMain.addChild(...this._wings, this._effectMain, this._ctnText);
    for (const clip of [...this._wings, this._effectMain]) {
      clip.stop();
      clip.visible = false;
    }
    for (const part of [this._circleBG, this._ctnMain, this._lightLeft, this._lightRight]) {
      at(0, 0, part).scale.set(1);
      part.alpha = 1;
    }
  }

  private _play(look: ResultLook, text: string, zoom: boolean): boolean {
    const atlases = [EFFECT, look.main?.atlas, look.wings?.atlas];
    if (!text || atlases.some((name) => name && !Atlas.has(name))) return false;
    this.clearEffect();
    this._dressAnimations(look);
    this._dressPlate(look, text);
    if (zoom) {
      const to = { x: 1, y: 1, duration: 0.2, onComplete: () => this._start(look, true) };
      this._run(gsap.fromTo(this._ctnMain.scale, { x: 4, y: 4 }, to));
    } else this._start(look, false);
    return true;
  }

  private _dressAnimations({ main, wings, circle }: ResultLook): void {
    this._circleBG.texture = texture(EFFECT, 'cricleLight');
    this._circleBG.tint = circle?.tint ?? 0xffffff;
    this._circleBG.y = circle?.y ?? 0;
    if (main) dress(this._effectMain, main);
    if (main?.isOnPlate) this._ctnText.addChildAt(this._effectMain, 1);
    if (!wings) return;
    this._wings.forEach((wing, side) => {
      dress(wing, wings);
      wing.x = side === 0 ? -wings.x : wings.x;
      wing.scale.x = wings.mirrored === (side === 0 ? 'left' : 'right') ? -1 : 1;
      if (wings.isOnPlate) this._ctnText.addChild(wing);
    });
  }

  private _dressPlate({ plate, text, isLoss }: ResultLook, words: string): void {
    this._bgText.texture = texture(EFFECT, plate.frame);
    this._bgText.scale.set(plate.scale);
    this._ctnText.y = plate.y;
    this._ctnEffectText.y = text.y;
    this._lightLeft.texture = this._lightRight.texture = texture(EFFECT, isLoss ? 'lightSilver' : 'lightYellow');
    this._lightRight.y = isLoss ? 35 : 22;
    this._lightLeft.y = -this._lightRight.y;
    this._txtMain.style = toTextStyle(textStyle(isLoss));
    this._txtMain.text = words.toUpperCase();
    fitFontSize(this._txtMain, text.widest, 5);
  }

  /** A win has its stars and its shake only after a zoom. */
  private _start({ shake, isLoss }: ResultLook, hasZoomed: boolean): void {
    for (const clip of [...this._wings, this._effectMain]) if (clip.visible) clip.gotoAndPlay(0);
    if (hasZoomed || !shake) this._startStars(isLoss ? 'starSilver' : 'starYellow');
    if (hasZoomed && shake) table()[shake]();
    this._run(gsap.to(this._circleBG.scale, { x: 0.8, y: 0.8, duration: 1, ease: 'none', repeat: -1, yoyo: true }));
    this._run(isLoss ? this._loseLights() : this._winLights());
  }

  /** The lights cross each other while they fade. */
  private _winLights(): gsap.core.Timeline {
    const loop = gsap.timeline({ repeat: -1, defaults: { duration: 0.5 } });
    [this._lightLeft, this._lightRight].forEach((light, i) => {
      const side = i === 0 ? -1 : 1;
      loop
        .set(light, { alpha: 0, x: 50 * side, scaleY: 1 }, 0)
        .to(light, { alpha: 1 }, 0)
        .to(light, { x: -15 * side }, 0.2)
        .to(light, { alpha: 0, scaleY: 0.2 }, 0.5);
    });
    return loop;
  }

  private _loseLights(): gsap.core.Timeline {
    const from = { alpha: 0, scaleX: 0.4 };
    return gsap
      .timeline({ repeat: -1, yoyo: true, defaults: { duration: 0.5 } })
      .fromTo(this._lightLeft, { ...from }, { alpha: 1, scaleX: 1 }, 0)
      .fromTo(this._lightRight, { ...from }, { alpha: 1, scaleX: 1.2 }, 0);
  }

  private _startStars(frame: string): void {
    if (!this._isShowParticle) return;
    let stars = this._stars.get(frame);
    if (!stars) {
      stars = new ParticleArtEffect([{ framerate: 1, loop: true, textures: [texture(EFFECT, frame)] }], STAR_SPRAY);
      stars.init();
      this._stars.set(frame, this._ctnEffectText.addChildAt(at(-50, 0, stars), 0));
    }
    stars.playParticle(0, 0);
  }

  private _stopStars(): void {
    for (const stars of this._stars.values()) stars.stopParticle();
  }

  private _run(animation: gsap.core.Animation): void {
    this._animations.push(this.keep(animation));
  }
}

function dress(clip: MovieClip, { atlas, speed, y }: AnimationLook): void {
  clip.textures = textures(atlas, 'effect');
  clip.gotoAndStop(0);
  clip.animationSpeed = speed;
  clip.y = y;
  clip.visible = true;
}
