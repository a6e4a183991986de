import type { Fields, Values } from '../../../net/protocol/fields.ts';
import type { Message } from '../../../net/protocol/Message.ts';

/** Takes one kind of message. */
export interface Reader {
  main: number;
  sub: number;
  read(view: DataView, code: number): void;
}

/** A message that is too short for its fields is dropped before `take` is called, and so is a refusal. */
export function reads<F extends Fields>(
  message: Message<F>,
  take: (values: Values<F>, code: number) => void,
  refuse = (code: number): void =>
    console.warn(`dropped ${message.group.base}/${message.sub} with result code ${code}`),
): Reader {
  return {
    main: message.group.Main,
    sub: message.sub,
    read(view, code) {
      if (message.accepts(code)) take(message.decode(view), code);
      else refuse(code);
    },
  };
}
