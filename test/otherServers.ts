import type { SocketName } from '../sandbox/sockets/index.ts';
import { jsonFrameFromBytes, jsonFrameToBytes, toJsonFrame } from '../src/net/protocol/jsonFrame.ts';
import { JSONKeys, JSONKeysCore } from '../src/net/protocol/JSONKeys.ts';
import { BYTE_OFFSET_BEGIN } from '../src/net/protocol/Message.ts';
import { RequestKeys } from '../src/net/protocol/RequestKeys.ts';
import { missingFields, zeroOf } from './declarations.ts';
import type { Declaration, Json } from './declarations.ts';
import type { LocalNetwork } from './LocalNetwork.ts';

type Frame = [controllerId: number, actionId: number, content: Record<string, unknown>];

/** What a server of another operator sends in place of a message of the local portal. */
interface OtherServer {
  json: (frame: Frame) => Frame[];
  binary?: (message: Uint8Array) => Uint8Array[];
  /** The same for a value in a reply of the web API. */
  api?: (value: unknown, key: string) => unknown;
}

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

/** Also numbers with decimals, and flags. */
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

const unknownFrames: Frame[] = [
  [GAME, 0, { [JSONKeys.C]: 'news', [JSONKeys.P]: { text: 'x' } }],
  [GAME, 0, { [JSONKeys.C]: RequestKeys.GAME, [JSONKeys.P]: { cmd: 9999 } }],
  [SYSTEM, 77, { r: 1 }],
];

/** By what they do otherwise, though the app should not mind. */
const otherServers = {
  'send more fields': {
    json: changing(addField),
    binary: (message) => [Uint8Array.of(...message, 0, 0, 0, 0, 0, 0, 0, 0)],
    api: addField,
  },
  'send messages that nobody knows': {
    json: (frame) => [...unknownFrames, frame],
    binary: (message) => [unknownMessage(), message],
  },
  'write numbers as text': {
    json: changing(toAnyText),
    api: toText,
  },
  'write null where there is nothing': { json: changing(fill(() => null)) },
  'write zeros where there is nothing': { json: changing(fill(zeroOf)) },
  'say everything twice': {
    json: (frame) => (frame[0] === GAME ? [frame, frame] : [frame]),
  },
} satisfies Record<string, OtherServer>;

export type Otherness = keyof typeof otherServers;
export const othernesses = Object.keys(otherServers) as Otherness[];

const speaksJson = (name: SocketName): boolean => name === 'games' || name.startsWith('mini');

/** From now on all servers behind the network do this. */
export function changeServers(network: LocalNetwork, otherness: Otherness): void {
  const { json, binary, api }: OtherServer = otherServers[otherness];
  network.rewrite = (name, message) => {
    if (!speaksJson(name)) return binary?.(message) ?? [message];
    const [controllerId, actionId, text] = jsonFrameFromBytes(new DataView(Uint8Array.from(message).buffer));
    return json([controllerId, actionId, JSON.parse(text)]).map((frame) => jsonFrameToBytes(toJsonFrame(...frame)));
  };
  network.change = (_method, reply) => {
    const { Data } = (reply ?? {}) as { Data?: unknown };
    return api && Data ? { ...(reply as object), Data: mapValues(Data, api) } : reply;
  };
}
