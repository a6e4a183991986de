import { Rectangle } from 'pixi.js';
import { CompoBase } from '../widgets/CompoBase.ts';

/** A component with a size of its own: setting it lays the content out and never changes the scale. */
export class Sized extends CompoBase {
  protected layoutWidth = 0;
  protected layoutHeight = 0;
  private readonly _ownArea = new Rectangle();

  override get width(): number {
    return this.layoutWidth * Math.abs(this.scaleX);
  }
  override set width(value: number) {
    this.layoutWidth = value / (Math.abs(this.scaleX) || 1);
    this.updateDimensions();
  }
  override get height(): number {
    return this.layoutHeight * Math.abs(this.scaleY);
  }
  override set height(value: number) {
    this.layoutHeight = value / (Math.abs(this.scaleY) || 1);
    this.updateDimensions();
  }

  /** Makes the whole size answer the pointer, unless the owner gave a hit area. */
  updateDimensions(): void {
    this.hitArea ??= this._ownArea;
    this._ownArea.width = this.layoutWidth;
    this._ownArea.height = this.layoutHeight;
  }

  /** For a caption that stands beside the control. */
  protected widenTouchArea(width: number): void {
    this._ownArea.width = width;
  }
}
