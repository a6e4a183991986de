import { gsap } from 'gsap';
import { Container, Rectangle, Texture } from 'pixi.js';
import type { PointData, Sprite } from 'pixi.js';
import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { centredSprite } from '../../../shared/sceneParts.ts';
import { POPUP_CENTRE } from '../../framework/effects/WinPopupBase.ts';
import {
  endlessly,
  hideMovie,
  makeFlash,
  makeMovie,
  scaled,
  spinForever,
  startMovie,
  thereAndBack,
} from '../../lineb/motion.ts';
import { bitmapLabel } from '../../lineb/bitmapLabel.ts';
import { atlas } from '../atlases.ts';

const FONT = { plain: 'DedOzirSlotNumberFree', picked: 'DedOzirSlotNumberFreeButton' };
/** Even covers come from beyond the left edge, odd ones from beyond the right. */
const FROM_X = [-200, 1480];
const MOST_TILT = 20;

/** One of the gift game's covers, with the multiplier that it hides. */
export class DedOzirGiftCover extends Container {
  private readonly _highlight = makeMovie(textures(atlas.effect, 'CoverMiniGameChose'), {
    speed: 1 / 4,
    scale: 2.3,
    visible: false,
  });
  private readonly _cover: Sprite;
  private readonly _effectShow = makeFlash(textures(atlas.effect, 'CoverShow'), { speed: 1 / 3, scale: 1.6 });
  private readonly _light = centredSprite(texture(atlas.effect, 'Light'));
  private readonly _txtValue = bitmapLabel(FONT.plain, 100, 0, 10);
  private readonly _tilt = NumberUtils.randRange(-MOST_TILT, MOST_TILT);

  constructor(
    readonly id: number,
    private readonly _place: PointData,
  ) {
    super({ label: `giftCover${id}`, visible: false });
    this._cover = centredSprite(textures(atlas.effect, 'CoverMiniGame')[id] ?? Texture.EMPTY);
    const { width, height } = this._cover;
    this.hitArea = new Rectangle(-width / 2, -height / 2, width, height);
    this._txtValue.label = `txtValue${id}`;
    this.addChild(this._highlight, this._cover, this._effectShow, this._light, this._txtValue);
    this.hideTxtValue();
  }

  flyIn(delay: number, onLanded: () => void): void {
    this.visible = true;
    this.angle = this._tilt;
    const onComplete = (): void => {
      startMovie(this._effectShow);
      onLanded();
    };
    const from = { x: FROM_X[this.id % 2]!, y: this._place.y, scaleX: -1, scaleY: 1 };
    gsap.fromTo(this, from, { x: this._place.x, scaleX: 1, delay, duration: 0.4, ease: 'none', onComplete });
  }

  flyOut(): void {
    gsap.to(this, { ...POPUP_CENTRE, ...scaled(0), duration: 1, ease: 'back.in(2)', onComplete: () => this.reset() });
  }

  /** The pick. The value comes with the server's answer. */
  playMC(): void {
    startMovie(this._highlight);
    gsap.to(this._cover, { ...scaled(1.2), ...thereAndBack, duration: 0.4 });
    gsap.to(this, { angle: 10, duration: 0.2 });
    this.showTxtValue();
  }

  /** Lights the place of the value. */
  showTxtValue(): void {
    this._light.visible = true;
    spinForever(this._light, 2);
    const pulse = (): void => void gsap.fromTo(this._light, scaled(0.5), { ...scaled(1), ...endlessly, duration: 0.2 });
    gsap.fromTo(this._light, scaled(0), { ...scaled(1), duration: 0.5, onComplete: pulse });
  }

  showResultTxtValue(value: number): void {
    this._txtValue.style.fontFamily = this._light.visible ? FONT.picked : FONT.plain;
    this._txtValue.text = `${value}x`;
    this._txtValue.visible = true;
    gsap.fromTo(this._txtValue, scaled(0), { ...scaled(1), duration: 0.5 });
  }

  hideTxtValue(): void {
    gsap.killTweensOf([this._light, this._txtValue]);
    this._light.visible = this._txtValue.visible = false;
    this._txtValue.text = '';
  }

  reset(): void {
    gsap.killTweensOf(this);
    hideMovie(this._highlight);
    this.hideTxtValue();
    this.visible = false;
  }
}
