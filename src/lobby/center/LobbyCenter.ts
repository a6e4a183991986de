import { gsap } from 'gsap';
import { Container } from 'pixi.js';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import type { RoomListOwner } from '../header/LobbyHeader.ts';
import { GameIcon } from './GameIcon.ts';
import type { GameRecord } from './GameIcon.ts';
import { GameShelf } from './GameShelf.ts';

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The lobby's games, column by column. */
    ListGameLobby?: GameRecord[];
  }
}

const TOP = 112;

/** Between header and footer: the games, or the rooms of the fish game. */
export class LobbyCenter extends Container implements RoomListOwner {
  private readonly games: GameShelf;

  constructor() {
    super({ label: 'lobbyCenter' });
    const records = PreLoaderConfig.ListGameLobby ?? [];
    this.games = this.addChild(new GameShelf(records.map((record) => new GameIcon(record, () => this.showGameRoom()))));
    this.games.y = TOP;
  }

  checkShowGameRoom(): boolean {
    return false;
  }
  showGameRoom(): void {}
  hideGameRoom(): void {}

  enter(): void {
    gsap.killTweensOf(this.games);
    this.games.enter();
  }

  rest(): void {
    this.games.rest();
  }
}
