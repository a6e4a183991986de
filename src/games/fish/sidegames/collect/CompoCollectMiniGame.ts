import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { MIDDLE } from '../../room/places.ts';
import { CoinText } from '../CoinText.ts';
import { ATLAS } from './CollectItem.ts';

const HOME: PointData = { x: 640, y: 698 };
const COUNT = 0.5;
/** Seconds of `showEffect`. */
export const FLIGHT = 0.8;

/** What a player has collected for the next game. Rooms keep it hidden; its flight is the pause before the game. */
export class CompoCollectMiniGame extends Container {
  readonly fill = new Graphics();
  private readonly _coins = new CoinText('gauge', 16);
  private readonly _bar = makeMovie('bonusProgressBar');
  private readonly _light = makeMovie('bonusIconGift');

  constructor() {
    super({ label: 'collectGauge', position: HOME, visible: false });
    const background = new Sprite({ texture: texture(ATLAS, 'bgCompoBonusGame'), anchor: 0.5 });
    this._coins.y = this._coins.height / 2;
    this._bar.position.set(-90, -12);
    this.fill.rect(0, 0, this._bar.width, this._bar.height).fill(0xffffff);
    this.fill.position.set(this._bar.x - this._bar.width, this._bar.y);
    this._bar.mask = this.fill;
    this._light.anchor.set(0.5);
    this._light.position.set(-background.width / 2, -4);
    this.addChild(background, this._bar, this.fill, this._coins, this._light);
  }

  updateValueCollect(count: number, coins: number, max: number): void {
    this._coins.countTo(coins, COUNT);
    for (const movie of [this._bar, this._light]) movie.gotoAndPlay(0);
    const { x, width } = this._bar;
    const x2 = x - width + ((width - 1.5) * count) / Math.max(max, 1);
    gsap.to(this.fill.position, { x: x2, duration: COUNT, overwrite: true });
  }

  /** Into the middle, where it bursts open. */
  showEffect(): void {
    gsap.to(this.position, { ...MIDDLE, duration: FLIGHT / 2 });
    gsap.to(this.scale, { x: 15, y: 15, duration: FLIGHT / 2, delay: FLIGHT / 2, ease: 'none' });
    gsap.to(this, { alpha: 0, duration: FLIGHT / 2, delay: FLIGHT / 2, ease: 'none' });
  }

  /** For the next collection. */
  empty(): void {
    this.goHome();
    this.updateValueCollect(0, 0, 1);
  }

  goHome(): void {
    gsap.killTweensOf([this, this.position, this.scale]);
    this.position.copyFrom(HOME);
    this.scale.set(1);
    this.alpha = 1;
  }
}

function makeMovie(frames: string): MovieClip {
  return new MovieClip(textures(ATLAS, frames), { animationSpeed: 0.25, loop: false });
}
