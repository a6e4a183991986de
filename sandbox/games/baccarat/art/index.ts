/*
 * Gathers the painted atlases, pictures and skeletons into the tables that the game module hands
 * on as its art; on a repeated key, the later spread would win.
 */
import { cardAtlases } from './cards.ts';
import { controlAtlases } from './controls.ts';
import { dealerAtlases } from './dealer.ts';
import { mobileBoard } from './mobileBoard.ts';
import { popupAtlases, popupPictures } from './popups.ts';
import { room } from './table.ts';
import { webBoard } from './webBoard.ts';

export { skeletons } from './skeletons.ts';

export const atlases = {
  AtlasBaccaratBoard: webBoard,
  AtlasBaccaratMBBoard: mobileBoard,
  ...cardAtlases,
  ...controlAtlases,
  ...dealerAtlases,
  ...popupAtlases,
};

export const pictures = { BackgroundGame: room, ...popupPictures };
