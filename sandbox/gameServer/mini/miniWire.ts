import { maybe, readJson } from '../../../src/net/protocol/json.ts';
import { MiniEvents } from '../../../src/net/protocol/miniGames.ts';
import type { MiniMessage } from '../../../src/net/protocol/miniGames.ts';
import { Refused } from '../Game.ts';
import type { Table } from '../Game.ts';
import type { GamePlayer } from '../GamePlayer.ts';

/** Sends a message together with the player's balance. */
export function send<Sent extends object>(
  player: GamePlayer,
  { cmd }: MiniMessage<unknown, Sent>,
  body: NoInfer<Sent>,
): void {
  player.send(cmd, { ...body, coin: player.balance });
}

export const sendBalance = (player: GamePlayer): void => send(player, MiniEvents.balance, {});

/** An entry of a table's commands, which refuses a request of the wrong form. */
export const command = <Body>(
  { cmd, body: field }: MiniMessage<Body, unknown>,
  handle: (player: GamePlayer, body: Body) => void,
): Table['commands'] => ({
  [cmd](player, body) {
    const request = readJson(maybe(field), body, 'request');
    if (request === undefined) throw new Refused('The request is not valid');
    handle(player, request);
  },
});
