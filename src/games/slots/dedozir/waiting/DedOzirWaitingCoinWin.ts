import { gsap } from 'gsap';
import { Container, Sprite, Texture } from 'pixi.js';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { centredSprite, centredText } from '../../../shared/sceneParts.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { hideMovie, makeMovie, scaled, startMovie } from '../../lineb/motion.ts';
import { atlas } from '../atlases.ts';
import { numberStyle } from '../textStyles.ts';

export const DEMO_WIN = '50.000.000';
export const BOARD_SIZE = { width: 485, height: 265 };
const BAR = { y: 40, width: 300, height: 50 };

/** The big win with which two of the demonstrations end. */
export class DedOzirWaitingCoinWin extends SlotCompo {
  private readonly _fireLoop = makeMovie(textures(atlas.effect, 'fireloop'), { speed: 0.1, scale: 0.5, loop: true });
  private readonly _title = centredSprite(texture(atlas.popup, 'TXTBigWin_en'), 0, -30);
  private readonly _bar = centredSprite(texture(atlas.background, 'bgCoinBigWin'), 0, BAR.y);
  private readonly _amount = centredText(DEMO_WIN, numberStyle(25, 'yellow'), 0, BAR.y);
  private _course?: gsap.core.Timeline;

  protected build(): void {
    this.addChild(new Sprite({ texture: Texture.WHITE, tint: 0x111111, alpha: 0.7, ...BOARD_SIZE }));
    const children = [this._fireLoop, this._title, this._bar, this._amount];
    this.addChild(new Container({ x: BOARD_SIZE.width / 2, y: BOARD_SIZE.height / 2, children }));
    this._bar.height = BAR.height;
    this.stopFireLoop();
  }

  playEffect(): void {
    const { _title: title, _amount: amount } = this;
    this.visible = true;
    startMovie(this._fireLoop);
    this._course = this.keep(gsap.timeline())
      .fromTo(this, { alpha: 0 }, { alpha: 1, duration: 0.5 }, 0)
      .fromTo(this._fireLoop, { rotation: 0 }, { rotation: -30, duration: 7, ease: 'none' }, 0)
      .fromTo(this._bar, { alpha: 0, width: 0 }, { alpha: 1, width: BAR.width, duration: 1 }, 0)
      .fromTo(amount, { alpha: 0, ...scaled(1) }, { alpha: 1, ...scaled(1), duration: 0.5 }, 0)
      .to(amount, { ...scaled(0.6), duration: 0.75, yoyo: true, repeat: 5 }, 2)
      .fromTo(title, { alpha: 0, ...scaled(0.5) }, { alpha: 1, ...scaled(0.8), duration: 1.5 }, 0)
      .to(title, { ...scaled(0.4), duration: 1 }, 1.5)
      .to(title, { ...scaled(0.6), duration: 0.5, yoyo: true, repeat: 4 }, 2.5);
  }

  stopFireLoop(): void {
    this._course?.kill();
    hideMovie(this._fireLoop);
    this.visible = false;
  }
}
