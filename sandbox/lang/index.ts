import type { Texts } from './Texts.ts';
import { chatMessages } from './chat.ts';
import { dialogTexts } from './dialogs.ts';
import { bossCaptions, bossMessages } from '../games/fish/texts/bosses.ts';
import { gunCaptions, gunMessages } from '../games/fish/texts/guns.ts';
import { sideGameCaptions, sideGameTexts } from '../games/fish/texts/sideGames.ts';
import { fishCaptions, fishMessages } from '../games/fish/texts/room.ts';
import { lobbyCaptions, lobbyMessages, lobbyTexts } from './lobby.ts';
import { overlayCaptions, overlayMessages, overlayTexts } from './overlays.ts';
import { luckyDragonsTexts, slotTexts } from '../games/luckydragons/texts.ts';
import { luckyDragonsTutorial } from '../games/luckydragons/tutorial.ts';
import { popupCaptions, popupMessages, popupTexts } from './popups.ts';
import { slotHudTexts } from './slotHud.ts';
import { slotBetTexts } from './slots.ts';
import { startTexts } from './start.ts';

/**
 * The language files by folder: "content/lang/" answers km.json, en.json and th.json from all tables in its list.
 * A game adds its own folder, such as "content/language/luckydragons/".
 */
export const languageFolders: Record<string, Texts[]> = {
  'content/lang/': [startTexts, lobbyTexts, popupTexts, overlayTexts, sideGameTexts],
  // The texts of the HTML dialogs, fetched as Km.json, En.json, Th.json.
  'Content/scripts/languages/': [dialogTexts],
  'content/language/': [slotTexts, slotBetTexts, slotHudTexts],
  'content/language/luckydragons/': [luckyDragonsTexts, luckyDragonsTutorial],
  'content/mini/lang/': [],
};

/** The texts that the configuration itself carries: short captions (`ListTextConfig`) and messages (`MessagesConfig`). */
export const captionTexts: Texts[] = [
  popupCaptions,
  lobbyCaptions,
  overlayCaptions,
  bossCaptions,
  fishCaptions,
  gunCaptions,
  sideGameCaptions,
];
export const messageTexts: Texts[] = [
  popupMessages,
  lobbyMessages,
  fishMessages,
  bossMessages,
  gunMessages,
  overlayMessages,
  chatMessages,
];
