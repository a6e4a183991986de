import { Container, Sprite, Text } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import type { LanguageOption } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { languageText } from '../../core/texts.ts';
import { getCookie } from '../../core/utilities/cookies.ts';
import { ErrorCode } from '../../net/protocol/ErrorCode.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { platform } from '../../platform/Platform.ts';
import { askToSignOut } from '../../popups/settings/askToSignOut.ts';
import { ClientWebHelper } from '../../portal/ClientWebHelper.ts';
import type { PlayerRecord } from '../../portal/features/UserInfoClientWebHelper.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';
import { KEY_STACK_DIRECTION, UIStackContainer } from '../../ui/kit/UIStackContainer.ts';
import { switches } from '../../ui/SecondTap.ts';
import { makeButton } from '../makeButton.ts';
import { captionStyle } from '../textStyles.ts';
import { AvatarFrameHD } from './AvatarFrameHD.ts';
import { CoinBox } from './CoinBox.ts';
import { HeaderMenuItem, MENU_ITEM_SIZE } from './HeaderMenuItem.ts';
import type { HeaderMenuRecord } from './HeaderMenuItem.ts';
import { LanguageMenu } from './LanguageMenu.ts';
import { LobbyHeaderCenter } from './LobbyHeaderCenter.ts';

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The header's menu, from right to left. */
    HeaderOmbrel?: HeaderMenuRecord[];
    /** The app's id in the phone's store. */
    IDAppChPlay?: string;
  }
}

/** The list of fish rooms, which the back button closes. */
export interface RoomListOwner {
  checkShowGameRoom(): boolean;
  hideGameRoom(): void;
}

const ATLAS = 'AtlasLobby';
const MENU_RIGHT = 1230;
const MENU_GAP = 20;
const GIFT_CODE = { x: 920, y: 50 };
/** Of the mini games' button, which stands beside a menu of up to four. */
const MINI = { x: 970, y: 70, radius: 45, fromMenu: 56 };

/** The bar along the top of the lobby: the player, the coins and the menu. */
export class LobbyHeader extends Container {
  static readonly KEY_EVENT = 'event';
  static readonly KEY_ANDROID = 'android';
  static readonly KEY_MAIL = 'mail';
  static readonly KEY_SETTING = 'setting';
  static readonly KEY_LANGUAGE = 'language';

  private readonly _center = new LobbyHeaderCenter({ x: AppInfo.appRealWidth / 2 });
  private readonly _btnBack: Sprite;
  private readonly _compoAvatar = new AvatarFrameHD();
  private readonly _containerCoin = new CoinBox();
  private readonly _menu = new UIStackContainer(false);
  private readonly _languageMenu = new LanguageMenu();

  constructor(private readonly _rooms: RoomListOwner) {
    super({ label: 'lobbyHeader' });
    const background = new Sprite(texture(ATLAS, 'HDBgHeader'));
    background.width = AppInfo.appRealWidth;
    const middle = background.height / 2;
    this._btnBack = new Sprite({ texture: texture(ATLAS, 'HDBtnBack'), anchor: 0.5, label: 'btnBack' });
    this._btnBack.position.set(this._btnBack.width / 2, middle);
    makeButton(this._btnBack, () => this._onBack());
    switches.add(this._btnBack);
    this._compoAvatar.position.set(120, 46);
    makeButton(this._compoAvatar, () => showOwnProfile());
    this._containerCoin.position.set(280, middle);
    this._center.y = middle - 4;
    this._initMenu(middle - 10);
    this.addChild(background, this._center, this._btnBack, this._compoAvatar, this._containerCoin, this._menu);
    this.addChild(this._languageMenu);
    this._showFlag(shownLanguage());
    this._languageMenu.chooseLangObservable.add((option) => this._showFlag(option));
    this._askForGiftCode();
  }

  /** A longer menu pushes it to the left. */
  get miniGameButtonPlace(): PointData {
    const menuEnd = MENU_RIGHT - (this._menu.children.length - 1) * (MENU_ITEM_SIZE + MENU_GAP);
    return { x: Math.min(MINI.x, menuEnd - MINI.fromMenu), y: MINI.y };
  }

  addBtnExchange(): void {
    this._center.addBtnExchange();
  }
  removeExchange(): void {
    this._center.removeExchange();
  }
  hideButtonHome(): void {
    this._btnBack.visible = false;
  }
  showButtonHome(): void {
    this._btnBack.visible = true;
  }

  updateDataLogin({ DisplayName, Coin, Vip, Avatar }: PlayerRecord): void {
    this._compoAvatar.updateName(DisplayName ?? '');
    if (Coin !== undefined) this.updateCoin(Coin);
    this.updateInfoVip(Vip?.Level ?? 0);
    this.updateUserAvatar(Avatar);
  }

  updateCoin(amount?: number): void {
    this._containerCoin.updateCoin(amount);
  }
  updateInfoVip(level: number): void {
    this._compoAvatar.updateVip(level);
  }
  updateUserAvatar(address: string | undefined): void {
    this._compoAvatar.updateAvatar(address);
  }
  updateNotifyMail(count: number): void {
    this._menuItem(LobbyHeader.KEY_MAIL)?.updateNotify(count);
  }

  clearLogout(): void {
    this.updateNotifyMail(0);
    this._compoAvatar.updateName('');
    this.updateCoin();
    this.updateInfoVip(0);
    this.updateUserAvatar('');
  }

  private _menuItem(name: string): HeaderMenuItem | null {
    return this._menu.getChildByLabel(name) as HeaderMenuItem | null;
  }

  private _initMenu(y: number): void {
    Object.assign(this._menu, {
      direction: KEY_STACK_DIRECTION.DIRECT_RIGHT_BOTTOM,
      space: MENU_GAP,
      widthCustom: MENU_ITEM_SIZE,
    });
    this._menu.position.set(MENU_RIGHT, y);
    for (const record of PreLoaderConfig.HeaderOmbrel ?? []) {
      this._menu.addChild(new HeaderMenuItem(record, (name) => this._onMenu(name)));
    }
    this._menu.updatePositionChild();
  }

  private _onMenu(name: string): void {
    if (name === LobbyHeader.KEY_EVENT) AppInfo.callFunctionCheckLogin(() => ClientWebHelper.showPopupEvent());
    else if (name === LobbyHeader.KEY_MAIL) AppInfo.callFunctionCheckLogin(() => ClientWebHelper.showPopupMessage());
    else if (name === LobbyHeader.KEY_SETTING) AppInfo.preLoader.popUpController.showPopupSettingLobbyForStyle();
    else if (name === LobbyHeader.KEY_LANGUAGE) this._languageMenu.show();
    else if (name === LobbyHeader.KEY_ANDROID) openStorePage();
  }

  private _onBack(): void {
    if (this._rooms.checkShowGameRoom()) this._rooms.hideGameRoom();
    // In the lobby itself, going back means leaving.
    else AppInfo.callFunctionCheckLogin(() => askToSignOut(AppInfo.preLoader.popUpController));
  }

  private _showFlag(option: LanguageOption | undefined): void {
    const item = this._menuItem(LobbyHeader.KEY_LANGUAGE);
    if (!item || !option) return;
    item.updateFlag(option.image);
    this._languageMenu.updatePosLang(item);
  }

  private _askForGiftCode(): void {
    ClientWebHelper.GetConfigServer(({ Code, Data }) => {
      if (Code === ErrorCode.WEBHelper.SUCCESS && Data?.IsShowGiftCode) this._addGiftCode();
    });
  }

  private _addGiftCode(): void {
    const icon = new Sprite({ texture: texture(ATLAS, 'IconGiftCode'), anchor: 0.5, label: 'btnGiftCode' });
    const label = new Text({ text: languageText('key_gift_code'), style: toTextStyle(captionStyle(15)), anchor: 0.5 });
    label.position.set(8, 16);
    const room = this.miniGameButtonPlace.x - MINI.radius;
    const reach = Math.max(icon.width / 2, label.x + label.width / 2);
    icon.position.set(Math.min(GIFT_CODE.x, room - reach), GIFT_CODE.y);
    icon.addChild(label);
    makeButton(icon, () => AppInfo.callFunctionCheckLogin(() => ClientWebHelper.showPopupEventNhapMaDuocTienBrisa()));
    this.addChild(icon);
  }
}

function shownLanguage(): LanguageOption | undefined {
  const key = getCookie('lang');
  if (!key) return PreLoaderConfig.DefaultLanguage.language;
  return PreLoaderConfig.LanguageOptionConfig.find((option) => option.key === key);
}

function showOwnProfile(): void {
  AppInfo.callFunctionCheckLogin(() =>
    AppInfo.preLoader.popUpController.showPopupUserInfoForStyle(AppInfo.myInfo.userID),
  );
}

function openStorePage(): void {
  const id = PreLoaderConfig.IDAppChPlay;
  if (!id) return;
  if (AppInfo.isRunAndroid) AppInfo.openAppFromGooglePlay(id);
  else platform.openWindow(`https://play.google.com/store/apps/details?id=${encodeURIComponent(id)}`, '_blank');
}
