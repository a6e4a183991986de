import type { Container } from 'pixi.js';

/** The lobby screen and the overlays above every screen. */
export interface LobbyScreenPort extends Container {
  refreshUserInfo(): void;
  init(): void;
  updateUserCoin(coin: number): void;
  updateUserAvatar(picture: string): void;
  updateInfoVip(vip: number): void;
  updateRemainMessageCount(count: number): void;
  reTweenLobby(): void;
  joinGame(gameId: number): void;
}

export interface LoginScreenPort extends Container {
  show(): void;
  loginFB(): void;
  loginPlayNow(): void;
}

export interface GlobalCompoControllerPort {
  hideNowNotifyGame(): void;
  hideToastChat(): void;
  destroyCompoInMiniGame(): void;
}
