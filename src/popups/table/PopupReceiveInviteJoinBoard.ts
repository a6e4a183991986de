import { Text } from 'pixi.js';
import type { FederatedEvent } from 'pixi.js';
import type { PopupHandler, PopupOwner } from '../../core/ports/popups.ts';
import { isSkin } from '../../core/skin.ts';
import { messageText } from '../../core/texts.ts';
import { Timer } from '../../core/Timer.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { MultiStyleText } from '../../ui/extensions/MultiStyleText.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../ui/extensions/text.ts';
import type { Button } from '../../ui/themed/Button.ts';
import { boldFontName, fontName } from '../../ui/widgets/fontName.ts';
import { AvatarItem } from './AvatarItem.ts';
import { tableButton } from './tableButton.ts';
import { GamePopupBase } from '../../ui/widgets/GamePopupBase.ts';

const WIDTH = 450;
const HEIGHT = 400;
/** With a line for a solo or shared-pot table, on skin D. */
const TALL_HEIGHT = 440;
const BAND = { y: 28, width: 300, height: 29 };
const MESSAGE_Y = 83;
const LOOKS = ['BtnGreen', 'BtnGreenHover', 'BtnGreenDown'];
const SKIN_D_LOOKS = [
  'BTN_DongYPopupEnterPasswordUp',
  'BTN_DongYPopupEnterPasswordOver',
  'BTN_DongYPopupEnterPasswordDown',
];

/** Another player invites to a table. Without an answer it goes by itself, and the server hears nothing. */
export class PopupReceiveInviteJoinBoard extends GamePopupBase {
  /** Milliseconds for an answer. */
  timeOut = 10000;

  private readonly _compoPubAvatar = new AvatarItem();
  private _txt_Message?: MultiStyleText;
  private _btnAgree?: Button;
  private _accept?: PopupHandler;
  private _decline?: PopupHandler;
  private readonly _visibleTimer = new Timer(this.timeOut, 1, null, () => this.hide());

  constructor(owner: PopupOwner) {
    super(WIDTH, HEIGHT, undefined, undefined, owner);
    this.name = 'popupReceiveInviteJoinBoard';
  }

  override initContent(): void {
    const plain: TextStyleRecord = { fontFamily: fontName('OpenSans'), fontSize: 14, fill: 0xffffff, align: 'center' };
    const band = Graphics.RoundedRect(0, 0, BAND.width, BAND.height, 9, 0x9046c7);
    band.position.set((WIDTH - BAND.width) / 2 + 27, BAND.y);
    const style = toTextStyle({ ...plain, fontSize: 15, align: 'left' });
    band.addChild(new Text({ text: messageText('ContentPopupInviteJoinBoard'), style, x: 19, y: 5 }));

    this._compoPubAvatar.RemoveEvent();
    this._compoPubAvatar.position.copyFrom(isSkin('D') ? { x: 27, y: -15 } : { x: 7, y: -25 });
    this._compoPubAvatar.scale.set(0.85);

    this._txt_Message = new MultiStyleText('', {
      default: { ...plain, wordWrap: true, wordWrapWidth: BAND.width },
      b: { ...plain, fontFamily: boldFontName(), fontWeight: 'bold' },
      colorBold034261: { ...plain, fontWeight: 'bold', fill: '#034261' },
    });
    this._txt_Message.anchor.set(0.5, 0);
    this._txt_Message.position.set(WIDTH / 2, MESSAGE_Y);

    this._btnAgree = tableButton('btnAgree', isSkin('D') ? SKIN_D_LOOKS : LOOKS, messageText('txtAnswerYes'));
    this._btnAgree.mouseclick = () => this._answer(this._accept);
    this.addChild(this._compoPubAvatar, band, this._txt_Message, this._btnAgree);
  }

  /**
   * The text is "name|level|coins|picture|rules|solo|shared pot". Each invitation replaces the one before
   * and has the whole time for its answer.
   */
  showMessageInvitePlay(text: string, accept?: PopupHandler, decline?: PopupHandler): void {
    const [nickName, level, coin, avatar, rules = '', solo, gopGa] = text.split('|');
    this._accept = accept;
    this._decline = decline;
    this._compoPubAvatar.show({
      UserId: 0,
      NickName: nickName,
      Level: Number(level) || 0,
      Coin: coin,
      AvatarFullPath: avatar,
    });
    this.updateSize(WIDTH, isSkin('D') && (solo === 'true' || gopGa === 'true') ? TALL_HEIGHT : HEIGHT);
    this.initBackGround();
    this._btnAgree?.position.set((WIDTH - this._btnAgree.width) / 2, this._h - 2 * this._btnAgree.height);
    const lines = [rules.replace(/<br ?\/>/gi, '\n\n')];
    if (solo === 'true') lines.push(messageText('txtSolo'));
    if (gopGa === 'true') lines.push(messageText('txtGopGa', 'Bàn Góp Gà'));
    const message = lines.join('\n').trim() || messageText('txtNoRule', 'Không áp dụng luật');
    if (this._txt_Message) this._txt_Message.text = message;
    this._visibleTimer.Interval = this.timeOut;
    this._visibleTimer.Start(true);
  }

  override btnCloseClick(event?: FederatedEvent): void {
    event?.stopPropagation();
    this._answer(this._decline);
  }

  override hide(): void {
    this._visibleTimer.Stop();
    super.hide();
  }

  override dispose(): void {
    this._visibleTimer.Stop();
    super.dispose();
  }

  private _answer(action?: PopupHandler): void {
    this.hide();
    action?.();
  }
}
