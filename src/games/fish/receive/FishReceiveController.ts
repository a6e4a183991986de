import { AppInfo } from '../../../core/AppInfo.ts';
import { FishEntry } from '../../../lobby/fish/FishEntry.ts';
import { GameLauncher } from '../../../net/launcher/GameLauncher.ts';
import { MasterReceiveController } from '../../../net/master/MasterReceiveController.ts';
import type { BinaryMessageHandler } from '../../../net/master/masterHandlers.ts';
import { RequestKeys } from '../../../net/protocol/fish/RequestKeys.ts';
import type { IncomingMessage } from '../../../net/sockets/Connection.ts';
import type { BanCa } from '../room/BanCa.ts';
import type { FishRequestController } from '../request/FishRequestController.ts';
import { BonusGameHandler } from './BonusGameHandler.ts';
import { ContextFishHandler } from './ContextFishHandler.ts';
import { GameNotifyInfoHandler } from './GameNotifyInfoHandler.ts';
import { JoinServerGameInfoHandler } from './JoinServerGameInfoHandler.ts';
import { LateNews } from './LateNews.ts';
import { LoginGameHandler } from './LoginGameHandler.ts';
import {
  BotInfoHandler,
  ChatInfoHandler,
  GemInfoHandler,
  KickUserOutGameHandler,
  TickerGameHandler,
  ValidChangeCardPointHandler,
} from './noticeHandlers.ts';
import type { Reader } from './Reader.ts';
import { GunSkillInfoHandler, SkillInfoHandler } from './skillReaders.ts';
import { UserActionHandler } from './UserActionHandler.ts';
import { UserUseItemHandler } from './UserUseItemHandler.ts';

/** Receives the fish server's messages. Each handler lists the readers of one message group. */
const handlers: ((room: BanCa) => Reader[])[] = [
  LoginGameHandler,
  JoinServerGameInfoHandler,
  GameNotifyInfoHandler,
  UserActionHandler,
  KickUserOutGameHandler,
  GunSkillInfoHandler,
  BonusGameHandler,
  ContextFishHandler,
  UserUseItemHandler,
  ValidChangeCardPointHandler,
  BotInfoHandler,
  SkillInfoHandler,
  ChatInfoHandler,
  GemInfoHandler,
  TickerGameHandler,
];

/** All other messages need the open room. */
const GROUPS_BEFORE_LOGIN = [
  RequestKeys.LoginGame,
  RequestKeys.JoinServerGameInfo,
  RequestKeys.KickUserOutGameInfo,
  RequestKeys.BotInfo,
];

/** Seconds of silence after the last fish of a timetable, until the connection counts as dead. */
const LONGEST_SILENCE = 60;

/** Seconds. After a dead connection comes a slow server. */
const LONGEST_SECOND_LOGIN = 30;

/** Signs in as soon as the connection is open, and takes each message to its reader. */
export class FishReceiveController extends MasterReceiveController {
  declare readonly requestController: FishRequestController;
  readonly lateNews = new LateNews();
  private readonly _readers = new Map<number, Map<number, Reader>>();
  private _hasTriedAgain = false;

  constructor(private readonly _room: BanCa) {
    super(_room.requestController, _room.socketController);
    for (const reader of handlers.flatMap((handler) => handler(_room))) {
      const group = this._readers.get(reader.main) ?? new Map<number, Reader>();
      this._readers.set(reader.main, group.set(reader.sub, reader));
    }
  }

  override onConnected(): void {
    this.requestController.loginToServerGame();
  }

  /** Before the room is open, another connection costs nothing. */
  override onSilent(event: { url: string }): void {
    if (this._room.isOpen) {
      super.onSilent(event);
    } else if (this._hasTriedAgain) {
      GameLauncher.giveUp();
    } else {
      this._hasTriedAgain = true;
      AppInfo.preLoader.StartTimeConnectGame();
      this.requestController.connectToRoom(LONGEST_SECOND_LOGIN);
    }
  }

  /** Before the room is open, a server that is lost or lets nobody in brings the player back to the lobby. */
  override onClosed(event: { url: string; hasError: boolean }): void {
    if (this._room.isOpen) super.onClosed(event);
    else if (event.hasError) GameLauncher.giveUp();
    else FishEntry.abandon();
  }

  override onMessage({ url, data }: { url: string; data: IncomingMessage }): void {
    if (!(data instanceof DataView)) return;
    this.lateNews.take(() => {
      if (!this._room.destroyed) this.handleMessage(data);
    }, this._room.displayController?.silence.seconds);
    // The server keeps sending fish, except before a tournament, or when it has sent a timetable of them.
    const timetable = this._room.displayController?.addGroupFishInContext?.secondsLeft;
    const longest = timetable ? timetable + LONGEST_SILENCE : undefined;
    if (!AppInfo.GameInfo.tournamentRoom) this.socketController.watch(url).expectNews(longest);
  }

  override handleMessage(message: DataView): void {
    super.handleMessage(message);
    if (this._room.isOpen) this._room.displayController.silence.onMessage();
  }

  override getHandlerByMainID(mainId: number): BinaryMessageHandler | undefined {
    const group = this._readers.get(mainId);
    if (!this._room.isOpen && !GROUPS_BEFORE_LOGIN.some(({ Main }) => Main === mainId)) return undefined;
    return group && ((message, sub, code) => group.get(sub)?.read(message, code));
  }
}
