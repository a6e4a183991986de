import { gsap } from 'gsap';
import { Text } from 'pixi.js';
import type { PopupHandler } from '../../core/ports/popups.ts';
import { listText, stringText } from '../../core/texts.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { Textures } from '../../net/resources/loadLists.ts';
import { fitWidth, toTextStyle } from '../../ui/extensions/text.ts';
import { switches } from '../../ui/SecondTap.ts';
import { LabelButton } from '../../ui/widgets/LabelButton.ts';
import { PopupPanel } from './PopupPanel.ts';

/** Two of them fit side by side. */
const BUTTON_WIDTH = 185;

export interface Notice {
  /** The close button; on unless false. */
  canClose?: boolean;
  /** A tap beside the notice doesn't close it. */
  blocks?: boolean;
  onAgree?: PopupHandler;
  onDisagree?: PopupHandler;
  /** Both may be there without a handler. */
  buttons?: 0 | 1 | 2;
  onHide?: PopupHandler;
  /** Seconds after which the notice goes by itself. */
  lasts?: number;
}

/** A text with no, one or two buttons. */
export class NotifyPopup extends PopupPanel {
  readonly btnAgree = this._makeButton('BtnAccept', stringText('key_accept', listText('Agree')));
  readonly btnDisagree = this._makeButton('BtnCancel', stringText('key_cancel', listText('Cancel')));
  readonly content: Text;

  private _notice: Notice = {};
  private _hiding?: gsap.core.Tween;

  constructor() {
    super(stringText('key_title_notify', listText('Popup_Notify')));
    this.useThemeBox();
    const style = toTextStyle({
      fontFamily: 'Arial',
      fontSize: 24,
      fill: 0xffffff,
      align: 'center',
      wordWrap: true,
      wordWrapWidth: 420,
      breakWords: true,
    });
    this.content = this.addChild(new Text({ style, anchor: 0.5 }));
    switches.add(this);
    this.btnAgree.pointerTap(() => this._answer(this._notice.onAgree));
    this.btnDisagree.pointerTap(() => this._answer(this._notice.onDisagree));
  }

  showNotice(text: string, notice: Notice = {}): void {
    const { canClose = true, blocks = false, buttons = 0, lasts } = notice;
    const { popupWidth: width, popupHeight: height } = this;
    this._hiding?.kill();
    this._notice = notice;
    this.content.text = text;
    this.content.position.set(width / 2, height / 2 + (buttons ? -20 : 10));
    this.btnClose.visible = canClose;
    this.btnAgree.visible = buttons > 0;
    this.btnDisagree.visible = buttons > 1;
    this.btnAgree.position.set(width / (buttons > 1 ? 4 : 2), (height * 3) / 4);
    this.btnDisagree.position.set((width * 3) / 4, (height * 3) / 4);
    this.show();
    this.popupManager?.blockInteractive(blocks);
    if (lasts) this._hiding = gsap.delayedCall(lasts, () => this.hide());
  }

  override hide(): void {
    this._hiding?.kill();
    const { onHide } = this._notice;
    this._notice = {};
    super.hide();
    onHide?.();
  }

  /** The notice lives as long as its manager. */
  override dispose(): void {}

  private _answer(handler?: PopupHandler): void {
    handler?.();
    this.hide();
  }

  private _makeButton(frame: string, caption: string): LabelButton {
    const face = Textures.get(frame) ?? texture('AtlasFunny1Button', frame);
    const button = this.addChild(new LabelButton(face, caption, { fontFamily: 'Arial', fontSize: 20, fill: 0xffffff }));
    button.label = frame === 'BtnAccept' ? 'agree' : 'disagree';
    button.resizeTextName(face.width - 20);
    fitWidth(button, BUTTON_WIDTH);
    return button;
  }
}
