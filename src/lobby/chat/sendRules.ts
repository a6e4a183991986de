import { AppInfo } from '../../core/AppInfo.ts';
import { GlobalConstants } from '../../core/GlobalConstants.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { messageText } from '../../core/texts.ts';
import { StringUtils } from '../../core/utilities/StringUtils.ts';

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Coins that a player needs to write in the room of Tai Xiu, as the servers count them. */
    MinCoinCanChat: number;
    /** Forbidden words. */
    ArrayInvalidText: string[];
    /** Players who may not write. */
    BlackListSystem: number[];
  }
}

declare module '../../core/AppInfo.ts' {
  interface AppInfoOperations {
    /** False keeps the players of a tournament from talking. */
    isCanChat?: boolean;
  }
}

/** Why a line isn't sent. */
export interface Refusal {
  /** What the player is told; nothing for a silent refusal. */
  notice?: string;
  /** Said in the room, whatever conversation is shown. */
  inRoom?: boolean;
  /** The written text is thrown away. */
  clears?: boolean;
}

const { TAB_PHONG } = GlobalConstants;

/** Checks whether the player may write here at all. */
export function refuseWriter(target: number): Refusal | undefined {
  const { screenController } = AppInfo.preLoader;
  const isInRoom = target === TAB_PHONG && (screenController.isGame() || screenController.isBettingGame());
  if (isInRoom && AppInfo.userOwner?.isPlayer === false) {
    return { notice: messageText('ViewerCannotChatMessage'), inRoom: true };
  }
  const { MinCoinCanChat } = PreLoaderConfig;
  if (isInRoom && GlobalConstants.isGameTaiXiu && AppInfo.MyInfo.money < MinCoinCanChat) {
    const amount = StringUtils.getTextFromCoin(MinCoinCanChat);
    const notice = StringUtils.formatString(messageText('NotEnoughMoneyToChatMessage'), amount);
    return { notice, inRoom: true, clears: true };
  }
  const isSilenced = AppInfo.isCanChat === false && AppInfo.GameInfo.tournamentRoom;
  return isSilenced && !screenController.isLobby() ? {} : undefined;
}

const bare = (text: string): string => text.toLowerCase().replace(/\s/g, '');

/** Words are found whatever their case, and even with blanks between their letters. */
export function hasInvalidText(text: string): boolean {
  const written = bare(text);
  return PreLoaderConfig.ArrayInvalidText.map(bare).some((word) => word !== '' && written.includes(word));
}

/** Checks the text itself. The order matters: each text counts once as a repeat. */
export function refuseText(text: string): Refusal | undefined {
  if (hasInvalidText(text)) return { notice: messageText('ChatContentIllegal') };
  if (AppInfo.preLoader.isSpamMessage(text)) return { notice: messageText('SpamChat') };
  const isBarred = PreLoaderConfig.BlackListSystem.includes(AppInfo.myInfo.userID);
  return isBarred ? { notice: messageText('MessageBlockChatSystem') } : undefined;
}

/** Records the line. False when it comes too soon or resembles earlier ones; it is not sent then. */
export function passesFilter(text: string): boolean {
  const { preLoader, gameSetting } = AppInfo;
  const { ListGameNotApply, LenListChatContent } = PreLoaderConfig.BlockChat;
  if (ListGameNotApply.includes(PreLoaderConfig.GameID)) return true;
  const converted = preLoader.convertTextChat(text);
  if (converted === undefined || !preLoader.checkContentText(converted)) return false;
  gameSetting.ListChatContent.push(converted);
  if (gameSetting.ListChatContent.length >= LenListChatContent) gameSetting.ListChatContent.shift();
  preLoader.storageController.save();
  return true;
}
