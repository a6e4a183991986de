import { Container, NineSliceSprite, Text } from 'pixi.js';
import { texture } from '../../net/resources/Atlases.ts';
import { fitWidth, toTextStyle } from '../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../ui/extensions/text.ts';
import { sliceBorders } from '../../ui/sliceBorders.ts';
import { titleFont } from '../../ui/widgets/fontName.ts';
import { PopupBase } from '../../ui/widgets/PopupBase.ts';
import { SpriteButton } from '../../ui/widgets/SpriteButton.ts';

export const REWARD_SHADOW: TextStyleRecord = {
  dropShadow: true,
  dropShadowAlpha: 0.6,
  dropShadowAngle: 1.6,
  dropShadowBlur: 4,
  dropShadowDistance: 3,
  lineJoin: 'bevel',
};

export const GOLD_LETTERS: TextStyleRecord = {
  fontFamily: 'Arial',
  fontWeight: 'bold',
  fill: [0xfffbba, 0xd99f44, 0xffff9d],
  fillGradientStops: [0.45, 0.55, 0.85],
  align: 'center',
  ...REWARD_SHADOW,
};

/** The panel reaches out of the box, so that title and button don't touch its edge. */
const PANEL = { above: 18, below: 8 };
const BUTTON_BOTTOM = 13;

/** The frame of the popups that hand out rewards: a panel, a title and one button below. */
export abstract class RewardPopup extends PopupBase {
  protected btnAccept?: SpriteButton;

  protected abstract title(): string;
  protected abstract buttonText(): string;
  abstract closePopup(): void;

  override initBackGround(): void {
    super.initBackGround();
    if (this.backgroundTitle) this.backgroundTitle.visible = false;
    if (this.btnClose) this.btnClose.visible = false;
    const panel = new NineSliceSprite({ texture: texture('AtlasPopupBrisa', 'bgNotify'), ...sliceBorders(60) });
    panel.y = -PANEL.above;
    this.bgPopup = this.bg?.addChild(panel);
  }

  /** The panel ends below the button, wherever its content ends. */
  protected setHeight(height: number): void {
    this.updateSize(this._w, height);
    this.bgPopup?.setSize(this._w, height + PANEL.above + PANEL.below);
    if (this.btnAccept) this.btnAccept.y = height - this.btnAccept.height - BUTTON_BOTTOM;
  }

  override initHeader(): void {
    const style = toTextStyle({ ...titleFont('UTMImpact'), fontSize: 50, fill: 0xffffff, ...REWARD_SHADOW });
    const header = this.addChild(new Text({ text: this.title(), style, anchor: { x: 0.5, y: 0 } }));
    header.eventMode = 'none';
    header.position.set(this._w / 2, 10);
    fitWidth(header, this._w - 120);
    this.txtHeader = header;
  }

  override initContent(): void {
    const button = new SpriteButton(texture('AtlasPopupBrisa', 'btnColect'), 'btnAccept');
    const label = button.createLabel(this.buttonText(), {
      fontFamily: 'Arial',
      fontWeight: 'bold',
      fontSize: 40,
      fill: 0xffffff,
      ...REWARD_SHADOW,
    });
    fitWidth(label, button.width - 40);
    button.x = (this._w - button.width) / 2;
    button.mouseclick = () => this.closePopup();
    this.btnAccept = this.addChild(button);
    this.setHeight(this._h);
  }

  protected centre(part: Container, y: number): void {
    part.position.set((this._w - part.width) / 2, y);
  }
}
