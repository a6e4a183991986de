import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { ItemScroll } from '../../rules/mini/slotLines.ts';
import { ownTexture } from '../MiniGameResources.ts';

/** The side of a cell in pixels. With the reels' gaps, rows and columns then lie under the drawn lines. */
export const CELL_SIZE = { default: 68, product: 95 };

const FRAMES = Object.fromEntries(Object.entries(ItemScroll).map(([name, id]) => [id, name]));
const PULSE = { scale: 1.16, seconds: 0.25 };

/** One cell of a reel. */
export class MiniSlotSymbol extends Sprite {
  private _restScale = 1;
  private _pulse?: gsap.core.Timeline;

  constructor(public idItem: number | string) {
    super({ anchor: 0.5 });
    this.updateItem(idItem);
  }

  /** As large as a cell of the product skin. */
  static getTextureById(id: number | string): Texture {
    return ownTexture(FRAMES[id] ?? 'itemWild');
  }

  updateItem(id: number | string): void {
    this.idItem = id;
    this.texture = MiniSlotSymbol.getTextureById(id);
  }

  setCellSize(size: number): void {
    this._restScale = size / CELL_SIZE.product;
    this.stopTween();
  }

  /** One pulse, for a timeline that the caller owns and ends. */
  getTween(): gsap.core.Timeline {
    const scale = this._restScale * PULSE.scale;
    const motion = { x: scale, y: scale, duration: PULSE.seconds, repeat: 1, yoyo: true, ease: 'sine.inOut' };
    return (this._pulse = gsap.timeline().to(this.scale, motion));
  }

  stopTween(): void {
    this._pulse?.kill();
    this.scale.set(this._restScale);
  }
}
