import type { Container, PointData } from 'pixi.js';
import type { ChatBox } from '../../lobby/chat/ChatBox.ts';
import type { CompoLevel } from '../../lobby/overlays/levelUp/CompoLevel.ts';
import type { CompoToast } from '../../lobby/overlays/toasts/CompoToast.ts';
import type { CompoTourInfo } from '../../lobby/overlays/tournament/CompoTourInfo.ts';
import type { ToastChat } from '../../ui/chat/ToastChat.ts';

/** The lobby screen and the overlays above every screen. */
export interface LobbyScreenPort extends Container {
  /** True until the player enters the lobby for the first time. */
  readonly isDisposed: boolean;
  /** A free place for the mini games' button. */
  readonly miniGameButtonPlace?: PointData;
  refreshUserInfo(): void;
  init(): void;
  updateUserAvatar(picture: string): void;
  updateInfoVip(vip: number): void;
  /** Only some VIP levels may chat in the lobby. */
  lockChat(vip: { Level: number }): void;
  updateRemainMessageCount(count: number): void;
  /** The portal's profile form was sent. */
  onCompleteUpdateProfile(): void;
  reTweenLobby(): void;
  joinGame(gameId: number): void;
  /** A notice for the lobby's own bar; it waits until those before it have run through. */
  showBroadCast(notice: { message: string; repeat: number }): void;
  /** Opens and closes rooms of the fish game by the portal's list. */
  lockGames?(games: unknown[]): void;
  lockRoom(locks: { Key: string; Enable: boolean; Text?: string }[]): void;
  /** Into the tournament's room, which the master server has named already. */
  connectToSeverTournament(): void;
}

export interface LoginScreenPort extends Container {
  /** False while a sign-in is under way. */
  takesTaps: boolean;
  show(): void;
  setInfoLogin?(nickName: string, password: string, logsIn: boolean, remembers: boolean, userId: number): void;
  updatePassUser?(password: string): void;
}

export interface GlobalCompoControllerPort {
  /** Short messages, and the count-down to whatever a game does by itself. */
  readonly compoToast: CompoToast;
  readonly compoTourInfo: Pick<CompoTourInfo, 'show' | 'updateStatusRegister' | 'connectTour'>;
  /** The shared chat of the running game, and its lines over the game while the chat's panel is closed. */
  readonly compoPrivateChat: ChatBox;
  readonly toastChat: ToastChat;
  /** A banner for a new level in the fish game. */
  getCompoLevel(): CompoLevel;
  /** Whether the list of emotions may open: false while it is shown. */
  checkShowEmoticon(): boolean;
  /** Opens it beside a seat, on which the chosen one then plays. */
  showEmoticon(seat: Container & { ShowFunnyEmotion(emotion: number | string): void }): void;
  hideEmoticon(): void;
}
