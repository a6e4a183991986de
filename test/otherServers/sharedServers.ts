import { JSONKeys, JSONKeysCore } from '../../src/net/protocol/JSONKeys.ts';
import { RequestKeys } from '../../src/net/protocol/RequestKeys.ts';
import { SystemAction } from '../../src/net/protocol/rooms.ts';
import { SlotCommand } from '../../src/net/protocol/slots.ts';
import type { Frame, OtherServers } from './OtherServer.ts';

type Body = Record<string, unknown>;

/** A refusal in the form of the slots. */
const isRefusal = ([, , { c, p }]: Frame): boolean =>
  c === RequestKeys.GAME && (p as Body)['cmd'] === SlotCommand.ERROR_MESSAGE && 'msg' in (p as Body);

const news = [
  { [JSONKeys.MSG_BROADCAST]: 'Welcome!', [JSONKeys.REPEAT_TIME]: 2 },
  { [JSONKeys.MSG_BROADCAST]: '' },
  { [JSONKeys.MSG_BROADCAST]: 'Good luck!' },
];
const broadcast: Frame = [
  JSONKeysCore.EXTENSIONS_CONTROLLER_ID,
  0,
  { [JSONKeys.C]: RequestKeys.BROADCAST_MESSAGE, [JSONKeys.P]: { [JSONKeys.BROADCAST_DATA]: news } },
];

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
  'greet who comes in with a list of broadcasts': () => ({
    json(frame, server) {
      const isJoined = frame[0] === JSONKeysCore.SYSTEM_CONTROLLER_ID && frame[1] === SystemAction.JOINED;
      return server === 'games' && isJoined ? [frame, broadcast] : [frame];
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
