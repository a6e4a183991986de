/*
 * Joins the game's atlas tables into one and passes on its skeletons.
 */
import type { AtlasTable } from '../../../art/frames.ts';
import { chatAtlases } from './chat.ts';
import { effectAtlases } from './effects.ts';
import { lobbyAtlases } from './lobby.ts';
import { popupAtlases } from './popups.ts';
import { tableAtlases } from './table.ts';

export { skeletons } from './skeletons.ts';

/**
 * If two tables shared an atlas name, the later one would replace it whole.
 */
export const atlases: AtlasTable = {
  ...lobbyAtlases,
  ...tableAtlases,
  ...popupAtlases,
  ...effectAtlases,
  ...chatAtlases,
};
