import { AppInfo } from '../../core/AppInfo.ts';
import { GlobalConstants } from '../../core/GlobalConstants.ts';
import { Base64 } from '../../core/utilities/Base64.ts';
import { LONG_LINE, oneLine } from '../../core/utilities/oneLine.ts';
import { JSONKeys as Key } from '../../net/protocol/JSONKeys.ts';
import type { ChatBox } from './ChatBox.ts';

const text = (value: unknown): string => (typeof value === 'string' ? value : '');

/** Puts a line from the game's server into its conversation. */
export function receiveChat(chat: ChatBox, content: Record<string, unknown>): void {
  const message = text(content[Key.MESSAGE]);
  const line = oneLine(content[Key.IS_ENCRYPT] ? Base64.decode(message) : message, LONG_LINE);
  const writer = Number(content[Key.USER_ID_SEND]);
  const target = Number(content[Key.USER_ID]);
  const nickName = oneLine(text(content[Key.NICK_SEND]));
  if (!(target > 0)) {
    chat.appendChat(nickName, line, target === GlobalConstants.TAB_BANG ? target : GlobalConstants.TAB_PHONG);
    // What the player says to a partner is there already.
  } else if (writer !== AppInfo.MyInfo.userID) {
    chat.appendChat(nickName, line, writer, nickName);
  }
}
