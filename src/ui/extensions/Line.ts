import { DOMAdapter } from 'pixi.js';
import type { ICanvas } from 'pixi.js';

/** A horizontal gradient line, drawn on a canvas that becomes a texture. */
export class Line {
  private _canvas: ICanvas | undefined = DOMAdapter.get().createCanvas();
  private readonly _stops: [offset: number, color: string][] = [];
  private _color = 0;
  private _lineWidth = 1;

  constructor(readonly width: number) {}

  lineStyle(color = 0, lineWidth = 1): void {
    this._color = color;
    this._lineWidth = lineWidth || 1;
  }

  /** A colour such as "#ff7f00" at a part of the line, from 0 to 1. */
  addLinearGradient(offset: number, color: string): void {
    this._stops.push([offset, color]);
  }

  draw(): this {
    const { _canvas: canvas, width, _lineWidth: lineWidth } = this;
    const context = canvas?.getContext('2d');
    if (!canvas || !context) return this;
    canvas.width = width;
    canvas.height = 2 * lineWidth;
    const gradient = context.createLinearGradient(0, 0, width, 0);
    for (const [offset, color] of this._stops) gradient.addColorStop(offset, color);
    context.fillStyle = this._stops.length ? gradient : `#${this._color.toString(16).padStart(6, '0')}`;
    // Half of the line lies above the canvas.
    context.fillRect(0, 0, width, lineWidth / 2);
    return this;
  }

  getCanvas(): ICanvas | undefined {
    return this._canvas;
  }

  destroy(): void {
    this._canvas = undefined;
    this._stops.length = 0;
  }
}
