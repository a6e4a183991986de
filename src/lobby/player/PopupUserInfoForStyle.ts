import { Container, NineSliceSprite, Sprite, Text } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import type { PopupOwner } from '../../core/ports/popups.ts';
import { listText } from '../../core/texts.ts';
import { Coin } from '../../core/utilities/coins.ts';
import { ErrorCode } from '../../net/protocol/ErrorCode.ts';
import { texture, textures } from '../../net/resources/Atlases.ts';
import { ClientWebHelper } from '../../portal/ClientWebHelper.ts';
import { UserInfoClientWebHelper } from '../../portal/features/UserInfoClientWebHelper.ts';
import type { PlayerRecord } from '../../portal/features/UserInfoClientWebHelper.ts';
import type { ApiReply } from '../../portal/web/callApi.ts';
import { UserInfoText } from '../../ui/chat/UserInfoText.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { fitFontSize, toTextStyle } from '../../ui/extensions/text.ts';
import { hideBehindPages } from '../../ui/isOutOfSight.ts';
import { sliceBorders } from '../../ui/sliceBorders.ts';
import { LabelButton } from '../../ui/widgets/LabelButton.ts';
import { StylePopupBase } from '../../ui/widgets/StylePopupBase.ts';
import { CompoAvatar } from './CompoAvatar.ts';

const ATLAS = 'AtlasPopupStyleOmbrel';
const COIN_FRAME_WIDTH = 300;
const COIN_FONT_SIZE = 40;
const HISTORY_TEXT_WIDTH = 180;

/** A player's picture, name, id and coins. */
export class PopupUserInfoForStyle extends StylePopupBase {
  private readonly _body = new Container({ label: 'body' });
  private readonly _avatar = new CompoAvatar();
  private readonly _lines = new UserInfoText();
  /** Behind the lines, and no wider than they need. */
  private readonly _plates = new Graphics();
  private _coinText?: Text;
  private _shownUser = 0;

  constructor(owner: PopupOwner) {
    super(867, 608, listText('Popup_UserInfo').toUpperCase(), undefined, owner);
    this.name = 'popupUserInfo';
    hideBehindPages(this);
  }

  override initContent(): void {
    this.addBackgroundBorder();
    this._body.position.set(this._w / 2, 200);
    this._avatar.y = 25;
    const coins = this._createCoinLine();
    coins.position.set(-coins.width / 2, 150);
    this._lines.y = 250;
    this._lines.updatePositionChild();
    this._plates.y = this._lines.y;
    this._body.addChild(this._avatar, coins, this._plates, this._lines);
    this.addChild(this._body);
  }

  override show(userId: number): void {
    super.show();
    // The coins stay until the reply, but never under another player's name.
    if (this._shownUser !== userId && this._coinText) this._coinText.text = '';
    this._shownUser = userId;
    this._avatar.isOwn = userId === AppInfo.myInfo.userID;
    this.showDataDefault();
    const onReply = ({ Code, Data }: ApiReply<PlayerRecord>): void => {
      // Meanwhile the popup may have been opened for somebody else.
      if (Code === ErrorCode.WEBHelper.SUCCESS && Data && this._shownUser === userId) this.updateUserInfo(Data);
    };
    if (userId === AppInfo.myInfo.userID) UserInfoClientWebHelper.LoadInfo(onReply);
    else UserInfoClientWebHelper.LoadInfoUserViaID(userId, onReply);
  }

  showDataDefault(): void {
    this._lines.hide();
    this._avatar.showAvatarDefault();
  }

  override updateUserInfo({ Avatar, DisplayName = '', UserId = 0, Coin: coins }: Partial<PlayerRecord>): void {
    this._lines.updateText(UserInfoText.KEY_DISPLAY_NAME, DisplayName);
    this._lines.updateText(UserInfoText.KEY_USER_ID, UserId);
    const { width } = this._lines;
    this._lines.x = -width / 2;
    this._lines.show();
    this._plates.clear();
    for (const { y } of this._lines.children) this._plates.roundRect(-width / 2 - 30, y - 7, width + 60, 50, 25);
    this._plates.fill({ color: 0x0c0430, alpha: 0.5 });
    if (coins !== undefined) this._writeCoins(coins);
    this._avatar.updateAvatar(Avatar);
  }

  /** After an upload. One that failed leaves the old picture. */
  updateAvatar(link: string, message: string): void {
    if (this._shownUser === AppInfo.myInfo.userID) this._avatar.updateAvatar(link || AppInfo.MyInfo.avatar);
    if (!link) AppInfo.preLoader.popUpController.showPopupNotify(message);
  }

  private _createCoinLine(): Container {
    const frame = texture(ATLAS, 'bgText');
    const box = new NineSliceSprite({
      texture: frame,
      width: COIN_FRAME_WIDTH,
      height: frame.height,
      ...sliceBorders(26),
    });
    const middle = frame.height / 2;
    const icon = new Sprite({ texture: textures('AtlasBanCaGeneral', 'CoinWin')[0]!, anchor: 0.5, scale: 0.8 });
    icon.position.set(40, middle);
    this._coinText = new Text({
      style: toTextStyle({ fontFamily: 'Arial', fontWeight: 'bold', fontSize: COIN_FONT_SIZE, fill: 0xfff2a0 }),
      anchor: { x: 1, y: 0.5 },
      x: COIN_FRAME_WIDTH - 15,
      y: middle,
    });
    this._writeCoins(0);

    const style = { fontFamily: 'Arial', fontWeight: 'bold', fontSize: 30, fill: 0xffffff } as const;
    const history = new LabelButton(
      texture(ATLAS, 'btnGreenRadius'),
      listText('Popup_HistoryCoin').toUpperCase(),
      style,
    );
    history.name = 'btnHistory';
    history.updatePosText({ x: 0, y: -3 });
    if (history.checkTextOutSize()) history.resizeTextName(HISTORY_TEXT_WIDTH);
    history.position.set(COIN_FRAME_WIDTH + 10 + history.width / 2, history.height / 2);
    history.pointerTap(() => AppInfo.callFunctionCheckLogin(() => ClientWebHelper.showPopupHistoryCoin()));
    return new Container({ children: [box, icon, this._coinText, history] });
  }

  private _writeCoins(amount: number): void {
    if (!this._coinText) return;
    this._coinText.style.fontSize = COIN_FONT_SIZE;
    this._coinText.text = Coin(amount);
    fitFontSize(this._coinText, COIN_FRAME_WIDTH - 90);
  }
}
