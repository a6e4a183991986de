import { isSoloKind, TienLenJoinFailCode, TienLenTableKind } from '../../../../src/net/protocol/tienlen/constants.ts';
import {
  TienLenReplies as Replies,
  TienLenRequests as Requests,
} from '../../../../src/net/protocol/tienlen/messages.ts';
import { BETS, BETS_TO_SIT, ROOM_ID, TURN_SECONDS } from '../rules.ts';
import type { Session } from './CardServer.ts';
import { experienceOf } from './Cashier.ts';
import { invite, keepsPlace } from './invitations.ts';
import type { Table } from './Table.ts';

const NO_SUCH_TABLE = 1;
/** A table that its creator doesn't join closes after so many seconds. */
const UNCLAIMED_SECONDS = 30;

/** What a player may ask for once logged in. */
export function answerRequests(session: Session): void {
  answerSeating(session);
  answerPlay(session);
  answerCompany(session);
  answerLists(session);
}

const isInTournament = ({ member, server }: Session): boolean => !!server.world.tournament?.isAway(member.id);
const balanceOf = ({ member, server }: Session): number => server.world.portal.wallet.balance(member.id);
const refuseSeat = ({ connection }: Session, code: number): void =>
  connection.send(Replies.joiningTable, { code, table: undefined });

function answerSeating(session: Session): void {
  const { member, server, connection } = session;
  const findTable = (kind: number, bet: number, isWanted: (table: Table) => boolean): Table | undefined =>
    [...server.tables.values()].find(
      (table) => !table.options.tour && table.options.kind === kind && table.options.bet === bet && isWanted(table),
    );

  connection.on(Requests.joiningRoomById, ({ tableId, bet, kind }) => {
    join(
      session,
      findTable(kind, bet, ({ id }) => id === tableId),
    );
  });
  connection.on(Requests.joiningRoom, ({ kind, bet, seat }) => {
    const table = findTable(kind, bet, ({ id, freePositions }) =>
      seat ? id === seat.tableId : freePositions.length > 0,
    );
    join(session, table, seat?.position);
  });
  connection.on(Requests.sit, ({ position }) => {
    const table = server.tableOf(member.id);
    if (!table || table.seatOf(member.id) || !table.freePositions.includes(position))
      refuseSeat(session, NO_SUCH_TABLE);
    else takeSeat(session, table, position);
  });
  connection.on(Requests.createTable, ({ bet, kind, turnMilliseconds, roomId }) => {
    const isKnownKind = (Object.values(TienLenTableKind) as number[]).includes(kind);
    const turnSeconds = turnMilliseconds / 1000;
    if (isInTournament(session)) connection.refuse('inTournament');
    else if (!isKnownKind || !BETS.includes(bet) || !TURN_SECONDS.includes(turnSeconds) || roomId !== ROOM_ID) {
      connection.refuse('badTable');
    } else if (balanceOf(session) < bet * BETS_TO_SIT) refuseSeat(session, TienLenJoinFailCode.NOT_ENOUGH_COINS);
    else
      connection.send(Replies.createTable, {
        tableId: attractBots(server.open({ kind, bet, turnSeconds })).id,
        position: 0,
      });
  });

  const stand = (): void => server.tableOf(member.id)?.stand(member.id);
  connection.on(Requests.stand, stand);
  connection.on(Requests.clearAccDev, ({ userId }) => userId === member.id && stand());
}

/** A full table is watched, which takes no coins. A player who still has a place at a table is shown that one. */
function join(session: Session, table: Table | undefined, position?: number): void {
  const { id } = session.member;
  const own = session.server.tableOf(id);
  if (own) own.show(id);
  else if (!table || isInTournament(session)) refuseSeat(session, NO_SUCH_TABLE);
  else if (table.freePositions.length > 0) takeSeat(session, table, position);
  else {
    table.watch(id);
    table.show(id);
  }
}

function takeSeat(session: Session, table: Table, position?: number): void {
  if (balanceOf(session) < table.info.minCoins) {
    refuseSeat(session, TienLenJoinFailCode.NOT_ENOUGH_COINS);
    return;
  }
  table.sit(session.member, position);
  table.show(session.member.id);
}

/**
 * Simulated players come after a while and leave one place for an invitation. At a solo table they wait longer, and for
 * whoever is invited.
 */
function attractBots(table: Table): Table {
  const isSolo = isSoloKind(table.options.kind);
  const come = (): void => {
    if (table.world.pace.quiet || table.audience.length === 0) return;
    if (isSolo && keepsPlace(table)) table.timers.after(5, come);
    else if (table.freePositions.length > (isSolo ? 0 : 1)) table.seatBot();
  };
  for (const seconds of isSolo ? [20] : [6, 9]) table.timers.after(seconds, come);
  table.timers.after(UNCLAIMED_SECONDS, () => table.audience.length === 0 && table.rest());
  return table;
}

function answerPlay({ member: { id }, server, connection }: Session): void {
  connection.on(Requests.downCard, ({ cards }) => server.tableOf(id)?.match?.request(id, cards));
  connection.on(Requests.pass, () => server.tableOf(id)?.match?.request(id));
}

function answerCompany(session: Session): void {
  const { member, server, connection } = session;
  const { portal } = server.world;

  connection.on(Requests.lobbyUsers, () => {
    const members = portal.outcomes.take('tienlen noLobbyUsers') ? [] : server.lobbyMembers();
    const users = members.map(({ id, displayName, avatar }) => ({
      userId: id,
      displayName,
      avatar,
      coins: portal.wallet.balance(id),
    }));
    connection.send(Replies.lobbyUsers, { users });
  });
  connection.on(Requests.invite, ({ userId }) => {
    if (isInTournament(session)) connection.refuse('inTournament');
    else invite(session, userId);
  });
  connection.on(Requests.inviteAnswer, ({ accept, userId }) => {
    if (server.tableOf(userId)) server.to(userId)(Replies.inviteAnswer, { accepted: accept, userId: member.id });
  });
  connection.on(Requests.sendChatEmoticon, ({ code, targetUserId }) => {
    server.tableOf(member.id)?.chat(member.id, code, targetUserId);
  });
  connection.on(Requests.getUserInfo, ({ userId }) => {
    const other = server.tableOf(userId)?.seatOf(userId)?.member ?? portal.players.get(userId);
    if (!other) return;
    const { displayName: userName, avatar, vip, level } = other;
    const coin = portal.wallet.balance(userId);
    connection.send(Replies.userInfo, { userId, userName, avatar, vip, coin, level, exp: experienceOf(other) });
  });
}

function answerLists({ member, server, connection }: Session): void {
  const { world } = server;
  const noLists = { round1: undefined, round2: undefined, round3: undefined };
  connection.on(Requests.updateRoomLobby, () => server.sendTables(member.id));
  connection.on(Requests.jackpotWinRate, () => connection.send(Replies.jackpotWinRate, { rates: world.jackpot.rates }));
  connection.on(Requests.getTopJackpot, () => connection.send(Replies.topJackpot, { entries: world.jackpot.top }));
  connection.on(Requests.sendGetTopUserTour, () =>
    connection.send(Replies.topUserTour, world.tournament?.lists ?? noLists),
  );
  connection.on(
    Requests.sendGetInfoTour,
    () => world.tournament && connection.send(Replies.infoTour, world.tournament.info),
  );
}
