import { Container } from 'pixi.js';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { FishRoomList } from '../fish/FishRoomList.ts';
import type { RoomLock } from '../fish/FishRoomList.ts';
import type { RoomListOwner } from '../header/LobbyHeader.ts';
import { defaultGames } from './defaultGames.ts';
import { GameIcon } from './GameIcon.ts';
import type { GameRecord } from './GameIcon.ts';
import { GameShelf } from './GameShelf.ts';

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The lobby's games, column by column; without it, all games that the configuration has. */
    ListGameLobby?: GameRecord[];
  }
}

const TOP = 112;

/** Between header and footer: the games, or the rooms of the fish game. */
export class LobbyCenter extends Container implements RoomListOwner {
  private readonly _games: GameShelf;
  private readonly _rooms = new FishRoomList();
  private _isShowingRooms = false;

  constructor() {
    super({ label: 'lobbyCenter' });
    const records = PreLoaderConfig.ListGameLobby ?? defaultGames();
    this._games = this.addChild(
      new GameShelf(records.map((record) => new GameIcon(record, () => this.showGameRoom()))),
    );
    this._games.y = TOP;
    this.addChild(this._rooms);
  }

  checkShowGameRoom(): boolean {
    return this._isShowingRooms;
  }

  showGameRoom(): void {
    if (this._isShowingRooms) return;
    this._isShowingRooms = true;
    this._games.leave();
    this._rooms.showEffect();
  }

  hideGameRoom(): void {
    if (!this._isShowingRooms) return;
    this._isShowingRooms = false;
    this._rooms.hideEffect();
    this._games.enter();
  }

  /** Coming back from a fish room shows the list of rooms again. */
  enter(): void {
    if (this._isShowingRooms) this._rooms.showEffect();
    else this._games.enter();
  }

  /** Whoever signs in next begins at the first games. */
  forgetPlayer(): void {
    this._isShowingRooms = false;
    this._games.slideTo(0);
    this._rooms.hideNow();
  }

  rest(): void {
    this._games.rest();
    this._rooms.rest();
  }

  lockRoom(locks: RoomLock[]): void {
    this._rooms.lockRoomBC(locks);
  }
}
