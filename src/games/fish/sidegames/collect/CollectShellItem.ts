import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { label, styleOf } from '../styles.ts';
import { ATLAS, CollectItem } from './CollectItem.ts';

const SIZE = 60;
const ARROW = 0;

/** Hides a number or an arrow. */
export class CollectShellItem extends CollectItem {
  /** Opened by the player or by the automatic pick. */
  isPicked = false;
  readonly iconValue = this.addChild(label('blue', SIZE));
  private readonly _arrow = this.addChild(new Sprite({ texture: texture(ATLAS, 'arrow'), anchor: 0.5 }));
  private _onShown?: () => void;

  /** Closed, as at the start of a floor. */
  resetDefault(): void {
    this.value = -1;
    this.isPicked = false;
    this._onShown = undefined;
    this.iconOpenMC.onComplete = undefined;
    this.iconOpenMC.gotoAndStop(0);
    for (const hidden of [this.iconValue, this._arrow]) {
      gsap.killTweensOf([hidden.scale, hidden.position]);
      hidden.visible = false;
      hidden.position.set(0, 0);
      hidden.scale.set(1);
      hidden.alpha = 1;
    }
    this.iconValue.style = styleOf('blue', SIZE);
    this.lock(false);
  }

  /** `onShown` runs when the player has seen what it is. */
  pick(value: number, onShown: () => void): void {
    this.isPicked = true;
    this.iconValue.style = styleOf('gold', SIZE);
    this._onShown = onShown;
    this.playEffectOpen(value);
  }

  /** Its arrow flies to this place beside the shells. */
  sendArrow({ x, y }: PointData): void {
    const [toX, toY] = [x - this.position.x, y - this.position.y];
    gsap.to(this._arrow.position, { x: toX, y: toY, duration: 1.2 });
    gsap.to(this._arrow.scale, {
      x: 0.5,
      y: 0.5,
      duration: 1.2,
      onComplete: () => void (this._arrow.visible = false),
    });
  }

  /** Its number goes to this place beside the shells. */
  sendNumber({ x, y }: PointData): void {
    const { iconValue: number, position } = this;
    gsap.to(number.position, { x: x - position.x, y: y - position.y, duration: 0.7 });
    gsap.to(number.scale, { x: 0.7, y: 0.7, duration: 0.7 });
    gsap.to(number, { alpha: 0, duration: 0.7 });
  }

  protected override setItemValue(): void {
    this.iconValue.text = String(this.value);
    const shown = this.value === ARROW ? this._arrow : this.iconValue;
    shown.visible = true;
    gsap.fromTo(
      shown.scale,
      { x: 0, y: 0 },
      { x: 1, y: 1, duration: 0.8, ease: 'bounce.out', onComplete: () => this._onShown?.() },
    );
  }
}
