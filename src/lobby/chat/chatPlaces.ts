import { AppInfo } from '../../core/AppInfo.ts';
import { GlobalConstants } from '../../core/GlobalConstants.ts';
import type { ChatPanelPort } from '../../core/ports/games.ts';

/** The open game's panel around the chat. */
export const chatPanel = (): ChatPanelPort | undefined => AppInfo.gameMovie?.componentController?.compoChat;

type Game = Extract<keyof typeof GlobalConstants, `isGame${string}`>;

/** Slots, whose players all talk in one room. */
const slots: Game[] = [
  'isGameLuckyDragonsSlot',
  'isGameThanTaiSlot',
  'isGameIndianSlot',
  'isGameSuper777Slot',
  'isGameMonoSlot',
  'isGameDiamondSlot',
  'isGameCandySlot',
  'isGameDedOzirSlot',
];

export const isSharedRoom = (): boolean => slots.some((game) => GlobalConstants[game]);

interface ToastPlace {
  game: Game;
  y: number;
  /** `y` counts upwards from the button of the game's chat panel. */
  aboveButton?: boolean;
  /** The toasts give way to the open panel. */
  hides?: boolean;
}

const toastPlaces: ToastPlace[] = [
  { game: 'isGameXocDia', y: 45, aboveButton: true, hides: true },
  { game: 'isGameDoanSo', y: 16, aboveButton: true, hides: true },
  { game: 'isGameTaiXiu', y: 80, aboveButton: true, hides: true },
  { game: 'isGameDedOzirSlot', y: 190, hides: true },
  { game: 'isGameMonoSlot', y: 300 },
  { game: 'isGameLuckyDragonsSlot', y: 170 },
  { game: 'isGameSuper777Slot', y: 170 },
  { game: 'isGameThanTaiSlot', y: 170 },
  { game: 'isGameIndianSlot', y: 170 },
  { game: 'isGameDiamondSlot', y: 170 },
  { game: 'isGameCandySlot', y: 170 },
];

/** Where the open game wants the chat toasts; nothing for a game without any. */
export function toastPlace(): { y: number; hides: boolean } | undefined {
  const place = toastPlaces.find(({ game }) => GlobalConstants[game]);
  if (!place) return undefined;
  const { y, aboveButton, hides = false } = place;
  return { y: aboveButton ? (chatPanel()?.btnControlChat?.y ?? 0) - y : y, hides };
}
