import { ByteReader, readFields } from '../src/net/protocol/fields.ts';
import type { Fields } from '../src/net/protocol/fields.ts';
import { FishRequests } from '../src/net/protocol/fishRequests.ts';
import { MasterRequests } from '../src/net/protocol/masterMessages.ts';
import { BYTE_OFFSET_BEGIN } from '../src/net/protocol/Message.ts';
import type { MessageGroup } from '../src/net/protocol/RequestKeys.ts';
import { TienLenRequests } from '../src/net/protocol/tienlen/messages.ts';

interface Request {
  group?: MessageGroup;
  main?: number;
  sub: number;
  fields: Fields;
}

const binaryRequests: Record<string, Request> = { ...MasterRequests, ...FishRequests };
/** Bytes before the fields of a Tien Len message. */
const TIEN_LEN_HEADER = 8;

/** Tokens, and the phone's own number, are others each time. */
export const withoutTokens = (text: string): string => text.replace(/[\da-f-]{32,}|\d{13}|\d\.\d+e\+\d+/g, '*');

/** What the app says to a socket server: a JSON message as it is, a binary one by its name and fields. */
export function readRequest(data: Uint8Array): string {
  const json = /{.*}/s.exec(Buffer.from(data).toString('latin1'))?.[0];
  if (json) return withoutTokens(json);
  // Without an id.
  if (data.length < TIEN_LEN_HEADER) return 'ping';
  const view = new DataView(data.buffer, data.byteOffset, data.length);
  // Those of Tien Len don't begin with their length.
  const isTienLen = view.getInt32(0, true) !== data.length;
  const [ids, body] = isTienLen ? [0, TIEN_LEN_HEADER] : [4, BYTE_OFFSET_BEGIN];
  const [main, sub] = [view.getInt32(ids, true), view.getInt32(ids + 4, true)];
  const [name, request] =
    Object.entries<Request>(isTienLen ? TienLenRequests : binaryRequests).find(
      ([, one]) => (one.main ?? one.group?.Main) === main && one.sub === sub,
    ) ?? [];
  // A disguised shot.
  if (!request) return `${main}/${sub}`;
  const values = readFields(request.fields, new ByteReader(view, body));
  const rounded = (_key: string, value: unknown): unknown => (typeof value === 'number' ? +value.toFixed(2) : value);
  return withoutTokens(`${name} ${JSON.stringify(values, rounded)}`);
}
