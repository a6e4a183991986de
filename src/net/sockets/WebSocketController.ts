import { jsonFrameToBytes } from '../protocol/jsonFrame.ts';
import type { Connection, ConnectionListener, OutgoingMessage } from './Connection.ts';

/** The close codes for a normal closure and for one without a status. */
const CLEAN_CODES = [1000, 1005];

export class WebSocketController implements Connection {
  private readonly _socket?: WebSocket;

  /** A key may name a path, and a scheme of its own. */
  constructor(key: string, scheme: string, listener: ConnectionListener) {
    try {
      this._socket = new WebSocket(key.includes('://') ? key : scheme + key);
    } catch (error) {
      // Addresses come from servers. One that the browser refuses is a server that can't be reached.
      console.error(error);
      setTimeout(() => listener.onClose(true));
      return;
    }
    this._socket.binaryType = 'arraybuffer';
    this._socket.onopen = () => listener.onOpen();
    this._socket.onclose = ({ code }) => listener.onClose(!CLEAN_CODES.includes(code));
    this._socket.onerror = () => listener.onError();
    this._socket.onmessage = ({ data }: MessageEvent<ArrayBuffer | string>) => {
      // Many libraries send a text as a text frame.
      const bytes = typeof data === 'string' ? new TextEncoder().encode(data).buffer : data;
      listener.onMessage(new DataView(bytes));
    };
  }

  get isOpen(): boolean {
    return this._socket?.readyState === WebSocket.OPEN;
  }

  send(message: OutgoingMessage): void {
    if (this.isOpen) this._socket?.send(message instanceof DataView ? bytesOf(message) : jsonFrameToBytes(message));
  }

  close(): void {
    this._socket?.close();
  }
}

function bytesOf({ buffer, byteOffset, byteLength }: DataView): Uint8Array<ArrayBuffer> {
  return new Uint8Array(buffer as ArrayBuffer, byteOffset, byteLength);
}
