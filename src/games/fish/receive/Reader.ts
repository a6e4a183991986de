import type { Fields, Values } from '../../../net/protocol/fields.ts';
import type { Message } from '../../../net/protocol/Message.ts';

/** Takes one kind of message. */
export interface Reader {
  main: number;
  sub: number;
  read(view: DataView, code: number): void;
}

/** A message that is too short for its fields is dropped before `take` is called. */
export function reads<F extends Fields>(message: Message<F>, take: (values: Values<F>, code: number) => void): Reader {
  return {
    main: message.group.Main,
    sub: message.sub,
    read: (view, code) => take(message.decode(view), code),
  };
}
