/*
 * Opens the Than Tai slot and jumps to its waiting room, bet check, free-spin result or peach
 * round. Every entry goes through one wrapper that hides the waiting room before its own step
 * runs.
 */
import { GlobalConstants } from '../../core/GlobalConstants.ts';
import type { ThanTaiGameMovie } from '../../games/slots/thantai/ThanTaiGameMovie.ts';
import type { Entries } from '../Entries.ts';
import { slotScene } from '../slotScene.ts';

const scene = slotScene(GlobalConstants.ThanTaiSlotGameId, () => import('../../games/slots/thantai/index.ts'));

/**
 * The waiting room is hidden first, so that it does not cover what show brings up, and
 * showWaitingRoom starts from a hidden one.
 */
const behindWaitingRoom = (show: (game: ThanTaiGameMovie) => void) =>
  scene((game) => {
    game.componentController.compoWaitingRoom!.visible = false;
    show(game);
  });

/** Than Tai's screens, and what no spin of it shows. */
export const thanTai: Entries = {
  ThanTaiWaitingRoomAgain: behindWaitingRoom(({ displayController }) => displayController.showWaitingRoom()),
  ThanTaiCheckBet: behindWaitingRoom(({ displayController }) => displayController.checkBet()),
  ThanTaiFreeSpinResult: behindWaitingRoom(({ displayController }) => displayController.showResultFreeSpin(123_400)),
  ThanTaiPeaches: behindWaitingRoom(({ componentController: { compoBonusGame } }) => {
    // Gives the pairs (0, 15), (3, 40) and (6, 25) for itx and iid.
    const picks = [15, 40, 25].map((iid, index) => ({ itx: 3 * index, iid }));
    compoBonusGame.showRound({ micoin: 3000, arrows: 5, picks, md5r: '9e107d9d372bb6826bd81d3542a419d6' });
    compoBonusGame.show();
  }),
};
