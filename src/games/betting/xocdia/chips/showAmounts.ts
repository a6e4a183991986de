import { RED_BEADS_OF_DOOR } from '../../../../rules/betting/xocdia.ts';
import { isMe } from '../../framework/room.ts';
import { game } from '../game.ts';
import { XocDiaConstants as C } from '../XocDiaConstants.ts';

const RISE_SECONDS = 3;
const OWN = { fromY: 670, toY: 300 };
/** Where a seat's amount ends, above the seat. */
const SEAT_RISE = 15;

/** Lets the round's amounts rise over bowl and seats, and shows the new balances. */
export function showAmounts(results: readonly [userId: number, amount: number][]): void {
  const { reveal, displayController } = game();
  game().showBalances();
  for (const [userId, amount] of results) {
    if (isMe(userId)) showOwnAmount(amount);
    if (amount > 0) showWinAtSeat(userId, amount);
  }
  reveal.after(RISE_SECONDS, () => displayController.showHieuUngChu(C.HU_TEXT_XOCDIA));
}

function showOwnAmount(amount: number): void {
  const { componentController: components, soundController } = game();
  components.compoEffectCoinTextFly.Run(undefined, OWN.fromY, amount, RISE_SECONDS, true, OWN.toY, true);
  soundController.cue(amount > 0 ? C.SOUND_WIN : C.SOUND_LOSE);
  if (amount >= 0) components.compoOwnerInfo.updateCointWin(amount);
  if (amount > 0 && hasHitBeadDoor()) components.effectFireWork.show();
}

function showWinAtSeat(userId: number, amount: number): void {
  const { containerUser, containerOwner, compoEffectCoinTextFly } = game().componentController;
  const seat = containerUser.seatOf(userId);
  if (!seat) return;
  const size = containerOwner.compoUserInfoOwner.main_movie._ctnAvatarMain.width;
  compoEffectCoinTextFly.Run(seat.x + size / 2, seat.y + size, amount, RISE_SECONDS, false, seat.y - SEAT_RISE, false);
}

/** Read from the history, since the doors may have been cleared before a late end string. */
function hasHitBeadDoor(): boolean {
  const [last] = game().gameBoard.ListHistoryBetAndHistoryResult;
  return !last?.matchOwner && !!last?.listCuoc.some(({ cuocId }) => RED_BEADS_OF_DOOR[cuocId] === last.result);
}
