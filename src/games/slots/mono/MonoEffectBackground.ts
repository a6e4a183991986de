import { Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { texture, textures } from '../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import { SlotCompo } from '../framework/SlotCompo.ts';
import { atlas } from './atlases.ts';
import { game } from './game.ts';

const LAYOUTS = {
  normal: {
    border: { frames: 'BorderScroll', x: 190, y: 85 },
    dog: { frames: 'dogIdle', x: -40, y: 492 },
    men: { scale: 0.92, x: 1020, y: 412 },
  },
  free: {
    border: { frames: 'BorderScrollFree', x: 136, y: 92 },
    dog: { frames: 'dogFree', x: 33, y: 361 },
    men: { scale: 1, x: 965, y: 319 },
  },
};
const MEN_PAUSE_SECONDS = 5;

const figure = (name: string): Texture[] => textures(atlas.effectBackground, name);

/** The moving scenery: the border around the reels, the bar's plate, a candle, the dog and the men. */
export class MonoEffectBackground extends SlotCompo {
  private _border!: MovieClip;
  private _moneyPlate!: Sprite;
  private _candle!: MovieClip;
  private _dog!: MovieClip;
  private _men!: MovieClip;

  protected build(): void {
    this.eventMode = 'none';
    this._border = this._addMovie(0.15);
    this._moneyPlate = this.addChild(new Sprite({ texture: texture(atlas.background, 'BgFooterLol'), x: 136, y: 558 }));
    this._candle = this._addMovie(0.5);
    this._candle.textures = figure('candle');
    this._candle.position.set(10, 237);
    this._dog = this._addMovie(0.3);
    this._men = this._addMovie(0.2);
    this._men.onComplete = () => this._playMenIdle();
    this._arrange(false);
    this._playMenIdle();
  }

  playAnimationMenActive(): void {
    Object.assign(this._men, { loop: false, animationSpeed: 0.3, textures: figure('menActive') });
  }

  stopMan(): void {
    this._playMenIdle();
    this._men.gotoAndStop(0);
  }

  onPlayEffectMan(): void {
    this.stopMan();
    this.after(MEN_PAUSE_SECONDS, () => this._playMenIdle());
  }

  /** In free spins the scenery lies above the reels, and elsewhere just above the background picture. */
  changeAnimationFree(isOn: boolean): void {
    const { componentController, layerBackground } = game();
    this._arrange(isOn);
    this._men.scale.set(LAYOUTS[isOn ? 'free' : 'normal'].men.scale);
    (isOn ? componentController.compoFreeSpin : layerBackground).addChildAt(this, 1);
  }

  private _arrange(isFree: boolean): void {
    const { border, dog, men } = LAYOUTS[isFree ? 'free' : 'normal'];
    this._border.textures = textures(atlas.effectScroll, border.frames);
    this._border.position.copyFrom(border);
    this._dog.textures = figure(dog.frames);
    this._dog.position.copyFrom(dog);
    this._men.position.copyFrom(men);
    this._moneyPlate.visible = !isFree;
    this._candle.visible = isFree;
    if (isFree) this._candle.gotoAndPlay(0);
    else this._candle.gotoAndStop(0);
  }

  private _playMenIdle(): void {
    Object.assign(this._men, { loop: true, animationSpeed: 0.2, textures: figure('menIdle') });
  }

  private _addMovie(speed: number): MovieClip {
    const movie = this.addChild(new MovieClip());
    movie.animationSpeed = speed;
    return movie;
  }
}
