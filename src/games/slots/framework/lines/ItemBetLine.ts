import { Container, Graphics, Text } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import { slot } from '../slot.ts';
import { courseWith, lineColor, paylineGraphic } from './paylineGraphic.ts';

const radius = 12;

/** The number of one line, and the line itself. Both are hidden at first. */
export class ItemBetLine extends Container {
  private readonly _number = new Container({ visible: false });
  private _line?: Graphics;

  constructor(
    readonly id: number,
    /** Lies under the numbers. */
    private readonly lines: Container,
  ) {
    super({ label: `itemBetLine${id}` });
    const badge = new Graphics().circle(radius, radius, radius).fill(0x3a1a08).stroke({ width: 2, color: 0xf0b82e });
    const style = toTextStyle({ fontFamily: 'Arial', fontWeight: 'bold', fontSize: 14, fill: 'white' });
    this._number.addChild(badge, new Text({ text: String(id), style, anchor: 0.5, x: radius, y: radius }));
    this._number.interactButtonMode = true;
    this._number.pointerOver(() => this.enableLineBet());
    this._number.pointerOut(() => this.disableLineBet());
    this.addChild(this._number);
  }

  enableLineBet(): void {
    this._line ??= this.draw();
    this._line.visible = true;
  }

  disableLineBet(): void {
    if (this._line) this._line.visible = false;
  }

  visibleNumLine(visible: boolean): void {
    this._number.visible = visible;
  }

  private draw(): Graphics {
    const cells =
      slot().componentController.compoGroupScrollLine.courseOf?.(PreLoaderConfig.Line[this.id - 1] ?? []) ?? [];
    const number: PointData = { x: this.x + radius, y: this.y + radius };
    return this.lines.addChild(paylineGraphic(courseWith(number, cells), lineColor(this.id)));
  }
}
