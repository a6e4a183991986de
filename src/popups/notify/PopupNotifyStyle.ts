import { NineSliceSprite, Text } from 'pixi.js';
import type { Container } from 'pixi.js';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import type { PopupOwner } from '../../core/ports/popups.ts';
import { languageText, listText } from '../../core/texts.ts';
import { ClientWebHelper } from '../../portal/ClientWebHelper.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { fitFontSize, toTextStyle } from '../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../ui/extensions/text.ts';
import { SpriteButton } from '../../ui/widgets/SpriteButton.ts';
import { PopupNotifyBase } from './PopupNotifyBase.ts';
import type { NoticeButton } from './PopupNotifyBase.ts';

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The name of the portal's money. */
    currency?: string;
  }
}

const ATLAS = 'AtlasPopupStyleOmbrel';
const WIDTH = 840;
const HEIGHT = 340;
/** A long text stays under the title band and clear of the buttons. */
const TEXT_TOP = 85;
const TEXT_MARGIN = 12;
const WRAP_WIDTH = 500;
const BROAD_WRAP_WIDTH = 740;
const FONT_SIZE = 30;
/** Room that a label leaves free on both sides of its button together. */
const BUTTON_MARGIN = 30;
/** Between the buttons, by their number. */
const GAPS = [0, 0, 60, 30];

/** The notice in the product's look. */
export class PopupNotifyStyle extends PopupNotifyBase {
  private titleText?: Text;

  constructor(owner: PopupOwner) {
    super(WIDTH, HEIGHT, owner);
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
      stroke: 0x66327e,
      strokeThickness: 6,
      lineJoin: 'round',
      dropShadow: true,
      dropShadowBlur: 5,
      dropShadowAngle: 1.6,
      dropShadowDistance: 2,
    });
    const text = languageText('key_titlePopup_THONGBAO').toUpperCase();
    this.titleText = this.addChild(new Text({ text, style, anchor: 0.5 }));
    this.titleText.position.set(WIDTH / 2 + 8, 45);
    this.titleText.eventMode = 'none';
  }

  protected messageStyle(): TextStyleRecord {
    const base: TextStyleRecord = {
      fontFamily: 'Arial',
      fontSize: FONT_SIZE,
      fill: '#ffffff',
      stroke: 0,
      strokeThickness: 2,
      align: 'center',
    };
    return {
      ...base,
      wordWrap: true,
      wordWrapWidth: WRAP_WIDTH,
      tagStyles: {
        default: base,
        b: base,
        B: base,
        i: { ...base, fontStyle: 'italic' },
        size26BoldcolorFF0000: { ...base, fill: '#ff0000' },
        color_034261: { ...base, fill: '#034261' },
      },
    };
  }

  protected makeButtons(): void {
    this.addButton('btnConfirm', 'btnBlue', listText('Agree'));
    this.addButton('btnAgree', 'btnBlue', listText('Agree'));
    this.addButton('btnDisagree', 'btnRed', listText('Cancel'));
    this.addButton('btnAlwaysDisagree', 'btnRed', listText('Cancel'));
    this.addButton('btnRefresh', 'btnBlue', listText('Refresh'));
    this.addButton('btnNapGold', 'btnBlue', `${listText('Popup_Nap')} ${PreLoaderConfig.currency ?? ''}`.trim());
    this.addButton('btnThoat', 'btnRed', listText('Exit'));
    this.addButton('btnUpdateVip', 'btnRed', languageText('key_update_vip'));
  }

  private addButton(name: NoticeButton, frame: string, label: string): void {
    const button = new SpriteButton(texture(ATLAS, frame), name);
    button.anchor.set(0.5);
    button.visible = false;
    const style = { fontFamily: 'Arial', fontSize: FONT_SIZE, fontWeight: 'bold', fill: 0xffffff } as const;
    fitFontSize(button.createLabel(label.toUpperCase(), style), button.texture.width - BUTTON_MARGIN);
    this._buttons.set(name, this.addChild(button));
  }

  protected layOut(buttons: Container[]): void {
    const gap = GAPS[buttons.length] ?? 30;
    const row = buttons.reduce((width, button) => width + button.width + gap, -gap);
    let left = (WIDTH - row) / 2;
    let top = HEIGHT;
    for (const button of buttons) {
      button.position.set(left + button.width / 2, HEIGHT - button.height - (buttons.length > 2 ? 20 : 10));
      left += button.width + gap;
      top = Math.min(top, button.y - button.height / 2);
    }
    this.placeMessage(top - TEXT_MARGIN);
  }

  /** In the middle of the box, but never over its title or its buttons: a long text gets broader and smaller. */
  private placeMessage(bottom: number): void {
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

  protected onDeposit(): void {
    this.hide();
    ClientWebHelper.showDeposit();
  }
}
