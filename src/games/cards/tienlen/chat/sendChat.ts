import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { myUserId, root, table } from '../game.ts';
import type { Throttle } from '../widgets/Throttle.ts';

/** A sent item shows when the server passes it back. One that comes too soon shows on this screen only. */
export function sendChat(throttle: Throttle, code: number, targetUserId = 0): void {
  if (throttle.allows(PreLoaderConfig.timeChatEmoticon)) root().requestController.sendChatEmoticon(code, targetUserId);
  else table().displayController.showChatEmotion(myUserId(), code, targetUserId);
}
