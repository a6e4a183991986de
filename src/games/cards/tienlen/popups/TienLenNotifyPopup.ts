import { Container } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import type { PopupHandler as Handler, PopupOwner } from '../../../../core/ports/popups.ts';
import { stringText } from '../../../../core/texts.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { reloadPage } from '../../../../core/utilities/reloadPage.ts';
import { MultiStyleText } from '../../../../ui/extensions/MultiStyleText.ts';
import type { SpriteButton } from '../../../../ui/widgets/SpriteButton.ts';
import { BUTTONS } from '../atlases.ts';
import { bold, plain, spriteButton, wrapped } from '../widgets/pieces.ts';
import { TienLenNotifyPopupBase } from './TienLenNotifyPopupBase.ts';

const MARGIN = 30;
/** At their own size its letters and buttons are too small for a phone. */
const SCALE = 1.6;
/** A longer line would push the close button off the stage. */
const WIDEST_TEXT = 690;

const TEXT_STYLES = {
  default: wrapped(plain(14), WIDEST_TEXT),
  b: { fontWeight: 'bold' },
  B: { fontWeight: 'bold' },
  i: { fontStyle: 'italic' },
  size26BoldcolorFF0000: bold(26, 0xff0000),
  color_034261: { ...bold(14, 0x034261), align: 'left' },
} as const;

const LOOKS = {
  btnAgree: ['BtnGreen', 'txtAnswerYes'],
  btnConfirm: ['BtnGreen', 'txtAnswerYes'],
  btnNapGold: ['BtnGreen', 'AddCoin'],
  btnRefresh: ['BtnGreen', 'lblRefresh'],
  btnDisagree: ['BtnRed', 'txtAnswerNo'],
  btnAlwaysDisagree: ['BtnRed', 'txtAlwaysNo'],
  btnCloseBox: ['BtnRed', 'lblClose'],
} as const;

type ButtonName = keyof typeof LOOKS;
/** The buttons to show, from left to right, each with what it does before the popup hides. */
type Choices = Partial<Record<ButtonName, Handler | undefined>>;

/** The card game's message box, sized to its text. Each notice replaces the one before. */
export class TienLenNotifyPopup extends TienLenNotifyPopupBase {
  private readonly _box = this.addChildAt(new Container(), 0);
  private readonly _text = this._box.addChild(new MultiStyleText('', TEXT_STYLES));
  private readonly _buttons = new Map<ButtonName, SpriteButton>();
  private _choices: Choices = {};
  private _onClose?: Handler;

  constructor(controller: PopupOwner) {
    super(0, 0, undefined, controller);
    this.label = 'tienLenNotify';
    this.scale.set(SCALE);
    this._text.anchor.set(0.5);
    this._text.eventMode = 'none';
  }

  showNotify(text: string, onClose?: Handler): void {
    if (text) this._open(text, {}, onClose);
  }

  showPopupNotifyWithBtnConfirm(text: string, onConfirm?: Handler, onClose?: Handler): void {
    this._open(text, { btnConfirm: onConfirm }, onClose);
  }

  showPopupNotifyNapGold(text: string, _onConfirm?: Handler, onClose?: Handler): void {
    this._open(text, { btnNapGold: () => AppInfo.callPopupAddCoin() }, onClose);
  }

  showPopupNotifyWithBtnAgree(text: string, onAgree?: Handler, onClose?: Handler): void {
    this._open(text, { btnAgree: onAgree }, onClose);
  }

  showPopupNotifyWithBtnAgreeAndDisagree(
    text: string,
    onAgree?: Handler,
    onDisagree?: Handler,
    onClose?: Handler,
  ): void {
    this._open(text, { btnDisagree: onDisagree, btnAgree: onAgree }, onClose);
  }

  showPopupNotifyWithBtnAgreeAndDisagreeAndAlwayDisagree(
    text: string,
    onAgree?: Handler,
    onDisagree?: Handler,
    onClose?: Handler,
    onAlwaysNo?: Handler,
  ): void {
    this._open(text, { btnAgree: onAgree, btnDisagree: onDisagree, btnAlwaysDisagree: onAlwaysNo }, onClose);
  }

  showPopupNotifyWithBtnCloseBox(text: string, onAgree?: Handler, onClose?: Handler): void {
    this._open(text, { btnCloseBox: onAgree }, onClose);
  }

  /** It has no close button, though a tap on the shade still hides it. */
  showPopupNotifyCannotClose(text: string): void {
    this._open(text, {});
    this.btnClose.visible = false;
  }

  /** The shell may ask any game's message box for these two. */
  showPopupNotifyUpVip(text: string, onUpgrade?: Handler, onClose?: Handler): void {
    this.showPopupNotifyWithBtnConfirm(text, onUpgrade, onClose);
  }

  showPopupNotifyWithBtnRefresh(text: string): void {
    this._open(text, { btnRefresh: () => void reloadPage() });
  }

  override btnCloseClick(): void {
    const onClose = this._onClose;
    this.hide();
    onClose?.();
  }

  override hide(): void {
    super.hide();
    this.resetCallback();
  }

  /** Closes the notice if it is open and no other has taken its place. */
  withdraw(text: string): boolean {
    const isOpen = this.visible && this._text.text === StringUtils.replaceTagBR(text);
    if (isOpen) this.hide();
    return isOpen;
  }

  clearUI(): void {
    this._text.text = '';
    this.btnClose.visible = false;
    this.hideBtnItem();
  }

  resetCallback(): void {
    this._choices = {};
    this._onClose = undefined;
  }

  hideBtnItem(): void {
    for (const button of this._buttons.values()) button.visible = false;
  }

  private _open(text: string, choices: Choices, onClose?: Handler): void {
    this.clearUI();
    this.btnClose.visible = true;
    this._choices = choices;
    this._onClose = onClose;
    this._text.text = StringUtils.replaceTagBR(text);
    this._placeButtons((Object.keys(choices) as ButtonName[]).map((name) => this._getButton(name)));

    const { x, y, width, height } = this._box.getLocalBounds();
    this._box.position.set(MARGIN - x, MARGIN - y);
    this.updateSize(width + 2 * MARGIN, height + 2 * MARGIN);
    this.initBackGround();
    this.show();
  }

  /** In a centred row under the text. Three buttons stand closer than two. */
  private _placeButtons(buttons: SpriteButton[]): void {
    const gap = buttons.length > 2 ? MARGIN / 2 : MARGIN;
    let x = -buttons.reduce((sum, { width }) => sum + width + gap, -gap) / 2;
    for (const button of buttons) {
      button.visible = true;
      button.currentState = 'up';
      button.position.set(x, this._text.height / 2 + MARGIN);
      x += button.width + gap;
    }
  }

  private _getButton(name: ButtonName): SpriteButton {
    const made = this._buttons.get(name);
    if (made) return made;
    const [frame, key] = LOOKS[name];
    const button = spriteButton(name, { atlas: BUTTONS, frame, text: stringText(key), style: bold(15) }, () => {
      this._choices[name]?.();
      this.hide();
    });
    this._buttons.set(name, button);
    return this._box.addChild(button);
  }
}
