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
import { fontName } from '../../ui/widgets/fontName.ts';
import { AvatarItem } from './AvatarItem.ts';
import { tableButton } from './tableButton.ts';
import { GamePopupBase } from '../../ui/widgets/GamePopupBase.ts';

const WIDTH = 450;
const HEIGHT = 400;
/** With a line for a solo or shared-pot table, on skin D. */
const TALL_HEIGHT = 440;
const BAND = { x: 110, y: 34, width: 310, height: 34 };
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

  private readonly compoPubAvatar = new AvatarItem();
  private txt_Message?: MultiStyleText;
  private accept?: PopupHandler;
  private decline?: PopupHandler;
  private readonly visibleTimer = new Timer(this.timeOut, 1, null, () => this.hide());

  constructor(owner: PopupOwner) {
    super(WIDTH, HEIGHT, undefined, undefined, owner);
    this.name = 'popupReceiveInviteJoinBoard';
  }

  override initContent(): void {
    const font = fontName('OpenSans');
    const band = Graphics.RoundedRect(BAND.x, BAND.y, BAND.width, BAND.height, 9, 0x9046c7);
    const style = toTextStyle({ fontFamily: font, fontSize: 17, fill: 0xffffff });
    const title = new Text({ text: messageText('ContentPopupInviteJoinBoard'), style, anchor: { x: 0, y: 0.5 } });
    title.position.set(BAND.x + 16, BAND.y + BAND.height / 2);
    this.compoPubAvatar.RemoveEvent();
    this.compoPubAvatar.position.set(8, -22);

    const plain: TextStyleRecord = { fontFamily: font, fontSize: 17, fill: 0xffffff, align: 'center' };
    this.txt_Message = new MultiStyleText('', {
      default: { ...plain, wordWrap: true, wordWrapWidth: WIDTH - 60 },
      b: { ...plain, fontWeight: 'bold' },
      colorBold034261: { ...plain, fontWeight: 'bold', fill: 0x8fd8ff },
    });
    this.txt_Message.anchor.set(0.5, 0);
    this.txt_Message.position.set(WIDTH / 2, 145);

    const looks = isSkin('D') ? SKIN_D_LOOKS : LOOKS;
    const agree = tableButton('btnAgree', looks, messageText('txtAnswerYes'), { fontSize: 20, fill: 0x16300a });
    agree.position.set((WIDTH - agree.width) / 2, HEIGHT - 80);
    agree.mouseclick = () => this.answer(this.accept);
    this.addChild(band, title, this.compoPubAvatar, this.txt_Message, agree);
  }

  /**
   * The text is "name|level|coins|picture|rules|solo|shared pot". Each invitation replaces the one before
   * and has the whole time for its answer.
   */
  showMessageInvitePlay(text: string, accept?: PopupHandler, decline?: PopupHandler): void {
    const [nickName, level, coin, avatar, rules = '', solo, gopGa] = text.split('|');
    this.accept = accept;
    this.decline = decline;
    this.compoPubAvatar.show({
      UserId: 0,
      NickName: nickName,
      Level: Number(level) || 0,
      Coin: coin,
      AvatarFullPath: avatar,
    });
    this.updateSize(WIDTH, isSkin('D') && (solo === 'true' || gopGa === 'true') ? TALL_HEIGHT : HEIGHT);
    const lines = [rules.replace(/<br ?\/>/gi, '\n\n')];
    if (solo === 'true') lines.push(messageText('txtSolo'));
    if (gopGa === 'true') lines.push(messageText('txtGopGa', 'Bàn Góp Gà'));
    const message = lines.join('\n').trim() || messageText('txtNoRule', 'Không áp dụng luật');
    if (this.txt_Message) this.txt_Message.text = message;
    this.visibleTimer.Interval = this.timeOut;
    this.visibleTimer.Start(true);
  }

  override btnCloseClick(event?: FederatedEvent): void {
    event?.stopPropagation();
    this.answer(this.decline);
  }

  override hide(): void {
    this.visibleTimer.Stop();
    super.hide();
  }

  override dispose(): void {
    this.visibleTimer.Stop();
    super.dispose();
  }

  private answer(action?: PopupHandler): void {
    this.hide();
    action?.();
  }
}
