import type { Container } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { GlobalConstants } from '../../core/GlobalConstants.ts';
import type { MasterCoins, ShownCoins } from '../../core/money.ts';
import type { GlobalCompoControllerPort } from '../../core/ports/lobby.ts';
import type { PreLoaderPort } from '../../core/ports/shell.ts';
import { isSkin } from '../../core/skin.ts';
import type { KingReceiveController } from '../../net/game/KingReceiveController.ts';
import type { MasterReceiveController } from '../../net/master/MasterReceiveController.ts';
import { amount, must, named, readJson, record } from '../../net/protocol/json.ts';
import { JSONKeys } from '../../net/protocol/JSONKeys.ts';
import { RequestKeys } from '../../net/protocol/RequestKeys.ts';
import { ItemComplete } from '../../popups/rewards/AwardRecord.ts';
import type { Award } from '../../popups/rewards/AwardRecord.ts';
import { ToastChat } from '../../ui/chat/ToastChat.ts';
import type { Graphics } from '../../ui/extensions/Graphics.ts';
import { ChatBox } from '../chat/ChatBox.ts';
import { receiveChat } from '../chat/receiveChat.ts';
import { CompoNotiAchievement } from './achievements/CompoNotiAchievement.ts';
import { CompoDisconnected } from './CompoDisconnected.ts';
import { CompoEmoticonList } from './emotions/CompoEmoticonList.ts';
import type { EmotionSeat } from './emotions/CompoEmoticonList.ts';
import { CompoNotiFindParty } from './findParty/CompoNotiFindParty.ts';
import { CompoLevel } from './levelUp/CompoLevel.ts';
import { CompoLevelUpReward } from './levelUp/CompoLevelUpReward.ts';
import { CompoNotifyGame } from './notices/CompoNotifyGame.ts';
import { handToLobby, showNotices } from './notices/showNotices.ts';
import { overlayShade } from './overlayShade.ts';
import { GroupReward } from './rewards/GroupReward.ts';
import type { LevelRecord } from './rewards/RewardRecord.ts';
import { CompoToast } from './toasts/CompoToast.ts';
import { CompoTourInfo } from './tournament/CompoTourInfo.ts';
import { showTournamentNews } from './tournament/showTournamentNews.ts';

const levelReward = record({
  level: named(JSONKeys.LEVEL_UP_LEVEL, must(amount)),
  coins: named(JSONKeys.LEVEL_UP_COIN, must(amount)),
});

/** Owns what lies above every screen. Each overlay is made when it's first needed. */
export class GlobalCompoController implements GlobalCompoControllerPort {
  readonly listCompoLevel: CompoLevel[] = [];
  compoLevelUpReward?: CompoLevelUpReward;
  compoEmoticonList?: CompoEmoticonList;

  private _compoToast?: CompoToast;
  private _compoNotifyGame?: CompoNotifyGame;
  private _groupReward?: GroupReward;
  private _compoNotiAchievement?: CompoNotiAchievement;
  private _compoTourInfo?: CompoTourInfo;
  private _compoNotiFindParty?: CompoNotiFindParty;
  private _compoPrivateChat?: ChatBox;
  private _toastChat?: ToastChat;
  private _compoDisconnected?: CompoDisconnected;

  constructor(private readonly _preLoader: PreLoaderPort) {}

  static get OVERLAY_COMPO(): Graphics {
    return overlayShade();
  }

  /** Shows what the servers push. */
  listen(master: MasterReceiveController, game: KingReceiveController): void {
    master.onNoticeObservable.add(() => showNotices(() => this.compoNotifyGame));
    master.onAchievementObservable.add((achievement) => this.compoNotiAchievement.showItem(achievement));
    master.onLevelUpObservable.add(({ userId, level, award, balance }) =>
      this.onUserLevelUp(userId, level, award, balance),
    );
    master.onTournamentObservable.add((news) => showTournamentNews(news, this));
    game.onCommand(RequestKeys.SEND_CHAT).add((content) => {
      if (this._compoPrivateChat) receiveChat(this._compoPrivateChat, content);
    });
    game.onCommand(RequestKeys.LEVELUP_REWARD).add((content) => {
      const { level, coins } = readJson(levelReward, content, 'level reward');
      this.showCompoLevelUpReward(level, coins);
    });
  }

  get compoToast(): CompoToast {
    return (this._compoToast ??= place(new CompoToast(), this._preLoader.layerComponent, 640, 450));
  }

  /** Beneath everything else of its layer. */
  get compoNotifyGame(): CompoNotifyGame {
    if (!this._compoNotifyGame) {
      const bar = (this._compoNotifyGame = new CompoNotifyGame());
      bar.position.set(isSkin('D') ? (AppInfo.appRealWidth - bar.width) / 2 : 376, 110);
      this._preLoader.layerComponent.addChildAt(bar, 0);
    }
    return this._compoNotifyGame;
  }

  get groupReward(): GroupReward {
    if (!this._groupReward) {
      this._groupReward = new GroupReward();
      this._groupReward.on('visibleChanged', () => this._makeWaitForRewards());
    }
    return this._preLoader.layerPopupOther.addChild(this._groupReward);
  }

  get compoNotiAchievement(): CompoNotiAchievement {
    return (this._compoNotiAchievement ??= place(new CompoNotiAchievement(), this._preLoader.layerPopup, 990, 200));
  }

  get compoTourInfo(): CompoTourInfo {
    if (!this._compoTourInfo) {
      this._compoTourInfo = new CompoTourInfo();
      this._compoTourInfo.init();
      this._makeWaitForRewards();
    }
    const { layerPopupOther } = this._preLoader;
    layerPopupOther.addChild(this._compoTourInfo);
    // Who looks for a partner must be seen over the open panel too.
    if (this._compoNotiFindParty) layerPopupOther.addChild(this._compoNotiFindParty);
    return this._compoTourInfo;
  }

  get compoNotiFindParty(): CompoNotiFindParty {
    this._compoNotiFindParty ??= new CompoNotiFindParty();
    return place(this._compoNotiFindParty, this._preLoader.layerPopupOther, 1040, 200);
  }

  get compoDisconnected(): CompoDisconnected {
    return (this._compoDisconnected ??= this._preLoader.layerDisconnect.addChild(new CompoDisconnected()));
  }

  /** The running game's chat. A game without one never asks for it. */
  get compoPrivateChat(): ChatBox {
    if (!this._compoPrivateChat) {
      this._compoPrivateChat = new ChatBox(this.toastChat);
      this._compoPrivateChat.init();
      if (GlobalConstants.isGameUseChat) this._preLoader.layerComponent.addChild(this._compoPrivateChat);
    }
    this._compoPrivateChat.IsLobby = this._preLoader.screenController.isLobby();
    return this._compoPrivateChat;
  }

  get toastChat(): ToastChat {
    return (this._toastChat ??= this._preLoader.layerComponent.addChild(new ToastChat()));
  }

  /** An idle level-up banner for the fish game. */
  getCompoLevel(): CompoLevel {
    const free = this.listCompoLevel.find(({ tweening }) => !tweening);
    if (free) return free;
    const banner = place(new CompoLevel(), this._preLoader.layerPopup, 640, 360);
    banner.visible = false;
    this.listCompoLevel.push(banner);
    return banner;
  }

  /** The player's own new level, outside of the fish game. */
  onUserLevelUp(userId: number, level: number, award: ShownCoins, balance: MasterCoins): void {
    if (userId !== AppInfo.MyInfo.userID) return;
    AppInfo.preLoader.receiveController?.tellBalance(balance);
    this.showLevelUp({ Level: level, Data: [{ Type: ItemComplete.Xu, Value: award }] }, true);
    this.onLevelUpEffectComplete(userId, level);
  }

  /** The open game has heard of the balance already. */
  onLevelUpEffectComplete(userId: number, level: number): void {
    AppInfo.gameMovie?.displayController?.getUserSeatByUserID?.(userId)?.updateLevel?.(level);
  }

  showGetReward(awards: Award[], level?: number): void {
    this.groupReward.showReward(awards, level);
  }

  showLevelUp(record: LevelRecord, autoHide?: boolean): void {
    this.groupReward.showLevelUp(record, autoHide);
  }

  showCompoLevelUpReward(level: number, amount: number): void {
    this.compoLevelUpReward ??= this._preLoader.layerComponent.addChild(new CompoLevelUpReward());
    this.compoLevelUpReward.showCompoLevelUp(level, amount);
  }

  checkShowEmoticon(): boolean {
    return !this.compoEmoticonList?.visible;
  }

  showEmoticon(seat: EmotionSeat): void {
    if (!this.compoEmoticonList) {
      this.compoEmoticonList = this._preLoader.layerComponent.addChild(new CompoEmoticonList());
      this.compoEmoticonList.init();
    }
    this.compoEmoticonList.show(seat);
  }

  hideEmoticon(): void {
    this.compoEmoticonList?.hide();
  }

  showEffectWaitingReconnect(): void {
    this._showDisconnected().showReconnectEffect();
  }

  showEffectWaitingLoginOtherSession(): void {
    this._showDisconnected().showEffectLoginOtherSession();
  }

  showEffectWaitingIdleMaxTimeLobby(): void {
    this._showDisconnected().showEffectIdleMaxTimeLobby();
  }

  hideDisconnect(): void {
    this._compoDisconnected?.dispose();
  }

  hideToastChat(): void {
    this._toastChat?.hideNow();
  }

  /** What the lobby should hear too is shown there. */
  hideNowNotifyGame(): void {
    handToLobby();
    this._compoNotifyGame?.hide();
  }

  /** Ends what the game that is left has told here. What is the player's own, such as rewards, goes on. */
  leaveGame(): void {
    this.hideNowNotifyGame();
    this._compoToast?.clear();
    this._compoTourInfo?.invisibleInfoGame();
    for (const banner of this.listCompoLevel) banner.clear();
  }

  /** Called when a game is left: these overlays use its textures, so the next game gets new ones. */
  destroyCompoInMiniGame(): void {
    const overlays = [this.compoLevelUpReward, this.compoEmoticonList, this._compoPrivateChat, this._toastChat];
    for (const overlay of [...overlays, this._compoDisconnected]) overlay?.destroy({ children: true });
    this.compoLevelUpReward = this.compoEmoticonList = this._compoDisconnected = undefined;
    this._compoPrivateChat = this._toastChat = undefined;
  }

  /** After a sign-out. */
  forgetPlayer(): void {
    this._groupReward?.forgetPlayer();
    this._compoNotiAchievement?.forgetPlayer();
    this.compoLevelUpReward?.hideCompoLevelUp();
    this._compoTourInfo?.forgetPlayer();
    this._compoNotiFindParty?.forgetPlayer();
  }

  private _showDisconnected(): CompoDisconnected {
    const overlay = this.compoDisconnected;
    overlay.init();
    return this._preLoader.layerDisconnect.addChild(overlay);
  }

  /** An invitation that shines through the rewards can't be read, and neither can they. */
  private _makeWaitForRewards(): void {
    if (this._compoTourInfo) this._compoTourInfo.visible = !this._groupReward?.visible;
  }
}

function place<T extends Container>(overlay: T, layer: Container, x: number, y: number): T {
  overlay.position.set(x, y);
  return layer.addChild(overlay);
}
