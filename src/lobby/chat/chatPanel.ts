import { AppInfo } from '../../core/AppInfo.ts';
import type { ChatPanelPort } from '../../core/ports/games.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { gameOf } from '../../net/protocol/games.ts';

/** The open game's panel around the chat. */
export const chatPanel = (): ChatPanelPort | undefined => AppInfo.gameMovie?.componentController?.compoChat;

/** The players of a slot all talk in one room. */
export const isSharedRoom = (): boolean => gameOf(PreLoaderConfig.miniGameConfig?.GameID ?? 0)?.kind === 'slot';
