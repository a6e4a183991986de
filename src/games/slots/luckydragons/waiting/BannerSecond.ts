import { gsap } from 'gsap';
import { Container, Graphics, Text } from 'pixi.js';
import { textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { Delay } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { numberStyle } from '../textStyles.ts';
import { BannerReels, FRAME_X } from './BannerReels.ts';
import { BADGE, MovieBannerItem } from './MovieBannerItem.ts';

const WILD_LAYOUT = [9, 10, 11, 12, 1, 1, 1, 1, 6, 9, 7, 1, 1, 1, 1, 1, 8, 9, 4, 5];
const SCATTER_LAYOUT = [9, 10, 11, 12, 2, 4, 5, 6, 7, 8, 2, 3, 2, 4, 5, 6, 7, 8, 9, 10];
/** Covers the three middle reels. */
const LIGHTS = { x: FRAME_X + 150, y: 22, width: 275, height: 278, count: 3, gap: 3 };
const FADE = { duration: 0.2, ease: 'none' };

/** Demonstrates free spins: the middle reels light up, scatters land on them, and a badge counts to three. */
export class BannerSecond extends BannerReels {
  protected readonly description = { key: 'txtDescBanner2', width: 450 };

  private _lightArea!: Container;
  private _lights: MovieClip[] = [];
  private _badge!: MovieBannerItem;
  private _number!: Text;
  private readonly _delays: Delay[] = [];

  protected override build(): void {
    super.build();
    this._buildLights();
    this._buildBadge();
    this.rest();
  }

  private _buildLights(): void {
    const { x, y, width, height, count, gap } = LIGHTS;
    const area = (this._lightArea = this.addChild(new Container({ x, y })));
    area.mask = area.addChild(new Graphics().rect(0, 0, width, height).fill(0xffffff));
    const look = { scale: 0.6, loop: false, animationSpeed: 0.5 };
    this._lights = Array.from({ length: count }, (_, index) => {
      const light = area.addChild(new MovieClip(textures(atlas.item, 'winFreeRun'), look));
      light.x = index * (light.width + gap);
      return light;
    });
    this._lights.at(-1)!.onComplete = () => {
      area.visible = false;
      this._delays.push(this.after(1, () => this._showScatters()));
    };
  }

  private _buildBadge(): void {
    const badge = (this._badge = this.addChild(new MovieBannerItem(BADGE)));
    badge.position.set(FRAME_X + this.frame.width / 2, 50);
    const addText = (text: string, size: number, x: number, y: number): Text =>
      badge.addChild(new Text({ text, style: toTextStyle(numberStyle(size)), anchor: 0.5, x, y }));
    addText('+', 46, -18, -24);
    this._number = addText('1', 46, 14, -24);
    addText('Free Spins', 24, 0, 14);
  }

  play(): void {
    this.showEffectBannerSecond(true);
  }

  rest(): void {
    this.showEffectBannerSecond(false);
  }

  showEffectBannerSecond(show: boolean): void {
    for (const delay of this._delays.splice(0)) delay.kill();
    gsap.killTweensOf([this.window, this._badge, this._number]);
    this.window.alpha = 1;
    this._badge.visible = false;
    this._lightArea.visible = show;
    this._lights.forEach((light, index) => {
      light.gotoAndStop(0);
      if (show) this._delays.push(this.after(0.1 * index, () => light.gotoAndPlay(0)));
    });
    if (!show) this.changeTexturesDefault(true);
  }

  changeTexturesDefault(useLayoutOne: boolean): void {
    this.showSymbols(useLayoutOne ? WILD_LAYOUT : SCATTER_LAYOUT);
  }

  private _showScatters(): void {
    const change = (): void => {
      this.changeTexturesDefault(false);
      gsap.to(this.window, { ...FADE, alpha: 1, onComplete: () => this._playScatters() });
    };
    gsap.to(this.window, { ...FADE, alpha: 0, onComplete: change });
  }

  private _playScatters(): void {
    for (const cell of this.cells.filter(({ isFree }) => isFree)) {
      cell.onComplete = () => {
        cell.item.gotoAndStop(0);
        this.showEffectNum();
      };
      cell.gotoAndPlay(0);
    }
  }

  showEffectNum(): void {
    const { _badge: badge, _number: number } = this;
    gsap.killTweensOf([badge, number]);
    badge.visible = true;
    badge.scale.set(0);
    number.scale.set(1);
    number.text = '1';
    gsap.to(badge, { scaleX: 1, scaleY: 1, duration: 0.5, onComplete: () => badge.gotoAndPlay(0) });
    let repeats = 0;
    gsap.to(number, {
      scaleX: 1.3,
      scaleY: 1.3,
      delay: 0.5,
      duration: 0.3,
      yoyo: true,
      repeat: 5,
      onRepeat: () => void (number.text = String(1 + Math.floor(++repeats / 2))),
      onComplete: () => this.hideEffectNum(),
    });
  }

  hideEffectNum(): void {
    this._number.scale.set(1);
    gsap.to(this._badge, { scaleX: 0, scaleY: 0, duration: 0.4, onComplete: () => void (this._badge.visible = false) });
  }
}
