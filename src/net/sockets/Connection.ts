import type { JsonFrame } from '../protocol/jsonFrame.ts';

/** A binary message, or a frame for a JSON game server. */
export type OutgoingMessage = DataView | JsonFrame;

/** What the phone's socket service makes of a JSON frame. */
export interface ServiceFrame {
  controllerId: number;
  requestId: number;
  content: string;
}

export type IncomingMessage = DataView | ServiceFrame;

/** A connection over any transport. Its events go to the listener given at creation. */
export interface Connection {
  readonly isOpen: boolean;
  /** Drops the message while the connection isn't open. */
  send(message: OutgoingMessage): void;
  close(): void;
}

export interface ConnectionListener {
  onOpen(): void;
  onClose(hasError: boolean): void;
  onError(): void;
  onMessage(data: IncomingMessage): void;
}
