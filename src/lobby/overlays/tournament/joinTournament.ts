import { AppInfo } from '../../../core/AppInfo.ts';
import { purse } from '../../../core/purse.ts';
import { messageText } from '../../../core/texts.ts';
import { PATIENCE } from '../../../net/sockets/SilenceWatch.ts';
import { coinsNeeded, registerForTournament } from './registration.ts';

/** Registers from the lobby; false when the player has too few coins and is offered some. */
export function joinFromLobby(roomKind: number): boolean {
  // A server may ignore a registration, but not this: a dead line must be noticed before the tournament begins.
  AppInfo.preLoader.requestController?.getUserCoin(PATIENCE);
  return join(roomKind, coinsNeeded(roomKind));
}

/** In a fish room the player has already met the room's minimum balance. */
export function joinFromGame(roomKind: number): boolean {
  return join(roomKind, 0);
}

function join(roomKind: number, smallest: number): boolean {
  const { money } = AppInfo.MyInfo;
  if (!purse.mayHoldMore && (money === 0 || money < smallest)) {
    AppInfo.preLoader.popUpController.showPopupNotifyNapGold(messageText('NotEnoughCoinToJoin'));
    return false;
  }
  registerForTournament(roomKind);
  return true;
}
