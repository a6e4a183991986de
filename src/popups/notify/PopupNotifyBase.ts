import { Container, NineSliceSprite, Text } from 'pixi.js';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { isSkin } from '../../core/skin.ts';
import { Timer } from '../../core/Timer.ts';
import type { PopupHandler, PopupOwner } from '../../core/ports/popups.ts';
import { languageText, listText } from '../../core/texts.ts';
import { reloadPage } from '../../core/utilities/reloadPage.ts';
import { StringUtils } from '../../core/utilities/StringUtils.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { ClientWebHelper } from '../../portal/ClientWebHelper.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../ui/extensions/text.ts';
import { switches } from '../../ui/SecondTap.ts';
import { sliceBorders } from '../../ui/sliceBorders.ts';
import { Button } from '../../ui/themed/Button.ts';
import { fontName } from '../../ui/widgets/fontName.ts';
import { PopupBase } from '../../ui/widgets/PopupBase.ts';
import { SpriteButton } from '../../ui/widgets/SpriteButton.ts';

export type NoticeButton =
  | 'btnConfirm'
  | 'btnAgree'
  | 'btnDisagree'
  | 'btnAlwaysDisagree'
  | 'btnRefresh'
  | 'btnNapGold'
  | 'btnThoat'
  | 'btnUpdateVip';

export interface NoticeButtonLook {
  label: string;
  /** Shows the error picture. */
  isNegative: boolean;
}

const ATLAS = 'AtlasPopupBrisa';
export const WRAP_WIDTH = 500;
const BUTTON_GAP = 60;
const BOTTOM = 30;

interface Notice {
  /** The buttons to show, from left to right, each with what it does. Without a handler a button does nothing. */
  buttons?: [NoticeButton, PopupHandler | undefined][];
  /** What the close control does; without one it does nothing. */
  onClose?: PopupHandler;
  hasCloseControl?: boolean;
  autoCloseMs?: number;
}

/**
 * The app's one message box. Each notice replaces the one before with its text, buttons, handlers and time-out.
 * A handler is all that its button does: one that wants the notice closed closes it.
 */
export class PopupNotifyBase extends PopupBase {
  protected _textContent?: Text;
  protected readonly _buttons = new Map<NoticeButton, Container>();
  protected readonly _timeDelayToClose = new Timer(1000, 1, null, () => this.hide());

  private readonly _close: PopupHandler = () => this.hide();

  protected readonly fontSize: number = 26;

  constructor(owner: PopupOwner, width = 757, height = 382) {
    super(width, height, listText('Popup_Notify'), new Container(), owner);
    switches.add(this);
  }

  override initBackGround(): void {
    this.draggable = true;
    const size = { width: this._w, height: this._h };
    this.bgPopup = this.addChild(
      new NineSliceSprite({ texture: texture(ATLAS, 'bgNotify'), ...sliceBorders(60), ...size }),
    );
    this.bgPopup.interactive = true;
    const close = this.addChild(new SpriteButton(texture(ATLAS, 'btnClose'), 'btnClose'));
    close.useTween = close.useTweenDown = false;
    close.position.set(this._w - close.width - 5, 10 - close.height / 2);
    this.btnClose = close;
  }

  override initHeader(): void {
    const style = toTextStyle({
      fontFamily: fontName('ICIELGOTHAM'),
      fontSize: 35,
      fill: [0xffff00, 0xffff76, 0xffc516, 0xffd519],
      fillGradientStops: [0.2, 0.5, 0.55, 0.8],
    });
    const text = this.headerName?.toUpperCase() ?? '';
    this.txtHeader = this.addChild(new Text({ text, style, anchor: { x: 0.5, y: 0 }, eventMode: 'none' }));
    this.txtHeader.position.set(this._w / 2 - (isSkin('C') ? 55 : 0), 20);
  }

  override initContent(): void {
    this._textContent = new Text({ style: toTextStyle(messageStyle(this.fontSize)) });
    this._textContent.eventMode = 'none';
    this.content?.addChild(this._textContent);
    if (this.content) this.addChild(this.content);
    for (const [name, look] of noticeButtons()) {
      const button = this.addChild(this._getButton(name, look));
      button.visible = false;
      this._buttons.set(name, button);
    }
  }

  showNotify(text: string, onClose: PopupHandler = this._close, autoCloseMs = 0): void {
    this._present(text, { onClose, autoCloseMs });
  }

  showPopupNotifyWithBtnConfirm(text: string, onConfirm?: PopupHandler, onClose?: PopupHandler): void {
    this._present(text, { buttons: [['btnConfirm', onConfirm]], onClose });
  }

  /** The deposit button always opens the deposit dialog; the callers' own handler isn't needed. */
  showPopupNotifyNapGold(
    text: string,
    _depositAction?: PopupHandler,
    onClose: PopupHandler = this._close,
    onExit?: PopupHandler,
    showExit = false,
  ): void {
    const exit: [NoticeButton, PopupHandler | undefined][] = showExit ? [['btnThoat', onExit]] : [];
    this._present(text, { buttons: [...exit, ['btnNapGold', () => this._onDeposit()]], onClose });
  }

  showPopupNotifyUpVip(text: string, onUpgrade?: PopupHandler, onClose?: PopupHandler): void {
    this._present(text, { buttons: [['btnUpdateVip', onUpgrade]], onClose });
  }

  showPopupNotifyCannotClose(text: string, autoCloseMs = -1): void {
    this._present(text, { hasCloseControl: false, autoCloseMs });
  }

  showPopupNotifyWithBtnAgree(text: string, onAgree?: PopupHandler, onClose: PopupHandler = this._close): void {
    this._present(text, { buttons: [['btnAgree', onAgree]], onClose });
  }

  showPopupNotifyWithBtnRefresh(text: string): void {
    this._present(text, { buttons: [['btnRefresh', () => this.onReload()]], hasCloseControl: false });
  }

  showPopupNotifyWithBtnAgreeAndDisagree(
    text: string,
    onAgree?: PopupHandler,
    onDisagree: PopupHandler = this._close,
    onClose: PopupHandler = this._close,
  ): void {
    const buttons: Notice['buttons'] = [
      ['btnAgree', onAgree],
      ['btnDisagree', onDisagree],
    ];
    this._present(text, { buttons, onClose });
  }

  /** The "don't ask again" choice isn't stored here; that is up to the handler. */
  showPopupNotifyWithBtnAgreeAndDisagreeAndAlwayDisagree(
    text: string,
    onAgree?: PopupHandler,
    onDisagree: PopupHandler = this._close,
    onClose?: PopupHandler,
    onAlwaysDisagree?: PopupHandler,
  ): void {
    const buttons: Notice['buttons'] = [
      ['btnAgree', onAgree],
      ['btnDisagree', onDisagree],
      ['btnAlwaysDisagree', onAlwaysDisagree],
    ];
    this._present(text, { buttons, onClose });
  }

  override hide(): void {
    this._timeDelayToClose.Stop();
    super.hide();
  }

  /** The notice stays until the new page comes, unless its reason has gone before. */
  onReload(): void {
    void reloadPage(() => this.visible);
  }

  /** In this look a tap also closes the notice, whatever its handler does. */
  protected _getButton(name: NoticeButton, { label, isNegative }: NoticeButtonLook): Container {
    const button = Button.FromTexture(texture(ATLAS, isNegative ? 'btnBrisaCancel' : 'btnBrisa'));
    button.name = name;
    button.createLabel(label.toUpperCase(), { fontSize: 30, fontWeight: '600', fill: 0xffffff });
    button.scale.set(0.8);
    button.pointerTap(() => this.hide());
    return button;
  }

  /** Places the text and the buttons of the notice that is about to be shown. */
  protected layOut(buttons: Container[]): void {
    const text = this._textContent;
    text?.position.set((this._w - text.width) / 2, (this._h - text.height) / 2);
    let left = (this._w - buttons.reduce((width, button) => width + button.width + BUTTON_GAP, -BUTTON_GAP)) / 2;
    for (const button of buttons) {
      button.position.set(left, this._h - button.height - BOTTOM);
      left += button.width + BUTTON_GAP;
    }
  }

  private _onDeposit(): void {
    this.hide();
    ClientWebHelper.showDeposit();
  }

  private _present(text: string, { buttons = [], onClose, hasCloseControl = true, autoCloseMs = 0 }: Notice): void {
    this._timeDelayToClose.Stop();
    if (this._textContent) this._textContent.text = StringUtils.replaceTagBR(text);
    if (this.btnClose) {
      this.btnClose.visible = hasCloseControl;
      this.btnClose.mouseclick = onClose;
    }
    for (const button of this._buttons.values()) {
      button.visible = false;
      button.mouseclick = undefined;
    }
    const shown = buttons.map(([name, handler]) => {
      const button = this._buttons.get(name)!;
      button.visible = true;
      button.mouseclick = handler;
      return button;
    });
    this.layOut(shown);
    // Some games show their notice without asking its controller; off the stack it would not be seen.
    if (!this.parent) this.popUpController.onShowPopup?.(this);
    this.show();
    if (autoCloseMs > 0) {
      this._timeDelayToClose.Interval = autoCloseMs;
      this._timeDelayToClose.Start();
    }
  }
}

function noticeButtons(): [NoticeButton, NoticeButtonLook][] {
  const look = (label: string, isNegative = false): NoticeButtonLook => ({ label, isNegative });
  return [
    ['btnConfirm', look(listText('Agree'))],
    ['btnAgree', look(listText('Agree'))],
    ['btnDisagree', look(listText('Cancel'), true)],
    ['btnAlwaysDisagree', look(listText('Cancel'), true)],
    ['btnRefresh', look(listText('Refresh'))],
    ['btnNapGold', look(`${listText('Popup_Nap')} ${PreLoaderConfig.currency ?? ''}`.trim())],
    ['btnThoat', look(listText('Exit'), true)],
    ['btnUpdateVip', look(languageText('key_update_vip'))],
  ];
}

function messageStyle(fontSize: number): TextStyleRecord {
  const base: TextStyleRecord = {
    fontFamily: 'Arial',
    fontSize,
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
