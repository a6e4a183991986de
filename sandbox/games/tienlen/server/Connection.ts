/*
 * Turns the raw frames of one socket into typed calls, and typed replies back into frames.
 * Handlers are stored by message key; each incoming frame is matched to one, decoded in full, and
 * only then acted on. Frames that fail on the way end as a report to the portal. Texts for the app
 * are filled in using the language last set here.
 */
import type { WebSocket } from 'ws';
import type { Fields, Values } from '../../../../src/net/protocol/fields.ts';
import { BinaryReader } from '../../../../src/net/protocol/tienlen/BinaryReader.ts';
import { PING, TienLenReplies } from '../../../../src/net/protocol/tienlen/messages.ts';
import { commandKey } from '../../../../src/net/protocol/tienlen/TienLenMessage.ts';
import type { TienLenMessage } from '../../../../src/net/protocol/tienlen/TienLenMessage.ts';
import { inLanguage, languages } from '../../../lang/Texts.ts';
import type { Language } from '../../../lang/Texts.ts';
import type { Portal } from '../../../Portal.ts';
import { serverTexts } from '../texts.ts';
import type { ServerText } from '../texts.ts';

export type Send = <F extends Fields>(message: TienLenMessage<F>, values: Values<F>) => void;

/** One app at the other end of a card socket. A message that nobody expects, or of another length, is a finding. */
export class Connection {
  /**
   * Each entry decodes and returns a call still to be made, so that `_read` can check for leftover
   * bytes before anything acts on the values.
   */
  private readonly _answers = new Map<string, (reader: BinaryReader) => () => void>();
  private _language: Language = 'en';

  constructor(
    private readonly _socket: WebSocket,
    private readonly _portal: Portal,
  ) {
    _socket.on('message', (data: Buffer) => this._receive(data));
  }

  readonly send: Send = (message, values) => this._socket.send(new Uint8Array(message.encode(values).buffer));

  on<F extends Fields>(message: TienLenMessage<F>, answer: (values: Values<F>) => void): void {
    this._answers.set(message.key, (reader) => {
      const values = message.read(reader);
      return () => answer(values);
    });
  }

  onClose(listener: () => void): void {
    this._socket.once('close', listener);
  }

  setLanguage(key: string): void {
    // An unknown key leaves the current language in place.
    this._language = languages.find((known) => known === key) ?? this._language;
  }

  say(key: ServerText, ...values: string[]): string {
    // Placeholders count from 0 and have one digit: with the single value "50", `{0}` becomes "50"
    // and `{1}` becomes empty text.
    return inLanguage(serverTexts[key], this._language).replace(/\{(\d)\}/g, (_, i: string) => values[Number(i)] ?? '');
  }

  refuse(key: ServerText): void {
    this.send(TienLenReplies.error, { text: this.say(key) });
  }

  /** Requests that are still on their way are no longer answered. */
  close(): void {
    this._socket.removeAllListeners('message');
    this._socket.close();
  }

  private _receive(data: Buffer): void {
    if (data.length === 4 && data.readInt32LE() === PING) return;
    // A Node Buffer can be a window into a larger block of memory, hence the offset and length.
    // The answer runs here, outside the `try` in `_read`, so that its own RangeError isn't taken
    // for a short frame.
    this._read(new BinaryReader(new DataView(data.buffer, data.byteOffset, data.length)))?.();
  }

  /** The report names only the command and the length, because logins carry secrets. */
  private _read(reader: BinaryReader): (() => void) | undefined {
    let key = 'no header';
    try {
      key = commandKey(reader.readInt32(), reader.readInt32());
      const answer = this._answers.get(key)?.(reader);
      if (answer && !reader.hasRemaining()) return answer;
    } catch (error) {
      // Reading past the end of a DataView throws a RangeError, which here means a frame that is
      // too short.
      if (!(error instanceof RangeError)) throw error;
    }
    this._portal.reportUnknown('frame', `tienlen: ${key}, ${reader.view.byteLength} bytes`);
    return undefined;
  }
}
