/*
 * Answers a player's jackpot commands from the portal's ticket office, which looks after the
 * tickets and the pots; no game state is kept here. Joining sends the player's ticket together
 * with the pots and starts a chain of timers that repeats the pots. Each command hands one field
 * of its body on and is answered under its own name, while the pick that ends a match brings a
 * second message.
 */
import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { JackpotCommand, JackpotWireKeys as Key } from '../../../src/net/protocol/jackpot.ts';
import type { JackpotReplies } from '../../../src/net/protocol/jackpot.ts';
import type { Game, Table } from '../../gameServer/Game.ts';
import type { GamePlayer } from '../../gameServer/GamePlayer.ts';
import type { GameRoom } from '../../gameServer/GameRoom.ts';
import { TicketOffice } from './TicketOffice.ts';

/** Milliseconds between two updates of the pots. */
const POT_INTERVAL = 5000;

/**
 * The type parameter ties the content to the command, so a reply of the wrong shape does not
 * compile.
 */
function send<C extends keyof JackpotReplies>(player: GamePlayer, command: C, content: JackpotReplies[C]): void {
  player.send(command, { ...content });
}

function openTable(room: GameRoom): Table {
  const office = TicketOffice.of(room.portal);
  // A function and not a stored record, so that each sending reads the amounts of that moment.
  const potsRecord = () => ({ [Key.JACKPOT_POTS]: office.pots.amounts });
  const sendPotsLater = (player: GamePlayer): void =>
    room.after(POT_INTERVAL, () => {
      // A new connection has started its own updates.
      if (room.players.get(player.id) !== player) return;
      send(player, JackpotCommand.UPDATE_POTS, potsRecord());
      // Planned only after the check above has passed, so the chain ends by itself once the player
      // has left or reconnected.
      sendPotsLater(player);
    });

  return {
    onJoin(player) {
      send(player, JackpotCommand.START_GAME, { ...office.ticket(player.player), ...potsRecord() });
      sendPotsLater(player);
    },
    commands: {
      [JackpotCommand.SELECT_JACKPOT_TYPE](player, body) {
        send(player, JackpotCommand.SELECT_JACKPOT_TYPE, office.chooseTier(player.player, body[Key.JACKPOT_TYPE]));
      },
      [JackpotCommand.OPEN_ITEM](player, body) {
        const { item, end } = office.pick(player.player, body[Key.ITEM_INDEX]);
        send(player, JackpotCommand.OPEN_ITEM, item);
        if (end) send(player, JackpotCommand.END_MATCH_JACKPOT, end);
      },
      [JackpotCommand.GET_TOP_WIN](player, body) {
        const kind = Number(body[Key.JACKPOT_LIST_USER_WIN_TYPE]);
        send(player, JackpotCommand.GET_TOP_WIN, {
          [Key.JACKPOT_LIST_USER_WIN_TYPE]: kind,
          [Key.JACKPOT_LIST_USER_WIN]: office.pots.topWinners(kind),
        });
      },
    },
  };
}

/** The table opens in the web modes too: only the room's join shows the game's screen. */
export const jackpot: Game = { id: GameId.JACKPOT, open: openTable };
