import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { platform } from '../../platform/Platform.ts';
import type { Connection, ConnectionListener, OutgoingMessage, ServiceFrame } from './Connection.ts';

/** The phone's own service for TCP sockets, which a browser doesn't have. */
const SERVICE = 'Socket';

type ServiceEvent = { socketKey: string } & (
  | { type: 'Close'; hasError: boolean }
  | { type: 'DataReceived'; data: number[] | ServiceFrame }
  | { type: 'Error' }
);

const connections = new Map<string, RawSocketController>();
let subscribed = false;

function call(action: string, parameters: unknown[], onSuccess?: () => void, onFailure?: () => void): void {
  platform.call?.(SERVICE, action, parameters, onSuccess, onFailure);
}

/** One subscription brings the events of all connections. */
function subscribe(): void {
  if (subscribed) return;
  subscribed = true;
  platform.call?.(SERVICE, 'subscribe', [], (event) => {
    const { socketKey } = event as ServiceEvent;
    connections.get(socketKey)?.handle(event as ServiceEvent);
  });
}

function randomKey(): string {
  const digits = Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) => byte.toString(16).padStart(2, '0'));
  return digits.join('').replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
}

/** A TCP connection. The service splits the stream: one event for each whole message. */
export class RawSocketController implements Connection {
  private readonly _key = randomKey();
  private _state: 'OPENING' | 'OPENED' | 'CLOSED' = 'OPENING';

  /** `isKing`: the server speaks JSON frames, which the service takes and gives as objects. */
  constructor(
    host: string,
    port: number,
    isKing: boolean,
    private readonly _listener: ConnectionListener,
  ) {
    subscribe();
    connections.set(this._key, this);
    const useKingV5 = PreLoaderConfig.UseRawSocket?.useKingV5;
    call(
      'open',
      [this._key, host, port, isKing, useKingV5],
      () => this._opened(),
      () => this._failed(),
    );
  }

  get isOpen(): boolean {
    return this._state === 'OPENED';
  }

  send(message: OutgoingMessage): void {
    if (!this.isOpen) return;
    if (message instanceof DataView) {
      const { buffer, byteOffset, byteLength } = message;
      call('write', [this._key, [...new Uint8Array(buffer, byteOffset, byteLength)]]);
    } else call('writeKing', [this._key, message]);
  }

  /** Ends the sending half; messages still arrive. */
  shutdownWrite(): void {
    if (this.isOpen) call('shutdownWrite', [this._key]);
  }

  close(): void {
    // The service can't close a socket that is still opening: that one is closed once it has opened.
    if (this.isOpen) call('close', [this._key]);
    this._forget();
  }

  handle(event: ServiceEvent): void {
    switch (event.type) {
      case 'Close':
        this._forget();
        return this._listener.onClose(event.hasError);
      case 'DataReceived':
        return this._listener.onMessage(
          Array.isArray(event.data) ? new DataView(Uint8Array.from(event.data).buffer) : event.data,
        );
      case 'Error':
        return this._listener.onError();
      default:
        console.error('unknown socket event', (event as { type: unknown }).type, this._key);
    }
  }

  private _opened(): void {
    if (this._state === 'CLOSED') return call('close', [this._key]);
    this._state = 'OPENED';
    this._listener.onOpen();
  }

  private _failed(): void {
    const isWanted = this._state === 'OPENING';
    this._forget();
    if (isWanted) this._listener.onClose(true);
  }

  private _forget(): void {
    this._state = 'CLOSED';
    connections.delete(this._key);
  }
}
