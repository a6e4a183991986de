import { Container } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { GlobalConstants } from '../../../core/GlobalConstants.ts';
import { Coin } from '../../../core/utilities/coins.ts';
import { StringUtils } from '../../../core/utilities/StringUtils.ts';
import { CompoToolTipChat } from '../../../ui/chat/CompoToolTipChat.ts';
import { updateKickButton } from '../kickButton.ts';
import { SeatClock } from './SeatClock.ts';
import { SeatInfoPanel } from './SeatInfoPanel.ts';
import { SeatLevelBadge } from './SeatLevelBadge.ts';
import { SeatLevelUpEffect } from './SeatLevelUpEffect.ts';
import { SeatRankImage } from './SeatRankImage.ts';

declare module '../../../core/AppInfo.ts' {
  interface AppInfoOperations {
    isGameXiTo?: boolean;
    isGameLieng?: boolean;
    isGameCaoRua?: boolean;
    isGamePoker?: boolean;
  }
}

type Attached = Container & { resetData?(): void; dispose?(): void };

const NAME_LENGTH = 12;

/**
 * The seat of one player at a table. It knows nothing of the room: the scene copies a user's data into it,
 * hides it when the user leaves, and fills it again for the next one.
 */
export class UserSeat extends Container {
  static readonly LEFT = 1;
  static readonly RIGHT = 2;

  // Bottom to top
  readonly LayerBG = this.addChild(new Container());
  readonly LayerItem = this.addChild(new Container());
  readonly LayerPopup = this.addChild(new Container());
  readonly LayerEffect = this.addChild(new Container({ eventMode: 'none' }));

  readonly main_movie = new SeatInfoPanel(this);
  readonly clock_mc = this.LayerEffect.addChild(new SeatClock());
  readonly tooltipChat_mc = this.LayerEffect.addChild(new CompoToolTipChat());
  levelUp?: SeatLevelUpEffect;
  UserSeat_mc?: Attached;
  ActionToolTip?: Container;

  UserId = 0;
  UserType = 0;
  IsMe = false;
  Sex = '';
  /** Counted from the player's own seat. */
  IndexStartFromMe = 1;
  PositionSeat = -1;
  VipPoint = 0;
  CategoryUser = 0;
  AssociationId = 0;
  BangName = '';

  _coin = 0;
  private _currency = 'G';
  private _nickName = '';
  private _vipLevel = 0;
  private _level = 0;
  private _viewerType = 0;
  private _playerNo = 1;
  private readonly _levelBadge?: SeatLevelBadge;
  private readonly _rankImage?: SeatRankImage;

  constructor() {
    super();
    if (!GlobalConstants.isGameTienLenKhmer) return;
    this._levelBadge = this.LayerItem.addChild(new SeatLevelBadge());
    this._rankImage = this.LayerEffect.addChild(new SeatRankImage());
    this._rankImage.hide();
  }

  get _userId(): number {
    return this.UserId;
  }

  get NickName(): string {
    return this._nickName;
  }
  set NickName(name: string) {
    this._nickName = AppInfo.isVongGiauMat ? (AppInfo.defaultNickName ?? '') : name;
    this.main_movie.setPositionText(StringUtils.splitTextLong(this._nickName, NAME_LENGTH), this._vipLevel);
  }

  get VipLevel(): number {
    return this._vipLevel;
  }
  set VipLevel(level: number) {
    this._vipLevel = level;
    if (this._nickName) this.NickName = this._nickName;
  }

  get Coin(): number {
    return this._coin;
  }
  set Coin(coin: number) {
    this._coin = coin;
    this.main_movie.setPositionTextCoin(Coin(coin));
    // While identities are hidden, only some games still show what everybody has.
    const { isVongGiauMat, isGameXiTo, isGameLieng, isGameCaoRua, isGamePoker, MyInfo } = AppInfo;
    const isOpen = isGameXiTo || isGameLieng || isGameCaoRua || isGamePoker || this.UserId === MyInfo.userID;
    this.main_movie.txtCoin.visible = !isVongGiauMat || isOpen;
  }

  get currency(): string {
    return this._currency;
  }
  set currency(word: string) {
    this._currency = word;
    this.Coin = this._coin;
  }

  set Avatar(path: string | undefined) {
    this.main_movie.loadAvatar(path);
  }

  get Level(): number {
    return this._level;
  }
  set Level(level: number) {
    this._level = level;
    if (!this._levelBadge) return;
    this._levelBadge.level = level;
    this._levelBadge.position.set(37 + this._levelBadge.width / 2, 37 + this._levelBadge.height / 2);
  }

  get IsOwner(): boolean {
    return this.main_movie.owner_mc?.visible ?? false;
  }
  set IsOwner(isOwner: boolean) {
    if (isOwner) this.main_movie.showOwner();
    else this.main_movie.hideOwner();
  }

  set BoardOwnerIconPosition(side: number) {
    this.main_movie.setPositionOwner(side === UserSeat.LEFT ? -30 : 75);
  }

  /** The player's number at the table; somebody without one only watches and is dimmed. */
  get NoPlayer(): number {
    return this._playerNo;
  }
  set NoPlayer(number: number) {
    this._playerNo = number;
    this.clock_mc.playerNo = number;
    this.LayerItem.alpha = number > 0 ? 1 : 0.5;
  }

  /** The kind of user who looks at the seat. */
  get MyInfoUserType(): number {
    return this._viewerType;
  }
  set MyInfoUserType(type: number) {
    this._viewerType = type;
    updateKickButton(this.LayerPopup, 75, 9, type, this);
  }

  set CallBackTimeClockUpdate(callback: ((seconds: number) => void) | undefined) {
    this.clock_mc.CallBackFunctionOnUpdate = callback;
  }
  set CallBackTimeClockComplete(callback: ((playerNo: number) => void) | undefined) {
    this.clock_mc.CallBackFunctionOnComplete = callback;
  }

  StartClock(seconds: number, dispatch = true): void {
    this.clock_mc.TimeCount = seconds;
    this.clock_mc.Start(dispatch);
  }

  resetStartMatch(): void {
    this.clock_mc.Stop();
  }

  ShowClock(): void {
    this.clock_mc.visible = true;
  }

  HideClock(): void {
    this.clock_mc.visible = false;
  }

  ShowFunnyEmotion(emotion: number | string): void {
    this.main_movie.emotion.playEmotion(emotion);
  }

  /** What the player says stands in a balloon for a while. */
  AppendChat(text: string): void {
    this.tooltipChat_mc.addLine(text);
  }

  /** One of the balloon's orientations. */
  set TooltipChatPosition(orientation: number) {
    this.tooltipChat_mc.Orient = orientation;
  }

  /** An amount that was won (0 counts as won) or lost rises from the seat. */
  showEffectCoin(amount: number, _label?: string, toY = 0, fromY = 0, x = 0): void {
    const { coinText, panelCoinText } = this.main_movie;
    if (this.IndexStartFromMe === 4) panelCoinText.x = 150;
    if (amount >= 0) coinText.setCoinWin(amount, toY || -50, fromY || 50, x);
    else coinText.setCoinLose(amount, toY, fromY, x);
  }

  /** The finishing place, 1 to 4. */
  setShowImageWin(place: number): void {
    this._rankImage?.show(place);
  }

  setHideImageWin(): void {
    this._rankImage?.hide();
  }

  initCompoLevel(): void {
    if (this.levelUp) return;
    this.levelUp = this.LayerEffect.addChild(new SeatLevelUpEffect());
    this.levelUp.position.set(40, 40);
  }

  setUserSeat(component: Attached, onTop = true): void {
    this.UserSeat_mc = component;
    this.LayerItem.addChildAt(component, onTop ? this.LayerItem.children.length : 0);
  }

  resetData(): void {
    this.UserSeat_mc?.resetData?.();
  }

  setActionToolTip(tooltip: Container): void {
    this.ActionToolTip = this.LayerBG.addChild(tooltip);
  }

  /** The own avatar opens the emotions, any other one the player's card. */
  onAvatarClick(): void {
    const { globalCompoController } = AppInfo.preLoader;
    if (!this.IsMe) AppInfo.gameMovie?.popupController?.showPopupMenuAvatar(this.UserId);
    else if (globalCompoController.checkShowEmoticon()) globalCompoController.showEmoticon(this);
    else globalCompoController.hideEmoticon();
  }

  dispose(): void {
    if (this.destroyed) return;
    this.UserSeat_mc?.removeFromParent();
    if (this.UserSeat_mc?.dispose) this.UserSeat_mc.dispose();
    else this.UserSeat_mc?.destroy({ children: true });
    this.clock_mc.Stop();
    this.tooltipChat_mc.dispose();
    this.main_movie.emotion.stopEmotion();
    this.levelUp?.dispose();
    this.destroy({ children: true });
  }
}
