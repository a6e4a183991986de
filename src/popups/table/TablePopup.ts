import { NineSliceSprite } from 'pixi.js';
import { isSkin } from '../../core/skin.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { GamePopupBase } from '../../ui/widgets/GamePopupBase.ts';

const RIM = 40;
/** The frame's rim lies around the box, so that the content keeps its places. */
const OUTSIDE = 12;

/** A game popup in the frame that the shell's popups have. */
export abstract class TablePopup extends GamePopupBase {
  private frame?: NineSliceSprite;

  override initBackGround(): void {
    super.initBackGround();
    if (isSkin('D') || !this.bg) return;
    this.frame ??= this.bg.addChildAt(
      new NineSliceSprite({
        texture: texture('AtlasPopupBrisa', 'bgNotify'),
        leftWidth: RIM,
        topHeight: RIM,
        rightWidth: RIM,
        bottomHeight: RIM,
        x: -OUTSIDE,
        y: -OUTSIDE,
      }),
      1,
    );
    this.frame.setSize(this._w + 2 * OUTSIDE, this._h + 2 * OUTSIDE);
    if (this.background) this.background.visible = false;
    if (this.backgroundTitle instanceof Graphics) {
      this.backgroundTitle
        .clear()
        .roundRect(8, 2, this._w - 16, 46, 14)
        .paint(0x22084f, 0.75, 1, 0xf5b32a, 0.8);
    }
  }
}
