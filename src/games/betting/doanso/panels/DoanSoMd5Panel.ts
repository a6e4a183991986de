import type { Container } from 'pixi.js';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { Md5KeyPanel } from '../../framework/panels/Md5KeyPanel.ts';
import { writeNarrowed } from '../../framework/panels/Md5PanelBase.ts';
import type { Md5Layout } from '../../framework/panels/Md5PanelBase.ts';

const MARGIN = 4;
const PLATE = { y: 10, width: 250, height: 46, rowHeight: 27 };
/** Between the board and the buttons below it, the only room for a key that holds the whole draw. */
const STRIP = { x: 54, y: -24, width: 650, height: 20 };
const KEY_ROWS = {
  inPlate: { title: { x: 7.5, y: 36 }, field: { x: 32.5, y: 34 } },
  onStrip: { title: { x: STRIP.x + 7.5, y: STRIP.y + 1 }, field: { x: STRIP.x + 32.5, y: STRIP.y - 1 } },
};

/** While there is a key, its row has a strip of its own. */
export class DoanSoMd5Panel extends Md5KeyPanel {
  private readonly _plate = new Graphics();

  protected override get rows(): Md5Layout {
    return {
      digest: { title: { x: 8, y: 17 }, field: { x: 37, y: 15 } },
      key: KEY_ROWS.inPlate,
      right: PLATE.width - MARGIN,
    };
  }

  protected override makeBackground(): Container {
    this._plate.eventMode = 'none';
    this._drawPlates();
    return this._plate;
  }

  override setTextMD5Key(key: string): void {
    const { title, field } = key ? KEY_ROWS.onStrip : KEY_ROWS.inPlate;
    this.keyTitle.position.copyFrom(title);
    this.txtKey.position.copyFrom(field);
    writeNarrowed(this.txtKey, ` ${key}`, STRIP.x + STRIP.width - MARGIN);
    this._drawPlates(key ? this.txtKey.x + this.txtKey.pixiText.width * this.txtKey.scale.x + 4 * MARGIN : 0);
  }

  override reset(): void {
    this.setTextMD5('MD5');
    this.setTextMD5Key('');
  }

  /** `stripEnd` is 0 without a strip. */
  private _drawPlates(stripEnd = 0): void {
    this._plate.clear().roundRect(0, PLATE.y, PLATE.width, stripEnd ? PLATE.rowHeight : PLATE.height, 10);
    if (stripEnd) this._plate.roundRect(STRIP.x, STRIP.y, stripEnd - STRIP.x, STRIP.height, 10);
    this._plate.paint(0, 0.8);
  }
}
