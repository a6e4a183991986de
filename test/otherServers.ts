import type { SocketName } from '../sandbox/sockets/index.ts';
import { jsonFrameFromBytes, jsonFrameToBytes, toJsonFrame } from '../src/net/protocol/jsonFrame.ts';
import { JSONKeys, JSONKeysCore } from '../src/net/protocol/JSONKeys.ts';
import { BYTE_OFFSET_BEGIN, readHeader } from '../src/net/protocol/Message.ts';
import { SideGameReplies } from '../src/net/protocol/fish/sideGameReplies.ts';
import { TaiXiuEvents } from '../src/net/protocol/miniGames.ts';
import { RequestKeys } from '../src/net/protocol/RequestKeys.ts';
import { missingFields, zeroOf } from './declarations.ts';
import type { Declaration, Json } from './declarations.ts';
import type { LobbyBench } from './lobbyBench.ts';
import type { Frame, OtherServer, OtherServers } from './otherServers/OtherServer.ts';
import { binaryServers } from './otherServers/binaryServers.ts';
import { heldSessions } from './otherServers/heldSessions.ts';
import { miniGameServers } from './otherServers/miniGameServers.ts';
import { sharedServers } from './otherServers/sharedServers.ts';
import { singleSlotServers } from './otherServers/singleSlotServers.ts';
import { slotBalances } from './otherServers/slotBalances.ts';
import { slotServers } from './otherServers/slotServers.ts';
import { tableServers } from './otherServers/tableServers.ts';
import { ticketServers } from './otherServers/ticketServers.ts';
import { wallets } from './otherServers/wallets.ts';
import { webServers } from './otherServers/webServers.ts';

const { SYSTEM_CONTROLLER_ID: SYSTEM, EXTENSIONS_CONTROLLER_ID: GAME } = JSONKeysCore;

/** Changes each value, the innermost first, and knows its key. */
function mapValues(value: unknown, change: (value: unknown, key: string) => unknown, key = ''): unknown {
  if (Array.isArray(value)) return value.map((item) => mapValues(item, change, key));
  if (typeof value !== 'object' || value === null) return change(value, key);
  return change(
    Object.fromEntries(Object.entries(value).map(([name, own]) => [name, mapValues(own, change, name)])),
    key,
  );
}

const addField = (value: unknown): unknown =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? { ...value, more: { of: [null] } } : value;

/** Ids go back to the web API as they came, and the local portal takes only its own. */
const toText = (value: unknown, key: string): unknown =>
  typeof value === 'number' && !/id$/i.test(key) ? String(value) : value;

/** Writes numbers as text, the large ones with decimals, and flags, too. */
function toAnyText(value: unknown): unknown {
  if (typeof value === 'number') return value < 1000 ? String(value) : value.toFixed(3);
  return typeof value === 'boolean' ? String(value) : value;
}

/** Fills each record with the fields that it lacks. */
const fill =
  (write: (field: Declaration) => unknown) =>
  (value: unknown): unknown =>
    typeof value === 'object' && value !== null && !Array.isArray(value)
      ? { ...Object.fromEntries(missingFields(value as Json).map(([name, field]) => [name, write(field)])), ...value }
      : value;

const changing =
  (change: (value: unknown, key: string) => unknown) =>
  ([controllerId, actionId, content]: Frame): Frame[] => [
    [controllerId, actionId, mapValues(content, change) as Frame[2]],
  ];

function unknownMessage(): Uint8Array {
  const message = new Uint32Array(BYTE_OFFSET_BEGIN / 4 + 2);
  message.set([message.byteLength, 99_999, 3]);
  return new Uint8Array(message.buffer);
}

/** A refusal of the web API, of a form or of the prize wheel. */
const isRefusal = (reply: unknown): boolean => {
  const { Code = 1, _status = 0, Data } = reply as { Code?: number; _status?: number; Data?: { Success?: boolean } };
  return Code !== 1 || _status === -1 || Data?.Success === false;
};

/** Repeats the betting time with each bet of another player, as servers do that keep the clocks right. */
function repeatBettingTime(): OtherServer {
  let last: { body: Record<string, unknown>; at: number } | undefined;
  return {
    json(frame) {
      const [, , { [JSONKeys.C]: name, [JSONKeys.P]: body }] = frame;
      if (name !== RequestKeys.GAME) return [frame];
      const news = body as Record<string, unknown>;
      if (news['cmd'] === TaiXiuEvents.bettingTime.cmd && 'matchId' in news) last = { body: news, at: Date.now() };
      if (news['cmd'] !== TaiXiuEvents.otherBet.cmd || !last) return [frame];
      const seconds = Math.round(Number(last.body['seconds']) - (Date.now() - last.at) / 1000);
      const repeated = { ...last.body, seconds, coin: news['coin'] };
      return [[GAME, 0, { [JSONKeys.C]: name, [JSONKeys.P]: repeated }], frame];
    },
  };
}

const { startCollect, shellAnswer, chestAnswer } = SideGameReplies;
/** A simulated player of the local portal's tables. */
const NEIGHBOUR = 101;

/** Everybody's collect games go to the whole table, and end without the values of what stayed closed. */
function tellSideGames(message: Uint8Array): Uint8Array[] {
  const view = new DataView(Uint8Array.from(message).buffer);
  // Tien Len's messages are shorter.
  const { main, sub } = message.length < BYTE_OFFSET_BEGIN ? { main: 0, sub: 0 } : readHeader(view);
  const bytes = (changed: DataView): Uint8Array => new Uint8Array(changed.buffer);
  if (main !== startCollect.group.Main) return [message];
  if (sub === startCollect.sub) {
    return [bytes(startCollect.encode({ ...startCollect.decode(view), userId: NEIGHBOUR })), message];
  }
  const answer = [shellAnswer, chestAnswer].find((one) => one.sub === sub);
  return [answer ? bytes(answer.encode({ ...answer.decode(view), values: '' })) : message];
}

const unknownFrames: Frame[] = [
  [GAME, 0, { [JSONKeys.C]: 'news', [JSONKeys.P]: { text: 'x' } }],
  [GAME, 0, { [JSONKeys.C]: RequestKeys.GAME, [JSONKeys.P]: { cmd: 9999 } }],
  [SYSTEM, 77, { r: 1 }],
];

/** Servers that write all their messages in another way. */
const writers = {
  'send more fields': () => ({
    json: changing(addField),
    binary: (message) => [Uint8Array.of(...message, 0, 0, 0, 0, 0, 0, 0, 0)],
    api: addField,
  }),
  'send messages that nobody knows': () => ({
    json: (frame) => [...unknownFrames, frame],
    binary: (message) => [unknownMessage(), message],
  }),
  'write numbers as text': () => ({ json: changing(toAnyText), api: toText }),
  'write null where there is nothing': () => ({ json: changing(fill(() => null)) }),
  'write zeros where there is nothing': () => ({ json: changing(fill(zeroOf)) }),
  'refuse with a status of HTTP': () => ({ statusOf: (reply) => (isRefusal(reply) ? 422 : 200) }),
  'tell the betting time again and again': repeatBettingTime,
  'tell only what they must': () => ({
    binary: tellSideGames,
    api: (value, key) => (key === 'Name' ? '' : value),
  }),
  'say everything twice': () => ({ json: (frame) => (frame[0] === GAME ? [frame, frame] : [frame]) }),
} satisfies OtherServers;

/** Servers that say something else. A portal may be like several of them at once. */
const speakers = {
  ...sharedServers,
  ...slotServers,
  ...singleSlotServers,
  ...tableServers,
  ...ticketServers,
  ...miniGameServers,
  ...heldSessions,
  ...binaryServers,
  ...webServers,
} satisfies OtherServers;

/** The servers change a message in this order. `writers` come last, since the others read it in its usual form. */
const all = { ...wallets, ...slotBalances, ...speakers, ...writers } satisfies OtherServers;

/** Something that a server does otherwise than the local portal. The app has to get on with it. */
export type Otherness = keyof typeof all;

/** With such servers an open game doesn't show bought coins before its own server's next balance. */
export const SILENT: Otherness = 'book a game when it is left, and tell it of no payment';
/** With such servers, coins that come from elsewhere during a spin hide the spin's win until the next balance. */
export const LATE: Otherness = 'tell the balance after the result, without the win';

const namesOf = <T extends object>(servers: T): (keyof T)[] => Object.keys(servers) as (keyof T)[];

export const othernesses = {
  speakers: namesOf(speakers),
  /** A portal can be like one server of each list at most. */
  choices: [namesOf(wallets), namesOf(slotBalances), namesOf(writers)] as readonly Otherness[][],
};

const speaksJson = (name: SocketName): boolean => name === 'games' || name.startsWith('mini');

/** Makes all servers behind the bench's network do this from now on. */
export function changeServers(bench: LobbyBench, names: readonly Otherness[]): void {
  const others = namesOf(all)
    .filter((name) => names.includes(name))
    .map((name) => (all as OtherServers)[name]!(bench));
  const { network } = bench;
  network.statusOf = others.find(({ statusOf }) => statusOf)?.statusOf;
  network.rewrite = (name, message) => {
    if (!speaksJson(name)) {
      return others.reduce((sent, { binary }) => (binary ? sent.flatMap((one) => binary(one, name)) : sent), [message]);
    }
    const [controllerId, actionId, text] = jsonFrameFromBytes(new DataView(Uint8Array.from(message).buffer));
    const frame: Frame = [controllerId, actionId, JSON.parse(text) as Frame[2]];
    return others
      .reduce((sent, { json }) => (json ? sent.flatMap((one) => json(one, name)) : sent), [frame])
      .map((one) => jsonFrameToBytes(toJsonFrame(...one)));
  };
  network.change = (method, usual) =>
    others.reduce((reply, { api, reply: change }) => {
      const changed = change ? change(reply, method) : reply;
      const { Data } = (changed ?? {}) as { Data?: unknown };
      return api && Data ? { ...(changed as object), Data: mapValues(Data, api) } : changed;
    }, usual);
}
