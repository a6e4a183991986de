import { games } from '../games/index.ts';
import type { Texts } from './Texts.ts';
import { chatMessages } from './chat.ts';
import { dialogTexts } from './dialogs.ts';
import { lobbyCaptions, lobbyMessages, lobbyTexts } from './lobby.ts';
import { overlayCaptions, overlayMessages, overlayTexts } from './overlays.ts';
import { popupCaptions, popupMessages, popupTexts } from './popups.ts';
import { slotHudTexts } from './slotHud.ts';
import { slotBetTexts, slotTexts } from './slots.ts';
import { startTexts } from './start.ts';

const sharedFolders: Record<string, Texts[]> = {
  'content/lang/': [startTexts, lobbyTexts, popupTexts, overlayTexts],
  // The texts of the HTML dialogs, fetched as Km.json, En.json, Th.json.
  'Content/scripts/languages/': [dialogTexts],
  'content/language/': [slotTexts, slotBetTexts, slotHudTexts],
};

/** The language files by folder: "content/lang/" answers km.json, en.json and th.json from all tables in its list. */
export const languageFolders: Record<string, Texts[]> = { ...sharedFolders };
for (const { name, texts = {} } of games) {
  languageFolders[`content/language/${name}/`] ??= [];
  for (const [folder, tables] of Object.entries(texts)) {
    languageFolders[folder] = [...(languageFolders[folder] ?? []), ...tables];
  }
}

/** Short captions that the configuration itself carries (`ListTextConfig`). */
export const captionTexts: Texts[] = [
  popupCaptions,
  lobbyCaptions,
  overlayCaptions,
  ...games.flatMap((game) => game.captions ?? []),
];

/** Messages that the configuration itself carries (`MessagesConfig`). */
export const messageTexts: Texts[] = [
  popupMessages,
  lobbyMessages,
  ...games.flatMap((game) => game.messages ?? []),
  overlayMessages,
  chatMessages,
];
