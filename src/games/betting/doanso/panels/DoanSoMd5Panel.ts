import type { Container } from 'pixi.js';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { Md5KeyPanel } from '../../framework/panels/Md5KeyPanel.ts';
import type { Md5Layout } from '../../framework/panels/Md5PanelBase.ts';

const [NARROW, WIDE] = [250, 650];
const MARGIN = 4;

/** The key holds the whole draw, so the panel comes to the front and widens as far as the key needs. */
export class DoanSoMd5Panel extends Md5KeyPanel {
  private readonly _plate = new Graphics();
  private _plateWidth = NARROW;
  /** The panel's place among its parent's children before the key raised it. */
  private _currentIndex?: number;

  protected override get rows(): Md5Layout {
    return {
      digest: { title: { x: 8, y: 17 }, field: { x: 37, y: 15 } },
      key: { title: { x: 7.5, y: 36 }, field: { x: 32.5, y: 34 } },
      right: this._plateWidth - MARGIN,
    };
  }

  protected override makeBackground(): Container {
    this._resize(NARROW);
    return this._plate;
  }

  override setTextMD5(digest: string): void {
    this._resize(NARROW);
    super.setTextMD5(digest);
  }

  override setTextMD5Key(key: string): void {
    if (key && this.parent) {
      this._currentIndex ??= this.parent.getChildIndex(this);
      this.parent.addChild(this);
      this._resize(WIDE);
    }
    super.setTextMD5Key(` ${key}`);
    const end = this.txtKey.x + this.txtKey.pixiText.width * this.txtKey.scale.x + 4 * MARGIN;
    if (this._plateWidth === WIDE) this._resize(Math.min(WIDE, Math.max(NARROW, end)));
  }

  override reset(): void {
    if (this._currentIndex !== undefined) this.parent?.setChildIndex(this, this._currentIndex);
    this._currentIndex = undefined;
    this.setTextMD5('MD5');
    this.key = '';
  }

  private _resize(width: number): void {
    this._plateWidth = width;
    this._plate.clear().roundRect(0, 10, width, 46, 10).paint(0, 0.8).eventMode = 'none';
  }
}
