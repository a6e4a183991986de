import { id, readJson } from './json.ts';
import { JSONKeys } from './JSONKeys.ts';

/** The number of one of a game's own messages. A server may leave out 0. */
export const commandOf = (body: Record<string, unknown>): number =>
  readJson(id, body[JSONKeys.COMMAND], JSONKeys.COMMAND);

/** Controller id, action id and the text of a JSON object. */
export type JsonFrame = readonly [controllerId: number, actionId: number, text: string];

const escape = (character: string): string => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`;

/** The wire has one byte per character, so whatever needs more is written as an escape of the JSON text. */
export function toJsonFrame(controllerId: number, actionId: number, data: object): JsonFrame {
  return [controllerId, actionId, JSON.stringify(data).replace(/[\u0080-\uffff]/g, escape)];
}

export function jsonFrameToBytes([controllerId, actionId, text]: JsonFrame): Uint8Array<ArrayBuffer> {
  const bytes = new Uint8Array(text.length + 2);
  bytes[0] = controllerId;
  bytes[1] = actionId;
  for (let i = 0; i < text.length; i++) bytes[i + 2] = text.charCodeAt(i);
  return bytes;
}

/** Received text is UTF-8. */
export function jsonFrameFromBytes(view: DataView): JsonFrame {
  return [
    view.getInt8(0),
    view.getInt8(1),
    new TextDecoder().decode(new Uint8Array(view.buffer, view.byteOffset + 2, view.byteLength - 2)),
  ];
}
