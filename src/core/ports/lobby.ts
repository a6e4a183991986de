import type { Container } from 'pixi.js';

/** The lobby screen and the overlays above every screen. */
export interface LobbyScreenPort extends Container {
  refreshUserInfo(): void;
  init(): void;
  updateUserCoin(coin: number): void;
  updateUserAvatar(picture: string): void;
  updateInfoVip(vip: number): void;
  /** Only some VIP levels may chat in the lobby. */
  lockChat(vip: { Level: number }): void;
  updateRemainMessageCount(count: number): void;
  /** The portal's profile form was sent. */
  onCompleteUpdateProfile(): void;
  reTweenLobby(): void;
  joinGame(gameId: number): void;
}

export interface LoginScreenPort extends Container {
  show(): void;
  loginFB(): void;
  loginPlayNow(): void;
}

export interface GlobalCompoControllerPort {
  compoNotifyGame: { hideMessageInGame(): void };
  showGetReward(award: unknown, level: unknown): void;
  hideNowNotifyGame(): void;
  hideToastChat(): void;
  destroyCompoInMiniGame(): void;
  /** Whether the list of emotions may open: false while it is shown. */
  checkShowEmoticon(): boolean;
  /** Opens it beside a seat, on which the chosen one then plays. */
  showEmoticon(seat: Container & { ShowFunnyEmotion(emotion: number | string): void }): void;
  hideEmoticon(): void;
}
