import type { Container } from 'pixi.js';

/**
 * The running game's scene, as the shell and the overlays see it.
 * Games have richer types of their own; nothing above or beside a game relies on more than this.
 */
export interface GameScenePort extends Container {
  gameBoard?: { isPlaying?(userId: number): boolean; backToLobby?: boolean };
  displayController?: { updateCoin?(coin: number): void };
  popupController?: object;
  soundController?: object;
  requestController?: object;
  componentController?: object;
  /** Called when a popup of the game opens and when it starts to close. */
  onPopupShown?(shown: boolean): void;
  dispose(): void;
}

/** The class of a game's receive side: it gets the extension commands of the game's server. */
export interface GameReceivePort {
  handleMessage(command: string, params: Record<string, unknown>): void;
  dispose?(): void;
}
