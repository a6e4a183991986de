import { readFields, sizeOf, writeFields } from '../fields.ts';
import type { ByteReader, Fields, Values } from '../fields.ts';

/** The Main id and the Sub id. There is no length word. */
const HEADER_BYTES = 8;

export const commandKey = (main: number, sub: number): string => `${main}/${sub}`;

/** One kind of message of the card game: its command and its fields in wire order. */
export class TienLenMessage<F extends Fields = Fields> {
  constructor(
    readonly main: number,
    readonly sub: number,
    readonly fields: F,
  ) {}

  get key(): string {
    return commandKey(this.main, this.sub);
  }

  encode(values: Values<F>): DataView<ArrayBuffer> {
    const view = new DataView(new ArrayBuffer(HEADER_BYTES + sizeOf(this.fields, values)));
    [this.main, this.sub].forEach((id, i) => view.setInt32(i * 4, id, true));
    writeFields(this.fields, values, view, HEADER_BYTES);
    return view;
  }

  /** Reads the payload, which the reader must stand at. Throws a RangeError for a broken message. */
  read(reader: ByteReader): Values<F> {
    return readFields(this.fields, reader);
  }
}

export type Payload<M> = M extends TienLenMessage<infer F> ? Values<F> : never;

/** Declares the messages of one command table by the names of their Sub ids. */
export const messagesOf =
  <Name extends string>(table: { Main: number; Sub: Record<Name, number> }) =>
  <F extends Fields>(name: Name, fields: F): TienLenMessage<F> =>
    new TienLenMessage(table.Main, table.Sub[name], fields);
