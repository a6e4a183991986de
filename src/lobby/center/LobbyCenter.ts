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
  private readonly games: GameShelf;
  private readonly rooms = new FishRoomList();
  private isShowingRooms = false;

  constructor() {
    super({ label: 'lobbyCenter' });
    const records = PreLoaderConfig.ListGameLobby ?? defaultGames();
    this.games = this.addChild(new GameShelf(records.map((record) => new GameIcon(record, () => this.showGameRoom()))));
    this.games.y = TOP;
    this.addChild(this.rooms);
  }

  checkShowGameRoom(): boolean {
    return this.isShowingRooms;
  }

  showGameRoom(): void {
    if (this.isShowingRooms) return;
    this.isShowingRooms = true;
    this.games.leave();
    this.rooms.showEffect();
  }

  hideGameRoom(): void {
    if (!this.isShowingRooms) return;
    this.isShowingRooms = false;
    this.rooms.hideEffect();
    this.games.enter();
  }

  /** Coming back from a fish room shows the list of rooms again. */
  enter(): void {
    if (this.isShowingRooms) this.rooms.showEffect();
    else this.games.enter();
  }

  /** Whoever signs in next begins at the games. */
  forgetPlayer(): void {
    this.isShowingRooms = false;
    this.rooms.hideNow();
  }

  rest(): void {
    this.games.rest();
    this.rooms.rest();
  }

  lockRoom(locks: RoomLock[]): void {
    this.rooms.lockRoomBC(locks);
  }
}
