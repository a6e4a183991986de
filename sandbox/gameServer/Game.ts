import type { Variable } from '../../src/net/protocol/rooms.ts';
import { inLanguage } from '../lang/Texts.ts';
import type { Localized } from '../site/Localized.ts';
import type { GamePlayer } from './GamePlayer.ts';
import type { GameRoom } from './GameRoom.ts';

export type Body = Record<string, unknown>;

/** The game logic of one room. */
export interface Table {
  /** The player is about to enter and has been told nothing yet. */
  onArrive?(player: GamePlayer): void;
  /** The player's screen opens now. Also after a lost connection: bring an unfinished round back here. */
  onJoin?(player: GamePlayer): void;
  onLeave?(player: GamePlayer): void;
  /** The player's balance was changed from outside this connection: by a deposit, a purchase or another game. */
  onBalance?(player: GamePlayer): void;
  /** The game's own commands by their number `cmd`. A handler refuses by throwing `Refused`. */
  commands: Record<number, (player: GamePlayer, body: Body) => void>;
  /** Commands beside the game's own, by their name. */
  extensions?: Record<string, (player: GamePlayer, params: Body) => void>;
}

/** One game of the JSON game server. */
export interface Game {
  id: number;
  /** All players in one room, as in betting games; else everybody plays alone. */
  shared?: boolean;
  /** Its coins are those that the player sees, whatever the configured `MoneyRate`. */
  countsShownCoins?: boolean;
  /** Variables of the room, such as the bet. */
  variables?: readonly Variable[];
  /** Sends a refusal in the form that the game's app reads. Without it: command 5 with "msg". */
  refuse?(player: GamePlayer, message: string, request: Body): void;
  open(room: GameRoom): Table;
}

/** A request against the rules. Its text is sent to the player, in his language if it has several. */
export class Refused extends Error {
  constructor(readonly text: Localized) {
    super(inLanguage(text, 'en'));
  }
}

/** A test has ordered a result that the game can't deal. The player reads so in a notice, and pays nothing. */
export class ImpossibleOrder extends Refused {}
