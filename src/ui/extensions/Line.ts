import { DOMAdapter } from 'pixi.js';
import type { ICanvas } from 'pixi.js';

/** A horizontal gradient line, drawn on a canvas that becomes a texture. */
export class Line {
  private canvas: ICanvas | undefined = DOMAdapter.get().createCanvas();
  private readonly stops: [offset: number, color: string][] = [];
  private color = 0;
  private lineWidth = 1;

  constructor(readonly width: number) {}

  lineStyle(color = 0, lineWidth = 1): void {
    this.color = color;
    this.lineWidth = lineWidth || 1;
  }

  /** A colour such as "#ff7f00" at a part of the line, from 0 to 1. */
  addLinearGradient(offset: number, color: string): void {
    this.stops.push([offset, color]);
  }

  draw(): this {
    const { canvas, width, lineWidth } = this;
    const context = canvas?.getContext('2d');
    if (!canvas || !context) return this;
    canvas.width = width;
    canvas.height = 2 * lineWidth;
    const gradient = context.createLinearGradient(0, 0, width, 0);
    for (const [offset, color] of this.stops) gradient.addColorStop(offset, color);
    context.fillStyle = this.stops.length ? gradient : `#${this.color.toString(16).padStart(6, '0')}`;
    // Half of the line lies above the canvas.
    context.fillRect(0, 0, width, lineWidth / 2);
    return this;
  }

  getCanvas(): ICanvas | undefined {
    return this.canvas;
  }

  destroy(): void {
    this.canvas = undefined;
    this.stops.length = 0;
  }
}
