import { BALANCE_KEY, MiniEvents } from '../../../src/net/protocol/miniGames.ts';
import type { MiniMessage } from '../../../src/net/protocol/miniGames.ts';
import { Refused } from '../Game.ts';
import type { Table } from '../Game.ts';
import type { GamePlayer } from '../GamePlayer.ts';

/** Sends a message together with the player's balance. */
export function send<Body extends object>(player: GamePlayer, { cmd }: MiniMessage<Body>, body: NoInfer<Body>): void {
  player.send(cmd, { ...body, [BALANCE_KEY]: player.balance });
}

export const sendBalance = (player: GamePlayer): void => send(player, MiniEvents.balance, {});

/** An entry of a table's commands, which refuses a request of the wrong form. */
export const command = <Body>(
  { cmd, isBody }: MiniMessage<Body>,
  handle: (player: GamePlayer, body: Body) => void,
): Table['commands'] => ({
  [cmd](player, body) {
    if (!isBody(body)) throw new Refused('The request is not valid');
    handle(player, body);
  },
});
