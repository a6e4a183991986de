import { NineSliceSprite, Text } from 'pixi.js';
import type { Container } from 'pixi.js';

import type { PopupOwner } from '../../core/ports/popups.ts';
import { languageText } from '../../core/texts.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { fitFontSize, outline, toTextStyle } from '../../ui/extensions/text.ts';
import { SpriteButton } from '../../ui/widgets/SpriteButton.ts';
import { PopupNotifyBase, WRAP_WIDTH } from './PopupNotifyBase.ts';
import type { NoticeButton, NoticeButtonLook } from './PopupNotifyBase.ts';

const ATLAS = 'AtlasPopupStyleOmbrel';
const WIDTH = 840;
const HEIGHT = 340;
/** A long text stays under the title band and clear of the buttons. */
const TEXT_TOP = 85;
const TEXT_MARGIN = 12;

const BROAD_WRAP_WIDTH = 740;
const FONT_SIZE = 30;
/** Room that a label leaves free on both sides of its button together. */
const BUTTON_MARGIN = 30;
/** Between the buttons, by their number. */
const GAPS = [0, 0, 60, 30];

/** The notice in the product's look. */
export class PopupNotifyStyle extends PopupNotifyBase {
  protected override readonly fontSize = FONT_SIZE;
  private _titleText?: Text;

  constructor(owner: PopupOwner) {
    super(owner, WIDTH, HEIGHT);
    this.name = 'popupNotify';
    this.draggable = false;
  }

  override initBackGround(): void {
    this.bgPopup = this.addChild(
      new NineSliceSprite({
        texture: texture(ATLAS, 'bgPopupNotify'),
        leftWidth: WIDTH / 2 - 5,
        topHeight: 90,
        rightWidth: WIDTH / 2 - 5,
        bottomHeight: 20,
        width: WIDTH,
        height: HEIGHT,
      }),
    );
    // Also while nothing can be closed: a tap on the box must not reach the shade behind it.
    this.bgPopup.interactive = true;
    const close = new SpriteButton(texture(ATLAS, 'btnCloseSimple'), 'btnClose');
    close.anchor.set(0.5);
    close.position.set(WIDTH, 0);
    this.btnClose = this.addChild(close);
  }

  override initHeader(): void {
    const style = toTextStyle({
      fontFamily: 'Arial',
      fontSize: 40,
      fill: 0xffffff,
      ...outline(0x66327e, 6),
      dropShadow: true,
      dropShadowBlur: 5,
      dropShadowAngle: 1.6,
      dropShadowDistance: 2,
    });
    const text = languageText('key_titlePopup_THONGBAO').toUpperCase();
    this._titleText = this.addChild(new Text({ text, style, anchor: 0.5 }));
    this._titleText.position.set(WIDTH / 2 + 8, 45);
    this._titleText.eventMode = 'none';
  }

  protected override _getButton(name: NoticeButton, { label, isNegative }: NoticeButtonLook): Container {
    const frame = isNegative || name === 'btnUpdateVip' ? 'btnRed' : 'btnBlue';
    const button = new SpriteButton(texture(ATLAS, frame), name);
    button.anchor.set(0.5);

    const style = { fontFamily: 'Arial', fontSize: FONT_SIZE, fontWeight: 'bold', fill: 0xffffff } as const;
    fitFontSize(button.createLabel(label.toUpperCase(), style), button.texture.width - BUTTON_MARGIN);
    return button;
  }

  protected override layOut(buttons: Container[]): void {
    const gap = GAPS[buttons.length] ?? 30;
    const row = buttons.reduce((width, button) => width + button.width + gap, -gap);
    let left = (WIDTH - row) / 2;
    let top = HEIGHT;
    for (const button of buttons) {
      button.position.set(left + button.width / 2, HEIGHT - button.height - (buttons.length > 2 ? 20 : 10));
      left += button.width + gap;
      top = Math.min(top, button.y - button.height / 2);
    }
    this._placeMessage(top - TEXT_MARGIN);
  }

  /** In the middle of the box, but never over its title or its buttons: a long text gets broader and smaller. */
  private _placeMessage(bottom: number): void {
    const text = this._textContent;
    if (!text) return;
    let wrapWidth = WRAP_WIDTH;
    for (let scale = 1; ; scale -= 0.1) {
      text.scale.set(scale);
      text.style.wordWrapWidth = wrapWidth / scale;
      if (text.height <= bottom - TEXT_TOP || scale < 0.4) break;
      wrapWidth = BROAD_WRAP_WIDTH;
    }
    text.x = (WIDTH - text.width) / 2;
    text.y = Math.max(TEXT_TOP, Math.min((HEIGHT - text.height) / 2, bottom - text.height));
  }
}
