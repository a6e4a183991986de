import type { Variable } from '../../src/net/protocol/open-values.ts';
import type { GamePlayer } from './GamePlayer.ts';
import type { GameRoom } from './GameRoom.ts';

export type Body = Record<string, unknown>;

/** What happens in one room of a game, from the first player to the last one's leaving. */
export interface Table {
  /** The player is about to enter and has been told nothing yet. */
  onArrive?(player: GamePlayer): void;
  /** The player's screen opens now. Also after a lost connection: bring an unfinished round back here. */
  onJoin?(player: GamePlayer): void;
  onLeave?(player: GamePlayer): void;
  /** The game's own commands by their number `cmd`. What throws a `Refused` tells the player why. */
  commands: Record<number, (player: GamePlayer, body: Body) => void>;
  /** Commands beside the game's own, by their name. */
  extensions?: Record<string, (player: GamePlayer, params: Body) => void>;
}

/** One game of the JSON game server: its entry in the list of games. */
export interface Game {
  id: number;
  /** All players in one room, as in betting games; else everybody plays alone. */
  shared?: boolean;
  /** Variables of the room, such as the bet. */
  variables?: readonly Variable[];
  /** Number under which the game tells the player an error; 5 when it has no other. */
  errorCommand?: number;
  open(room: GameRoom): Table;
}

/** The rules say no: the player gets the text. */
export class Refused extends Error {}
