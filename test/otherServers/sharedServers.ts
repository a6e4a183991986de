import { RequestKeys } from '../../src/net/protocol/RequestKeys.ts';
import { SlotCommand } from '../../src/net/protocol/slots.ts';
import type { Frame, OtherServers } from './OtherServer.ts';

type Body = Record<string, unknown>;

/** A refusal in the form of the slots. */
const isRefusal = ([, , { c, p }]: Frame): boolean =>
  c === RequestKeys.GAME && (p as Body)['cmd'] === SlotCommand.ERROR_MESSAGE && 'msg' in (p as Body);

/** What all JSON games have in common. */
export const sharedServers = {
  'write chat lines as they have got them': () => ({
    json(frame) {
      const [controllerId, actionId, { c, p }] = frame;
      if (c !== RequestKeys.SEND_CHAT) return [frame];
      const { ns, mess, ...line } = p as Body;
      return [[controllerId, actionId, { c, p: { ...line, nn: ns, cc: mess } }]];
    },
  }),
  'refuse without a text': () => ({
    json: (frame) =>
      isRefusal(frame)
        ? [[frame[0], frame[1], { ...frame[2], p: { cmd: SlotCommand.ERROR_MESSAGE, ec: 3 } }]]
        : [frame],
  }),
  'refuse with the command that all games share': () => ({
    json: (frame) =>
      isRefusal(frame)
        ? [[frame[0], frame[1], { c: RequestKeys.ERRROR, p: { ec: 3, msg: (frame[2]['p'] as Body)['msg'] } }]]
        : [frame],
  }),
} satisfies OtherServers;
