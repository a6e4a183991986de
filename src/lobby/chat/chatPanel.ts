import { AppInfo } from '../../core/AppInfo.ts';
import { openGame } from '../../core/GlobalConstants.ts';
import type { ChatPanelPort } from '../../core/ports/games.ts';

/** The open game's panel around the chat. */
export const chatPanel = (): ChatPanelPort | undefined => AppInfo.gameMovie?.componentController?.compoChat;

/** The players of a slot all talk in one room. */
export const isSharedRoom = (): boolean => openGame()?.kind === 'slot';
