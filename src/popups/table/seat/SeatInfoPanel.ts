import { gsap } from 'gsap';
import { Container, Sprite, Text } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { GlobalConstants } from '../../../core/GlobalConstants.ts';
import { hasTextures, texture } from '../../../net/resources/Atlases.ts';
import { Graphics } from '../../../ui/extensions/Graphics.ts';
import { fitFontSize, fitWidth, toTextStyle } from '../../../ui/extensions/text.ts';
import { AvatarPicture } from '../AvatarPicture.ts';
import { globalListenerController } from '../globalListenerController.ts';
import { EmotionPlayer } from './EmotionPlayer.ts';
import { SeatCoinText } from './SeatCoinText.ts';
import type { UserSeat } from './UserSeat.ts';

const AVATAR_SIZE = 74;
const PLATE_WIDTH = 81;
const PLATE_HEIGHT = 28;
const PLATE_Y = AVATAR_SIZE - 6;
const COIN_TEXT_Y = 66;
const VIP_SCALE = 0.4;

/** The visible parts of a seat, which it puts into the seat's layers. */
export class SeatInfoPanel {
  readonly txtNickName = new Text({
    text: '',
    style: toTextStyle({ fontFamily: 'Arial', fontSize: 11, fontWeight: 'bold', fill: 0xffffff }),
  });
  readonly txtCoin = new Text({
    text: '',
    style: toTextStyle({ fontFamily: 'Open Sans', fontSize: 12, fontWeight: 'bold', fill: 0xf6ff00 }),
  });
  /** The plate under the texts. */
  readonly _txtBG = Graphics.Rectangle(0, 0, PLATE_WIDTH, PLATE_HEIGHT, 0, 0.8, 1, 0x292929, 0.8);
  readonly _ctnAvatarMain = new Container({ label: 'avatar', x: 40, y: 37 });
  /** Marks the owner of the table, in games that have owners. */
  readonly owner_mc?: Sprite;
  readonly emotion = new EmotionPlayer();
  readonly coinText = new SeatCoinText(30);
  /** A text that the game itself writes and lets rise. */
  readonly panelCoinText = new Container({ y: COIN_TEXT_Y, visible: false });
  readonly txtPanelCoin = new Text({
    text: '',
    style: toTextStyle({ fontFamily: 'Arial', fontSize: 30, fontWeight: 'bold', fill: 0xfa5151 }),
  });

  private readonly _avatar = new AvatarPicture(AVATAR_SIZE - 5, { rim: AVATAR_SIZE });
  private readonly _iconVip = new Sprite({ anchor: 0.5, x: 70, y: 20 });

  constructor(private readonly _seat: UserSeat) {
    this._ctnAvatarMain.addChild(this._avatar);
    this._ctnAvatarMain.interactButtonMode = true;
    this._ctnAvatarMain.mouseclick = () => _seat.onAvatarClick();
    this._txtBG.y = PLATE_Y;
    this.panelCoinText.addChild(this.txtPanelCoin);
    _seat.LayerItem.addChild(this._ctnAvatarMain, this._txtBG, this.txtNickName, this.txtCoin, this._iconVip);
    if (!GlobalConstants.isGameNotHaveLobby()) {
      const mark = new Sprite({ texture: texture('AtlasBoardDefault', 'OwerIcon'), scale: 0.48, visible: false });
      this.owner_mc = _seat.LayerItem.addChild(mark);
      this.setPositionOwner(0);
    }
    _seat.LayerEffect.addChild(this.emotion, this.coinText, this.panelCoinText);
  }

  loadAvatar(path: string | undefined): void {
    this._avatar.show(path);
  }

  setPositionText(nickName: string, vipLevel: number): void {
    this.txtNickName.text = nickName;
    AppInfo.setStyleVip(this.txtNickName, vipLevel, 12);
    fitFontSize(this.txtNickName, PLATE_WIDTH - 4);
    this.txtNickName.position.set((PLATE_WIDTH - this.txtNickName.width) / 2, PLATE_Y);
    if (vipLevel > 0 && hasTextures('AtlasPopupVIPLobby', 'iconVip')) {
      AppInfo.setIconVip(this._iconVip, vipLevel, true);
      this._iconVip.scale.set(VIP_SCALE);
    }
    this._iconVip.visible = vipLevel > 0;
  }

  setPositionTextCoin(text: string): void {
    this.txtCoin.text = text;
    fitWidth(this.txtCoin, PLATE_WIDTH - 4);
    this.txtCoin.position.set((PLATE_WIDTH - this.txtCoin.width) / 2, PLATE_Y + 13);
  }

  setPositionOwner(x: number, y = 0): void {
    this.owner_mc?.position.set(x, y || -this.owner_mc.height / 2);
  }

  showOwner(): void {
    if (this.owner_mc) this.owner_mc.visible = true;
  }

  hideOwner(): void {
    if (this.owner_mc) this.owner_mc.visible = false;
  }

  onShowShopItemBar(): void {
    globalListenerController.onShowShopAsset(this._seat.UserId);
  }

  /** Lets the game's own text rise and fade. */
  PlayEffectCoin(): void {
    const text = this.panelCoinText;
    gsap.killTweensOf(text);
    this._seat.LayerEffect.addChild(text);
    Object.assign(text, { visible: true, alpha: 1, y: COIN_TEXT_Y });
    gsap.to(text, { y: COIN_TEXT_Y - 100, alpha: 0, duration: 4, ease: 'power1.out' });
  }
}
