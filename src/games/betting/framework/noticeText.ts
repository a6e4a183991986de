import { messageText } from '../../../core/texts.ts';

/** A language file may keep its notices in a table of their own. */
export const noticeText = (key: string): string => messageText(`MessagesConfig.${key}`, messageText(key));
