import { i32, places } from '../fields.ts';
import { Message } from '../Message.ts';
import { padded, records } from './fields.ts';
import { RequestKeys } from './RequestKeys.ts';

const { GameNotifyInfo } = RequestKeys;

/** The most fish that a formation can have. */
const LARGEST_FORMATION = 245;

export const FormationReplies = {
  /** `id` is a layout, 0 to 8. A type for each of the first `count` fish. None comes while a great boss is there. */
  start: new Message(GameNotifyInfo, GameNotifyInfo.Sub.startCaTran, {
    id: i32,
    idBackground: i32,
    count: i32,
    fishId: padded(places(LARGEST_FORMATION), 0, 40),
    types: records({ type: i32 }),
  }),
};
