import { ByteReader, readFields, sizeOf, writeFields } from './fields.ts';
import type { Fields, Values } from './fields.ts';
import type { MessageGroup } from './RequestKeys.ts';

/** Five words stand before the first field. */
export const BYTE_OFFSET_BEGIN = 20;

export interface MessageHeader {
  main: number;
  sub: number;
  /** In replies the result of the request; 0 in requests. */
  code: number;
}

export interface EncodeOptions {
  /** The first accepted one when left out. */
  code?: number;
  /** Header word 4. */
  lastWord?: number;
  /** The Main id on the wire, for servers that don't use the configured offset. */
  main?: number;
}

/**
 * One kind of binary message: where it belongs, its fields in wire order and, in a reply that may also be a refusal, the
 * result codes with which it counts.
 */
export class Message<F extends Fields> {
  constructor(
    readonly group: MessageGroup,
    readonly sub: number,
    readonly fields: F,
    readonly accepted?: readonly number[],
  ) {}

  accepts(code: number): boolean {
    return this.accepted?.includes(code) ?? true;
  }

  encode(
    values: Values<F>,
    { code = this.accepted?.[0] ?? 0, lastWord = 998, main = this.group.Main }: EncodeOptions = {},
  ): DataView {
    const length = BYTE_OFFSET_BEGIN + sizeOf(this.fields, values);
    const view = new DataView(new ArrayBuffer(length));
    [length, main, this.sub, code, lastWord].forEach((word, i) => view.setUint32(i * 4, word, true));
    writeFields(this.fields, values, view, BYTE_OFFSET_BEGIN);
    return view;
  }

  /** Throws a RangeError when the message is too short for its fields. */
  decode(view: DataView): Values<F> {
    return readFields(this.fields, new ByteReader(view, BYTE_OFFSET_BEGIN));
  }
}

export function readHeader(view: DataView): MessageHeader {
  if (view.byteLength < BYTE_OFFSET_BEGIN) throw new RangeError('message without a header');
  return { main: view.getInt32(4, true), sub: view.getInt32(8, true), code: view.getInt32(12, true) };
}
