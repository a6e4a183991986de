import { i32, list, text } from '../fields.ts';
import { Message } from '../Message.ts';
import { RequestKeys } from './RequestKeys.ts';
import { pathFields } from './roomReplies.ts';

const { ContentFishTrace } = RequestKeys;

const group = { fishType: i32, quantity: i32, time: i32, ...pathFields };
const FishContextModel = { id: text(20), groups: list(group) };
/** The last fish of the timetable has the highest id, and the others those below. `elapsed` is in milliseconds. */
const course = { highestId: i32, elapsed: i32 };

/** Scheduled fish. Paths are in stage coordinates. */
export const ContextReplies = {
  setUp: new Message(ContentFishTrace, ContentFishTrace.Sub.ContentSetUp, {
    contexts: list(FishContextModel),
  }),
  start: new Message(ContentFishTrace, ContentFishTrace.Sub.FishTrace, { contextId: i32, ...course }),
  /** The timetables are those that the app has loaded; their names don't matter. */
  setUpFromFiles: new Message(ContentFishTrace, ContentFishTrace.Sub.ContentFileSetUp, { names: text(200) }),
  startFromFiles: new Message(ContentFishTrace, ContentFishTrace.Sub.FishTraceFile, { contextId: text(20), ...course }),
};
