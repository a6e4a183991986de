import { Sprite } from 'pixi.js';
import { texture, textures } from '../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import { SlotCompo } from '../framework/SlotCompo.ts';
import { atlas } from './atlases.ts';
import { game } from './game.ts';
import { MonoBackgroundAnimation } from './MonoBackgroundAnimation.ts';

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
} as const;
const MEN_PAUSE_SECONDS = 5;
/** In frames for each tick of the screen. */
const SPEED = { border: 0.15, candle: 0.5, dog: 0.3, menIdle: 0.2, menActive: 0.3 };

/** The moving scenery: the border around the reels, the bar's plate, a candle, the dog and the men. */
export class MonoEffectBackground extends SlotCompo {
  private _itemBoderScroll!: MovieClip;
  private _itemBgMoney!: Sprite;
  private _itemCandle!: MonoBackgroundAnimation;
  private _itemDog!: MonoBackgroundAnimation;
  private _itemMen!: MonoBackgroundAnimation;

  protected build(): void {
    this.eventMode = 'none';
    this._itemBoderScroll = this.addChild(new MovieClip([], { animationSpeed: SPEED.border }));
    this._itemBgMoney = this.addChild(
      new Sprite({ texture: texture(atlas.background, 'BgFooterLol'), x: 136, y: 558 }),
    );
    this._itemCandle = this.addChild(new MonoBackgroundAnimation('candle', SPEED.candle));
    this._itemCandle.position.set(10, 237);
    this._itemDog = this.addChild(new MonoBackgroundAnimation('dogIdle', SPEED.dog));
    this._itemMen = this.addChild(new MonoBackgroundAnimation('menIdle', SPEED.menIdle));
    this._itemMen.onComplete = () => this._playMenIdle();
    this._arrange(false);
  }

  playAnimationMenActive(): void {
    this._itemMen.updateTextures('menActive', SPEED.menActive, false);
  }

  stopMan(): void {
    this._playMenIdle();
    this._itemMen.gotoAndStop(0);
  }

  onPlayEffectMan(): void {
    this.stopMan();
    this.after(MEN_PAUSE_SECONDS, () => this._playMenIdle());
  }

  /** In free spins the scenery lies above the reels, and elsewhere just above the background picture. */
  changeAnimationFree(isOn: boolean): void {
    const { componentController, layerBackground } = game();
    this._arrange(isOn);
    this._itemMen.scale.set(LAYOUTS[isOn ? 'free' : 'normal'].men.scale);
    (isOn ? componentController.compoFreeSpin : layerBackground).addChildAt(this, 1);
  }

  private _arrange(isFree: boolean): void {
    const { border, dog, men } = LAYOUTS[isFree ? 'free' : 'normal'];
    this._itemBoderScroll.textures = textures(atlas.effectScroll, border.frames);
    this._itemBoderScroll.position.copyFrom(border);
    this._itemDog.updateTextures(dog.frames);
    this._itemDog.position.copyFrom(dog);
    this._itemMen.position.copyFrom(men);
    this._itemBgMoney.visible = !isFree;
    this._itemCandle.visible = isFree;
    if (isFree) this._itemCandle.gotoAndPlay(0);
    else this._itemCandle.gotoAndStop(0);
  }

  private _playMenIdle(): void {
    this._itemMen.updateTextures('menIdle', SPEED.menIdle);
  }
}
